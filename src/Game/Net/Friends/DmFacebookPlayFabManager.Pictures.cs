/*
 * Fetches players' pictures through HttpDownloader and tells the caller when one is there.
 * Friends' pictures go one after another in a single coroutine. A single player's picture is asked
 * for by statistics or by address and id, and both ways end in the last DownPlayerPic. The way by
 * statistics also notes the id in DownLoadAvatarList, so that a later call does not fetch the
 * picture again.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// Players' pictures, a file for each. Those that are packed with the game have no address and are not fetched.
public partial class DmFacebookPlayFabManager
{
    public delegate void PlayerPicDownloadCallBack(DmPlayerStatistics dmPlayerStatistics);

    /// <summary>Whose picture was saved in this run.</summary>
    public static List<string> DownLoadAvatarList = [];

    public void ProcessPFFriendListDown(List<Friend> friendInfos) => Run(DownFriendPic(friendInfos));

    public IEnumerator<Wait> DownFriendPic(List<Friend> friendInfos)
    {
        foreach (var friend in friendInfos.FindAll(static friend => HttpDownloader.IsSecure(friend.avatarUrl)))
            yield return Wait.For(Run(HttpDownloader.DownloadPhoto(friend.avatarUrl, friend.userId, ShowFriendsOnMap)));
    }

    /// <summary>
    /// For an id already in the list nothing runs, and Callback is not called either, so a caller
    /// must not wait for it.
    /// </summary>
    public void DownLoadSinglePlayerPic(DmPlayerStatistics dmPlayerStatistics, PlayerPicDownloadCallBack? Callback)
    {
        if (!DownLoadAvatarList.Contains(dmPlayerStatistics.PlayFabID ?? ""))
            Run(DownPlayerPic(dmPlayerStatistics, Callback));
    }

    public void DownLoadSinglePlayerPic(string? avatarUrl, string? playFabId, Action<string>? callback) => Run(DownPlayerPic(avatarUrl, playFabId, callback));

    public IEnumerator<Wait> DownPlayerPic(DmPlayerStatistics dmPlayerStatistics, PlayerPicDownloadCallBack? Callback)
    {
        // The player's own picture goes by the social id, if there is one other than "0"; in all
        // other cases PicUrl is used.
        var address = dmPlayerStatistics.PlayFabID == GetLocalPlayFabID() && PlayerRuntimeData.GetFacebookID() is { Length: > 0 } socialId and not "0"
            ? CommonDefine.Common.SplicePlayerFBPhotoUrl(socialId)
            : dmPlayerStatistics.PicUrl;
        return DownPlayerPic(address, dmPlayerStatistics.PlayFabID, id =>
        {
            DownLoadAvatarList.Add(id);
            Callback?.Invoke(dmPlayerStatistics);
        });
    }

    public IEnumerator<Wait> DownPlayerPic(string? avatarUrl, string? playfabId, Action<string>? callback) =>
        HttpDownloader.DownloadPhoto(avatarUrl, playfabId, () => callback?.Invoke(playfabId!));

    public string UrlWithAccessToken(string url) => $"{url}&access_token={Settings.Text("socialAppId")}|{Settings.Text("socialClientToken")}";
}
