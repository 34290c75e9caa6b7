/*
 * Runs the panel of event and offer buttons through its life. Init enters the buttons and wires
 * their taps once, each Open registers the messages and lets RefreshInfo ask what is to show, and
 * OnFrame then brings the times up to date about once a second. The ranked buttons and other
 * features' widgets share one EntryCountdowns, reached by direct calls or by the two messages.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The hub: events at the left of a city and offers at its right, each a button with the time that is left.</summary>
public partial class ActivityPanelNew : WinBase
{
    /// <summary>
    /// Registering and removing have to name the same message, and a sender has to use this very
    /// text.
    /// </summary>
    const string AddCountdown = "ActivityPanelNew_AddRemainBtnDic";
    const string RemoveCountdown = "ActivityPanelNew_RemoveRemainBtnDic";

    public HubBar LeftPanel = null!;
    public HubBar RightPanel = null!;
    public SceneObject LeftContent = null!;
    public SceneObject RightContent = null!;
    public SceneObject mActBtnTemplate = null!;
    public Button BackstageUpdateBtn = null!;
    public SceneObject ScoreBubble = null!;

    readonly EntryCountdowns countdowns = new();
    float mUpdateDelay;

    /// <summary>The hub, while a map shows it.</summary>
    public static ActivityPanelNew? OnMap => UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew") is { IsOpened: true } hub ? hub : null;

    /// <summary>
    /// The live list and not a copy: a change to it changes the running countdowns.
    /// </summary>
    public List<IconBtnInfo> RemainBtnList => countdowns.Running;
    public SceneObject BackstageUpdateObj => BackstageUpdateBtn.Object;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        BackstageUpdateBtn.Click.Add(ShowBackstageUpdateDialog);
        foreach (var entry in HubEntries.All)
            Enter(entry);
        WireRankedButtons();
        ButtonOf(RewardButton).Get<Button>()!.Click.Add(AskForRewards);
        // Close leaves these two delegates in place, so they can still be called while the hub is
        // closed.
        FortuneWheelActivity.Instance.hideEnter = () => HideIfLiving(HubEntries.FortuneWheel);
        ExplorerChestDataMgr.Instance.hideEnterBtnAction = () => HideIfLiving(HubEntries.ExplorerChest);
        RefreshBattlePassEnterBtn();
    }

    /// <summary>It stands on the map for good, and the map can still be dragged.</summary>
    public override void Open()
    {
        base.Open();
        RegisterMessage();
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
        Object.Shown = true;
        RefreshInfo();
        PushGiftManager.Instance.SetNewGiftCallback(showCompensationGiftList);
    }

    public override void Close()
    {
        base.Close();
        // Takes back what Open set, so that a new gift does not call into a closed hub.
        PushGiftManager.Instance.SetNewGiftCallback(null);
        Object.Shown = false;
        RemoveMessage();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // Covers a panel that is destroyed without having been closed.
        RemoveMessage();
    }

    public override void OnFrame()
    {
        mUpdateDelay += (float)Clock.Delta;
        if (mUpdateDelay < 1)
            return;
        // The surplus is dropped: 0.98 and a frame of 0.05 make 1.03, and the next beat is again a
        // full second away. The countdowns do not drift by this, since they measure from the real
        // clock.
        mUpdateDelay = 0;
        foreach (var key in actBtns.Keys)
            UpdateRemainTime(key);
        CheckBackstageUpdate();
        UpdateRemainBtnDicTime();
        CheckGrowthPackageBtnState();
    }

    /// <summary>Asks every event and offer again.</summary>
    public void RefreshInfo()
    {
        mUpdateDelay = 0;
        ForgetKeyedTimes();
        foreach (var id in CDManager.Data<ActivityInfoTable>().getCurrentUsableActivity())
            RefreshLocalActivityBtn(id);
        foreach (var name in Entries.Keys)
            Check(name);
        foreach (var name in Entries.Keys)
            RefreshWidget(name);
        CheckFestivalActivityMapBtn();
        CheckGoldenHatActBtn();
        CheckTopRankingBtn();
        CheckCompensationGiftList();
        CheckRewardBtn();
        CheckCommonGiftShopBtn();
        if (PlayerRuntimeData.PlayerGameID() > 0)
            AddTopRankBtn();
        ActivityForPiggyBankRefresh();
        HideUnseeded();
    }

    // Countdowns, also those of other features' widgets
    public void AddRemainBtnDic(IconBtnInfo info) => countdowns.Add(info);
    public void RemoveRemainBtnDic(string btnName) => countdowns.Remove(btnName);
    /// <summary>
    /// A countdown of 90 seconds, added 30.7 seconds ago, shows 60, as the time passed is cut to
    /// whole seconds. Below 1 its callback runs instead, which may remove or replace it.
    /// </summary>
    public void UpdateRemainBtnDicTime() => countdowns.Tick();

    public void RegisterMessage()
    {
        // Removing first keeps a second Open without a Close from registering the handlers twice.
        RemoveMessage();
        MessageManager.Instance.RegisterMessage<IconBtnInfo>("UI", AddCountdown, AddRemainBtnDic);
        MessageManager.Instance.RegisterMessage<string>("UI", RemoveCountdown, RemoveRemainBtnDic);
    }

    public void RemoveMessage()
    {
        MessageManager.Instance.RemoveMessage<IconBtnInfo>("UI", AddCountdown, AddRemainBtnDic);
        MessageManager.Instance.RemoveMessage<string>("UI", RemoveCountdown, RemoveRemainBtnDic);
        MessageManager.Instance.RemoveMessage("ActivityPanelNew");
    }

    // Downloads
    public void CheckBackstageUpdate() => BackstageUpdateObj.Shown = AssetUpdateHelper.IsHaveAssetDownloading;
    public void ShowBackstageUpdateDialog() => HubDownloads.ShowProgress();
}
