/*
 * Carries the arguments of the calls about a tournament between guilds, which each request picks
 * out by eventId. Requests made for a player add userId, and those that concern one guild add
 * teamId. An unset userId stays null, but an unset number is 0.
 */
namespace Tobrellan.Game.TobrellanApi;

// What is asked of the tournament between guilds

public class GetTeamTournamentDataRequest : Request
{
    public int eventId { get; set; }
    public string? userId { get; set; }
}

public class GetTeamTournamentUserDataRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public int eventId { get; set; }
}

public class GetTeamTournamentTeamDataRequest : Request
{
    public int teamId { get; set; }
    public int eventId { get; set; }
}

public class UpdateTeamTournamentUserScoreRequest : Request
{
    public string? userId { get; set; }
    public int eventId { get; set; }
    public int teamId { get; set; }
    public int newScore { get; set; }   // the whole total
    public int score { get; set; }
}

public class ClaimTeamTournamentRewardsRequest : Request
{
    public string? userId { get; set; }
    public int eventId { get; set; }
}
