/*
 * Takes one fish from raw to cooked or burnt, with a flag for the wait for sauce and a TimedRun
 * for all that follows. SetUp comes first, as it finds the parts and hooks the run's callbacks.
 * AddFish, BrushSauce and Rolling then move the fish on, and ResetOvenState clears the oven.
 * fishStates is worked out from flag and run on each read, so there is no third state to keep in
 * step.
 */
namespace Tobrellan.Game;

/// <summary>Embers for one fish. It is laid, brushed with its sauces, turned one to three times, and burns if nobody takes it.</summary>
public class RoastFishOven : MovingPart
{
    /// <summary>
    /// The order matters: fishStates counts upwards from ready, and there is room for three turns
    /// before cooked.
    /// </summary>
    public enum fishState { none, raw, brushing, ready, once, twice, threeTimes, cooked, burn }

    const float workTime = 1, turnTime = 1.5f;   // seconds
    const float fullSize = 1.15f;

    SceneObject aniObj = null!, sauced = null!, ChangeSideObj = null!, brushImg = null!;
    SceneSprite roasted = null!;
    Particles burnedSmoke = null!, workSmoke = null!;
    ClipPlayer clips = null!;
    TimedRun roasting = null!;
    bool waitsForSauce;

    /// <summary>
    /// The flag is asked first, because the run is still idle while a raw fish waits. Later steps
    /// are counted from ready: step 1 waiting gives ready, step 2 gives once, step 4 threeTimes.
    /// </summary>
    public fishState fishStates => waitsForSauce ? fishState.raw : roasting.Now switch
    {
        TimedRun.State.Idle => fishState.none,
        TimedRun.State.Done => fishState.cooked,
        TimedRun.State.Burnt => fishState.burn,
        TimedRun.State.Working when roasting.Step == 1 => fishState.brushing,
        _ => fishState.ready + roasting.Step - 1,
    };

    public bool IsNeedChangeSid => roasting.Now == TimedRun.State.Waiting;
    public bool IsComplate() => fishStates == fishState.cooked;
    public bool IsBurn() => fishStates == fishState.burn;

    /// <param name="turns">How often a fish must be turned.</param>
    /// <param name="burnt">Tells the level.</param>
    public void SetUp(TimedRun run, int turns, Dial? clock, Action<SceneObject> burnt)
    {
        var grill = Child("Grill")!;
        (aniObj, brushImg, ChangeSideObj) = (grill.Child("Fish")!, grill.Child("Brush")!, grill.Child("ChangeSide")!);
        (sauced, roasted, clips) = (aniObj.Child("Both/Sauced")!, aniObj.Child("Both/Roasted")!.Get<SceneSprite>()!, aniObj.Get<ClipPlayer>()!);
        (workSmoke, burnedSmoke) = (grill.Child("Steam")!.Get<Particles>()!, grill.Child("Smoke")!.Get<Particles>()!);

        roasting = run;
        (run.Steps, run.IdleWhenDone, run.Dial) = (1 + turns, false, clock);
        // Two turns make three steps, so 1 + 1.5 + 1.5 = 4 seconds of work, without the waits for
        // a turn.
        run.Began = () => run.StepTime = run.Step == 1 ? workTime : turnTime;
        run.Flashed = () => Flashes.Play(Child("FlashPot"));
        run.StepDone = () => Ask(ChangeSideObj, true);
        run.Finished = Cooked;
        run.Burned = () =>
        {
            Burn();
            burnt(Object);
        };
        Motion?.Tells = () => fishStates is fishState.none ? MachineMotion.Stage.Idle : MachineMotion.Stage.Working;
    }

    /// <summary>
    /// False lets the caller try the next oven.
    /// </summary>
    public bool AddFish()
    {
        if (fishStates != fishState.none)
            return false;
        waitsForSauce = aniObj.Shown = true;
        sauced.Shown = false;
        roasted.Alpha = 0;
        clips.Play("moren");
        Ask(brushImg, true);
        return true;
    }

    public bool BrushSauce()
    {
        if (!waitsForSauce)
            return false;
        // From here the run alone tells the state. It has to start in this same call, or the oven
        // would read as empty and take another fish.
        waitsForSauce = false;
        Ask(brushImg, false);
        clips.Play("shuajiang", 1, () => clips.Play("work"));
        workSmoke.Play();
        Run(roasting.Go());
        return true;
    }

    public void Rolling()
    {
        if (!roasting.Next())
            return;
        Ask(ChangeSideObj, false);
        // With three turns Steps is 4, so steps 2, 3 and 4 give 1/3, 2/3 and 1.
        roasted.Alpha = (roasting.Step - 1f) / (roasting.Steps - 1);   // browner with every turn
        clips.Play("fanzhuan", 1, () => clips.Play("work"));
    }

    void Cooked()
    {
        clips.Play("kaigai");
        VoiceManager.PlayFoodComplete(true);
    }

    void Burn()
    {
        clips.Play("burn");
        workSmoke.Stop();
        burnedSmoke.Play();
        VoiceManager.PlayMealBurnt(true);
    }

    public void ResetOvenState()
    {
        roasting.Take();
        clips.Stop();
        // If the flag stayed set, the oven would go on reading as raw.
        waitsForSauce = aniObj.Shown = false;
        workSmoke.Stop();
        burnedSmoke.Stop();
    }

    static void Ask(SceneObject sign, bool on)
    {
        // A pulse still running would go on changing the scale that is reset next.
        Tweens.Kill(sign);
        (sign.Shown, sign.LocalScale) = (on, Vector3.One);
        if (on)
            sign.ScaleTo(fullSize, 0.25).Loops(backAndForth: true);
    }
}
