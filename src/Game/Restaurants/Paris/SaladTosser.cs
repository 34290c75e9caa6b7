/*
 * Keeps a bowl that AddSlot fills and that is tossed on request: AddSlotToTarget starts the making
 * only when the bowl is loaded and idle, and WorkDone empties it and reports back.
 */
namespace Tobrellan.Game;

/// <summary>The salad bowl of a grand salon: a pot fills it, and it tosses when it is tapped.</summary>
public abstract class SaladTosser : BaseProductManager
{
    bool isLoaded;

    public event ProductMakeDelegate? finishCallback;

    public bool IsLoaded => IsIdle() && isLoaded;
    public bool IsEmpty() => IsIdle() && !isLoaded;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Child(MachineMotion.Path)!.Get<MachineMotion>()!.Tells = () =>
            IsWorking() ? MachineMotion.Stage.Working : isLoaded ? MachineMotion.Stage.Done : MachineMotion.Stage.Idle;
    }

    public void AddSlot() => isLoaded = true;

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsLoaded)
            return false;
        finishCallback = callback;
        Run(StartMaking());
        return true;
    }

    public override void WorkDone()
    {
        // Emptied and set idle before the callback runs, so that code called back already finds
        // IsEmpty true.
        isLoaded = false;
        state = EMachineState.EMS_Idle;
        finishCallback?.Invoke();
    }
}
