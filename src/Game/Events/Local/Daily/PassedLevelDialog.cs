/*
 * Draws a row of steps and marks how far the streak has come. Init copies the template once for
 * each entry of LocalActivityManager.srTmpItems. Fill then runs on those copies: it starts the
 * streak if need be, reads the wins, and moves the marker and the scroll to the current step.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Game;

/// <summary>The winning streak: ten steps, and the boosters that each one lends to the next level. Opening it begins one.</summary>
public sealed class PassedLevelDialog : OfferPanel
{
    const float StepPitch = 320;

    // From the template
    public SceneObject mContent = null!, Step = null!, mPointed = null!;
    public ScrollBox Scroll = null!;
    public Countdown mTimerTxt = null!;
    public Button ConfirmBtn = null!;

    // No level has a button for these.
    static readonly EProp[] retired = [EProp.EP_PropAutoServer, EProp.EP_PropOnlyDrink];

    readonly List<SceneObject> steps = [];

    static LocalActivityManager Activities => PlayerRuntimeData.sLocalActMag;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        ConfirmBtn.Click.Add(onClose);
        // Must run before the template is hidden and before Fill, which needs at least one step.
        // Except also drops repeated props, so a booster is shown once per step.
        foreach (var (place, props) in LocalActivityManager.srTmpItems.Index())
            MakeStep(place + 1, [.. props.Except(retired).Select(static prop => (int)prop)]);
        Step.Shown = false;
        mPointed.ToFront();
    }

    protected override void Fill()
    {
        // A streak is started just when progress is 0, so opening the dialog again does not
        // restart it. The progress is read afresh below.
        if (Activities.GetProgress(ELAT_Uninterrupt) == 0)
            Activities.ActionActivity(ELAT_Uninterrupt);
        // Keeps steps[wins - 1] inside the list: with ten steps, 12 wins still mark the tenth.
        var wins = Math.Clamp(Activities.GetProgress(ELAT_Uninterrupt), 1, steps.Count);
        mTimerTxt.Ask(static () => Activities.GetActivityRemainSec(ELAT_Uninterrupt), Common.GetActivityRemainTimeTxt);
        foreach (var (place, step) in steps.Index())
        {
            step.Child("Now")!.Shown = place == wins - 1;
            step.Child("Tick")!.Shown = place < wins - 1;
        }
        mPointed.LocalPosition = new(steps[wins - 1].LocalPosition.X, mPointed.LocalPosition.Y, 0);
        Scroll.StopMoving();
        // With ten steps, 1 win gives -1.5 / 6, held at 0; 5 wins give 2.5 / 6, about 0.42; 10
        // wins give 7.5 / 6, held at 1.
        Scroll.Position = new(Math.Clamp((wins - 2.5f) / (steps.Count - 4), 0, 1), 0);
    }

    public void onClose()
    {
        VoiceManager.PlayTouch(true);
        Close();
    }

    void MakeStep(int number, int[] props)
    {
        var step = Step.Copy(mContent);
        step.Name = $"reward{number}";
        step.Shown = true;
        // Centres the step in its pitch: step 1 lies at 160, step 2 at 480.
        step.LocalPosition = new((number - 0.5f) * StepPitch, step.LocalPosition.Y, 0);
        step.Child("Number")!.Get<Label>()!.Text = $"{number}";
        var places = step.Child("Props")!;
        for (var i = 0; i < places.Count; i++)
        {
            places[i].Shown = i < props.Length;
            if (i < props.Length)
                places[i].Get<Image>()!.Sprite = PropIcon.InUse(props[i], PropIcon.GoldCity);
        }
        steps.Add(step);
    }
}
