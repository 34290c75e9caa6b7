/*
 * Drives a visit to a festival's map. FindButtons and InitLevelBtns connect the pass button, the
 * levels and the reward bubble; WaitLoadFinish then shows the bubble, offers the pass and opens
 * the next level, in that order. Subclasses steer this through small properties and hooks, and
 * VipShown refers to a field of theirs, so that the offer is remembered per land. The camera
 * methods choose a level or the reward at the end of the path and move there.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>
/// A festival's land with a pass. Soon after the player has come it offers the pass, once in a run, and then the next level or
/// the cycle of levels that repeat. Each festival states what it does differently.
/// </summary>
public abstract partial class FestivalMapSceneManager : ActivitySceneManager
{
    /// <summary>
    /// Level statuses as Festival reports them.
    /// </summary>
    const int Passed = 2, Open = 1;

    public Button? VipBtn;
    public Countdown? VipText;
    public FestivalMapVipBubble? MapVipBubble;

    /// <summary>The pass was offered in this run.</summary>
    protected abstract ref bool VipShown { get; }

    /// <summary>
    /// The key under which MoveToTargetLevel shuts off touches on the map; the same key has to open
    /// them again.
    /// </summary>
    protected abstract string MoveLock { get; }

    /// <summary>Steps of lessons during which the next level opens all the same.</summary>
    protected virtual int[] StepsThatGoOn => [];

    protected virtual bool OffersWinDouble => true;

    /// <summary>The level comes after the pass. Else it waits for the next visit.</summary>
    protected virtual bool GoesOnAfterPass => true;

    public SceneObject? TargetTrans => FinalRewardTrans;

    /// <summary>
    /// The HUD must have a VipBtn with a Time child, or this fails on null. The bubble, by
    /// contrast, may be absent.
    /// </summary>
    protected override void FindButtons(SceneObject hud)
    {
        base.FindButtons(hud);
        VipBtn = hud.Child("VipBtn")!.Get<Button>()!;
        VipBtn.Object.Shown = true;
        VipBtn.Click.Add(() => OnVipBtnClick(0));
        VipText = VipBtn.Object.Child("Time")!.Get<Countdown>()!;
        CountDown(VipText);
    }

    protected override void InitLevelBtns()
    {
        base.InitLevelBtns();
        foreach (var button in levelBtns.Values)
            (button as FestivalLevelBtn)?.SetHandler(OnLevelBtnClick);
        InitVIPRewardBubble();
        if (OffersWinDouble && PlayerRuntimeData.GameResult == PlayerRuntimeData.EGameResult.GameFailed)
            BattlePassActivity.Instance.CheckWinDouble();
    }

    void InitVIPRewardBubble()
    {
        // Hidden objects are searched too. Without a bubble the field stays null, and the methods
        // that show or claim rewards do nothing.
        MapVipBubble = MainBgObj?.GetBelow<FestivalMapVipBubble>(hidden: true);
        if (MapVipBubble is not { } bubble)
            return;
        bubble.Object.Shown = false;
        // Handlers go in before Init fills the bubble. Its lock calls OnVipBtnClick with 1, which
        // is recorded as coming from the level button.
        bubble.SetHandler(OnVipBtnClick, OnClaimBtnClick);
        bubble.Init(CurrentCityID);
    }

    public override IEnumerator<Wait> WaitLoadFinish()
    {
        UpdateActivityLevel();
        RepeatManager.Live()?.UpdateActivityRepeat(true);
        yield return Wait.Seconds(0.5);
        ShowVipRewardBubble();
        // OffersPass has to stand first, since it opens the panel itself. The other way round, a
        // land that goes on after the pass would never offer it.
        if (OffersPass() && !GoesOnAfterPass)
            yield break;
        OfferAfterLoss();
        // A lesson stops the visit here, except at the listed steps.
        if (BeginnerGuideManager.IsTutorialOpening && !StepsThatGoOn.Contains(BeginnerGuideManager.Instance.CurrentID))
            yield break;
        Global.IsPauseClickReturenMainCity = false;
        AutoShowNextLevel();
    }

    /// <summary>
    /// Called before the check for lessons, so an override also runs during one.
    /// </summary>
    protected virtual void OfferAfterLoss() { }

    /// <summary>Once in a run, and not before the second level is won; at once to a player who came for it.</summary>
    protected virtual bool OffersPass()
    {
        // Read before it is cleared. One visit uses the wish up, even when a lesson keeps the
        // panel from opening.
        var comesForIt = IsCurrencyNavigationEnter && !BeginnerGuideManager.IsTutorialOpening;
        IsCurrencyNavigationEnter = false;
        if (comesForIt)
        {
            OnVipBtnClick(3);
            return true;
        }
        // VipShown is set in OnVipBtnClick, so a player who opened the pass by the button is not
        // offered it again. With one level won there is no offer yet, with two there is.
        if (BeginnerGuideManager.IsTutorialOpening || VipShown || Festival.GetActivityVipState(-1) || Festival.GetActivityRestaurantPassedMaxLevel(CurrentCityID, -1) <= 1)
            return false;
        OnVipBtnClick(2);
        return true;
    }

    protected override void Welcome()
    {
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterActivityScene, CurrentCityID);
        LoadTutorialPassedLevel();
    }

    protected virtual void LoadTutorialPassedLevel() => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.PassedLevel);

    // Levels

    public void OnLevelBtnClick(int level)
    {
        // A level without a button, or one that is not selected, opens nothing.
        if (levelBtns.GetValueOrDefault(level)?.IsSelectedLevel() == true)
            UIManager.CheckOpenActivityLevelPanel(level, false);
    }

    /// <summary>
    /// Unlike a tap, this makes the level the selected one before its panel opens.
    /// </summary>
    static void Select(int level)
    {
        PlayerRuntimeData.PlayerSelectedLevel = level;
        UIManager.CheckOpenActivityLevelPanel(level, false);
    }

    /// <summary>
    /// Say the main path ends at 30. Last entered 30 and not won: 30 opens again. Won, or last
    /// entered 33: the repeating levels if they are on, else the first open level above 30. Last
    /// entered 12: the level Festival preselects.
    /// </summary>
    public virtual void AutoShowNextLevel()
    {
        var (last, end) = (Festival.GetActivityLastEnteredLevel(-1), Levels.GetActivityRestaurantMaxMainLevel(CurrentCityID, -1));
        if (last == end && Festival.GetActivityLevelStatus(CurrentCityID, last) != Passed)
        {
            Select(last);
            return;
        }
        if (last >= end)
        {
            if (Festival.GetActivityRestaurantIsRepeat(-1))
            {
                RepeatManager.Live()?.OnRepeatBtnClick();
                return;
            }
            foreach (var (level, status) in Festival.GetActivityRestaurantLevels(-1))
            {
                if (status != Open || level <= end)
                    continue;
                Select(level);
                return;
            }
            // Not an exit: the preselected level is still opened below.
            Log.Error("No next level: the branches are won, but the endless levels are shut");
        }
        Select(Festival.GetActivityRestaurantPreSelectMaxLevel(-1));
    }

    // The camera

    public override void CheckCameraPos(int targetLevel)
    {
        var last = Levels.GetActivityRestaurantMaxNormalLevel(CurrentCityID, -1);
        // Below 1 means that no level was asked for. A result beyond the last normal level stands
        // for the end of the path, where the final reward is.
        var target = targetLevel >= 1 ? targetLevel : LevelToShow(last);
        if (target > last)
            MoveToTargetPos(TargetTrans, 0);
        else if (GetLevelBtn(target) is { } button)
            MoveToTargetPos(button, 0);
        else
            Log.Error($"The camera cannot go to level {target}: it is not on this map");
    }

    // The level after the one that was played last; beyond the last one the end of the path.
    int LevelToShow(int last)
    {
        var entered = Festival.GetActivityLastEnteredLevel(-1);
        // Two cases in one: nothing entered yet gives level 1, and a level beyond the last is
        // returned as it is, which sends the camera to the end.
        if (entered < 1 || entered > last)
            return Math.Max(1, entered);
        var next = Festival.GetActivityLevelStatus(CurrentCityID, entered) == Passed ? entered + 1 : entered;
        // With 12 won the camera shows 13. If 13 is won as well, because 12 was played again, it
        // shows the preselected level, or last + 1 when there is none.
        if (Festival.GetActivityLevelStatus(CurrentCityID, next) != Passed)
            return next;
        return Festival.GetActivityRestaurantPreSelecteLevel(-1) is > 0 and var open ? open : last + 1;
    }

    public void MoveToTargetLevel(int level, float moveDuration, bool autoOpen, Action? cb)
    {
        // Leaves before touches are shut off, so they cannot stay off without a move to end them.
        // The callback is not called then.
        if (GetLevelBtn(level) is not { } button || CameraHandle.Instance.Live() is not { } camera)
            return;
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, MoveLock, false, true);
        // Registered before the move starts, so that even a very short move finds it.
        camera.AddDisplayFinishedCB(() =>
        {
            TouchEventsManager.SetEventsEnable(TouchEventsType.Map, MoveLock, true, true);
            cb?.Invoke();
            // The callback may have ended this scene, so that is checked before the level opens.
            if (autoOpen && this.Live() is not null)
                OnLevelBtnClick(level);
        });
        MoveToTargetPos(button, moveDuration);
    }

    public void MoveToFirstLevelPos(float moveDuration) => MoveToTargetLevel(1, moveDuration, false, null);
    public void MoveToRewardShipPos(float moveDuration) => MoveToTargetPos(TargetTrans, moveDuration);
}
