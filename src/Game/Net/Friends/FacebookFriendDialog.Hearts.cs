/*
 * Fills the tabs for sending and receiving hearts, and keeps a list of the rows in each group.
 * FillSendTab and FillReceiveTab clear a tab and build its rows through AddHeartRow; finished rows
 * leave through the two remove methods. Calls made for all rows at once report their end through
 * the Error and Success methods, which pass it on to each row of the group. ShowEmptyTexts counts
 * the lists, so it must run after each change to them.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// The tabs for sending and receiving. Who waits for an answer comes first.
public partial class FacebookFriendDialog
{
    // From the template
    public SceneObject AllSent = null!, NobodyToSend = null!, AllReceived = null!;

    public List<FacebookFriendSendItem> NormalSendItemList = [], AcceptToSendItemList = [];
    public List<FacebookFriendReceiveItem> SendMeHearItemList = [], RequestFriendItemList = [];

    static List<Friend> TotalFriendList => Social.GetTotalPFFriendInfoList();

    void FillSendTab()
    {
        Empty(SendList);
        var asking = Social.GetAskMeForHeartFriendList();
        // Those who asked are left out here, so that nobody gets two rows. They are listed even if
        // CanSentGift would refuse them, since only the others are tested.
        var others = TotalFriendList.FindAll(friend => !asking.Contains(friend) && PlayerRuntimeData.CanSentGift(friend.userId ?? ""));
        AcceptToSendItemList = asking.ConvertAll(friend => AddHeartRow<FacebookFriendSendItem>(SendList, friend, isRequest: true));
        NormalSendItemList = others.ConvertAll(friend => AddHeartRow<FacebookFriendSendItem>(SendList, friend, isRequest: false));
        ShowEmptyTexts();
    }

    void FillReceiveTab()
    {
        // The rows on screen and the lists must be cleared together, or the lists would go on
        // counting rows that are gone.
        Empty(ReceiveList);
        (SendMeHearItemList, RequestFriendItemList) = ([], []);
        // A null friend stands for the heroine. She gets one row at most, and a request goes
        // before a gift if both are possible.
        if (PlayerRuntimeData.IsCanRequestFromVez())
            AddReceiveRow(null, isRequest: true);
        else if (PlayerRuntimeData.IsCanGetGiftFromVez())
            AddReceiveRow(null, isRequest: false);
        foreach (var friend in Social.GetSendMeHeartFriendIdList())
            AddReceiveRow(friend, isRequest: false);
        foreach (var friend in TotalFriendList.Where(static friend => PlayerRuntimeData.CanRequestFromFriend(friend.userId ?? "")))
            AddReceiveRow(friend, isRequest: true);
        ShowEmptyTexts();
    }

    void AddReceiveRow(Friend? friend, bool isRequest) =>
        (isRequest ? RequestFriendItemList : SendMeHearItemList).Add(AddHeartRow<FacebookFriendReceiveItem>(ReceiveList, friend, isRequest));

    T AddHeartRow<T>(ScrollBox list, Friend? friend, bool isRequest) where T : HeartRow
    {
        var row = AddRow<T>(list, friend?.userId ?? PlayerRuntimeData.contVezID);
        row.SetItemInfo(Object, friend, isRequest);
        return row;
    }

    void ShowEmptyTexts()
    {
        // Set first, because AllSent reads it: without friends only NobodyToSend shows, and with
        // three friends but no rows only AllSent does.
        NobodyToSend.Shown = TotalFriendList.Count == 0;
        AllSent.Shown = !NobodyToSend.Shown && NormalSendItemList.Count + AcceptToSendItemList.Count == 0;
        AllReceived.Shown = SendMeHearItemList.Count + RequestFriendItemList.Count == 0;
    }

    public void SendGroupItemRemove(FacebookFriendSendItem row, bool isNormal)
    {
        (isNormal ? NormalSendItemList : AcceptToSendItemList).Remove(row);
        ShowEmptyTexts();
    }

    /// <summary>The heroine's row may have begun as a request and ended as a heart, so it leaves both lists.</summary>
    public void ReceiveGroupItemRemove(FacebookFriendReceiveItem row, bool isAccept)
    {
        SendMeHearItemList.Remove(row);
        RequestFriendItemList.Remove(row);
        ShowEmptyTexts();
    }

    // The ends of calls for all rows at once
    public void AcceptToSendError() => AcceptToSendItemList.ForEach(static row => row.FromDialogSendErrorUnLockBtn());
    public void SendAllError() => NormalSendItemList.ForEach(static row => row.FromDialogSendErrorUnLockBtn());
    public void RequestError() => RequestFriendItemList.ForEach(static row => row.FromDialogSendErrorUnLockBtn());
    public void RequestSuccess() => RequestFriendItemList.ForEach(static row => row.FromDialogRequestAllSuccess(0));
    public void RefreshSendAllBtn(bool canUse) { }

    public void AcceptToSendSuccess()
    {
        // The first row gets 0.2, the second 0.4, the third 0.6. No row may leave the list while
        // this loop runs, since a List that changes during its enumeration throws.
        foreach (var (index, row) in AcceptToSendItemList.Index())
            row.FromDialogSendAllSuccess((index + 1) * 0.2f);
    }
}
