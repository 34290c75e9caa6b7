using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Panels that open by themselves when the player comes to a map.
public partial class MultiPanelCtrl
{
    const int NoticeGift = 100011;

    // The map stands still until the prize of a new house was seen: whoever drops the others keeps it.
    const string Prize = "BuildingRewardPanel";

    readonly List<AutoOpenPanelData> waitAutoOpenList = [];
    readonly Dictionary<string, bool> FirstAutoOpenedDic = [];

    /// <summary>While set, nothing opens by itself.</summary>
    public bool isOpenBusynessDialog;

    public bool IsCheckAutoOpenQueue { get; set; }

    public void SetBusynessDialogOpenState(bool isOpen) => isOpenBusynessDialog = isOpen;

    public int GetWaitAutoOpenQueueCount() => waitAutoOpenList.Count;

    /// <summary>Something is on screen or waits: better queue than open.</summary>
    public bool IsNeedAddQueue() => GetPanelShowListCount() > 0 || waitAutoOpenList.Count > 0 || panelOpeningList.Count > 0;

    public bool LevelPanelIsWaitingOpen() => waitAutoOpenList.Exists(static waiting => waiting.PanelName == "LevelSelectPanel");

    // What is due on this map, in the order in which it will open

    public void InitAutoOpenData()
    {
        IsCheckAutoOpenQueue = isOpenBusynessDialog = false;
        opened = offers = 0;
        waitAutoOpenList.Clear();
        news.Clear();
        // Badges that were dropped from an earlier queue get another turn.
        PlayerRuntimeData.sIsNoticeAchi = UIManager.CheckPanelOpeningByName("AchievementShowDialog");
        if (MainSceneManager.Instance.Live() is not { } map)
            return;
        if (DeepLinkHelper.GetDeepLinkValue() == DeepLinkHelper.Valentine)
            map.CheckAutoShowBattlePassDialog();
        map.CheckAutoShowDailyRewardPanel(-1);
        LateGifts.PayWhatIsOver();
        Ask(LateGifts.Queue);
        Tell(map.CheckAutoShowNoticeGiftDialog, isOffer: true);
        Tell(map.CheckAutoShowRemoteGiftCommonPanel, isOffer: true);
        Call(Turn.Offers);
        Tell(ActivityNotificationManager.Instance.CheckNeedShowNoticePanel);
        Call(Turn.Season);
        map.CheckAutoShowActPanel();
        Call(Turn.Results);
        LeaveTheRest();
        Call(Turn.News);
        map.CheckAutoInstallRestaurantSlotPanel();
        Ask(map.CheckAutoShowAchievementShowDialog);
        Ask(PersonalInfoMgr.Instance.CheckAutoShowNewAvatar);
        Ask(() => Call(Turn.Comfort));
        map.CheckAutoShowLevelSelectPanel();
        Ask(map.CheckAutoShowUpgradePanel);
        map.CheckAutoShowConnectToFaceBookPanel();
        Ask(() => map.CheckAutoOpenDailyTaskDialog(false));
        map.CheckRateDialog();   // the good moment is remembered, also when there is no room to ask
        Tell(map.CheckAutoOpenShowRateUsPanel);
        TellNews();
    }

    void Call(Turn turn)
    {
        foreach (var arrival in HubEntries.Everything.SelectMany(static entry => entry.Arrivals).Where(arrival => arrival.Turn == turn))
        {
            if (arrival.IsNews)
                Tell(arrival.Queue, arrival.IsOffer);
            else
                arrival.Queue();
        }
    }

    // Entries

    /// <summary>Queues a panel at a place; -1 is the end.</summary>
    public void AddOneControlledAutoOpenData(string panelName, UIParam? param, SceneObject? parentTrans, int index) =>
        AddOneControlledAutoOpenData(panelName, "", param, parentTrans, index);

    public void AddOneControlledAutoOpenData(string panelName, string folderPath, UIParam? param, SceneObject? parentTrans, int index)
    {
        if (string.IsNullOrEmpty(panelName))
            return;
        var isLast = index < 0 || index >= waitAutoOpenList.Count;
        waitAutoOpenList.Insert(isLast ? waitAutoOpenList.Count : index, new AutoOpenPanelData(panelName, folderPath, param, parentTrans));
    }

    public void AddOneUncontrolledAutoOpenData(string panelName, UIParam? param, SceneObject? parentTrans, int index) =>
        AddOneControlledAutoOpenData(panelName, param, parentTrans, index);

    public void AddOneUncontrolledAutoOpenData(string panelName, string folderPath, UIParam? param, SceneObject? parentTrans, int index) =>
        AddOneControlledAutoOpenData(panelName, folderPath, param, parentTrans, index);

    /// <summary>Opens a panel at once if the screen is free, or else after those that are there.</summary>
    public void OpenWhenFree(string panelName, UIParam? param = null, string folderPath = "")
    {
        if (IsAnyOnScreen)
            AddOneUncontrolledAutoOpenData(panelName, folderPath, param, null, -1);
        else
            UIManager.OpenPanel(panelName, folderPath, param, null);
    }

    /// <summary>Only this panel will open.</summary>
    public void SetNextOpenPanelForce(string panelName, UIParam? param)
    {
        ClearWaitAutoOpenQueue(false);
        AddOneControlledAutoOpenData(panelName, param, null, -1);
    }

    public void RemoveQueueAssignPanel(string panelName)
    {
        if (!string.IsNullOrEmpty(panelName))
            waitAutoOpenList.RemoveAll(waiting => waiting.PanelName == panelName);
    }

    public void SetPanelBeginnerFinishClear(string panelName, bool isBeginnerFinishClear)
    {
        foreach (var waiting in waitAutoOpenList)
        {
            if (waiting.PanelName == panelName)
                waiting.BeginnerFinishClear = isBeginnerFinishClear;
        }
    }

    /// <summary>Drops all, or with <paramref name="isBeginner"/> those that end with the beginner's guide.</summary>
    public void ClearWaitAutoOpenQueue(bool isBeginner) => waitAutoOpenList.RemoveAll(waiting => (waiting.PanelName != Prize || Global.IsJumpingScene) && (!isBeginner || waiting.BeginnerFinishClear));

    /// <summary>Drops offers that have been taken meanwhile.</summary>
    public void CheckAndRemoveInvalidPanel()
    {
        if (CDManager.Data<ActivityInfoTable>()?.CheckActivityHaveBoughtByID(NoticeGift) == true)
            RemoveQueueAssignPanel("NoticeGiftDialog");
    }

    // Opening

    /// <summary>Opens the first that waits if nothing else goes on.</summary>
    public void CheckAutoOpenPanel()
    {
        IsCheckAutoOpenQueue = true;
        CheckAndRemoveInvalidPanel();
        if (!IsQuiet())
            return;
        // One that cannot be built must not keep the others waiting.
        while (waitAutoOpenList.Count > 0 && Open(TakeFirst()) is null) { }
        AssetUpdateHelper.Instance.TryToDownLoadGeneralMapAB();
    }

    // Event maps have no ship.
    bool IsQuiet() =>
        waitAutoOpenList.Count > 0 && GetPanelShowListCount() == 0
        && !Global.IsCityCameraMoving && (isActivityHome || sceneName == EventMap || ShipMoveManager.Instance is { IsStart: false })
        && !BeginnerGuideManager.IsTutorialOpening && Global.Instance.Live()?.IsHaveRewardPanel() != true && !isOpenBusynessDialog
        && panelOpeningList.Count == 0 && !Global.IsJumpingScene
        // From the ribbon of a new house to its first level nothing else comes between.
        && (waitAutoOpenList[0].PanelName == Prize || MainSceneManager.Instance.Live() is not { IsOpeningBuilding: true });

    AutoOpenPanelData TakeFirst()
    {
        var first = waitAutoOpenList[0];
        waitAutoOpenList.RemoveAt(0);
        opened++;
        return first;
    }

    static WinBase? Open(AutoOpenPanelData panel) => panel.FolderPath is { Length: > 0 } folder
        ? UIManager.OpenPanel(panel.PanelName, folder, panel.Param, panel.ParentTrans, false, true)
        : UIManager.OpenPanel(panel.PanelName, panel.Param, panel.ParentTrans, false, true);

    // What has opened by itself in this run

    public void Add2FirstAutoOpenedList(string panelName) => FirstAutoOpenedDic.TryAdd(panelName, true);

    public bool CheckPanelHaveAutoOpened(string panelName) => FirstAutoOpenedDic.GetValueOrDefault(panelName);
}
