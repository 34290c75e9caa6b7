/*
 * Lists the server's mails followed by the waiting gifts, and keeps track of the open one. Open
 * listens for row clicks and arrivals, starts a fetch and shows what the manager already holds.
 * InitMailAndGiftList filters the mails, turns the gifts into MailInfo and joins the two;
 * RefreshListContent puts readIndex in range before the rows, buttons and letter are drawn from
 * it. A clicked row comes back through RowChosen to RefreshList.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The server's mails and the gifts that wait, in one list beside the letter that is being read.</summary>
public partial class MailBoxPanel : WinBase
{
    /// <summary>
    /// Carries the row's index as an int; MailBoxMail sends it under the same "UI" group.
    /// </summary>
    public const string RowChosen = "MailBox_RefreshList";

    const int GiftSubject = 200436, GiftWords = 206089;

    // From the template
    public List<Toggle> Tabs = [];   // mail, announcements, notices
    public List<SceneObject> Pages = [];
    public ScrollList mailSL = null!;
    public List<SceneObject> NullTexts = [];

    public List<MailInfo> listMailInfo = [];
    public List<MailInfo> listGiftInfo = [];
    public List<MailInfo> listMailAndGiftInfo = [];
    /// <summary>
    /// A position in listMailAndGiftInfo; -1 stands for an empty list and makes Selected null.
    /// </summary>
    public int readIndex = -1;

    static MailInfoManager Mails => MailInfoManager.Instance;

    MailInfo? Selected => listMailAndGiftInfo.ElementAtOrDefault(readIndex);

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.ToBack();   // below the counters that rewards fly to
        CloseBtn!.Click.Add(Close);
        SingleBtn.Click.Add(OnSingleBtnClick);
        GroupBtn.Click.Add(OnGroupBtnClick);
        Tabs[0].Changed.Add(OnToggleEmail);
        Tabs[1].Changed.Add(OnToggleAnnouncement);
        Tabs[2].Changed.Add(OnToggleNotice);
    }

    public override void Open()
    {
        base.Open();
        // Removes what an earlier opening registered, so that no handler is registered twice.
        StopListening();
        MessageManager.Instance.RegisterMessage<int>("UI", RowChosen, RefreshList);
        // Added before the fetch starts, so that even a prompt answer is heard.
        Mails.Arrived.Add(ShowFirstArrivals);
        Mails.GetMailFromChannel<MailChannelForServer>("Server");
        PlayOpenAnimation();
        Tabs[0].IsOn = true;
        ShowAll();
    }

    public override void Close()
    {
        base.Close();
        StopListening();
        PlayReviveAnimation();
    }

    public override void OnDestroy()
    {
        // Covers a panel that is destroyed without Close.
        StopListening();
        base.OnDestroy();
    }

    void StopListening()
    {
        MessageManager.Instance.RemoveMessage<int>("UI", RowChosen, RefreshList);
        Mails.Arrived.Remove(ShowFirstArrivals);
    }

    void ShowAll()
    {
        readIndex = 0;
        InitMailAndGiftList(Mails.PanelToGetAllMails());
        // Comes after the fetch call, which may itself have set the notice because of a waiting
        // gift.
        Mails.SetHasMail(false);
    }

    // A list that is being read does not change: then new mail waits for the next opening.
    void ShowFirstArrivals()
    {
        if (listMailAndGiftInfo.Count == 0)
            ShowAll();
    }

    public void OnToggleEmail(bool isOn) => ShowPage(0, isOn);
    public void OnToggleAnnouncement(bool isOn) => ShowPage(1, isOn);
    public void OnToggleNotice(bool isOn) => ShowPage(2, isOn);

    void ShowPage(int page, bool isOn)
    {
        // The tab that is left reports false and hides its own page; only the one switched on
        // makes a sound.
        Pages[page].Shown = isOn;
        if (isOn)
            VoiceManager.PlayTouch(true);
    }

    // What is listed

    public void InitMailAndGiftList(List<MailInfo>? mails)
    {
        MailsRewardFilter(mails);
        // Must come before InitMailList, which appends listGiftInfo to the mails.
        InitGiftList();
        InitMailList(mails);
    }

    /// <summary>An avatar is owned only once.</summary>
    public void MailsRewardFilter(List<MailInfo>? mails)
    {
        // Changes the manager's own MailInfo objects, since only the list around them is a copy. A
        // later claim therefore grants the filtered items.
        foreach (var mail in mails ?? [])
            mail.accessory = mail.accessory?.Where(static item => !IsOwnedAvatar(GiftContents.Number(item.Key))).ToDictionary();

        static bool IsOwnedAvatar(int prop) => BoosterInfoTable.IsAvatar(GiftContents.TypeOf(prop)) && PropManager.HaveProp(prop);
    }

    /// <summary>
    /// A gift with neither a sound item nor an unlock is not listed.
    /// </summary>
    public void InitGiftList() => listGiftInfo = PushGiftManager.Instance.GetGiftList().ConvertAll(AsMail).FindAll(static gift => gift.accessory!.Count > 0 || gift.mSpecialGiftProccess is not null);

    static MailInfo AsMail(PushGiftInfo gift)
    {
        // Amounts arrive as text: "5" becomes 5, while unreadable text becomes 0, which IsSound
        // refuses.
        var items = GiftContents.InOrder(gift.itemDict
            .Where(static item => GiftContents.IsSound(item.Key, GiftContents.Number(item.Value)))
            .Select(static item => (GiftContents.Number(item.Key), GiftContents.Number(item.Value))));
        // Taken out of the items because it is an unlock: it is run on claiming and not granted as
        // a prop.
        var removesAds = items.RemoveAll(static item => GiftContents.TypeOf(item.Id) == GiftContents.NoAdsType) > 0;
        // The ids were parsed, so the keys "7" and "07" would both be 7; DistinctBy keeps the
        // first and spares ToDictionary the duplicate key, which would throw.
        return new()
        {
            subject = Words(GiftSubject),
            content = gift.description == PushGiftInfo.UsualWords ? Words(GiftWords) : gift.description,
            sendTime = Global.GetServerUTcTimeStamp(),
            accessory = items.DistinctBy(static item => item.Id).ToDictionary(static item => $"{item.Id}", static item => item.Count),
            channel = "compensationGift",
            mSpecialGiftProccess = removesAds ? GiftContents.RemoveAds : null,
            isRead = true,
            isGift = true,
            mGiftInfo = gift,
            mGiftType = gift.giftType,
        };
    }

    public void InitMailList(List<MailInfo>? mails)
    {
        listMailInfo = mails ?? [];
        // Claimed gifts vanish at once, whereas claimed mails stay until they are deleted.
        listGiftInfo.RemoveAll(static gift => gift.isClaimed);
        InitList([.. listMailInfo, .. listGiftInfo]);
    }

    public void InitList(List<MailInfo> list)
    {
        RefreshListContent(list);
        RefreshInfo();
    }

    public void RefreshListContent(List<MailInfo> list)
    {
        listMailAndGiftInfo = list;
        // An index of 4 with three rows left becomes 2; with no rows it becomes -1.
        readIndex = Math.Min(Math.Max(0, readIndex), list.Count - 1);
        // ShowAll sets the index to 0, so a newly shown list takes the first branch and is set up
        // before SetChildCount is used on it.
        if (readIndex <= 0)
            mailSL.InitScrollList(AssetsManager.Load<SceneObject>("UIWindow/MailBoxMail.prefab"), list.Count, ScrollListUpdate, -1);
        else
            mailSL.SetChildCount(list.Count);
        RefreshListButton();
    }

    public void ScrollListUpdate(int scrollListIdx, SceneObject row)
    {
        if (listMailAndGiftInfo.ElementAtOrDefault(scrollListIdx) is { } mail)
            row.Get<MailBoxMail>()!.Setup(mail, readIndex, scrollListIdx);
    }

    public void RefreshList(int index)
    {
        // Set before the rows are refreshed, because ScrollListUpdate hands it to each as the open
        // index.
        readIndex = index;
        mailSL.RefreshViewItem();
        RefreshListButton();
        RefreshInfo();
    }
}
