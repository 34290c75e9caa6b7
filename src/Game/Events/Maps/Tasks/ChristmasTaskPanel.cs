/*
 * Shows the day's tasks, the star bar and the chest, all read from ActivityTaskManager. Init reads
 * the chest's price and gift and connects the buttons; Fill brings every part up to date. A
 * fetched task calls back into RefreshProgressValue, which moves the bar and may light the chest.
 * A click on the chest pays it out when it is ready, shows its contents when it is not, and does
 * nothing once it is taken.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>Today's tasks of the festival, the player's stars for them, and the chest.</summary>
public class ChristmasTaskPanel : TopPanel
{
    const int ChestLook = 2;

    // From the template
    public List<FestivalActivityTaskItem> taskItems = [];
    public Button helpBtn = null!;
    public SceneObject helpPanelTrans = null!;
    public Button helpPanelCloseBtn = null!;
    public Slider progressSld = null!;
    public Label progressTxt = null!;
    public Countdown countDownTxt = null!;
    public Button chestBtn = null!;
    public Image chestImg = null!;
    public SceneObject chestLightPS = null!;
    public Sprite? NoRewardSpr;
    public SceneObject stockingParent = null!;
    public LimitBoardAni board = null!;
    public List<RewardPlace> boardItems = [];

    public int maxScore;
    public int finalRewardID;

    static ActivityTaskManager Tasks => ActivityTaskManager.Instance;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    public ChristmasTaskPanel() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        (maxScore, finalRewardID) = (ActivityTaskManager.StarsForChest, ActivityTaskManager.ChestGift);
        helpBtn.Click.Add(() => helpPanelTrans.Shown = true);
        helpPanelCloseBtn.Click.Add(() => helpPanelTrans.Shown = false);
        chestBtn.Click.Add(OnChestClick);
    }

    protected override void Fill()
    {
        helpPanelTrans.Shown = false;
        RefreshTasksInfo();
        // Opening sets the bar at once and leaves the chest to the next call.
        RefreshProgressValue(false, true);
        RefreshFinalRewardStatus();
        countDownTxt.Ask(static () => (FestivalActivityTaskData.Instance.GetFestivalTaskEndTime() - Global.GetServerTimeUtc()).TotalSeconds, GetActivityRemainTimeTxt);
    }

    public void RefreshTasksInfo()
    {
        var today = Tasks.ActivityTaskDatas.Values.ToList();
        // Rows without a task are hidden, and tasks beyond the last row are not shown.
        for (var i = 0; i < taskItems.Count; i++)
        {
            taskItems[i].Object.Shown = i < today.Count;
            if (i < today.Count)
                taskItems[i].SetData(today[i], OnItemReceiveCallBack, this);
        }
    }

    public void OnItemReceiveCallBack() => RefreshProgressValue(true, false);

    public void RefreshProgressValue(bool isAnim, bool isOpen)
    {
        // Stars above the price are not shown: 130 of 100 reads 100/100.
        var score = Math.Min(ActivityTaskManager.Stars, maxScore);
        progressTxt.Text = $"{score}/{maxScore}";
        // Keeps the bar's range above zero even if the table gives no price.
        progressSld.Max = Math.Max(1, maxScore);
        Tweens.To(progressSld, static bar => bar.Value, static (bar, value) => bar.Value = value, (float)score, isAnim ? 0.2 : 0);
        if (!isOpen)
            RefreshFinalRewardStatus();
    }

    public void RefreshFinalRewardStatus()
    {
        // The picture only changes towards the empty chest, and stays as it is if the template has
        // no empty one.
        if (Tasks.GetFinalRewardReceivedStatus())
            chestImg.Sprite = NoRewardSpr ?? chestImg.Sprite;
        chestLightPS.Shown = Tasks.IsChestReady;
    }

    void OnChestClick()
    {
        if (Tasks.GetFinalRewardReceivedStatus())
            return;
        if (!Tasks.IsChestReady)
        {
            ShowGiftDialog(finalRewardID, chestBtn.Object);
            return;
        }
        // Marked before the gift is paid, so another click during the animation gives nothing.
        Tasks.SetFinialRewardIsReceived();
        PlayerRuntimeData.GetBonusItem(finalRewardID);
        chestLightPS.Shown = false;
        // The chest looks empty only after the animation; by then the panel may be gone, which
        // Live checks.
        AnimationHelp.ShowGiftRewardsAnimNew(finalRewardID, ChestLook, () => this.Live()?.RefreshFinalRewardStatus(), null, null);
    }

    /// <summary>Shows beside a gift what it holds; a second click closes it.</summary>
    public void ShowGiftDialog(int rewardId, SceneObject obj)
    {
        VoiceManager.PlayTouch(true);
        // One board serves all gifts, so a click on any of them closes it while it is open.
        if (board.isOpened)
        {
            board.CloseBoard(true);
            return;
        }
        // A gift unknown to the table opens no board.
        if (CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(rewardId) is not { } items)
            return;
        for (var i = 0; i < boardItems.Count; i++)
        {
            boardItems[i].Object.Shown = i < items.Count;
            if (i < items.Count)
                boardItems[i].Show(items[i].itemId, items[i].param);
        }
        // The board stands 1.5 units above the gift that was clicked.
        board.Object.Position = obj.Position + new Vector3(0, 1.5f, 0);
        board.DisplayBoard(true);
    }

    public SceneObject? GetFLyTargetPos() => stockingParent;
}
