/*
 * Plain record of one tournament and the player's part in it. The id and the phase times start at
 * -1, which lies before any server time, and GuildTournamentManager.ActivityStatus takes an id
 * below 1 as no tournament at all.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

public sealed class GuildTournamentDataFile
{
    public int LeagueRank { get; set; }
    public int PlayerCacheScore { get; set; }   // earned, not yet confirmed by the server
    public int PlayerActivityScore { get; set; }
    public double ActivityNotifyTimestamp { get; set; }
    public int ActivityTutorialStatus { get; set; }
    public int ActivityID { get; set; } = -1;
    public string? ActivityAim { get; set; }
    public double ActivityStartTimestamp { get; set; } = -1;
    public double ActivityEndTimestamp { get; set; } = -1;
    public double ActivityClearTimestamp { get; set; } = -1;
    public double ActivityShowTime { get; set; } = -1;   // seconds that the results stay
    public double ActivityShowTimestamp { get; set; } = -1;
    public bool PlayerStatus { get; set; }
    public bool PlayerRewardClaimed { get; set; }
}
