/*
 * Adapts the shared festival map: an offer of the pass ends the automatic part of the visit, and
 * the next level waits for another one. The bubble, the next level and the camera follow simpler
 * rules than in the base, mostly taking the level from Festival directly. It also connects the
 * help button of the menu and adds a lesson after the first level.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The land of Valentine's Day. It stays open to whoever is there when the festival ends.</summary>
public class ValentineSceneManager : FestivalMapSceneManager
{
    const int FirstLevel = 17020011, DecorationsLesson = 4938;

    public static bool vipAutoShowed;

    public static new ValentineSceneManager? instance => ActivitySceneManager.instance as ValentineSceneManager;

    protected override ref bool VipShown => ref vipAutoShowed;
    protected override string MoveLock => "ValentineMoveLevel";
    protected override bool LeavesAtEnd => false;
    protected override bool OffersWinDouble => false;
    protected override bool GoesOnAfterPass => false;
    protected override bool PassIsQueued => false;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Done only if the menu panel exists at this moment; otherwise the help button stays
        // unconnected.
        UIManager.GetExistencePanelByName<MenuPanel>("MenuPanel")?.SetValentineHelpBtnHandle(OnHelpBtnClick);
    }

    public void OnHelpBtnClick() => (RepeatManager.Live() as ValentineRepeatManager)?.OnHelpBtnClick();

    /// <summary>
    /// Takes the highest level won, not the one entered last, so playing an old level again does
    /// not move the bubble back.
    /// </summary>
    public override void ShowVipRewardBubble() => ShowLevelBubble(Festival.GetActivityRestaurantPassedMaxLevel(-1, -1));

    public override void AutoShowNextLevel()
    {
        // Holds for any caller, not just for WaitLoadFinish, which has its own check.
        if (BeginnerGuideManager.IsTutorialOpening)
            return;
        if (Festival.GetActivityRestaurantIsRepeat(-1))
        {
            RepeatManager.Live()?.OnRepeatBtnClick();
            return;
        }
        PlayerRuntimeData.PlayerSelectedLevel = Festival.GetActivityRestaurantPreSelectMaxLevel(-1);
        UIManager.CheckOpenActivityLevelPanel(PlayerRuntimeData.PlayerSelectedLevel, false);
    }

    public override void CheckCameraPos(int targetLevel)
    {
        // The last normal level counts as out of range too: if it is 30, a target of 29 is kept,
        // while 30 gives way to the preselected level.
        if (targetLevel < 1 || targetLevel >= Levels.GetActivityRestaurantMaxNormalLevel(CurrentCityID, -1))
            targetLevel = Festival.GetActivityRestaurantPreSelecteLevel(-1);
        MoveToTargetPos(GetLevelBtn(targetLevel), 0);
    }

    /// <summary>After the first level the shop with decorations for the yacht is shown.</summary>
    protected override void LoadTutorialPassedLevel()
    {
        base.LoadTutorialPassedLevel();
        // The shop is looked up only after that win, and must be visible, since the lesson
        // receives it as its object.
        if (GameModeBase.GameWin && GameModeBase.CurLevelTableID == FirstLevel && World.First<FestivalActivityPanelNew>()?.GetYachtDecoShopObj() is { ShownInTree: true } shop)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.MainSceneActivity, DecorationsLesson, shop);
    }
}
