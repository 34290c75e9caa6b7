/*
 * Names the server's paths for events, rankings, players, in-game events, seasons and mail. The
 * guild paths stand in another part of this partial class; both compile into one, so a name can be
 * used only once across them. Each path ends in the constant's own name, but the segment before it
 * has to be looked up. Constants are copied into the assemblies that use them, so those must be
 * built again after a change here.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>The paths of the game's server.</summary>
public static partial class ApiCalls
{
    public const string GetServerTime = "/event/GetServerTime";
    public const string GetEventData = "/event/GetEventData";
    public const string GetEventUserData = "/event/GetEventUserData";
    public const string GetTournamentData = "/event/GetTournamentData";
    public const string GetTournamentUserData = "/event/GetTournamentUserData";
    public const string GetGoldenHatData = "/event/GetGoldenHatData";
    public const string GetGoldenHatUserData = "/event/GetGoldenHatUserData";
    public const string UpdateEventUserScore = "/event/UpdateEventUserScore";
    public const string UpdateEventUserCharacterId = "/event/UpdateEventUserCharacterId";
    public const string GrantEventUserRewards = "/event/GrantEventUserRewards";
    /// <summary>
    /// Lies under /event, while GetUserProfile lies under /user: reading and writing a profile do
    /// not share a segment.
    /// </summary>
    public const string UpdateUserProfile = "/event/UpdateUserProfile";
    public const string GetJackpotData = "/event/GetJackpotData";
    public const string RecordJackpot = "/event/RecordJackpot";
    public const string CommitError = "/event/CommitError";

    public const string GetLeaderboard = "/leaderboard/GetLeaderboard";

    public const string GetUserFriends = "/user/GetUserFriends";
    public const string GetUserProfile = "/user/GetUserProfile";
    public const string DeleteUser = "/user/DeleteUser";
    public const string InstallReferral = "/user/InstallReferral";
    public const string GetInstallReferrals = "/user/GetInstallReferrals";
    public const string ClaimReferralRewards = "/user/ClaimReferralRewards";
    public const string SendReview = "/user/SendReview";

    /// <summary>
    /// The segment /gameevent is not /event above, which serves the ranked events, among others.
    /// </summary>
    public const string GetGameEvents = "/gameevent/GetGameEvents";
    public const string SendGameEvent = "/gameevent/SendGameEvent";
    public const string GetAnnouncements = "/gameevent/GetAnnouncements";

    public const string GetSeasonData = "/season/GetSeasonData";
    /// <summary>
    /// Found under /season, although it changes something of the user.
    /// </summary>
    public const string UpdateUserAvatarFrame = "/season/UpdateUserAvatarFrame";
    public const string PurchaseSeasonTicket = "/season/PurchaseSeasonTicket";

    public const string GetMailList = "/mail/GetMailList";
    public const string UpdateMailStatus = "/mail/UpdateMailStatus";
    public const string DeleteMail = "/mail/DeleteMail";
}
