/*
 * Plays the whole cycle on the map itself. UpdateActivityRepeat adds a percentage and hearts to
 * the shared display and moves them only if the step count differs from targetLastStep, which is
 * static and so outlives a single map. While the cycle runs, a click starts the next level. Once
 * it is full, GiftBtn takes the gift, and closing the rewards leads to BeginAnew, which draws the
 * emptied hearts.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Valentine's Day has no panel for its cycle: five hearts on the map fill up, each with two levels.</summary>
public sealed class ValentineRepeatManager : ActivityRepeatManager
{
    /// <summary>
    /// Ten percent for each level, so ten levels, or five hearts of two, make 100%.
    /// </summary>
    const int LevelsInHeart = 2, Percent = 10;
    const double FillSeconds = 1.5;
    const int FullCode = 1, EmptiedCode = 2;

    /// <summary>What the hearts showed last in this run: only a change moves them.</summary>
    public static int targetLastStep;

    // From the template
    public SceneObject targetFg = null!;    // the hearts
    public SceneObject targetSpa = null!;   // shines when they are full
    public Label targetText = null!;
    public List<Image> targetSteps = [];
    public Button GiftBtn = null!;
    public Button HelpBtn = null!;

    public override void Init()
    {
        base.Init();
        GiftBtn.Click.Add(OnGiftBtnClick);
        HelpBtn.Click.Add(OnHelpBtnClick);
    }

    public override void UpdateActivityRepeat(bool animate)
    {
        // The old count is taken before the new one replaces it; otherwise no change would ever be
        // seen.
        var (steps, before) = (Steps, targetLastStep);
        targetLastStep = steps;
        animate &= steps != before;
        base.UpdateActivityRepeat(animate);
        GiftBtn.Object.Shown = IsFull;
        HelpBtn.Object.Shown = !IsFull;
        RepeatTrans.Shown = IsRepeat && !IsFull;
        targetSpa.Shown = IsFull;
        // A count still running from an earlier update would go on writing over the new text.
        Tweens.Kill(targetText);
        // Moves by one level however many were won: at step 3 the text runs from 20% to 30%.
        if (animate)
            Tweens.Value((float)Math.Max(steps - 1, 0), steps, FillSeconds, Write).Owner(targetText);
        else
            Write(steps);
        // At step 3 heart 0 gets 2 levels, heart 1 gets 1 and the rest are clamped to 0. Only
        // heart 1 moves, as (3 - 1) / 2 is 1.
        for (var i = 0; i < targetSteps.Count; i++)
            SetTargetHeart(targetSteps[i], Math.Clamp(steps - (i * LevelsInHeart), 0, LevelsInHeart), animate && i == (steps - 1) / LevelsInHeart);
        if (IsFull)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ValentineCyclesLevel, FullCode);
    }

    void Write(float steps) => targetText.Text = $"{(int)(steps * Percent)}%";

    static void SetTargetHeart(Image heart, int levels, bool animate)
    {
        var full = levels / (float)LevelsInHeart;
        Tweens.Kill(heart);
        // Starts half a heart lower, since one level is half a heart: the second level fills it
        // from 0.5 to 1.
        heart.Fill = animate ? full - 1f / LevelsInHeart : full;
        if (animate)
            Tweens.To(heart, static one => one.Fill, static (one, fill) => one.Fill = fill, full, FillSeconds);
    }

    /// <summary>
    /// A full cycle does nothing here, because GiftBtn takes over then.
    /// </summary>
    public override void OnRepeatBtnClick()
    {
        if (!IsRepeat)
            base.OnRepeatBtnClick();
        else if (!IsFull)
            ActivitySceneManager.instance.Live()?.ShowRepeatLevel();
    }

    public void OnHelpBtnClick()
    {
        VoiceManager.PlayTouch(true);
        FestivalMapSceneManager.OpenOwn(Festival.GetHelpPanelName(), null, isQueued: false);
    }

    public void OnGiftBtnClick()
    {
        if (!IsFull)
            return;
        // Locked until BeginAnew, so a second press during the opening cannot take another gift.
        GiftBtn.Usable = false;
        VoiceManager.PlayTouch(true);
        var prop = Festival.TakeRepeatGift(-1);
        RepeatGiftAnimCtrl.PlaySpineAnim("open");
        // Leaves the box a second to open. The gift is already taken by then, and Live skips the
        // redraw if the map has gone meanwhile.
        After(1, () =>
        {
            var param = new UIParam().SetSingParam("ids", new List<int> { prop }).SetSingParam("counts", new List<int> { 1 });
            param.SetParam("callback", () => this.Live()?.BeginAnew());
            UIManager.OpenPanel("RewardsPanel", param);
        });
    }

    void BeginAnew()
    {
        GiftBtn.Usable = true;
        UpdateActivityRepeat(false);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ValentineCyclesLevel, EmptiedCode);
    }
}
