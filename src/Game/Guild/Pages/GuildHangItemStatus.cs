namespace Tobrellan.Game.GuildSystem;

/// <summary>Where the player's own row is pinned while it is scrolled out of sight.</summary>
public enum GuildHangItemStatus
{
    Middle = 0,   // nowhere: it is in sight
    Above = 1,
    Below = 2,
}
