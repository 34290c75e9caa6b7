/*
 * Runs the gift on the festival map, from locked through a running cycle to a full one.
 * UpdateActivityRepeat reads the state from FestivalActivityData and redraws everything from it,
 * so it has to be called after each change; the repeat panel does so once its gift is taken. A
 * click opens the festival's repeat panel, or explains the lock while no cycle runs. Subclasses
 * set the lesson and the queueing, or replace the click and the display.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>
/// The gift at the end of a festival's path. Whoever has won all levels plays on here in cycles of ten, and each step lights a star.
/// </summary>
public class ActivityRepeatManager : Component
{
    // From the template
    public SpineAnimCtrl RepeatGiftAnimCtrl = null!;
    public SceneObject? RepeatGiftBubble;
    public SceneObject? RepeatLock;
    public SceneObject RepeatTrans = null!;   // what breathes while a cycle runs
    public SceneObject? Progress;             // the stars
    public Button RepeatBtn = null!;
    public LimitBoardAni? giftBubbleLimitBoardAni;
    public LimitBoardAni? lockLimitBoardAni;

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;

    protected static bool IsRepeat => Festival.GetActivityRestaurantIsRepeat(-1);
    protected static int Steps => Festival.GetActivityRepeatStepCount(-1);
    /// <summary>
    /// Needs IsRepeat as well, so a step count alone never makes the gift look ready.
    /// </summary>
    protected static bool IsFull => IsRepeat && Steps >= Festival.GetRepeatLevelCount();

    /// <summary>The lesson that a full cycle gives.</summary>
    protected virtual int FullLesson => 0;

    protected virtual bool PanelIsQueued => true;

    public virtual void Init()
    {
        RepeatBtn.Click.Add(OnRepeatBtnClick);
        RepeatGiftBubble?.Shown = false;
        lockLimitBoardAni?.Object.Shown = false;
    }

    /// <summary>Shows what the record says.</summary>
    public virtual void UpdateActivityRepeat(bool animate)
    {
        // Stops the last breathing and resets the scale before a new one may start, so repeated
        // updates do not pile up.
        Tweens.Kill(RepeatTrans);
        RepeatTrans.LocalScale = Vector3.One;
        if (IsRepeat && !IsFull)
            CDoTween.Common.PlayTransBreathingAnim(RepeatTrans, 1.1f, 0.6f, 1);
        RepeatLock?.Shown = !IsRepeat;
        // Without stars the comparison with null is false and the loop does not run. With three
        // steps, children 0 to 2 are lit.
        for (var i = 0; i < Progress?.Count; i++)
            Progress[i].Child("Lit")!.Shown = IsRepeat && i < Steps;
        Progress?.Shown = IsRepeat;
        RepeatGiftAnimCtrl.PlaySpineAnim(IsFull ? "preClick" : "idle", true);
        if (IsRepeat && !IsFull)
            ShowRepeatGiftBubble();
        else
            HideRepeatGiftBubble();
        // Asked on each update while the cycle is full, not only at the moment it fills up.
        if (IsFull)
            Teach(FullLesson);
    }

    protected static void Teach(int lesson)
    {
        // Zero, the default of FullLesson, means that there is no lesson.
        if (lesson > 0)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ActivityCyclesLevel, lesson);
    }

    public void ShowRepeatGiftBubble()
    {
        RepeatGiftBubble?.LocalScale = Vector3.Zero;
        giftBubbleLimitBoardAni?.DisplayBoard(false);
    }

    public void HideRepeatGiftBubble() => giftBubbleLimitBoardAni?.CloseBoard(true);

    public virtual void OnRepeatBtnClick()
    {
        // A running cycle opens its panel with the id of the restaurant at index 0. Otherwise the
        // click toggles the lock's note: the first press shows it and the next one closes it.
        if (IsRepeat)
            FestivalMapSceneManager.OpenOwn(Festival.GetRepeatPanelName(-1), new UIParam().SetSingParam("restaurantId", Festival.GetActivityRestaurantIdByIndex(0)), PanelIsQueued);
        else if (lockLimitBoardAni is { isOpened: true } told)
            told.CloseBoard(true);
        else
            lockLimitBoardAni?.DisplayBoard(true);
    }
}
