/*
 * Fills one row of the task list and handles its taps. Setup stores the callbacks and hands the
 * task to RefreshItem, which redraws the row and, if it is shown, starts a poll for a rewarded
 * video. A claim marks the task in the manager and then calls back to the dialog for the reward.
 * Another task is paid for with a video or with diamonds; both ways go through RefreshSelfInfo,
 * which asks the manager for the replacement. A row can be refilled later, so work that outlasts a
 * tap holds on to the task's id.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.ConfigureTable.EDailyTaskStatus;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A task's slip: what to do, how far it is, what it brings, and the way there or to another task.</summary>
public partial class DailyTaskItem : Component
{
    public const int DiamondRefreshSpend = 5;

    const string Art = "ui/Guide/Tasks/art/";
    const AdPlacement RefreshAd = AdPlacement.RewardedVideoDailyTaskRefresh;

    public delegate void RewardClickDelegate(int id, int index);

    // From the template
    public Image Slip = null!, iconImg = null!, BarFill = null!;
    public Label titleTxt = null!, descriptionTxt = null!, progressTxt = null!, refresh_SpendTxt = null!;
    public Slider progressSlider = null!;
    public Button claimBtn = null!, goBtn = null!, watchAdsBtn = null!, refreshBtn = null!;
    public SceneObject refresh_Spend_AdsImg = null!, refresh_Spend_DiamondImg = null!, completeImg = null!;
    public RewardSlots rewardObjs = null!;

    /// <summary>
    /// Set by Setup; dailyTaskId and status read through it and fail before then.
    /// </summary>
    DailyTaskData itemData = null!;
    int itemIndex;
    RewardClickDelegate? RewardClickCallback;
    Action? WacthAdsCompleteCb;

    public int dailyTaskId => itemData.Id;
    public EDailyTaskStatus status => itemData.Status;
    public bool isConnectNetWork => DmNetwork.CheckNetwork.Check();

    static DailyTaskManager Tasks => DailyTaskManager.Instance;
    static DailyTaskInfoTable Table => CDManager.Data<DailyTaskInfoTable>();

    public override void OnCreate()
    {
        claimBtn.Click.Add(OnRewardClick);
        goBtn.Click.Add(OnGotoClick);
        watchAdsBtn.Click.Add(OnGotoClick);
        refreshBtn.Click.Add(OnRefreshClick);
    }

    public void Setup(DailyTaskData data, int itemIdx, RewardClickDelegate refreshCb, Action watchAdsCb)
    {
        (itemIndex, RewardClickCallback, WacthAdsCompleteCb) = (itemIdx, refreshCb, watchAdsCb);
        Object.Shown = true;
        RefreshItem(data);
    }

    public void RefreshItem(DailyTaskData data)
    {
        itemData = data;
        titleTxt.Text = LanguageManager.Instance.GetText(Table.GetTitleID(data.Id));
        descriptionTxt.Text = LanguageManager.Instance.GetText(Table.GetDesTextID(data.Id)).Replace("{0}", $"{data.Target}");
        // OnGotoClick switches these off, and a refilled row needs them on again.
        goBtn.Usable = watchAdsBtn.Usable = true;
        RefreshRewards(Table.GetRewardID(data.Id));
        RefreshProgressSlider(data.Progress, data.Target);
        RefreshItemStatus();
        RefreshIcon();
        UpdateRefreshBtnState();
        // A row may be refilled while its old poll runs, so that one ends before another starts.
        Stop(nameof(CheckLoadAds));
        if (Object.ShownInTree)
            Run(CheckLoadAds(), nameof(CheckLoadAds));
    }

    public void RefreshRewards(int rewardId) => rewardObjs.Show(CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(rewardId) ?? []);

    public void RefreshProgressSlider(int progress, int maxValue)
    {
        // Claimed tasks carry -1 and begun ones may overshoot; both are drawn as a full bar.
        if (progress < 0 || progress > maxValue)
            progress = maxValue;
        // Shown as done or not done, by whole-number division: with a target of 5, progress 4
        // gives 0/1 and 5 gives 1/1.
        if (itemData.Type == EDailyTaskType.EDTT_5Combo)
            (progress, maxValue) = (progress / maxValue, 1);
        progressSlider.Max = maxValue;
        progressSlider.Value = progress;
        progressTxt.Text = $"{progress}/{maxValue}";
        BarFill.Sprite = Assets.Load<Sprite>(progress == maxValue ? "art/ui/bar-fill-leaf" : "art/ui/bar-fill-sea");
    }

    public void RefreshItemStatus()
    {
        var isRunning = status == EDTS_Running;
        var isVideo = itemData.Type is EDailyTaskType.EDTT_ExclusiveAds or EDailyTaskType.EDTT_WatchAds;
        // A running task offers a replacement and one way to go: the video button for the two ad
        // kinds, the go button for the others.
        refreshBtn.Object.Shown = isRunning;
        goBtn.Object.Shown = isRunning && !isVideo;
        watchAdsBtn.Object.Shown = isRunning && isVideo;
        claimBtn.Object.Shown = status == EDTS_WaitReward;
        completeImg.Shown = status == EDTS_Completed;
        progressSlider.Object.Shown = !completeImg.Shown;
        Slip.Sprite = Assets.Load<Sprite>(Art + (isRunning ? "slip-open" : completeImg.Shown ? "slip-done" : "slip-ready"));
    }

    /// <summary>A row's picture is one of ours by name, or any sprite by its path.</summary>
    public void RefreshIcon()
    {
        var name = Table.GetUseImgName(dailyTaskId);
        var path = name.Contains('/') ? name : Art + name;
        iconImg.Sprite = Assets.Load<Sprite>(Assets.Has(path) ? path : "art/ui/icon-tasks");
    }

    // Taps

    public void OnRewardClick()
    {
        if (status != EDTS_WaitReward)
            return;
        // Kept because the callback may refill this row before the id is recorded.
        var id = dailyTaskId;
        Tasks.SetItemCompleted(id);
        RefreshItemStatus();
        RewardClickCallback?.Invoke(id, itemIndex);
        DataAnalysis.RecordDailyTaskGetReward(id);
    }

    public void OnGotoClick()
    {
        VoiceManager.PlayTouch(true);
        goBtn.Usable = watchAdsBtn.Usable = false;
        DataAnalysis.RecordDailyTaskGoTapped(dailyTaskId);
        Tasks.GoToTaskTarget(itemData.Type);
    }

    // Another task, for a video or for diamonds

    public bool CheckIsShowAds() => isConnectNetWork && Tasks.CheckCanWatchAdsRefreshTask();

    public bool CheckIsAdsLoadComplete() => AdsManager.IsRewardedAdReady(RefreshAd);

    /// <summary>
    /// Looks once a second until a video is ready or none may be shown. The button is redrawn after
    /// the wait and before the loop's test, so the last turn still shows the change.
    /// </summary>
    IEnumerator<Wait> CheckLoadAds()
    {
        while (CheckIsShowAds() && !CheckIsAdsLoadComplete())
        {
            yield return Wait.Seconds(1);
            UpdateRefreshBtnState();
        }
    }

    public void UpdateRefreshBtnState()
    {
        // The same test as in OnRefreshClick, so that the price shown matches what a tap charges.
        var isVideo = CheckIsShowAds() && CheckIsAdsLoadComplete();
        refresh_Spend_AdsImg.Shown = isVideo;
        refresh_Spend_DiamondImg.Shown = !isVideo;
        refresh_SpendTxt.Text = isVideo ? $"({Tasks.TaskItemRefreshedNum}/{DailyTaskManager.WatchAdsDailyRefreshUpperLimit})" : $"{DiamondRefreshSpend}";
    }

    /// <summary>
    /// The order keeps payment last: without a replacement the button goes away, a ready video
    /// comes before diamonds, and a player short of diamonds is led to the shop unless the network
    /// error dialog opens.
    /// </summary>
    public void OnRefreshClick()
    {
        VoiceManager.PlayTouch(true);
        var id = dailyTaskId;   // the row may show another task by the end of a video
        if (!Tasks.HasReplacement(id))
        {
            refreshBtn.Object.Shown = false;
        }
        else if (CheckIsShowAds() && CheckIsAdsLoadComplete())
        {
            AdsManager.SetRewardAdsHandlers(() => RefreshAfterVideo(id), null);
            AdsManager.ShowRewardedAd(RefreshAd);
        }
        else if (PlayerRuntimeData.PlayerDiamons() >= DiamondRefreshSpend)
        {
            RefreshForDiamonds(id);
        }
        else if (!CommonDefine.Common.OpenCommNetErrorDialog())
        {
            DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
            UIManager.OpenPanel("ShopPanel");
        }
    }

    void RefreshAfterVideo(int id)
    {
        // The task is replaced even when the row was destroyed during the video; only the callback
        // needs the row.
        if (RefreshSelfInfo(id) && Object != null)
            WacthAdsCompleteCb?.Invoke();
    }

    void RefreshForDiamonds(int id)
    {
        // Payment follows the replacement, so nothing is charged when the manager finds no other
        // task.
        if (!RefreshSelfInfo(id))
            return;
        PlayerRuntimeData.PlayerDiamons(-DiamondRefreshSpend, true, EExpendTargetType.Undefined, 0, 0);
        Global.BeginJumpNum(RewardType.Diamond);
        WacthAdsCompleteCb?.Invoke();   // spending may have moved another task on
    }

    static bool RefreshSelfInfo(int id)
    {
        Log.Info($"New task {id}: difficulty {Table.GetFlag(id)}, kind {Table.GetSimilarType(id)}");
        VoiceManager.PlayTurnOver(true);
        return Tasks.RefreshTaskBySingleItem(id) is not null;
    }
}
