/*
 * Limits hearts between friends to one per calendar day, keeps the social network's ticket and the
 * account ids, and compares the local save with the cloud's. Dates are stored as text per friend
 * id, one dictionary for hearts sent and one for hearts requested, and IsToday decides from them
 * whether another is allowed. Vez is handled as a friend with a fixed id, plus a small state in
 * vezInfo that moves between request and collection.
 */
namespace Tobrellan.Game;

// Hearts that friends send each other, and the player's accounts.
public static partial class PlayerRuntimeData
{
    public const int contVezScore = 1080;
    public const string contVezName = "vez";
    public const string contVezID = "00000000";
    /// <summary>
    /// Names the ticket both among the device's secrets and in Prefs, where GetAccessToken looks
    /// for an older plain copy.
    /// </summary>
    public const string HavenLogFBStr = "HavenLogFB";
    public const int contLoginFacebookRewardGolds = 200;
    public const int contClaimDiamonds = 5;
    public const int contReloginFacebookPeriod = 7;   // days

    public static bool IsFacebookLogined;
    public static bool sIsWaitRecieveGiftMessage;

    // Hearts: one a day for each friend and way
    public static bool IsInSameDay(DateTime SaveDate) => SaveDate.Date == Global.GetLocalTime().Date;
    public static void SetGiftSentDate(string fb, string Date) => Write(save => (save.FriendGifts ??= [])[fb] = Date);
    /// <summary>
    /// Without a save nothing can be sent. A friend without an entry has no date and may get a
    /// heart.
    /// </summary>
    public static bool CanSentGift(string fb) => SaveDataRef is { } save && !IsToday(save.FriendGifts?.GetValueOrDefault(fb));
    public static void SetRequestFriendGift(string Id, string Date) => Write(save => (save.RequestFriend ??= [])[Id] = Date);
    public static bool CanRequestFromFriend(string Id) => SaveDataRef is { } save && !IsToday(save.RequestFriend?.GetValueOrDefault(Id));

    /// <summary>
    /// Compares calendar days, not a span of 24 hours: a heart sent at 23:50 allows the next at
    /// 00:10. Missing or unreadable text counts as not today.
    /// </summary>
    static bool IsToday(string? text) => DateText.Read(text) is { } date && IsInSameDay(date);

    // Hearts from Vez
    public static bool IsCanRequestFromVez() => Read(save => save.vezInfo)?.SendHeartToPlayer is 0 or 1 && CanRequestFromFriend(contVezID);
    /// <summary>
    /// State 2 means that a heart was requested and waits to be collected. RequestGiftFromVez sets
    /// it, GetGiftFromVez turns it into 1, and from 0 or 1 a new request is possible.
    /// </summary>
    public static bool IsCanGetGiftFromVez() => Read(save => save.vezInfo?.SendHeartToPlayer, 0) == 2;

    public static void RequestGiftFromVez()
    {
        if (!WriteLater(save => save.vezInfo, vez => vez.SendHeartToPlayer = 2))
            return;
        // This date is what makes CanRequestFromFriend refuse Vez for the rest of the day.
        // Collecting the heart resets the state but not the date.
        SetRequestFriendGift(contVezID, DateText.Write(Global.GetLocalTime()));
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GetHeartFromVez);
    }

    public static void GetGiftFromVez()
    {
        if (Write(save => save.vezInfo, vez => vez.SendHeartToPlayer = 1))
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GetHeartFromVez);
    }

    /// <summary>The social network's ticket. It lies with the device's secrets only, never in the save or a log.</summary>
    public static void SetAccessToken(string? token)
    {
        if (string.IsNullOrEmpty(token))
            Secrets.Delete(HavenLogFBStr);
        else
            Secrets.Write(HavenLogFBStr, token);
        // Needed after a deletion too: GetAccessToken falls back to the plain copies, so one left
        // behind would bring the deleted ticket back.
        ForgetPlainToken();
    }

    public static string GetAccessToken()
    {
        if (Secrets.Read(HavenLogFBStr) is { Length: > 0 } kept)
            return kept;
        // The save's copy goes before the one in Prefs.
        var old = Read(save => save.AccessToken) is { Length: > 0 } saved ? saved : Prefs.Text(HavenLogFBStr);
        // The plain copies are dropped only once the secret has been written. If that fails they
        // stay, and the next call tries the move again.
        if (old != "" && Secrets.Write(HavenLogFBStr, old))
            ForgetPlainToken();
        return old;
    }

    static void ForgetPlainToken()
    {
        Prefs.Delete(HavenLogFBStr);
        // The save is written only if it still holds a ticket, so that repeated calls cost no
        // extra write.
        if (Read(save => save.AccessToken) is not (null or ""))
            Write(save => save.AccessToken = null);
    }

    // Accounts
    public static void SetPlayFabEntityID(string ID) => WriteLater(save => save.PlayFabEntityID = ID);
    public static string? GetPlayFabEntityID() => Read(save => save.PlayFabEntityID);
    public static void SetPlayFabEntityType(string Type) => Write(save => save.PlayFabEntityType = Type);
    public static string? GetPlayFabEntityType() => Read(save => save.PlayFabEntityType);
    public static void SetPlayFabFileLoadURL(string URL) => WriteLater(save => save.PlayFabFileLoadURL = URL);
    public static string? GetPlayFabFileLoadURL() => Read(save => save.PlayFabFileLoadURL);
    public static void SetFacebookID(string id) => WriteLater(save => save.PreFacebookID = id);
    public static string? GetFacebookID() => Read(save => save.PreFacebookID);
    public static void SetPrePlayFabID(string id) => WriteLater(save => save.PrePlayFabID = id);
    public static string? GetPrePlayFabID() => Read(save => save.PrePlayFabID);
    public static void SetLastFacebookLoginDate(DateTime date) => WriteLater(save => save.LastLoginFacebook = DateText.Write(date));
    public static string? GetLastFacebookLoginDate() => Read(save => save.LastLoginFacebook);
    public static void SetFacebookIsRewarded(int value) => WriteLater(save => save.FbIG = value);
    public static int GetFacebookIsRewarded() => Read(save => save.FbIG, -1);

    /// <summary>Whether the cloud's copy differs in what a player would notice.</summary>
    public static bool IsNeedPlayerConfirmReplace()
    {
        if (SaveDataRef is not { } mine || ServerData is not { } cloud)
            return false;
        // A missing world list counts as an empty one, so the two do not differ by that alone.
        var (here, there) = (mine.PlayerWorldInfos?.Worlds ?? [], cloud.PlayerWorldInfos?.Worlds ?? []);
        // Worlds are compared by position. Zip stops at the shorter list, so the counts must be
        // compared first, or an extra world on one side would go unnoticed. SequenceEqual also
        // reports a different order of levels.
        return mine.PlayerDiamons != cloud.PlayerDiamons
            || mine.YachtGolds != cloud.YachtGolds
            || here.Count != there.Count
            || here.Zip(there).Any(pair => pair.First.Golds != pair.Second.Golds || !pair.First.Levels.SequenceEqual(pair.Second.Levels));
    }
}
