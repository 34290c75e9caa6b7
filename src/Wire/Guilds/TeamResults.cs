/*
 * Holds the answers about guilds. Those to joining, founding, querying and resolving share
 * JoinTeamResult, so they can be shown by the same code. Three others have no members, and only
 * the envelope in HttpResponse tells whether those calls succeeded.
 */
namespace Tobrellan.Game.TobrellanApi;

// What the guilds answer

public class JoinTeamResult
{
    public Team? teamProfile { get; set; }
    public List<TeamMember>? teamMembers { get; set; }
    public List<Message>? messages { get; set; }   // the latest ones
}

public class CreateTeamResult : JoinTeamResult;

public class QueryTeamResult : JoinTeamResult;

public class ResolveInvitationResult : JoinTeamResult;

public class ResolveRequestResult : JoinTeamResult;

/// <summary>
/// Does not derive from JoinTeamResult although it repeats its members, so code written for one
/// does not accept the other.
/// </summary>
public class GetTeamDataResult
{
    public Team? teamProfile { get; set; }   // null without a guild
    public List<TeamMember>? teamMembers { get; set; }
    /// <summary>
    /// Plain guilds without an invitationId; GetTeamInvitationsResult has the ones that carry it.
    /// </summary>
    public List<Team>? invitations { get; set; }
    public List<Message>? messages { get; set; }
}

public class LeaveTeamResult;

public class InviteUsersResult;

public class UpdateTeamProfileResult;

public class SearchTeamResult
{
    public List<Team>? teams { get; set; }
}

public class GetTopTeamsResult
{
    public List<Team>? teams { get; set; }
}

public class GetJoinableTeamsResult
{
    public List<Team>? teams { get; set; }
}

public class GetInvitablePlayersResult
{
    public List<TeamMember>? players { get; set; }
}

public class GetInvitableFriendsResult
{
    public List<TeamMember>? friends { get; set; }
}

public class GetTeamInvitationsResult
{
    public List<Invitation>? invitations { get; set; }
}

public class GetTeamRequestsResult
{
    /// <summary>
    /// Each is a guild member's data with a requestId added, though the player has not joined yet.
    /// </summary>
    public List<TeamRequest>? users { get; set; }
}
