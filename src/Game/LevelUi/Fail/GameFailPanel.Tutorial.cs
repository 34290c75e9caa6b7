/*
 * Runs a three-step guided hand-over of a booster on top of the fail panel.
 * CheckComboFailTutorial, called from Open, decides whether it is due, builds the overlay and
 * starts step 1; taps on the overlay's button then lead from step to step and at last to playing
 * again. ShowStep does the shared work: dark screen, dead button, and after a delay the step with
 * its own extra action. gameFailPanelTutorial stays set afterwards; Arrived reads it to hold back
 * the tip, OnBackKey to ignore the back key.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// After two lost combo levels in a row the heroine gives the booster for them, switches it on and starts again. Once.
public partial class GameFailPanel
{
    public const int gameFailPanelTutorialId = 2805;

    const string Overlay = "Assets/CommonPanel/Prefab/LevelSelect/GameFailPanelTutorial.prefab";
    const int ComboBooster = (int)EProp.EP_PropFreezeCombo;
    const int ComboBoosterRow = 4;
    const int DefeatsBeforeHelp = 2;
    const int HeroineOrder = 52;

    public SceneObject? gameFailPanelTutorial;

    Button tutorialButton = null!;
    Image tutorialCircleFg = null!;
    SceneObject tutorialStep1 = null!, tutorialStep2 = null!, tutorialStep3 = null!;

    /// <summary>
    /// Looked up anew at each use and null when there is no such row, so the steps go on without
    /// it.
    /// </summary>
    SelectPanelItem? ComboRow => LevelSelectFillinfo.GetselectPanelItem(ComboBooster);

    public void CheckComboFailTutorial()
    {
        // The overlay is built after the checks, so a refusal leaves nothing on the screen and
        // gameFailPanelTutorial null.
        if (Global.comboContinuousFailCount < DefeatsBeforeHelp || PlayerRuntimeData.IsOptionalBegginerGuideFinished(gameFailPanelTutorialId))
            return;
        // The first combo level comes before its booster, which could not be switched on there.
        if (ComboRow is not { IsUnlocked: true } || EventWidget.Make(Overlay, Object) is not { } overlay)
            return;
        gameFailPanelTutorial = overlay;
        tutorialButton = overlay.Get<Button>()!;
        tutorialCircleFg = overlay.Child("CircleFg")!.Get<Image>()!;
        (tutorialStep1, tutorialStep2, tutorialStep3) = (overlay.Child("step1")!, overlay.Child("step2")!, overlay.Child("step3")!);
        LevelSelectFillinfo.ResetPropContentPosition(ComboBoosterRow);
        ComboFailTutorialStep_1();
    }

    /// <summary>The screen darkens; a little later the step is shown, and a tap leads to the next.</summary>
    void ShowStep(SceneObject step, double delay, Action next, Action shown)
    {
        tutorialStep1.Shown = tutorialStep2.Shown = tutorialStep3.Shown = false;
        tutorialCircleFg.Tint = new(0, 0, 0, 1);
        tutorialButton.Usable = false;
        tutorialButton.Click.Clear();
        // Attached at once, but the button stays unusable until the delay is over, so a tap in the
        // dark cannot skip a step.
        tutorialButton.Click.Add(next);
        After(delay, () =>
        {
            tutorialCircleFg.Tint = new(0, 0, 0, 0);
            step.Shown = tutorialButton.Usable = true;
            shown();
        });
    }

    /// <summary>
    /// The 1.7 seconds outlast the panel's entrance, 0.3 for the frame and 1 for the heroine's
    /// slide, so Arrived has started its animation before this one replaces it.
    /// </summary>
    public void ComboFailTutorialStep_1() => ShowStep(tutorialStep1, 1.7, ComboFailTutorialStep_2, () =>
    {
        // Marked as done before the booster is handed over, so leaving during the later steps does
        // not bring a second gift.
        PlayerRuntimeData.SaveOptionalBeginnerGuide(gameFailPanelTutorialId, 1, true);
        PropManager.AddProp(ComboBooster, 1, false);
        LiftHeroine(true);
        GirlAnim.Get<VezAnimCtrl>()!.PlayVezAnim("xinshouyindao2", true);
    });

    public void ComboFailTutorialStep_2()
    {
        LiftHeroine(false);
        ComboRow?.ReceiveOnePropRefresh();
        ShowStep(tutorialStep2, 0.3, ComboFailTutorialStep_3, () => PointAt(tutorialStep2, ComboRow?.Object));
    }

    public void ComboFailTutorialStep_3()
    {
        // A row already in use is not clicked again.
        if (ComboRow is { IsUsed: false } row)
            row.SelectItemOnClick();
        ShowStep(tutorialStep3, 0.3, ComboFailTutorialEnd, () => PointAt(tutorialStep3, LevelSelectFillinfo.PlayBtn?.Object));
    }

    public void ComboFailTutorialEnd()
    {
        gameFailPanelTutorial!.Shown = false;
        LevelSelectFillinfo.OnClickPlay();
    }

    /// <summary>Above the dark, or back among the panel's pictures.</summary>
    void LiftHeroine(bool isLifted)
    {
        // Being lifted goes into OwnSorting alone; layer and order get the same values both ways.
        var canvas = GirlAnim.Get<Canvas>()!;
        (canvas.OwnSorting, canvas.Layer, canvas.Order) = (isLifted, CommonDefine.Common.SortLayerBeginnerGuide, HeroineOrder);
    }

    static void PointAt(SceneObject step, SceneObject? target)
    {
        var cutout = step.Child("Mask/CutoutRoot")!;
        // Without a target the cutout stays where it was, and the hand is still set. A target of
        // 200 by 80 gets a hole of 240 by 120.
        if (target?.Box is { } box)
        {
            cutout.Position = target.Position;
            cutout.Box!.Size = box.Size + new Vector2(40, 40);
        }
        cutout.Child("Hand/HandImg_0")!.Get<StateClips>()!.Set("HandType", 1);
    }
}
