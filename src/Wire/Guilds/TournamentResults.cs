namespace Tobrellan.Game.TobrellanApi;

// What the tournament between guilds answers

public class GetTeamTournamentDataResult
{
    public int eventId { get; set; }
    public string? eventName { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
    public long resultTime { get; set; }
    public int resultDuration { get; set; }   // seconds
    public string? eventStatus { get; set; }   // "INACTIVE", "ACTIVE", "PENDING" or "RESULT_READY"
    public string? scoreType { get; set; }   // a name of TeamTournamentScoreType
    public GetTeamTournamentUserDataResult? userData { get; set; }   // null for a player who has not joined
}

public class GetTeamTournamentUserDataResult
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public int eventId { get; set; }
    public int score { get; set; }
    public bool rewardsClaimed { get; set; }
    public int groupLeague { get; set; }
    public int teamLeague { get; set; }
    public int upRanking { get; set; }   // the last rank that rises
    public int downRanking { get; set; }   // the last rank that stays
    public List<Dictionary<string, int>>? rewards { get; set; }   // by rank, the first for rank 1
    public List<TeamListItem>? groupTeams { get; set; }
}

public class UpdateTeamTournamentUserScoreResult : GetTeamTournamentUserDataResult;

public class TeamListItem
{
    public int teamId { get; set; }
    public string? teamName { get; set; }
    public int avatar { get; set; }
    public int currentScore { get; set; }
    public string? countryCode { get; set; }
}

public class GetTeamTournamentTeamDataResult
{
    public List<TeamTournamentTeamMember>? teamMembers { get; set; }
}

public class TeamTournamentTeamMember : TeamMember
{
    public int score { get; set; }
}

public class ClaimTeamTournamentRewardsResult : ResultEmpty;
