/*
 * Roasts one knuckle with a TimedRun whose speed is the current strength of the fire. SetUp must
 * come first, as it binds the container and the run that the other methods rely on. StartWork and
 * RestMakerState begin and clear a roast, while ChangeCurWorkScale passes on changes of the fire
 * and swaps the clock for the sign when it goes out.
 */
namespace Tobrellan.Game;

/// <summary>One spit over the wood fire. What is done on it burns by itself, also when the fire is out.</summary>
public class SinglePigKnuckleMaker : MovingPart
{
    public enum EMachineState
    {
        EMS_Idle = 1,
        EMS_Working = 2,
        EMS_Stop = 3,
        EMS_Done = 4,
        EMS_Burned = 5,
    }

    // From the scene
    public SceneObject? coolNode;   // asks for wood

    public float curWorkScale = 1;

    DmProductContainer place = null!;
    TimedRun roasting = null!;
    Dial? clock;

    /// <summary>
    /// Derived from the run, so there is no second state to keep in step; whatever isn't working,
    /// done or burnt counts as idle.
    /// </summary>
    public EMachineState machineState => roasting.Now switch
    {
        TimedRun.State.Working => EMachineState.EMS_Working,
        TimedRun.State.Done => EMachineState.EMS_Done,
        TimedRun.State.Burnt => EMachineState.EMS_Burned,
        _ => EMachineState.EMS_Idle,
    };

    public bool IsWorking() => machineState == EMachineState.EMS_Working;
    public bool CouldAddSlot() => machineState == EMachineState.EMS_Idle;
    public bool IsCookDone() => machineState == EMachineState.EMS_Done;
    public bool IsBurned() => machineState == EMachineState.EMS_Burned;

    public void SetUp(TimedRun run, Dial? dial)
    {
        place = Get<DmProductContainer>()!;
        place.ctrProduct = false;
        (roasting, clock) = (run, dial);
        (run.IdleWhenDone, run.Dial, run.Finished, run.Burned) = (false, dial, Done, place.SetProductBurn);
        // A function rather than a value, so a change of the fire also reaches a roast that has
        // already begun.
        run.Speed = () => curWorkScale;
        Motion?.Tells = Stage;
    }

    // The spit stands still without fire.
    MachineMotion.Stage Stage() => machineState switch
    {
        EMachineState.EMS_Working when curWorkScale > 0 => MachineMotion.Stage.Working,
        EMachineState.EMS_Done => MachineMotion.Stage.Done,
        EMachineState.EMS_Burned => MachineMotion.Stage.Burnt,
        _ => MachineMotion.Stage.Idle,
    };

    public void StartWork()
    {
        // Clears the previous run before the new one starts.
        roasting.Take();
        Run(roasting.Go());
        ShowIfCold();
    }

    // The cook-time booster has done it already.
    void Done()
    {
        if (place.Working)
            place.SetProductComplete();
        ShowIfCold();
    }

    public void RestMakerState()
    {
        roasting.Take();
        ShowIfCold();
    }

    public void ChangeCurWorkScale(float workScale)
    {
        // Must be read before the new scale overwrites it.
        var wasCold = curWorkScale == 0;
        curWorkScale = workScale;
        ShowIfCold();
        // The clock changes only when the scale crosses zero during a roast: 0.5 to 0 ends it, 0
        // to 1 starts it again, and 0.5 to 1 leaves it alone.
        if (IsWorking() && wasCold != (workScale == 0))
            ShowClock(wasCold);
    }

    // The sign for wood takes its place.
    void ShowClock(bool on)
    {
        if (on)
            clock?.Start(burning: false);
        else
            clock?.End();
    }

    void ShowIfCold()
    {
        if (coolNode is { } sign)
            ColdSign.Show(sign, curWorkScale == 0 && IsWorking());
    }
}
