/*
 * Plays the result of a won level and then passes on to the win panel. Open reads the tries that
 * GoldenHatActivity kept in LevelPlayedCount and sets picture, text and points from them.
 * PlayOpenAnimation locks the button and runs the tweens; AnimDone unlocks it and, after a first
 * try, moves the bar of boxes. Only then do a click or the back key reach ClosePanel, which opens
 * GameWinPanel.
 */
namespace Tobrellan.Game;

/// <summary>Before the win panel: how many tries the level took, and what it brought. A first try moves the bar of boxes too.</summary>
public sealed class GoldenHatGetScoreAnimPanel : WinBase
{
    const string imgpath = "Assets/Common/Textures/ScoreRank/GetScoreAnimPanel/WinLevel";

    // From the template
    public Button BgBtn = null!;
    public Image LevelIconImg = null!;
    public Label Tries = null!, ScoreTxt = null!;
    public SceneObject BaseImg = null!, ScoreTrans = null!, ContinueTrans = null!, NovaPsTrans = null!, UpTail = null!, DownTail = null!, Hud = null!;
    public HatStageBar Stages = null!;

    public int PlayedCount;
    public int GetScore;

    static GoldenHatActivity Hat => GoldenHatActivity.Instance;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        BgBtn.Click.Add(ClosePanel);
    }

    public override void Open()
    {
        base.Open();
        // Keeps the number within 1 to 4, for which GetScoreNum has entries; a 0 is shown as a
        // first try.
        PlayedCount = Math.Clamp(Hat.LevelPlayedCount, 1, Hat.FailCountGetScore.Count);
        GetScore = Hat.GetScoreNum(PlayedCount);
        LevelIconImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{imgpath}{PlayedCount}.png");
        Tries.Text = Hat.GetPlayerCountTxt(PlayedCount);
        ScoreTxt.Text = $"+{GetScore}";
        // Also serves as the mark of a first try, which AnimDone reads later.
        Hud.Shown = PlayedCount == 1;
        if (Hud.Shown)
        {
            ChangePanelBg.Instance.ChangeBg($"{LevelDress.Difficulty}", ChangePanelBg.EChangeBg.ECB_GetScoreAnim, [Hud]);
            // The win is already counted by now, so the bar starts one lower: with 3 wins it shows
            // 2, and AnimDone moves it to 3.
            Stages.Show(Hat.GetActivityFirstWinCount() - 1);
        }
        PlayOpenAnimation();
    }

    /// <summary>
    /// The button stays locked until AnimDone, which keeps click and back key from closing the
    /// panel halfway through.
    /// </summary>
    public override void PlayOpenAnimation()
    {
        (Object.Shown, BgBtn.Usable, ContinueTrans.Shown, NovaPsTrans.Shown) = (true, false, false, false);
        mPanelImg!.FadeTo(0.87f, 0.45);
        BaseImg.LocalScale = new(0, 1, 1);
        ScoreTrans.LocalScale = LevelIconImg.Object.LocalScale = Vector3.Zero;
        VoiceManager.PlayGoldenHatGetScoreSound(true);
        // A full screen width carries the tails across, the upper one to the left and the lower
        // one to the right.
        var (icon, width) = (LevelIconImg.Object, new Vector3(Screen.Width, 0, 0));
        // Then waits for the step before, With runs beside it. The base starts 0.12 late and takes
        // 0.18, so it ends together with the tails at 0.3; the whole line lasts 1.3.
        Tweens.Line(BaseImg)
            .Wait(0.3)
            .Then(UpTail.MoveLocalTo(UpTail.LocalPosition - width, 0.3))
            .With(DownTail.MoveLocalTo(DownTail.LocalPosition + width, 0.3))
            .With(BaseImg.ScaleTo(1, 0.18).Delay(0.12))
            .Then(icon.ScaleTo(2.4f, 0.25).Ease(Ease.OutQuad))
            .Do(() => NovaPsTrans.Shown = true)
            .Then(icon.ScaleTo(0.9f, 0.15))
            .Then(icon.ScaleTo(1.05f, 0.15))
            .With(ScoreTrans.ScaleTo(1.7f, 0.15))
            .Then(icon.ScaleTo(1, 0.15))
            .With(ScoreTrans.ScaleTo(1, 0.15))
            .OnDone(AnimDone);
    }

    public void AnimDone()
    {
        (ContinueTrans.Shown, BgBtn.Usable) = (true, true);
        if (Hud.Shown)
            Stages.MoveTo(Hat.GetActivityFirstWinCount());
    }

    public override void OnBackKey()
    {
        // The unlocked button doubles as the sign that the animation is over.
        if (BgBtn.Usable)
            ClosePanel();
    }

    public void ClosePanel()
    {
        // This panel is closed and hidden first, so the win panel does not open beneath it.
        Close();
        Object.Shown = false;
        UIManager.OpenPanel("GameWinPanel", null, null, false, true);
    }
}
