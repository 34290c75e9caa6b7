namespace Tobrellan.Game.GuildSystem;

/// <summary>A player who asks to join the guild.</summary>
public class GuildMessageApplicationAttribute : GuildPlayerAttribute, IGuildMessage
{
    public int MID { get; set; }
}
