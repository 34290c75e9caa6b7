namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Where the copy of the player's own row hangs while the row itself is out of sight.</summary>
public enum HangingStatus
{
    Middle,
    Above,
    Below,
}
