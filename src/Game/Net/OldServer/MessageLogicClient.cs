/*
 * Checks the requests to the event server and carries out their local effects. A public method
 * hands its code and its conditions to Send, which raises Requested and answers whether the
 * request passed; some methods then change the game status or keep a callback. Status and the
 * player's game id decide what may pass: IsIdle asks for the first, IsReady for both. Login
 * differs, as it makes its checks and changes the status before it calls Send.
 */
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Tobrellan.Game.DmNetwork;
using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>
/// EMS_Idle must stay first: as the zero value it is what a new client starts with.
/// </summary>
public enum EMessageStatus { EMS_Idle, EMS_Busyness }

/// <summary>
/// The position counts: TbRpc.SendLogin sends E_Other as the number 3.
/// </summary>
public enum EOS { E_InVaild, E_iOS, E_Android, E_Other }

/// <summary>
/// The client of an event server that is gone. It sends nothing and no callback is ever called: do not open a busy dialog
/// for it. What remains is what its requests do to the player's name and status; whoever asks sets the status back.
/// </summary>
public partial class MessageLogicClient : Component
{
    /// <summary>
    /// The methods here read it but do not set it; a caller that sets EMS_Busyness holds back the
    /// requests that ask for IsIdle.
    /// </summary>
    public EMessageStatus Status;

    /// <summary>The code of each request that passed its checks.</summary>
    public readonly Signal<int> Requested = new();

    /// <summary>
    /// Read anew at each use; 0 means that the player has no id yet.
    /// </summary>
    static int GameID => PlayerRuntimeData.PlayerGameID();

    bool IsIdle => Status == EMessageStatus.EMS_Idle;

    bool IsReady => IsIdle && GameID != 0;

    // The player

    public void Login()
    {
        if (!IsIdle)
            return;
        // Comes before the name check below, so that a player who has not chosen a name is judged
        // by the new one.
        if (PlayerRuntimeData.CheckIsDefaultName())
            PlayerRuntimeData.PlayerLocalName("Robot", true);
        // A name may consist of nothing but signs that are taken out; then the login ends before
        // any status has changed.
        if (string.IsNullOrEmpty(SpecialWordManager.ReplSpecialSign(PlayerRuntimeData.PlayerLocalName())))
        {
            Log.Info("Invaild user name");
            return;
        }
        ChangeConnectStatus(EPlayerConnectStatus.EPCS_Logining);
        // Another status, such as EPGS_WaitLoadServerData, is left alone, since someone else is
        // waiting on it.
        if (PlayerGS == EPlayerGameStatus.EPGS_Idle)
            ChangeGameStatus(EPlayerGameStatus.EPGS_Busyness);
        Send(MSG_C_LOGIN, when: true);
    }

    public void QueryModifyName(string NewName)
    {
        // A player without an id logs in first, so Requested may get 1 and then 11 from one call.
        if (IsIdle && GameID == 0)
            Login();
        if (Send(MSG_C_MODIFY_NAME, when: IsIdle))
            ChangeGameStatus(EPlayerGameStatus.EPGS_Busyness);
    }

    public void UpdateScore(int score) => Send(MSG_C_UPDATE_SCORE, when: IsReady);
    public void UpdateCookingLevel(int clevel) => Send(MSG_C_UPDATE_COOKINGLEVEL, when: IsReady);
    public void DelUser(int WillDelGameID) => Send(MSG_C_DEL_USER, when: IsIdle && WillDelGameID != 0);
    /// <summary>
    /// Does not ask for IsIdle, so a log passes during another request too.
    /// </summary>
    public void RecordLog(string log) => Send(MSG_C_LOG, when: GameID != 0);
    public void SaveUserData(string Data) { }

    public void QuerySaveData(string? fbid, Action? callback)
    {
        // A refused request leaves the earlier callback and the game status untouched.
        if (!Send(MSG_C_QUERY_SAVE, when: IsIdle && IsId(fbid)))
            return;
        mCurSaveDataCallback = callback;
        ChangeGameStatus(EPlayerGameStatus.EPGS_WaitLoadServerData);
    }

    // Events

    public void QueryEvent(Action? callback) => Send(MSG_C_EVENT, when: GameID != 0);
    public void QueryMyEvent() => Send(MSG_C_MY_EVENT, when: IsReady);
    public void UpdateMyEvent(int EventID, int Count, int City, int Level) => Send(MSG_C_UPDATE_MY_EVENT, when: EventID >= 1 && Count >= 1 && GameID != 0);

    public void QueryMyEventRank(int EventID, Action? callback)
    {
        // Null keeps the earlier callback, which lets Reconnect repeat the request without knowing
        // it. The callback is kept even if EventID is then refused.
        if (IsIdle)
            mQueryMyRankCallback = callback ?? mQueryMyRankCallback;
        Send(MSG_C_QUERY_MY_EVENT_RANK, when: IsIdle && EventID > 0);
    }

    public void GetEventReward(int EventID, GetEventRewardDelegate? callback)
    {
        // Unlike in QueryMyEventRank, null clears the earlier callback.
        if (IsIdle)
            mGetEventRewardCallback = callback;
        Send(MSG_C_GET_EVENT_REWARD, when: IsIdle && EventID > 0);
    }

    // Friends

    public void QueryFriendScore(List<string> FriendIDs, Action? callback)
    {
        mGetFriendScoreCallback = callback;
        // A refused request ends here: the callback runs before the method returns, so the caller
        // does not wait for scores.
        if (!Send(MSG_C_QUERY_FRIEND_SCORE, when: GameID != 0 && FriendIDs.Count > 0))
            callback?.Invoke();
    }

    public void QueryLinkFacebookID(string? FacebookID)
    {
        // An id that the player's record already holds is not asked for again.
        if (Send(MSG_C_LINK_FACEBOOK, when: IsReady && IsId(FacebookID) && PlayerRuntimeData.GetFacebookID() != FacebookID))
            ChangeGameStatus(EPlayerGameStatus.EPGS_WaitSendLinkFacebook);
    }

    public void QueryUpdatePhoto(string? fbID, byte[] pngImg) => Send(MSG_C_UPDATE_FACEBOOK_PHOTO, when: IsId(fbID));
    public void QueryGetPhoto(int gameID) => Send(MSG_C_QUERY_PHOTO, when: gameID > 0);
    public void UpdateMyPhoto(bool succ) => QueryGetPhoto(GameID);
    public void GetFriendGift() { }
    public void SendGift() { }
    public void DelGift() { }
    public void DelMulGift() { }

    public bool MyRemoteCertificateValidationCallback(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors sslPolicyErrors) =>
        sslPolicyErrors == SslPolicyErrors.None;

    /// <summary>
    /// The text "0" counts as no id, just as the number 0 does for GameID.
    /// </summary>
    static bool IsId(string? id) => id is not (null or "" or "0");

    bool Send(int code, bool when)
    {
        if (!when)
            return false;
        // A missing network is only logged: the code is still raised and true returned, so the
        // callers' status changes happen offline too.
        if (!CheckNetwork.Check())
            Log.Info("Nothing sent: no network");
        Requested.Raise(code);
        return true;
    }
}
