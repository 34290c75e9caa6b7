/*
 * Runs a pot through two cooking halves on a TimedRun, which holds the real state; machineState
 * only translates it. SetUp must come first, since it supplies the run and the pot and hooks up
 * the handlers. StartMakingFirst starts the first half, WaitForPair pauses for the ingredients,
 * ChangeProductSide starts the second, and Done or SetAllProductOnBurn follows. ReductMachineState
 * clears everything for the next broth. The fan changes curTimeSpeed, which the run reads, while
 * its animation keeps its own clock.
 */
namespace Tobrellan.Game;

/// <summary>A pot of tom yum: the broth cooks, waits for its two ingredients, cooks on, and burns if nobody takes it. A fan speeds it up.</summary>
public class BangkokSunsetTomYumMachine : MovingPart
{
    public enum EMachineState
    {
        EMS_None = 1,
        EMS_Working1,
        EMS_ChangeSide,
        EMS_Working2,
        EMS_Done,
        EMS_Burned,
    }

    /// <summary>
    /// Shortest times for the fan animation, so that a fan used near the end of a half is still
    /// seen: added to a running animation, started in the first half, and started at any other
    /// time.
    /// </summary>
    const float leastFan = 0.5f, leastFanFirst = 1.33f, leastFanSecond = 1;   // seconds

    // From the scene
    public SceneObject ChangeSideTrans = null!;
    public ClipPlayer fireAnimCtrl = null!;
    public ClipPlayer fanAnimCtrl = null!;
    public SceneObject? flashPotDbAnim;
    public float timeSpeed = 1.5f;

    public float curTimeSpeed = 1;
    public bool isUseFan;
    public bool isPlayingFanAnim;
    public float currentFanTime;
    public float workFanTime;

    TimedRun cooking = null!;
    DmProductContainer pot = null!;

    public float workTime => cooking.StepTime;
    public float overTime => cooking.BurnTime;
    public bool isCanBurn => overTime > 0;

    /// <summary>
    /// The order of the arms matters: Working at step 1 has to be tested before Working at any
    /// step.
    /// </summary>
    public EMachineState machineState => (cooking.Now, cooking.Step) switch
    {
        (TimedRun.State.Idle, _) => EMachineState.EMS_None,
        (TimedRun.State.Working, 1) => EMachineState.EMS_Working1,
        (TimedRun.State.Waiting, _) => EMachineState.EMS_ChangeSide,
        (TimedRun.State.Working, _) => EMachineState.EMS_Working2,
        (TimedRun.State.Done, _) => EMachineState.EMS_Done,
        _ => EMachineState.EMS_Burned,
    };

    public bool IsNone() => machineState == EMachineState.EMS_None;
    public bool IsWorking() => cooking.Now == TimedRun.State.Working;
    public bool IsNeedChangeSide() => machineState == EMachineState.EMS_ChangeSide;
    public bool IsDone() => machineState == EMachineState.EMS_Done;
    public bool IsBurned() => machineState == EMachineState.EMS_Burned;

    public void SetUp(TimedRun run, DmProductContainer container, Dial clock)
    {
        (cooking, pot) = (run, container);
        pot.ctrProduct = false;   // this clock counts
        (run.Steps, run.StepTime, run.IdleWhenDone, run.Dial) = (2, run.StepTime / 2, false, clock);
        // Read through a function, so a fan used in the middle of a half takes effect without
        // touching the run.
        run.Speed = () => curTimeSpeed;
        run.Flashed = () => Flashes.Play(flashPotDbAnim);
        run.StepDone = WaitForPair;
        run.Finished = Done;
        run.Burned = SetAllProductOnBurn;
        Motion?.Tells = StageOf;
        ReductMachineState();
    }

    MachineMotion.Stage StageOf() => machineState switch
    {
        EMachineState.EMS_None => MachineMotion.Stage.Idle,
        EMachineState.EMS_Done => MachineMotion.Stage.Done,
        EMachineState.EMS_Burned => MachineMotion.Stage.Burnt,
        _ => MachineMotion.Stage.Working,
    };

    // The two halves

    /// <summary>The broth went in.</summary>
    public void StartMakingFirst()
    {
        cooking.Take();
        ShowFireAnim(true);
        pot.Working = true;
        Run(cooking.Go());
    }

    /// <summary>Both ingredients are there.</summary>
    public void ChangeProductSide()
    {
        ShowChangeSideImg(false);
        // The pot counts as working only if Next reports true.
        pot.Working = cooking.Next();
    }

    void WaitForPair()
    {
        pot.Working = false;
        // The boost ends with its half, so the second half starts at normal speed until the fan is
        // used again.
        UseFan(false);
        ShowChangeSideImg(true);
        VoiceManager.PlayFoodComplete(true);
    }

    void Done()
    {
        pot.Working = false;
        UseFan(false);
        VoiceManager.PlayFoodComplete(true);
    }

    public void SetAllProductOnBurn()
    {
        List<DmProduct> foods = [];
        Object.AllBelow(foods);
        foreach (var food in foods)
        {
            // Marked on each food below this object, while the charred tint reaches just those
            // that carry a BangkokSunsetTomYumBurn.
            food.IsCanBurn = true;
            food.Get<BangkokSunsetTomYumBurn>()?.SetBurn(true);
        }
        VoiceManager.PlayMealBurnt(true);
        pot.SetAllProductOnBurn();
    }

    /// <summary>The pot is empty again.</summary>
    public void ReductMachineState()
    {
        cooking.Take();
        UseFan(false);
        ShowChangeSideImg(false);
        ShowFireAnim(false);
    }

    public void ShowChangeSideImg(bool show)
    {
        // The endless pulse has to be killed before the scale is reset, or it would go on changing
        // the size and a second one would be laid over it.
        Tweens.Kill(ChangeSideTrans);
        ChangeSideTrans.LocalScale = Vector3.One;
        ChangeSideTrans.Shown = show;
        if (show)
            ChangeSideTrans.ScaleTo(1.15f, 0.25).Loops(backAndForth: true);
    }

    public void ShowFireAnim(bool isPlay)
    {
        fireAnimCtrl.Object.Shown = isPlay;
        if (isPlay)
            fireAnimCtrl.Play("fire1");
    }

    // The fan

    /// <summary>Faster until this half ends. The fan itself may be seen a little longer.</summary>
    public void UseFan(bool isUse)
    {
        // Using a fan that is already on changes nothing, so repeated calls do not lengthen the
        // animation.
        if (isUse == isUseFan)
            return;
        isUseFan = isUse;
        curTimeSpeed = isUse ? timeSpeed : 1;
        if (!isUse)
        {
            // Restores the normal flame at once in the second half; otherwise UseFanAnimation does
            // so when it ends, if the fire is still shown.
            if (machineState == EMachineState.EMS_Working2)
                fireAnimCtrl.Play("fire1");
            return;
        }
        fireAnimCtrl.Play("fire2");
        // Needs the new curTimeSpeed set above: with a workTime of 6, 3 elapsed and a speed of
        // 1.5, 2 seconds are left.
        var left = (workTime - cooking.Elapsed) / curTimeSpeed;
        if (isPlayingFanAnim)
        {
            // The running routine is lengthened instead of starting a second one: a workFanTime of
            // 2 with 0.2 left becomes 2.5, because at least 0.5 is added.
            workFanTime += Math.Max(left, leastFan);
            return;
        }
        (currentFanTime, workFanTime) = (0, Math.Max(left, machineState == EMachineState.EMS_Working1 ? leastFanFirst : leastFanSecond));
        Run(UseFanAnimation());
    }

    IEnumerator<Wait> UseFanAnimation()
    {
        isPlayingFanAnim = true;
        fanAnimCtrl.Object.Shown = true;
        fanAnimCtrl.Play("work");
        // Counts only while the level runs, so a pause holds the fan. IsUseCutDownCookTime ends
        // the animation early, but not the speed.
        while (currentFanTime < workFanTime && !PropManager.IsUseCutDownCookTime)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                currentFanTime += Clock.Delta;
        }
        fanAnimCtrl.Object.Shown = false;
        if (fireAnimCtrl.Object.Shown)
            fireAnimCtrl.Play("fire1");
        (isPlayingFanAnim, currentFanTime, workFanTime) = (false, 0, 0);
    }
}
