/*
 * Adapts the shared festival map to a chest that blocks the way. While ChestWaits is true the
 * camera goes to the chest and no next level opens by itself; once its reward is received, the
 * base rules apply again. Here too an offer of the pass ends the automatic part of the visit.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

/// <summary>The land that players know as Wild West. A chest stands at the end of its main path, and the side path waits until it is opened.</summary>
public class WestworldSceneManager : FestivalMapSceneManager
{
    /// <summary>
    /// Passed is stated again because the constant in the base class is private.
    /// </summary>
    const int LessonAtFork = 2552, Fork = 30, Passed = 2;

    public static bool vipAutoShowed;

    public static new WestworldSceneManager? instance => ActivitySceneManager.instance as WestworldSceneManager;

    public WestworldMapGiftBox? MapGiftBox => MainBgObj?.GetBelow<WestworldMapGiftBox>(hidden: true);

    protected override ref bool VipShown => ref vipAutoShowed;
    protected override string MoveLock => "WestworldMoveLevel";
    protected override int[] StepsThatGoOn => [2560];
    protected override bool OffersWinDouble => false;
    protected override bool GoesOnAfterPass => false;
    protected override bool PassIsQueued => false;

    /// <summary>
    /// True only if the last level entered is the end of the main path, is won, and its reward is
    /// not received. Entering a side level makes it false.
    /// </summary>
    bool ChestWaits
    {
        get
        {
            var last = Festival.GetActivityLastEnteredLevel(-1);
            return last == Levels.GetActivityRestaurantMaxMainLevel(CurrentCityID, -1) && Festival.GetActivityLevelStatus(CurrentCityID, last) == Passed
                && !Festival.GetTerminalRewardIsReceived(last, -1);
        }
    }

    protected override void ShowCounters()
    {
        HiddenTopUI._instance.Live()?.ChoseImgByType(Diamond, Power);
        HiddenTopUI._instance.Live()?.SetHUDDisPlay(Diamond, Power);
    }

    protected override void LoadTutorialPassedLevel()
    {
        base.LoadTutorialPassedLevel();
        // Checked after the base call, which may have just started the lesson.
        if (BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == LessonAtFork)
            (levelBtns.GetValueOrDefault(Fork) as FestivalLevelBtn)?.ShowBeginnerObj();
    }

    public override void CheckCameraPos(int targetLevel)
    {
        // A level asked for by number goes before the chest.
        if (targetLevel < 1 && ChestWaits && MapGiftBox is { } chest)
            MoveToTargetPos(chest.Object, 0);
        else
            base.CheckCameraPos(targetLevel);
    }

    public override void AutoShowNextLevel()
    {
        if (!ChestWaits)
            base.AutoShowNextLevel();
    }

    protected override void Grant(int item, int count)
    {
        // These points go to the score of the pass and not to the player's items.
        if (item == BattlePassActivity.WesternPoints)
            BattlePassActivity.Instance.CheckActivityScore(count);
        else
            base.Grant(item, count);
    }
}
