/*
 * Animates the stage's progress after a level and records the win or loss with SetCurrentScore.
 * PlayShowAnim works out the stage and its wins from the old score, sets curTarget, and goes on to
 * the win or failure path. SetProgressOnFail instead takes over a bar that is already up. Each
 * path builds one line of tweens, kept in sequence, and kills the line before it.
 */
namespace Tobrellan.Game;

/// <summary>
/// The burger event's bar on the panels that end a level: it slides up, shows what the result does to the stage, and leaves.
/// The result counts for the event here.
/// </summary>
public partial class DuvedeDevivFloating : Component
{
    const float WinHeight = 375, LossHeight = 425;

    // From the template
    public Image ProgressFill = null!;
    public SceneObject SliderPS = null!;      // shines while it grows
    public Label ProgressText = null!;
    public Image RewardImage = null!;
    public List<Sprite> Rewards = [];         // of the stages before the last
    public Sprite SpecialReward = null!;      // at the last stage
    public ClipPlayer Complete = null!;
    public Fader Look = null!;                // seen only while it is up

    /// <summary>
    /// Called after a win only; a loss calls the callback it was given.
    /// </summary>
    public Action? onAnimComplete;

    Line? sequence;
    /// <summary>
    /// Wins that the shown stage takes. PlayShowAnimOnWin and PlayShowAnimOnFail need it set
    /// beforehand.
    /// </summary>
    int curTarget;

    static DuvedeDevivDataMgr Burger => DuvedeDevivDataMgr.Instance;

    /// <summary>
    /// Reads the live score, so the answer can change once SetCurrentScore has run.
    /// </summary>
    static bool IsComplete => Burger.TotalScore == Burger.TotalNeedScore;

    public void SetCompleteCallBack(Action? callback) => onAnimComplete = callback;

    public virtual void PlayShowAnim(bool isWin, Action? complete)
    {
        var score = Burger.TotalScore;
        // At the end of a stage the two results differ. With points 2, 3 and 5, a score of 2 is
        // 2/2 of stage 1 before a win, but 0/3 of stage 2 before a loss.
        var stage = isWin ? Burger.GetStageByScore(score) : Burger.GetStageByScoreWithoutSelf(score);
        var inside = score - Burger.GetTargetScore(stage - 1);
        curTarget = Burger.GetScoreByStage(stage);
        if (isWin)
        {
            // Must come after inside was taken from the old score, and before the animation, which
            // reads the new one.
            Burger.SetCurrentScore(true);
            PlayShowAnimOnWin(inside);
        }
        else
        {
            PlayShowAnimOnFail(Math.Clamp(inside, 0, curTarget), complete);
        }
    }

    public void PlayShowAnimOnWin(int before)
    {
        var after = Math.Clamp(before + 1, 0, Burger.FinalNeedScore);
        // The win opened a new stage: from 2/2 the score became 3, so the bar runs from 0/3 to
        // 1/3.
        if (after > curTarget && !IsComplete)
            (curTarget, after, before) = (Burger.GetScoreByStage(Burger.GetStageByScore(Burger.TotalScore)), 1, 0);
        after = Math.Min(after, curTarget);
        Show(before);
        sequence = Begin(WinHeight).Wait(0.3).Do(() => SliderPS.Shown = true)
            .Then(FillTo(after, 1)).Do(() =>
            {
                SliderPS.Shown = false;
                ShowText(after);
                if (after == curTarget)
                    Complete.Play("complete");
            })
            .Wait(1.3).Then(MoveTo(0, 0.5)).With(Look.FadeTo(0, 0.4)).Do(() => onAnimComplete?.Invoke());
    }

    public void PlayShowAnimOnFail(int shown, Action? complete)
    {
        // A full score counts as past the last stage, which leaves 0 inside; the bar shows the
        // last stage full instead.
        if (shown == 0 && IsComplete)
            shown = Burger.FinalNeedScore;
        Show(shown);
        Burger.SetCurrentScore(false);
        sequence = Drain(Begin(LossHeight), complete);
    }

    /// <summary>For a bar that is up already.</summary>
    public void SetProgressOnFail(Action? complete)
    {
        sequence?.Kill();
        Burger.SetCurrentScore(false);
        // Taken after the loss: a score of 4 falls to 2, which is stage 2 with 3 wins.
        curTarget = Burger.GetScoreByStage(Burger.GetStageByScoreWithoutSelf(Burger.TotalScore));
        sequence = Drain(Tweens.Line(Object), complete);
    }

    Line Drain(Line line, Action? complete)
    {
        // A finished burger loses nothing, so its bar stays full, and the pause of 0 skips the
        // waits and the draining.
        var after = IsComplete ? Burger.FinalNeedScore : 0;
        var pause = curTarget == after ? 0 : 0.5;
        return line.Wait(pause).Then(FillTo(after, 2 * pause)).Do(() => ShowText(after)).Wait(pause).Then(MoveTo(0, 0.6)).With(Look.FadeTo(0, 0.5)).Do(() => complete?.Invoke());
    }

    void Show(int wins)
    {
        // A stage without a sprite of its own keeps the present image.
        RewardImage.Sprite = curTarget == Burger.FinalNeedScore ? SpecialReward : Rewards.ElementAtOrDefault(Burger.GetStageByPoint(curTarget) - 1) ?? RewardImage.Sprite;
        SliderPS.Shown = false;
        ProgressFill.Fill = PartOf(wins);
        ShowText(wins);
    }

    void ShowText(int wins) => ProgressText.Text = $"{wins}/{curTarget}";

    /// <summary>
    /// At least 1 is divided by, as curTarget is 0 when the table has no points.
    /// </summary>
    float PartOf(int wins) => wins / (float)Math.Max(1, curTarget);

    Line Begin(float height)
    {
        sequence?.Kill();
        return Tweens.Line(Object).Then(MoveTo(height, 0.6)).With(Look.FadeTo(1, 0.3));
    }

    Tween MoveTo(float height, double seconds) => Object.OffsetYTo(height, seconds).Ease(Ease.OutQuad);

    Tween FillTo(int wins, double seconds) => ProgressFill.FillTo(PartOf(wins), seconds);
}
