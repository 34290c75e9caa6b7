/*
 * Holds the bodies for finding, joining, founding, changing and leaving guilds, and for
 * invitations and requests to join. Each derives from Request and so tells the client's version.
 * Bodies with a userId usually mean the player who calls, but some mean another, as noted there.
 */
namespace Tobrellan.Game.TobrellanApi;

// What is asked of the guilds

public class GetTeamDataRequest : Request
{
    public string? userId { get; set; }
}

public class JoinTeamRequest : Request
{
    public string? userId { get; set; }
    /// <summary>
    /// The same stars are called userStar in GetJoinableTeamsRequest. WireJson writes names as they
    /// are spelt, so renaming one to match the other changes what is sent.
    /// </summary>
    public int userKeys { get; set; }   // the player's stars
    public int teamId { get; set; }
    public bool isInvited { get; set; }
}

public class CreateTeamRequest : Request
{
    public string? ownerId { get; set; }
    public string? name { get; set; }
    public string? type { get; set; }
    public int avatar { get; set; }
    public int minStar { get; set; }
    public string? description { get; set; }
}

/// <summary>
/// Takes over the members of CreateTeamRequest, and WireJson writes unset ones too, as null or 0.
/// Fill in the whole profile, even to change one part.
/// </summary>
public class UpdateTeamProfileRequest : CreateTeamRequest
{
    public int teamId { get; set; }
}

/// <summary>Who leaves, or whom the leader removes.</summary>
public class LeaveTeamRequest : Request
{
    public string? userId { get; set; }
}

public class QueryTeamRequest : Request
{
    public int teamId { get; set; }
}

public class SearchTeamRequest : Request
{
    public string? name { get; set; }
    /// <summary>
    /// Has no default, unlike in other requests here: it is 0 until the caller sets it.
    /// </summary>
    public int limit { get; set; }
}

public class GetTopTeamsRequest : Request
{
    public int limit { get; set; }
    public string? countryCode { get; set; }   // null for the whole world
}

public class GetJoinableTeamsRequest : Request
{
    public int limit { get; set; } = 20;   // never sent
    public int userStar { get; set; }
}

public class GetInvitablePlayersRequest : Request
{
    public int teamId { get; set; }
    public int limit { get; set; } = 30;   // never sent
    public int userStar { get; set; }
}

public class GetInvitableFriendsRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
}

public class InviteUsersRequest : Request
{
    public int teamId { get; set; }
    public List<string>? users { get; set; }
}

public class GetTeamInvitationsRequest : Request
{
    public string? userId { get; set; }
    public int page { get; set; }   // never sent
    public int limit { get; set; }
    public int invitationId { get; set; }
    public bool past { get; set; }
}

/// <summary>
/// The guild is named by teamId, not by invitationId. As join starts false, accepting has to be
/// said outright.
/// </summary>
public class ResolveInvitationRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public bool join { get; set; }
}

public class RequestTeamsRequest : Request
{
    public string? userId { get; set; }
    /// <summary>
    /// One call can apply to several guilds.
    /// </summary>
    public List<int>? teams { get; set; }
}

/// <summary>
/// Has the same members for paging as GetTeamInvitationsRequest, but asks for a guild and counts by
/// requestId.
/// </summary>
public class GetTeamRequestsRequest : Request
{
    public int teamId { get; set; }
    public int page { get; set; }   // never sent
    public int limit { get; set; }
    public int requestId { get; set; }
    public bool past { get; set; }
}

/// <summary>
/// Answers one applicant to one guild; here too join is false until set.
/// </summary>
public class ResolveRequestRequest : Request
{
    public string? userId { get; set; }   // who has applied
    public int teamId { get; set; }
    public bool join { get; set; }
}
