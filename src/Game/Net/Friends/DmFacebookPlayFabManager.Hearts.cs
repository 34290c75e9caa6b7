/*
 * Reads which friends have sent the player a heart or asked for one, answers them, and sends new
 * hearts and requests. ReadGroup stores a group's keys as friend ids in a static list, and Match
 * turns those ids into Friend entries for the dialogs. Sending and accepting go through RunScript;
 * after a success Forget drops the answered ids locally, without a new read. The red points and
 * the letter on the heart follow each change of the lists.
 */
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Game;

// Hearts between friends. They wait at the backend, in two groups that belong to the receiver.
public partial class DmFacebookPlayFabManager
{
    public const string SendGroupId_Suf = BackendScripts.HeartsGroup;
    public const string RequestGroupID_Suf = BackendScripts.RequestsGroup;

    public static List<string> SendMeHeartPFFriendIDList = [];
    public static List<string> AskMeForHeartPFFriendIDList = [];
    public static List<Friend> SendMeHeartPFFriendInfoList = [];
    public static List<Friend> AskMeForHeartPFFriendInfoList = [];

    // What waits
    public void CheckIfSomeOneSendMeHeart() => ReadGroup(SendGroupId_Suf, ESubjectType.ENET_GetHeartFromFriend, static ids => SendMeHeartPFFriendIDList = ids);
    public void CheckIfSomeOneAskMeHeart() => ReadGroup(RequestGroupID_Suf, ESubjectType.ENET_AskMeForHeartFromFriend, static ids => AskMeForHeartPFFriendIDList = ids);
    public List<Friend> GetSendMeHeartFriendIdList() => Match(SendMeHeartPFFriendInfoList, SendMeHeartPFFriendIDList);
    public List<Friend> GetAskMeForHeartFriendList() => Match(AskMeForHeartPFFriendInfoList, AskMeForHeartPFFriendIDList);
    public bool CheckCanGetHeartFromFriend() => PlayerRuntimeData.IsCanGetGiftFromVez() || SendMeHeartPFFriendIDList.Count > 0;
    public bool CheckAskMeForHeartFromFriend() => AskMeForHeartPFFriendIDList.Count > 0;
    public void SendMeHeartFriendIdList_RemoveFriend(List<string> IdList) => Forget(SendMeHeartPFFriendIDList, IdList, ESubjectType.ENET_GetHeartFromFriend);
    public void AskMeForHeartFriendList_RemoveFriend(List<string> IdList) => Forget(AskMeForHeartPFFriendIDList, IdList, ESubjectType.ENET_AskMeForHeartFromFriend);

    // Sending and accepting. The caller grants an accepted heart.

    public void SendHeartToFriendArr(List<string> IDList, Action? SendSuccessCB, Action? SendErrorCB) =>
        RunScript(BackendScripts.SendHeart, BackendScripts.Recipients, IDList, SendSuccessCB + CountSentHeart, SendErrorCB);

    public void RequestHeartFromFriendArr(List<string> IDList, Action? SuccessCB, Action? ErrorCB) =>
        RunScript(BackendScripts.SendRequest, BackendScripts.Recipients, IDList, SuccessCB, ErrorCB);

    // After a failure the backend may have acted all the same, so the group is read anew.
    public void AcceptHeartFromFriendArr(List<string> IDList, Action? SuccessCB, Action? ErrorCB) =>
        RunScript(BackendScripts.AcceptHeart, BackendScripts.Senders, IDList, SuccessCB + (() => SendMeHeartFriendIdList_RemoveFriend(IDList)), ErrorCB + CheckIfSomeOneSendMeHeart);

    /// <summary>
    /// A failure leaves the ids in the local list, so the requests can be answered again. The list
    /// is looked up only when the success comes, so the removal also works if ReadGroup has
    /// replaced it in the meantime.
    /// </summary>
    public void AcceptFriendRequestForHeartArr(List<string> IDList, Action? SuccessCB, Action? ErrorCB) =>
        RunScript(BackendScripts.AcceptRequest, BackendScripts.Senders, IDList, SuccessCB + (() => AskMeForHeartFriendList_RemoveFriend(IDList)), ErrorCB);

    /// <summary>The letter on the top bar's heart.</summary>
    public void CheckHUDHeartImgLetter()
    {
        if (Scenes.Active.Name.Contains("Home"))
            UIManager.GetExistencePanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.CheckShowTheHeartLetter();
        else if (Scenes.Active.Name.Contains("City"))
            UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.CheckShowTheHeartLetter();
    }

    /// <summary>
    /// Passes 1 for each successful call, so hearts sent to five friends at once count once.
    /// </summary>
    static void CountSentHeart() => DailyTaskManager.Instance.CheckDailyTask(ConfigureTable.EDailyTaskType.EDTT_SendHeartToFriend, 1);

    void ReadGroup(string suffix, ESubjectType dot, Action<List<string>> keep) => PlayFabAPICoroutines.GetSharedGroupData(new(GetLocalPlayFabID() + suffix), group =>
    {
        // The ids must be stored before the notice goes out, since whoever hears it may ask the
        // Check methods for the new count.
        keep([.. group!.Data.Keys]);
        RedPointEventSystem.Instance.NotifySubject(dot);
        CheckHUDHeartImgLetter();
    }, error =>
    {
        // A missing group is not reported as a failure, and the list stays as it was.
        if (error?.Message != BackendScripts.NoSuchGroup)
            ShowFailMessage(error);
    });

    static List<Friend> Match(List<Friend> matching, List<string> ids)
    {
        // The same list is emptied and refilled at each call, so an earlier result changes under
        // whoever kept it. Ids without a known friend drop out: with a, b and c waiting and only a
        // and c among the friends, two entries come back.
        matching.Clear();
        matching.AddRange(ToTalPFFriendInfoList.Where(friend => ids.Contains(friend.userId ?? "")));
        return matching;
    }

    void Forget(List<string> waiting, List<string> answered, ESubjectType dot)
    {
        if (waiting.RemoveAll(answered.Contains) > 0)
            RedPointEventSystem.Instance.NotifySubject(dot);
        CheckHUDHeartImgLetter();
    }
}
