/*
 * Phases of a tournament, both as the clock and the server see them.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

public enum ActivityStatus
{
    None,
    Herald,
    Active,
    Clear,
    Reward,
    Show,
}
