/*
 * Accepts a piece only when idle, works on it for a second, then calls the callback that came with
 * it. A refused call leaves the earlier callback in place.
 */
namespace Tobrellan.Game;

/// <summary>Dusts one piece of flattened meat at a time with flour.</summary>
public abstract class FlourStation : BaseProductManager
{
    const float WorkTime = 1;   // seconds

    ProductMakeDelegate? FinishedCallBack;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        maxWorkingTime = WorkTime;
    }

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        FinishedCallBack = callback;
        Run(StartMaking());
        return true;
    }

    public override void WorkDone()
    {
        // Goes straight back to idle, since the callback carries the piece away and nothing waits
        // here for a tap.
        state = EMachineState.EMS_Idle;
        FinishedCallBack?.Invoke();
    }
}
