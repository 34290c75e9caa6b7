/*
 * Carries the three calls of the check-in: looking at it, signing in and claiming boxes. The
 * results of the last two derive from that of the first without adding anything, so code that
 * takes a GetTeamCheckInDataResult can show the state after any of them.
 */
namespace Tobrellan.Game.TobrellanApi;

// The guild's daily sign-in

public class GetTeamCheckInDataRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
}

public class CheckInTeamRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public int score { get; set; }   // 1, 2 or 3
}

public class ClaimTeamCheckInRewardsRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    /// <summary>
    /// Boxes share this one number: two claimed boxes set two bits. Test for a box with a mask,
    /// since comparing the whole number fails as soon as another is claimed.
    /// </summary>
    public int rewardStageClaimed { get; set; }   // a bit for each box
}

public class CheckedInTeamMember
{
    public string? userId { get; set; }
    public int score { get; set; }
}

public class GetTeamCheckInDataResult
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public List<CheckedInTeamMember>? checkedInTeamMembers { get; set; }   // today
    public int teamSize { get; set; }
    public int rewardStageClaimed { get; set; }
    public int teamScore { get; set; }
    public long timestamp { get; set; }   // seconds since 1970
    public int score { get; set; }   // the player's own today
}

public class CheckInTeamResult : GetTeamCheckInDataResult;

public class ClaimTeamCheckInRewardsResult : GetTeamCheckInDataResult;
