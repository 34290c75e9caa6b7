/*
 * Keeps the player's login state, name, picture and save stamps, passes changes to the backend,
 * and sends invitations. The login state is static, so it does not depend on an instance.
 * GetLocalPlayFabID is what the heart groups and pictures use to tell who the player is. Failed
 * backend calls end in ShowFailMessage, which also frees a busy game. SetSaveDataFileTimeStamp
 * puts the new stamp into UTCTimeStamp, from where the SetPlayerPrefsTimeStamp without a parameter
 * takes it, so their order matters.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>The social side of the account: name, picture, friends, boards, hearts and gifts. It is reached as <see cref="Global.FBPFmanager"/>.</summary>
public partial class DmFacebookPlayFabManager : Component
{
    public const string TimeStamp = SaveFileSynchronizer.TimeStamp;
    public const int PfDisplayNameMaxLength = 25;
    public const int PfDisplayNameMinLength = 3;

    const int InvitationTitle = 205475, InvitationText = 205476;

    public static bool IsFirstInitPFFile;
    public static bool IsNewFacebookAccount;
    public static string? UTCTimeStamp;

    // What the login leaves behind; none of it is saved
    public static bool IsLoginPF;
    public static string? LocalPlayFabID;
    public static BackendEntity? PlayFabEntity;
    public static string SessionTicket = "";

    static bool IsOnline => CheckNetwork.Check() && UserLogin.Instance.IsPlayFabLoggedIn;

    // Account and session
    public static void SetPlayFabSessionTicket(string str) => TobrellanApi.TBRequestData.sessionTicket = SessionTicket = str;
    public static string? GetPlayFabSessionTicket() => SessionTicket;
    /// <summary>
    /// Without a session this falls back on the id stored earlier, and it is null if that is
    /// missing too.
    /// </summary>
    public string? GetLocalPlayFabID() => BackendClient.Session?.PlayFabId ?? PlayerRuntimeData.GetPrePlayFabID();
    public bool GetIsNewLinkFBAccount() => IsNewFacebookAccount;
    /// <summary>
    /// Clears the flag, whatever the name suggests; it cannot set it.
    /// </summary>
    public void SetIsNewLinkFBAccount() => IsNewFacebookAccount = false;
    public bool IsNeedShowFaceBookBtn() => !UserLogin.Instance.IsFacebookAvailable;

    /// <summary>It is done at once, and <paramref name="LogOutCb"/> is never called.</summary>
    public void LogOutFacebook(Action? LogOutCb)
    {
        // The current id is stored as the earlier one, so that GetLocalPlayFabID still has an
        // answer when there is no session.
        UserLogin.Instance.LogOutFacebook();
        if (LocalPlayFabID is { } id)
            PlayerRuntimeData.SetPrePlayFabID(id);
        StopAll();
        PlayerRuntimeData.SetAccessToken(null);
        IsFirstInitPFFile = IsNewFacebookAccount = false;
        ClearPlayFabFriend();
    }

    /// <summary>
    /// Unlike LogOutFacebook, this leaves UserLogin alone and stores no earlier id, but it blanks
    /// the entity's id and type.
    /// </summary>
    public void DebugLgClean()
    {
        IsLoginPF = false;
        ClearPlayFabFriend();
        StopAll();
        PlayerRuntimeData.SetPlayFabEntityID("");
        PlayerRuntimeData.SetPlayFabEntityType("");
        PlayerRuntimeData.SetAccessToken(null);
    }

    public virtual void ShowFailMessage(string? errorstr, bool stopLoginTimeOut)
    {
        Log.Info($"The backend has refused or not answered: {errorstr}");
        // The state is reset and the dialog closed only if the game is busy; otherwise the failure
        // is just logged.
        if (PlayerStatus.PlayerGS != PlayerStatus.EPlayerGameStatus.EPGS_Busyness)
            return;
        PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
        UIManager.ClosePanel("BusynessDialog");
    }

    public void ShowFailMessage(BackendError? error) => ShowFailMessage(error?.Message, false);

    // The save's stamps
    public void SetPlayerPrefsTimeStamp() => SetPlayerPrefsTimeStamp(UTCTimeStamp);
    public void SetPlayerPrefsTimeStamp(string? timestamp) => PlayerRuntimeData.SetLocalSaveTimeStamp(timestamp);

    public void SetSaveDataFileTimeStamp()
    {
        PlayerRuntimeData.SetSaveTimeStamp();
        UTCTimeStamp = PlayerRuntimeData.GetSaveTimeStamp();
    }

    // Name and picture

    public void UpdatePlayFabDisplayName(string DisplayNameStr)
    {
        if (string.IsNullOrEmpty(DisplayNameStr) || !IsOnline)
            return;
        // The name is cut to 25 characters or padded with spaces to 3: of 30 letters the first 25
        // remain, and "Jo" gets one space at its end.
        var name = DisplayNameStr[..Math.Min(DisplayNameStr.Length, PfDisplayNameMaxLength)].PadRight(PfDisplayNameMinLength);
        PlayFabAPICoroutines.UpdateUserTitleDisplayName(new(name), _ => Log.Info($"The backend knows the player as \"{name}\""), ShowFailMessage);
    }

    public void CheckDisplayName(string? playfabdisplayname)
    {
        // A name from the backend wins. Only without one is the social network asked, and its
        // answer comes later, in GetFBNameCallBack.
        if (string.IsNullOrEmpty(playfabdisplayname))
            GetMyselfFacebookName();
        else
            PlayerRuntimeData.PlayerLocalName(playfabdisplayname, false);
    }

    public void GetMyselfFacebookName() => SocialNetwork.AskName(GetFBNameCallBack);

    public void GetFBNameCallBack(string? name)
    {
        if (!string.IsNullOrEmpty(name))
            PlayerRuntimeData.PlayerLocalName(name, true);
    }

    public void UpdatePlayerPersonalPhoto(string url)
    {
        if (CheckNetwork.Check())
            PlayFabAPICoroutines.UpdateAvatarUrl(new(url), static _ => Log.Info("The backend has the player's new picture"), ShowFailMessage);
    }

    // Inviting

    public void FaceBookInvite() => InviteByFacebook();

    public void InviteByFacebook()
    {
        // Counted before the share sheet opens, so the task does not depend on how the sharing
        // ends.
        DailyTaskManager.Instance.CheckDailyTask(ConfigureTable.EDailyTaskType.EDTT_InviteFriend, 1);
        var (title, words) = (LanguageManager.Instance.GetText(InvitationTitle), LanguageManager.Instance.GetText(InvitationText));
        ShareSheet.Share(title, $"{title}\n{words} {CommonDefine.Common.StoreUrl}", onFacebookInvited);
    }

    public void onFacebookInvited(string error)
    {
        if (error != "")
            Log.Info("ShareLink Error: " + error);
    }
}
