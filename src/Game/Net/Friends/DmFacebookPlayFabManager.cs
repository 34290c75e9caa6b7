namespace Tobrellan.Game;

[Pending]
public partial class DmFacebookPlayFabManager : Component
{
    public static bool IsNewFacebookAccount;

    // What the login leaves behind; none of it is saved
    public static bool IsLoginPF;
    public static string? LocalPlayFabID;
    public static Services.BackendEntity? PlayFabEntity;
    public static string SessionTicket = "";

    public static void SetPlayFabSessionTicket(string str) => TobrellanApi.TBRequestData.sessionTicket = SessionTicket = str;
    public string? GetLocalPlayFabID() => BackendClient.Session?.PlayFabId ?? PlayerRuntimeData.GetPrePlayFabID();

    public void UpdatePlayFabDisplayName(string DisplayNameStr) { }
    public void UpPlayerStatistics() { }
    public System.Action? NewGiftCallback;
    public void AskPlayFabServerForSth(bool needDownPic) { }
    public void CheckCompensationGiftList() { }

    // Friends, hearts and gifts
    public static List<TobrellanApi.Friend> ToTalPFFriendInfoList = [];

    public List<DmPlayerStatistics> GetPlayFabFriendStatistics() => ToTalPFFriendInfoList.ConvertAll(static friend => new DmPlayerStatistics
    {
        PlayFabID = friend.userId,
        PlayerName = friend.displayName,
        MaxLevel = friend.level,
        StarScore = friend.stars,
        PicUrl = friend.avatarUrl,
        AvatarFrame = friend.avatarFrame,
    });

    public void FaceBookInvite() { }
    public bool CheckCanGetHeartFromFriend() => PlayerRuntimeData.IsCanGetGiftFromVez();
    public bool CheckAskMeForHeartFromFriend() => false;
    public List<TobrellanApi.Friend> GetSendMeHeartFriendIdList() => [];
    public List<TobrellanApi.Friend> GetAskMeForHeartFriendList() => [];
    public void CheckHUDHeartImgLetter() { }
    public void SetNewGiftCallback(Action? callback) => NewGiftCallback = callback;
    public void SendHeartToFriendArr(List<string> IDList, Action? SendSuccessCB, Action? SendErrorCB) => SendErrorCB?.Invoke();
    public void RequestHeartFromFriendArr(List<string> IDList, Action? SuccessCB, Action? ErrorCB) => ErrorCB?.Invoke();
    public void AcceptHeartFromFriendArr(List<string> IDList, Action? SuccessCB, Action? ErrorCB) => ErrorCB?.Invoke();
    public void AcceptFriendRequestForHeartArr(List<string> IDList, Action? SuccessCB, Action? ErrorCB) => ErrorCB?.Invoke();
    public void GetCompensationGiftList(Action<bool> Callback) => Callback(false);
    public void GetCompensationGiftListByInfo(string itemInstanceId, Action<bool> Callback) => Callback(false);
    public void SetIsNewLinkFBAccount(bool isNew) { }
    public void PlayerGetRewardAfterLoginFb() { }
    public static string? GetPlayFabSessionTicket() => SessionTicket;
    public bool GetIsNewLinkFBAccount() => IsNewFacebookAccount;
}
