/*
 * Joins a TimedRun, which holds state and time, with a count of balls and their pictures. SetUp
 * has to come first, because the state queries read the run. StartWork shows the balls and starts
 * the run, OnFrame browns them while it lasts, and the run's handlers finish or burn them.
 * ReduceProduct lowers only the count; the run is taken back by ReductMachineState.
 */
namespace Tobrellan.Game;

/// <summary>A pot of palm oil for one or two bean balls. It counts its own time, and burns what is forgotten.</summary>
public class NilopolisBeanPotManager : MovingPart
{
    public enum EMachineState
    {
        EMS_Idle = 1,
        EMS_Working,
        EMS_Done,
        EMS_Burned,
    }

    const float brownFrom = 0.35f;   // of the time

    static readonly Color charred = new(0.3f, 0.22f, 0.22f, 1);

    // From the scene
    public SceneObject spAniContent = null!;   // a child for each ball: its raw picture, and the fried one before it
    public SceneObject? flashPotDbAnim;

    TimedRun frying = null!;
    DmProductContainer pot = null!;
    int currentCount;

    public float workTime => frying.StepTime;
    public float overTime => frying.BurnTime;
    public bool isCanBurn => overTime > 0;
    public int maxCount => spAniContent.Count;

    /// <summary>
    /// A run state that is not named here counts as working.
    /// </summary>
    public EMachineState machineState => frying.Now switch
    {
        TimedRun.State.Idle => EMachineState.EMS_Idle,
        TimedRun.State.Done => EMachineState.EMS_Done,
        TimedRun.State.Burnt => EMachineState.EMS_Burned,
        _ => EMachineState.EMS_Working,
    };

    public bool IsIdle() => machineState == EMachineState.EMS_Idle;
    public bool IsWorking() => machineState == EMachineState.EMS_Working;
    public bool IsDone() => machineState == EMachineState.EMS_Done;
    public bool IsBurned() => machineState == EMachineState.EMS_Burned;
    public bool IsEmpty() => currentCount < 1;
    public bool IsFull() => currentCount >= maxCount;
    public int GetCurrentCount() => currentCount;

    public void SetUp(TimedRun run, DmProductContainer container, Dial clock)
    {
        (frying, pot) = (run, container);
        pot.ctrProduct = false;   // this clock counts
        (run.IdleWhenDone, run.Dial) = (false, clock);
        run.Flashed = () => Flashes.Play(flashPotDbAnim);
        run.Finished = SetDoneAni;
        run.Burned = SetBurnAni;
        Motion?.Tells = () => MachineMotion.StageOf(run);
        ReductMachineState();
    }

    /// <summary>The food was laid here already.</summary>
    public void StartWork(int count)
    {
        frying.Take();
        pot.GetIngredientGroup()?.Shown = false;   // the balls are seen instead
        pot.Working = true;
        // There is one picture for each possible ball, so the count may not exceed them.
        ShowBalls(Math.Min(maxCount, count));
        Brown(0);
        Run(frying.Go());
    }

    /// <summary>The pot is empty again.</summary>
    public void ReductMachineState()
    {
        frying.Take();
        ShowBalls(0);
    }

    public void ReduceProduct(int count) => ShowBalls(Math.Max(0, currentCount - count));

    public override void OnFrame()
    {
        // With a workTime of 10 s the balls stay raw until 3.5 s; at 6.75 s the share is (0.675 -
        // 0.35) / 0.65 = 0.5.
        if (IsWorking())
            Brown(Math.Clamp(((frying.Elapsed / workTime) - brownFrom) / (1 - brownFrom), 0, 1));
        spAniContent.LocalPosition = Motion is { } motion ? motion.Food.LocalPosition : Vector3.Zero;
    }

    void ShowBalls(int count)
    {
        currentCount = count;
        for (var ball = 0; ball < spAniContent.Count; ball++)
            spAniContent[ball].Shown = ball < count;
    }

    void Brown(float share)
    {
        // The fried picture covers the raw one, so its alpha alone blends raw into brown.
        for (var ball = 0; ball < spAniContent.Count; ball++)
            spAniContent[ball][1].Get<SceneSprite>()!.Tint = new(1, 1, 1, share);
    }

    void SetDoneAni()
    {
        pot.Working = false;
        Brown(1);
        VoiceManager.PlayFoodComplete(true);
    }

    void SetBurnAni()
    {
        for (var ball = 0; ball < spAniContent.Count; ball++)
            spAniContent[ball][1].Get<SceneSprite>()!.Tint = charred;
        List<DmProduct> foods = [];
        // Hidden foods are searched too, because StartWork hid the group they lie in. They are
        // marked before SetAllProductOnBurn runs.
        Object.AllBelow(foods, hidden: true);
        foreach (var food in foods)
            food.IsCanBurn = true;
        VoiceManager.PlayMealBurnt(true);
        pot.SetAllProductOnBurn();
    }
}
