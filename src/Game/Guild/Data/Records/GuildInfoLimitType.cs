namespace Tobrellan.Game.GuildSystem;

/// <summary>Whether a player with enough stars joins at once, or asks the leader.</summary>
public enum GuildInfoLimitType
{
    Open = 0,
    Close = 1,
}
