/*
 * Fetches the friends and the world's board from the game server, keeps them in static lists and
 * turns them into rows. AskPlayFabServerForSth starts the requests, which do not wait for one
 * another; an answer replaces its whole list, and a failure leaves the old one. The player's own
 * numbers go the other way: UpPlayerStatistics sends level and stars to backend scripts through
 * Report and RunScript.
 */
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Game;

// The friends, the world's board, and the player's own numbers on both.
public partial class DmFacebookPlayFabManager
{
    public const int MaxLeadboardResultsCount = 100;

    public static List<Friend> ToTalPFFriendInfoList = [];
    public static List<LeaderboardUser> GlobalLeaderboardPlayerInfoList = [];

    /// <summary>After a login, and on the way to a city or the yacht.</summary>
    public void AskPlayFabServerForSth(bool needDownPic)
    {
        if (!IsOnline)
            return;
        // Friends and hearts need both the Facebook login and its permission; gifts and the board
        // below are asked for without them.
        if (UserLogin.Instance is { IsFacebookLoggedIn: true, IsFacedbookAuthorized: true })
        {
            GetFriendListFromPlayFab(needDownPic, null, null);
            CheckIfSomeOneSendMeHeart();
            CheckIfSomeOneAskMeHeart();
        }
        CheckCompensationGiftList();
        GetLeaderboardListFromPlayFab(needDownPic);
    }

    public void GetFriendListFromPlayFab(bool needDownPic, Action? actSuccess, Action? actError) =>
        ServerApi.GetUserFriends(new() { userId = GetLocalPlayFabID() }, result =>
        {
            // The list is stored before the refreshes and actSuccess run, so they find the new
            // friends. An answer without friends becomes an empty list, not null.
            ToTalPFFriendInfoList = result?.friends ?? [];
            if (needDownPic)
                ProcessPFFriendListDown(ToTalPFFriendInfoList);
            ShowFriendsOnMap();
            CheckHUDHeartImgLetter();
            actSuccess?.Invoke();
        }, error => Missed("the friends", error, actError));

    public void GetLeaderboardListFromPlayFab(bool needDownPic) => GetGlobalLeaderboardListFromPlayFab(needDownPic, null, null);

    /// <summary>No pictures are fetched here: each row asks for its own when it comes into sight.</summary>
    public void GetGlobalLeaderboardListFromPlayFab(bool needDownPic, Action? actSuccess, Action? actError) =>
        ServerApi.GetLeaderboard(new() { name = "Stars" }, result =>
        {
            GlobalLeaderboardPlayerInfoList = result?.leaderboard ?? [];
            actSuccess?.Invoke();
        }, error => Missed("the board", error, actError));

    /// <summary>
    /// Common end of a failed request: it only logs and tells the caller, so the boards keep
    /// showing what came last.
    /// </summary>
    static void Missed(string what, ResultError error, Action? actError)
    {
        Log.Info($"The game server did not send {what}: {error}");
        actError?.Invoke();
    }

    /// <summary>
    /// Away from the map there is no live manager, and the call does nothing.
    /// </summary>
    public static void ShowFriendsOnMap() => MainSceneManager.Instance.Live()?.ReFreshFriendPicWithLevelBtn();

    public void ClearPlayFabFriend()
    {
        // Clears the list in place, so whoever holds it from GetTotalPFFriendInfoList sees it
        // empty too. The heart sign and the map pictures are refreshed after that.
        ToTalPFFriendInfoList.Clear();
        SendMeHeartPFFriendInfoList.Clear();
        AskMeForHeartPFFriendInfoList.Clear();
        CheckHUDHeartImgLetter();
        MainSceneManager.Instance.Live()?.HideAllFriendPicWithLevelBtn();
    }

    // Rows for the boards
    public List<Friend> GetTotalPFFriendInfoList() => ToTalPFFriendInfoList;
    public List<DmPlayerStatistics> GetPlayFabFriendStatistics() => ToTalPFFriendInfoList.ConvertAll(static friend => Row(friend, friend.level, friend.stars));
    public List<DmPlayerStatistics> GetGlobalLeaderboardList() => GlobalLeaderboardPlayerInfoList.ConvertAll(static user => Row(user, user.level, user.stars));

    /// <summary>The player's own row, by the save and not by what the server was last told.</summary>
    public DmPlayerStatistics GetOwnStatistics() => new()
    {
        PlayFabID = GetLocalPlayFabID(),
        PlayerName = PlayerRuntimeData.PlayerLocalName(),
        MaxLevel = PlayerRuntimeData.PlayerRealPassedMaxLevelInCity(),
        StarScore = PlayerRuntimeData.PlayerGetTotalStars(),
        AvatarFrame = PlayerRuntimeData.GetPlayerPersonalAvatarFrameId(),
    };

    /// <summary>
    /// Friends and board users both pass as UserProfile; level and stars come separately, as the
    /// callers read them from their own types.
    /// </summary>
    static DmPlayerStatistics Row(UserProfile player, int level, int stars) => new()
    {
        PlayFabID = player.userId,
        PlayerName = player.displayName,
        MaxLevel = level,
        StarScore = stars,
        PicUrl = player.avatarUrl,
        AvatarFrame = player.avatarFrame,
    };

    /// <summary>Only players with a name of their own get onto the boards.</summary>
    public void UpPlayerStatistics()
    {
        if (!IsOnline || !PlayerRuntimeData.CheckIsHaveLocalName())
            return;
        // Level and stars go out as two separate scripts, so one can fail while the other gets
        // through.
        UpdatePlayerStatistics_MaxLevel();
        UpdatePlayerStatistics_TotalStars();
    }

    public void UpdatePlayerStatistics_MaxLevel() => Report(BackendScripts.UpdatePlayerLevels, "Level", PlayerRuntimeData.PlayerRealPassedMaxLevelInCity());
    public void UpdatePlayerStatistics_TotalStars(Action? told = null) => Report(BackendScripts.UpdatePlayerStars, "Stars", PlayerRuntimeData.PlayerGetTotalStars(), told);

    static void Report(string script, string member, int value, Action? told = null)
    {
        // A value of -1 is not reported, and told is not called for it.
        if (value != -1)
            RunScript(script, member, value, told, null);
    }

    static void RunScript(string script, string member, object value, Action? succeeded, Action? failed)
    {
        // For the level this makes, for example, {"Level": 42, "GeneratePlayStreamEvent": false}.
        var argument = new Dictionary<string, object> { [member] = value, ["GeneratePlayStreamEvent"] = false };
        var request = new BackendScriptRequest(script, System.Text.Json.JsonSerializer.SerializeToElement(argument));
        // Two kinds of failure meet in End: a script that ran and returned an error, and a request
        // that failed itself. Null means success there, so a request that fails without a message
        // passes an empty text instead.
        PlayFabAPICoroutines.ExecuteCloudScript(request, result => End(result!.Error), error => End(error?.Message ?? ""));

        void End(string? error)
        {
            Log.Info($"The backend's script {script}: {error ?? "done"}");
            (error is null ? succeeded : failed)?.Invoke();
        }
    }
}
