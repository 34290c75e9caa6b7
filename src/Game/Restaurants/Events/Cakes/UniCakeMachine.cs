namespace Tobrellan.Game;

/// <summary>The mould of a cake oven: it is filled, and holds the baked cake on its tray until a plate is free.</summary>
public class UniCakeMachine : Component
{
    public enum EMachineState
    {
        EMS_NONE,
        EMS_WORKING,
        EMS_DONE,
    }

    const float filling = 1;   // seconds

    TimedRun fill = null!;
    MachineMotion? motion;
    bool holdsCake;

    public int CookSlotID;
    public SceneObject Tray = null!;   // from the scene

    public EMachineState mState => holdsCake ? EMachineState.EMS_DONE : fill.Now == TimedRun.State.Idle ? EMachineState.EMS_NONE : EMachineState.EMS_WORKING;

    public bool IsEmpty() => mState == EMachineState.EMS_NONE;
    public bool IsWorking() => mState == EMachineState.EMS_WORKING;
    public bool IsDone() => mState == EMachineState.EMS_DONE;

    public void SetUp(int shape, MachineMotion? moving, System.Action workDoneCallback)
    {
        (CookSlotID, motion) = (shape, moving);
        fill = new() { StepTime = filling, IdleWhenDone = true, IgnoresProp = true, Finished = workDoneCallback };
    }

    public void StartWork()
    {
        if (!IsEmpty())
            return;
        motion?.Play("fill");
        Run(fill.Go());
    }

    public bool AddCake()
    {
        if (!IsEmpty())
            return false;
        Tray.Shown = holdsCake = true;
        return true;
    }

    /// <summary>The cake on the tray was taken.</summary>
    public void DestroyCurrentProduct() => Tray.Shown = holdsCake = false;
}
