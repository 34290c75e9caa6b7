/*
 * Manages guilds from search and creation to leaving, and settles invitations and requests to
 * join. Reads pick single fields out of the request for Get, while changes hand it over whole.
 * Accepting and rejecting are one call with a different join flag: the short methods go through
 * ResolveTeamInvitation or ResolveTeamRequest, which build the request for the method that sends
 * it. Nothing is kept here, so a caller that shows guild data has to refresh it from the results.
 */
namespace Tobrellan.Game.TobrellanApi;

// Guilds, their members, invitations and requests to join
public static partial class ServerApi
{
    /// <summary>
    /// Looks the guild up by the player, not by its id. To read a guild whose id is known, use
    /// QueryTeam.
    /// </summary>
    public static void GetTeamData(GetTeamDataRequest request, Action<GetTeamDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamData, [], [("userId", request.userId)], done, failed);

    public static void JoinTeam(JoinTeamRequest request, Action<JoinTeamResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.JoinTeam, request, done, failed);

    /// <summary>
    /// Making a guild is a Post, changing its profile a Put and leaving it a Delete.
    /// </summary>
    public static void CreateTeam(CreateTeamRequest request, Action<CreateTeamResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.CreateTeam, request, done, failed);

    /// <summary>
    /// Delete takes the whole request, as Put and Post do, and not the lists of values that Get
    /// takes.
    /// </summary>
    public static void LeaveTeam(LeaveTeamRequest request, Action<LeaveTeamResult>? done, Action<ResultError>? failed) =>
        Delete(ApiCalls.LeaveTeam, request, done, failed);

    public static void UpdateTeamProfile(UpdateTeamProfileRequest request, Action<UpdateTeamProfileResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.UpdateTeamProfile, request, done, failed);

    public static void QueryTeam(QueryTeamRequest request, Action<QueryTeamResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.QueryTeam, [], [("teamId", request.teamId)], done, failed);

    /// <summary>
    /// The name is passed on as typed: no trimming and no check for an empty one happens here.
    /// </summary>
    public static void SearchTeam(SearchTeamRequest request, Action<SearchTeamResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.SearchTeam, [], [("name", request.name), ("limit", request.limit)], done, failed);

    /// <summary>
    /// Both values come straight from the request, with no default filled in here for a missing
    /// limit or country.
    /// </summary>
    public static void GetTopTeams(GetTopTeamsRequest request, Action<GetTopTeamsResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTopTeams, [], [("limit", request.limit), ("countryCode", request.countryCode)], done, failed);

    /// <summary>
    /// Depends on the player's stars as the caller states them, so an outdated userStar goes out as
    /// it is.
    /// </summary>
    public static void GetJoinableTeams(GetJoinableTeamsRequest request, Action<GetJoinableTeamsResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetJoinableTeams, [], [("userStar", request.userStar)], done, failed);

    /// <summary>
    /// Takes the guild and a star count, whereas GetInvitableFriends takes the guild and a user.
    /// </summary>
    public static void GetInvitablePlayers(GetInvitablePlayersRequest request, Action<GetInvitablePlayersResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetInvitablePlayers, [], [("teamId", request.teamId), ("userStar", request.userStar)], done, failed);

    public static void GetInvitableFriends(GetInvitableFriendsRequest request, Action<GetInvitableFriendsResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetInvitableFriends, [], [("userId", request.userId), ("teamId", request.teamId)], done, failed);

    public static void InviteUsers(InviteUsersRequest request, Action<InviteUsersResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.InviteUsers, request, done, failed);

    // Invitations to the player

    public static void GetTeamInvitations(GetTeamInvitationsRequest request, Action<GetTeamInvitationsResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamInvitations, [], [("userId", request.userId), ("invitationId", request.invitationId), ("past", request.past), ("limit", request.limit)], done, failed);

    /// <summary>
    /// Delete is used for either answer, since both settle the invitation. Whether the player joins
    /// is told by join in the request alone.
    /// </summary>
    public static void ResolveInvitation(ResolveInvitationRequest request, Action<ResolveInvitationResult>? done, Action<ResultError>? failed) =>
        Delete(ApiCalls.ResolveInvitation, request, done, failed);

    /// <summary>
    /// Takes teamId before userId, the reverse of the chat and guild event methods. The types
    /// differ, so a mix-up does not compile.
    /// </summary>
    public static void ResolveTeamInvitation(int teamId, string? userId, bool join, Action<ResolveInvitationResult>? done, Action<ResultError>? failed) =>
        ResolveInvitation(new() { teamId = teamId, userId = userId, join = join }, done, failed);

    /// <summary>
    /// AcceptInvitation for guild 7 sends teamId 7 with join true; RejectInvitation sends the same
    /// with join false.
    /// </summary>
    public static void AcceptInvitation(int teamId, string? userId, Action<ResolveInvitationResult>? done, Action<ResultError>? failed) =>
        ResolveTeamInvitation(teamId, userId, true, done, failed);

    public static void RejectInvitation(int teamId, string? userId, Action<ResolveInvitationResult>? done, Action<ResultError>? failed) =>
        ResolveTeamInvitation(teamId, userId, false, done, failed);

    // Requests to join

    public static void RequestTeams(RequestTeamsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.RequestTeams, request, done, failed);

    /// <summary>
    /// Pages like GetTeamInvitations, but asks by guild and requestId where that one asks by user
    /// and invitationId.
    /// </summary>
    public static void GetTeamRequests(GetTeamRequestsRequest request, Action<GetTeamRequestsResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamRequests, [], [("teamId", request.teamId), ("requestId", request.requestId), ("past", request.past), ("limit", request.limit)], done, failed);

    /// <summary>
    /// The counterpart of ResolveInvitation for players who asked to join. The two have separate
    /// paths and result types, so one cannot stand in for the other.
    /// </summary>
    public static void ResolveRequest(ResolveRequestRequest request, Action<ResolveRequestResult>? done, Action<ResultError>? failed) =>
        Delete(ApiCalls.ResolveRequest, request, done, failed);

    /// <summary>
    /// Both answers pass through here, so a field added to the request needs setting only once.
    /// </summary>
    public static void ResolveTeamRequest(int teamId, string? userId, bool join, Action<ResolveRequestResult>? done, Action<ResultError>? failed) =>
        ResolveRequest(new() { teamId = teamId, userId = userId, join = join }, done, failed);

    public static void AcceptRequest(int teamId, string? userId, Action<ResolveRequestResult>? done, Action<ResultError>? failed) =>
        ResolveTeamRequest(teamId, userId, true, done, failed);

    /// <summary>
    /// The false is the whole difference from AcceptRequest, and the request is still sent so that
    /// the server can settle it.
    /// </summary>
    public static void RejectRequest(int teamId, string? userId, Action<ResolveRequestResult>? done, Action<ResultError>? failed) =>
        ResolveTeamRequest(teamId, userId, false, done, failed);
}
