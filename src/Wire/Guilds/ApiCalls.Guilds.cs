/*
 * Names the guild paths, in four groups: the guild and its members, its chat, its check-in and its
 * tournament. They join the constants of the other part of ApiCalls, so none may repeat a name
 * from there. As there, each path ends in the constant's own name, and the rest is a segment in
 * small letters.
 */
namespace Tobrellan.Game.TobrellanApi;

// Guilds
public static partial class ApiCalls
{
    public const string GetTeamData = "/team/GetTeamData";
    public const string JoinTeam = "/team/JoinTeam";
    public const string CreateTeam = "/team/CreateTeam";
    public const string LeaveTeam = "/team/LeaveTeam";
    public const string UpdateTeamProfile = "/team/UpdateTeamProfile";
    public const string QueryTeam = "/team/QueryTeam";
    public const string SearchTeam = "/team/SearchTeam";
    public const string GetTopTeams = "/team/GetTopTeams";
    public const string GetJoinableTeams = "/team/GetJoinableTeams";
    public const string GetInvitablePlayers = "/team/GetInvitablePlayers";
    public const string GetInvitableFriends = "/team/GetInvitableFriends";
    public const string InviteUsers = "/team/InviteUsers";
    /// <summary>
    /// Invitations run from a guild to a player, and ResolveInvitation carries the player's reply.
    /// </summary>
    public const string GetTeamInvitations = "/team/GetTeamInvitations";
    public const string ResolveInvitation = "/team/ResolveInvitation";
    /// <summary>
    /// Requests run the other way, from a player to guilds: RequestTeams files them,
    /// GetTeamRequests lists them for one guild, and ResolveRequest settles the one of a given
    /// applicant.
    /// </summary>
    public const string RequestTeams = "/team/RequestTeams";
    public const string GetTeamRequests = "/team/GetTeamRequests";
    public const string ResolveRequest = "/team/ResolveRequest";

    public const string GetMessages = "/message/GetMessages";
    public const string GetHelpRequests = "/message/GetHelpRequests";
    public const string SendMessage = "/message/SendMessage";
    /// <summary>
    /// A call for help has a path of its own, apart from SendMessage, and so has its list above.
    /// </summary>
    public const string SendHelpRequest = "/message/SendHelpRequest";
    public const string InteractMessage = "/message/InteractMessage";
    public const string SendSystemMessage = "/message/SendSystemMessage";

    public const string GetTeamCheckInData = "/teamcheckin/GetTeamCheckInData";
    public const string CheckInTeam = "/teamcheckin/CheckInTeam";
    public const string ClaimTeamCheckInRewards = "/teamcheckin/ClaimTeamCheckInRewards";

    public const string GetTeamTournamentData = "/teamtournament/GetTeamTournamentData";
    public const string GetTeamTournamentUserData = "/teamtournament/GetTeamTournamentUserData";
    public const string GetTeamTournamentTeamData = "/teamtournament/GetTeamTournamentTeamData";
    public const string UpdateTeamTournamentUserScore = "/teamtournament/UpdateTeamTournamentUserScore";
    public const string ClaimTeamTournamentUserRewards = "/teamtournament/ClaimTeamTournamentUserRewards";
}
