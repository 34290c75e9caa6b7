namespace Tobrellan.Game.GuildSystem;

/// <summary>Remembers whose photo a slot shows.</summary>
public class PlayerSlot : Component
{
    public string? Uid;
}
