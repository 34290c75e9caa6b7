namespace Tobrellan.Game.TobrellanApi;

// Friends, boards, invitations
public static partial class ServerApi
{
    public static void GetUserFriends(GetFriendsRequest request, Action<GetFriendsResult?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakeGetCall(ServerApiSettings.GetFullUrlWithParams("/user/GetUserFriends", null, new() { ["userId"] = request.userId ?? "" }), done, failed);

    public static void GetLeaderboard(GetLeaderboardRequest request, Action<GetLeaderboardResult?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakeGetCall(ServerApiSettings.GetFullUrlWithParams("/leaderboard/GetLeaderboard", [request.name ?? ""], null), done, failed);

    public static void UpdateUserAvatarFrame(UpdateUserAvatarFrameRequest request, Action<ResultEmpty?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakePutCall(ServerApiSettings.GetFullUrl("/season/UpdateUserAvatarFrame"), request, done, failed);

    public static void InstallReferral(InstallReferralRequest request, Action<ResultEmpty?> done, Action<ResultError> failed) => Post("/user/InstallReferral", request, done, failed);
    public static void GetInstallReferrals(GetInstallReferralsRequest request, Action<GetInstallReferralsResult?> done, Action<ResultError> failed) => Post("/user/GetInstallReferrals", request, done, failed);
    public static void ClaimReferralRewards(ClaimReferralRewardsRequest request, Action<ResultEmpty?> done, Action<ResultError> failed) => Post("/user/ClaimReferralRewards", request, done, failed);
    public static void SendReview(SendReviewRequest request, Action<ResultEmpty?> done, Action<ResultError> failed) => Post("/user/SendReview", request, done, failed);

    static void Post<TResult>(string path, Request request, Action<TResult?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakePostCall(ServerApiSettings.GetFullUrl(path), request, done, failed);
}
