/*
 * Reads profiles, friends and boards, and sends deletions, referrals and reviews. The first three
 * use Get with single fields; the rest use Post with the whole request, even where they only read.
 */
namespace Tobrellan.Game.TobrellanApi;

// Profiles, friends, boards, invitations
public static partial class ServerApi
{
    /// <summary>
    /// The user id is a bare value here but a named one in GetUserFriends, so the two lists are not
    /// interchangeable.
    /// </summary>
    public static void GetUserProfile(GetUserProfileRequest request, Action<GetUserProfileResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetUserProfile, [request.userId], [], done, failed);

    public static void GetUserFriends(GetFriendsRequest request, Action<GetFriendsResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetUserFriends, [], [("userId", request.userId)], done, failed);

    /// <summary>
    /// The board is chosen by name alone; no user is sent.
    /// </summary>
    public static void GetLeaderboard(GetLeaderboardRequest request, Action<GetLeaderboardResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetLeaderboard, [request.name], [], done, failed);

    public static void DeleteUser(DeleteUserRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.DeleteUser, request, done, failed);

    public static void InstallReferral(InstallReferralRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.InstallReferral, request, done, failed);

    /// <summary>
    /// A read, though sent with Post, so its request travels whole.
    /// </summary>
    public static void GetInstallReferrals(GetInstallReferralsRequest request, Action<GetInstallReferralsResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.GetInstallReferrals, request, done, failed);

    public static void ClaimReferralRewards(ClaimReferralRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.ClaimReferralRewards, request, done, failed);

    /// <summary>
    /// The request has already filled in platform and lang by itself; user, country and review must
    /// be set before.
    /// </summary>
    public static void SendReview(SendReviewRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.SendReview, request, done, failed);
}
