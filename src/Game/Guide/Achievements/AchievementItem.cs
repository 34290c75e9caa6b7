/*
 * Draws one achievement step and plays its claim. Setup stores the step and RefreshItem draws it.
 * A claim runs from onRewardClick through the gift animation to RewardFinishCb,
 * OnRewardFinishHandle, SlideOut and SlideIn, where the callback from Setup lets the dialog put
 * the next step in this row. Touches are held from RewardFinishCb until SlideIn, and holdsTouch
 * tells OnDestroy whether this row still has to release them.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EAchievementRuntimeStatus;

namespace Tobrellan.Game;

/// <summary>An achievement's row. Claimed, it slides out and comes back as the next step.</summary>
public partial class AchievementItem : Component
{
    const string Bar = "Assets/CommonPanel/Prefab/Achievement/AchievementProgressItem.prefab";
    const string Panel = "AchievementPanel", Badges = "AchievementShowDialog";

    // From the template
    public Image Body = null!, typeIconImg = null!;
    public Label TitleTxt = null!, ExplainTxt = null!;
    public SceneObject mProgressPanel = null!, completeTxt = null!;
    public Button claimBtn = null!;
    public RewardSlots Gift = null!;

    int mAchiID, itemIndex;
    EAchievementRuntimeStatus mStatus;
    DailyTaskItem.RewardClickDelegate? RewardClickCallback;
    /// <summary>
    /// True only while this row has turned touches off, so that destroying another row doesn't turn
    /// them on too early.
    /// </summary>
    bool holdsTouch;

    static AchievementInfoTable Table => CDManager.Data<AchievementInfoTable>();

    /// <summary>
    /// Looked up anew at each read, so it follows mAchiID; a treasure box without items gives an
    /// empty list.
    /// </summary>
    List<BonusItem> Reward => CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(Table.GetTreasureBoxId(mAchiID)) ?? [];

    public override void OnCreate() => claimBtn.Click.Add(onRewardClick);

    public override void OnDestroy()
    {
        if (holdsTouch)
            LetTouch(true);
    }

    internal static void LetTouch(bool may) => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, nameof(AchievementItem), may, true);

    public void Setup(int ID, int status, int itemIdx, DailyTaskItem.RewardClickDelegate? refreshCb)
    {
        (mAchiID, mStatus, itemIndex, RewardClickCallback) = (ID, (EAchievementRuntimeStatus)status, itemIdx, refreshCb);
        Object.Shown = true;
        RefreshItem();
    }

    public int GetStatus() => (int)mStatus;

    public void RefreshItem()
    {
        var conditions = Table.GetCompleteCondition(mAchiID) ?? [];
        var (isDone, isReached) = (mStatus == EARS_Completed, mStatus == EARS_WaitNotification);
        TitleTxt.Text = LanguageManager.Instance.GetText(Table.GetNameID(mAchiID));
        // Only the first condition's number goes into the text; without conditions the placeholder
        // becomes empty.
        ExplainTxt.Text = LanguageManager.Instance.GetText(Table.GetDescribeID(mAchiID)).Replace("{0}", $"{conditions.FirstOrDefault()?.num}");
        Body.Sprite = Assets.Load<Sprite>(isDone ? "art/ui/row-done" : isReached ? "art/ui/row-own" : "art/ui/row");
        claimBtn.Object.Shown = !isDone;
        claimBtn.Usable = isReached;
        completeTxt.Shown = isDone;
        Gift.Show(isDone ? [] : Reward);
        UpdateItemStatus(isDone || isReached);

        // A completed step gets no bars, and HideProgressItems(0) then hides those left from the
        // row's previous step.
        var bars = isDone ? 0 : conditions.Count;
        for (var i = 0; i < bars; i++)
            ShowProgress(i, isReached);
        HideProgressItems(bars);
    }

    public void UpdateItemStatus(bool isEnable) => typeIconImg.Sprite = AchievementMedal.Of(mAchiID, isEnable);

    void ShowProgress(int condition, bool isReached)
    {
        var most = Table.GetCondiMaxNum(mAchiID, condition);
        var progress = PlayerRuntimeData.Runnings?.GetValueOrDefault(mAchiID)?.Data.ElementAtOrDefault(condition);
        // Reached steps and finished conditions show full bars. Otherwise the count is capped at
        // the goal: 80 of 300 gives 80, 310 would give 300. A goal of 1 stays at 0 until it is
        // done, and a missing progress record counts as 0.
        var count = isReached || progress?.Status == 1 ? most : most > 1 ? Math.Min(most, progress?.Counts ?? 0) : 0;
        var bar = GetProgressItem(condition);
        // A goal of 0 would divide by zero, hence at least 1.
        bar.Get<Slider>()!.Value = count / (float)Math.Max(1, most);
        bar.Child("Count")!.Get<Label>()!.Text = $"{count}/{most}";
    }

    public SceneObject GetProgressItem(int childIdx)
    {
        // Bars are reused by index and loaded only when there are too few. Callers should ask for
        // them in rising order from 0, so that a new bar lands at the index asked for.
        var bar = childIdx < mProgressPanel.Count ? mProgressPanel[childIdx] : AssetsManager.LoadInstance(Bar, mProgressPanel)!;
        (bar.Name, bar.Shown) = ("ahcievementProg" + childIdx, true);
        return bar;
    }

    public void HideProgressItems(int hideIdx)
    {
        for (var i = hideIdx; i < mProgressPanel.Count; i++)
            mProgressPanel[i].Shown = false;
    }

    // The claim

    public void onRewardClick()
    {
        // A refused claim ends here, with the button and the score untouched.
        if (!PlayerRuntimeData.GetAhievementReward(mAchiID))
            return;
        PlayerRuntimeData.SetScore(1, true);
        claimBtn.Usable = false;
        AnimationHelp.ShowGiftRewardsAnimNew(Table.GetTreasureBoxId(mAchiID), 0, RewardFinishCb, null, null);
        ShowCounters("GiftRewardsAnim");
    }

    public void RewardFinishCb()
    {
        // The gift animation calls back later, and the row may be gone by then.
        if (Object == null)
            return;
        LetTouch(false);
        holdsTouch = true;
        var hasNews = PlayerRuntimeData.IsHaveWaitNoticeAchi();
        // The badges can't be tapped here, as a tap would open the achievement panel again in the
        // middle of this claim.
        if (hasNews)
            UIManager.OpenPanel(Badges, new UIParam().SetSingParam("CanOnClick", false));
        // The row waits 3 seconds when badges are shown, otherwise 1.5.
        After(hasNews ? 3 : 1.5, OnRewardFinishHandle);
        After(0, static () => ShowCounters("GiftRewardsAnim"));   // the reward is on its way to them
    }

    public void OnRewardFinishHandle()
    {
        // An open tutorial comes first; the slide then starts at its end.
        if (BeginnerGuideManager.Instance.IsOptTutorialOpen(TriggerType.FirstGetSuperHeart))
            BeginnerGuideManager.Instance.AddToTutorialEndCb(SlideOut);
        else
            SlideOut();
    }

    void SlideOut()
    {
        UIManager.ClosePanel(Badges);
        if (UIManager.CheckPanelOpeningByName(Panel))
            ShowCounters(Panel);
        // Only the body moves, while the row keeps its place in the list. At a width of 600 it
        // goes from 0 to -600, is put at 600 and comes back to 0.
        SlideTo(-Object.Box!.Width, 0.8).Ease(Ease.InBack).OnDone(SlideIn);
    }

    void SlideIn()
    {
        // Called while the body is still out of view, so the change of content isn't seen; only
        // after this is the body put on the right.
        RewardClickCallback?.Invoke(mAchiID, itemIndex);
        Body.Object.Box!.Offset = new(Object.Box!.Width, 0);
        SlideTo(0, 0.5).Ease(Ease.OutCubic);
        LetTouch(true);
        holdsTouch = false;
    }

    Tween SlideTo(float x, double seconds) => Tweens.To(Body.Object.Box!, static box => box.Offset.X, static (box, value) => box.Offset = new(value, 0), x, seconds);

    /// <summary>
    /// Does nothing when the scene's info panel or its HiddenTopUI is missing.
    /// </summary>
    static void ShowCounters(string forPanel) =>
        UIManager.GetExistencePanelByName<WinBase>(Scenes.Active.Name.Contains("Home") ? "HomePlayerInfoPanel" : "PlayerInfoPanel")?.Get<HiddenTopUI>()?.PanelNameToHidde2(forPanel);
}
