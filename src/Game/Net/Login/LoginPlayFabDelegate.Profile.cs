using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Game;

// Name, picture and frame are brought into line: what the player chose on this device wins.
public partial class LoginPlayFabDelegate
{
    const int NoFrame = -1;
    const int LastPassFrame = 103999;

    public IEnumerator<Wait> UpdateUserProfile(BackendLoginResult loginResult)
    {
        yield return Through(UpdateDisplayName(loginResult.Profile?.DisplayName));
        yield return Through(UpdateAvatarUrl(loginResult.PlayFabId, loginResult.Profile?.AvatarUrl));
        yield return Through(UpdateUserAvatar(loginResult.PlayFabId));
        yield return Through(UpdateAvatarFrame(loginResult.PlayFabId));
        yield return Through(LinkDeviceID(Utility.DeviceIdentifier));
        yield return Through(RegisterPushNotification());
    }

    public IEnumerator<Wait> UpdateDisplayName(string? serverName)
    {
        var name = PlayerRuntimeData.PlayerLocalName();
        if (name == serverName)
            yield break;
        if (!PlayerRuntimeData.CheckIsDefaultName())
            yield return Through(PlayFabAPICoroutines.UpdateUserTitleDisplayName(name));
        else if (!string.IsNullOrEmpty(serverName))
            PlayerRuntimeData.SaveDisplayName(serverName);
    }

    public IEnumerator<Wait> UpdateAvatarUrl(string playFabId, string? serverAvatarUrl)
    {
        var address = PlayerRuntimeData.AvatarUrl;
        if (address == serverAvatarUrl)
            yield break;
        if (!string.IsNullOrEmpty(address))
            yield return Through(PlayFabAPICoroutines.UpdateAvatarUrl(address));
        else if (!string.IsNullOrEmpty(serverAvatarUrl))
            PlayerRuntimeData.AvatarUrl = serverAvatarUrl;
    }

    public IEnumerator<Wait> UpdateUserAvatar(string playFabId)
    {
        if (PlayerRuntimeData.GetFacebookID() is { Length: > 0 } socialId and not "0")
            yield return Through(DownloadAvatar(playFabId, FacebookAvatarUrlFromFacebookUserId(socialId)));
    }

    public IEnumerator<Wait> DownloadAvatar(string? userId, string? avatarUrl) => HttpDownloader.DownloadPhoto(avatarUrl, userId, null);

    /// <summary>The frame of a season ends with it.</summary>
    public IEnumerator<Wait> UpdateAvatarFrame(string userId)
    {
        var asking = new AsyncRequest<GetUserProfileRequest, GetUserProfileResult, ResultError>(ServerApi.GetUserProfile);
        yield return Through(asking.SendRequest(new() { userId = userId }));
        if (asking.RequestResult?.userProfile is not { } profile)
        {
            Log.Info("The game server did not tell the player's frame");
            yield break;
        }

        var frame = PlayerRuntimeData.GetPlayerPersonalAvatarFrameId();
        var season = BattlePassActivity.Instance;
        var hasEnded = frame is not NoFrame and <= LastPassFrame && !(season.CheckIfNotTimeOut() && frame == season.Frame);
        if (hasEnded || frame != profile.avatarFrame)
            PlayerRuntimeData.SetPlayerPersonalAvatarFrameId(hasEnded ? NoFrame : frame);
    }

    /// <summary>From now on this device signs in to this account.</summary>
    public IEnumerator<Wait> LinkDeviceID(string deviceIdentifier) => PlayFabAPICoroutines.LinkAndroidDeviceID(deviceIdentifier);

    public IEnumerator<Wait> RegisterPushNotification() => AndroidDevicePushNotificationRegistration();

    public IEnumerator<Wait> AndroidDevicePushNotificationRegistration()
    {
        if (FirebaseManager.MessagingToken is { Length: > 0 } token)
            yield return Through(PlayFabAPICoroutines.AndroidDevicePushNotificationRegistration(token));
    }

    public string FacebookAvatarUrlFromFacebookUserId(string? userId) => string.IsNullOrEmpty(userId) ? "" : CommonDefine.Common.SplicePlayerFBPhotoUrl(userId);
}
