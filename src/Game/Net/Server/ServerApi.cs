namespace Tobrellan.Game.TobrellanApi;

/// <summary>What can be asked of the game's server.</summary>
public static partial class ServerApi
{
    public static void GetAnnouncements(GetAnnouncementRequest request, Action<GetAnnouncementResult?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakePostCall(ServerApiSettings.GetFullUrl("/gameevent/GetAnnouncements"), request, done, failed);

    public static void GetUserProfile(GetUserProfileRequest request, Action<GetUserProfileResult?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakeGetCall(ServerApiSettings.GetFullUrlWithParams("/user/GetUserProfile", [request.userId ?? ""], null), done, failed);
}
