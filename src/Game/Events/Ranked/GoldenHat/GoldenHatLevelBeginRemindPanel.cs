/*
 * Halts a starting level for a short banner about the present try. Open takes the pause and resume
 * actions from its parameter and, a moment later, ShowBanner pauses the level, unfolds the banner
 * and sets the time for HiddenRemindPanel. A click or the back key can call that one sooner. Each
 * action is cleared once used, so it runs at most once per opening.
 */
namespace Tobrellan.Game;

/// <summary>At a level's start: the how manyth try it is, and what a win will bring. The level waits while it shows.</summary>
public sealed class GoldenHatLevelBeginRemindPanel : WinBase
{
    const string imgpath = "Assets/Common/Textures/ScoreRank/GetScoreAnimPanel/WinLevel";
    const double RemindShowDuraTime = 2;

    /// <summary>
    /// Read at tries - 1; the length also caps the count in InitInfo.
    /// </summary>
    static readonly int[] RemindTxtIds = [200554, 200555, 200556, 200557];

    // From the template
    public SceneObject BaseImg = null!;
    public Image LeverCountImgTrans = null!;
    public Label Tries = null!, RemindTxt = null!;

    /// <summary>
    /// Handed over by the opener under these same names. Either may be null, and then that step is
    /// left out.
    /// </summary>
    Action? PauseAction, ContinuewAction;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Get<Button>()!.Click.Add(HiddenRemindPanel);
    }

    public override void Open()
    {
        base.Open();
        (PauseAction, ContinuewAction) = (mParam?.GetParam("PauseAction") as Action, mParam?.GetParam("ContinuewAction") as Action);
        InitInfo();
        BaseImg.LocalScale = new(0, 1, 1);
        Object.Shown = true;
        After(0.1, nameof(ShowBanner));
    }

    public void InitInfo()
    {
        var hat = GoldenHatActivity.Instance;
        // The activity never returns less than 1, so the index below cannot be negative; a sixth
        // try is shown as the fourth.
        var count = Math.Min(hat.GetPlayerRestaurantPlayedCount(PlayerRuntimeData.LevelInfo?.id ?? 0), RemindTxtIds.Length);
        LeverCountImgTrans.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{imgpath}{count}.png");
        Tries.Text = hat.GetPlayerCountTxt(count);
        RemindTxt.Text = LanguageManager.Instance.GetText(RemindTxtIds[count - 1]);
    }

    public void ShowBanner()
    {
        // A tutorial may have opened since Open; the panel then gives way before it has paused
        // anything.
        if (BeginnerGuideManager.IsTutorialOpening)
        {
            HiddenRemindPanel();
            return;
        }
        PauseAction?.Invoke();
        PauseAction = null;
        LeverCountImgTrans.Object.LocalScale = RemindTxt.Object.LocalScale = Vector3.Zero;
        Tweens.Line(BaseImg).Then(BaseImg.ScaleTo(1, 0.2)).Then(LeverCountImgTrans.Object.ScaleTo(1, 0.2)).With(RemindTxt.Object.ScaleTo(1, 0.2));
        After(RemindShowDuraTime, nameof(HiddenRemindPanel));
    }

    public override void OnBackKey() => HiddenRemindPanel();

    public void HiddenRemindPanel()
    {
        // Timer, click and back key all end here, and only the first may resume the level.
        if (!IsOpened)
            return;
        // Kept aside because the fields are cleared before the panel closes, and run last, when
        // the panel is gone. With a tutorial open the level is not resumed from here.
        var resume = BeginnerGuideManager.IsTutorialOpening ? null : ContinuewAction;
        PauseAction = ContinuewAction = null;
        CancelAll();
        Close();
        Object.Shown = false;
        resume?.Invoke();
    }
}
