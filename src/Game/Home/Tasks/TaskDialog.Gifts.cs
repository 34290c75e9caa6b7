/*
 * Draws the progress bar of the current group, stands its gifts along it and hands out those that
 * are ready. UpdateProgressInfo assigns stages to gift buttons, then ShowGiftStates gives the
 * buttons in use their states; the bar moves separately through mProgressValue, directly or by
 * tween. A tap goes through OnGiftClick to the contents board or to Claim, whose animation ends
 * with a refresh of the gifts. Buttons are not numbered like stages, because a group with one or
 * two gifts leaves some buttons out.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// The bar of the room's tasks and the gifts along it.
public partial class TaskDialog
{
    const float BarWidth = 888;
    const int Gold = 100402, Diamond = 100401, FirstHeart = 100501, LastHeart = 100505;

    // Which buttons stand for one, two and three gifts
    static readonly int[][] buttonsFor = [[], [2], [0, 2], [0, 1, 2]];

    public Slider mTaskSlider = null!;
    public Label mTaskProgressTxt = null!;
    public UIText mTaskStageTxt = null!;
    public List<StageGift> mGiftBtns = [];
    public List<int> mGiftsStateList = [];
    public LimitBoardAni? curLimitItem;
    public bool canClickGiftBtn = true;
    public bool canShowGiftPs;

    float progressValue;

    public float mProgressValue
    {
        get => progressValue;
        set
        {
            progressValue = value;
            mTaskSlider.Value = mTaskSlider.Max * value;
            // Rounding to two decimals first keeps float noise from lifting a whole percent:
            // 7.000001 becomes 7 and shows 7%, while a third gives 33.33 and shows 34%.
            mTaskProgressTxt.Text = $"{MathF.Ceiling(MathF.Round(value * 100, 2))}%";
        }
    }

    public void SetProgressSlider(int groupid)
    {
        Tweens.Kill(mTaskSlider);
        // Max comes first because the setter of mProgressValue multiplies by it. The floor of 1
        // avoids an empty range when the group has no steps.
        mTaskSlider.Max = Math.Max(1, Tasks.GetProgressGiftsInfo(out _));
        mProgressValue = Tasks.GetProgressInCurrentGroup();
    }

    /// <summary>
    /// With isImm the value is added to the present share; otherwise it is the share to reach.
    /// isRestart wins over isImm and empties the bar before filling it.
    /// </summary>
    public void UpdateProgressSliderValue(bool isImm, bool isRestart, float value, Action? callback)
    {
        Tweens.Kill(mTaskSlider);
        var line = Tweens.Line(mTaskSlider);
        if (isRestart)
            line.Then(MoveBar(0, 0.2)).Then(MoveBar(value, 0.4));
        else if (isImm)
            mProgressValue += value;
        else
            line.Then(MoveBar(value, 0.3));
        line.OnDone(() => callback?.Invoke());
    }

    Tween MoveBar(float to, double seconds) => Tweens.To(this, static dialog => dialog.mProgressValue, static (dialog, value) => dialog.mProgressValue = value, to, seconds);

    public void UpdateProgressInfo()
    {
        // ShowGiftStates hides a button without a stage, so the old stages must go before a group
        // with fewer gifts is placed.
        mGiftBtns.ForEach(static gift => gift.Stage = null);
        if (Tasks.CurrentGroup is { } group)
        {
            mTaskStageTxt.ChangeKey(group.roomLanguageID, true);
            PlaceGifts(group);
        }
        ShowGiftStates();
    }

    void PlaceGifts(YachtRewardsPhaseInfo group)
    {
        // buttonsFor covers zero to three gifts. With more, the buttons stay without a stage and
        // are hidden.
        if (group.Stage.Count >= buttonsFor.Length)
        {
            Log.Error($"The yacht's group {group.id} has more gifts than the bar has places");
            return;
        }
        var all = Math.Max(1, Tasks.GetProgressGiftsInfo(out var steps));
        foreach (var (i, button) in buttonsFor[group.Stage.Count].Index())
        {
            var (gift, box) = (mGiftBtns[button], mGiftBtns[button].Object.Box!);
            gift.Stage = group.Stage[i];
            // A gift at step 5 of 10 stands at 5 * 888 / 10 = 444.
            box.Offset = box.Offset with { X = steps[i] * BarWidth / all };
        }
    }

    void ShowGiftStates()
    {
        mGiftsStateList = Tasks.GetStageGiftEnable() ?? [];
        // Counts only the buttons in use: with two gifts, buttons 0 and 2 take states 0 and 1.
        var next = 0;
        foreach (var gift in mGiftBtns)
        {
            gift.Object.Shown = gift.Stage is not null && next < mGiftsStateList.Count;
            if (gift.Object.Shown)
                gift.Show(mGiftsStateList[next++], canShowGiftPs);
        }
    }

    public void OnGiftClick(int button)
    {
        var gift = mGiftBtns[button];
        if (!canClickGiftBtn || gift.Stage is not { } stage || CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(stage.giftID) is not { } items)
            return;
        // A gift already taken matches neither case, so its tap does nothing.
        if (gift.State == YachtTaskManager.GiftAhead)
            showGiftDialog(items, gift);
        else if (gift.State == YachtTaskManager.GiftReady)
            Claim(stage, items, button);
    }

    void showGiftDialog(List<BonusItem> items, StageGift gift)
    {
        VoiceManager.PlayTouch(true);
        if (curLimitItem == gift.LimitItem)
        {
            gift.LimitItem.CloseBoard(true);
            return;
        }
        curLimitItem?.CloseSoonBoard(true);
        curLimitItem = gift.LimitItem;
        // Once the board has closed, the next tap on the same gift opens it again instead of
        // closing it.
        curLimitItem.SetCloseCallback(() => curLimitItem = null);
        curLimitItem.DisplayBoard(autoClose: true);
        gift.Contents.Show(items);
    }

    void Claim(stageItem stage, List<BonusItem> items, int button)
    {
        // Read before the gift is received, so that GoOn can tell whether this claim led on to a
        // later group.
        var group = Tasks.GetCurrentGroupID();
        Tasks.ReceiveStageGift(stage.stageID);
        PlayerRuntimeData.GetBonusItem(stage.giftID);
        // The mark and the items are both in the data before the save and the animation, so the
        // reward does not depend on the animation ending.
        PlayerRuntimeData.Save();
        mGiftBtns[button].Show(YachtTaskManager.GiftTaken, mayGlow: false);
        AnimationHelp.ShowGiftRewardsAnimNew(stage.giftID, button + 1, GoOn, null, ShowCounters);

        // Adds up the amounts in an id range, both ends included: 1 of 100501 and 2 of 100503 make
        // 3.
        int Count(int first, int last) => items.Where(item => item.itemId >= first && item.itemId <= last).Sum(static item => item.param);

        void ShowCounters() => UIManager.GetPanelByName("HomePlayerInfoPanel")?.Get<HiddenTopUI>()?
            .RewardsHidden(Count(Gold, Gold), Count(Diamond, Diamond), 1, Count(FirstHeart, LastHeart), 0);

        void GoOn()
        {
            // The animation can outlast the dialog.
            if (Object == null)
                return;
            UpdateProgressInfo();
            if (group < Tasks.GetCurrentGroupID())
                UpdateProgressSliderValue(false, isRestart: true, Tasks.GetProgressInCurrentGroup(), null);
        }
    }
}
