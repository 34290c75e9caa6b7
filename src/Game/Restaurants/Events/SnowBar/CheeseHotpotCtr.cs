/*
 * Cooks one pot of cheese on a timer and works out its state from what is shown and how the timer
 * stands, so there is no state field to keep in step. Cheese goes in through addProduct and wood
 * through addOven; both end in WaitMakeProduct, which starts the timer only if the fire is seen.
 * When the timer reports the cheese burned, Freeze hides the fire and the pot waits for addOven.
 * OnFirstFrame has to set the times and callbacks before a run starts.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A pot of cheese over a wood fire. Cheese that nobody takes in time puts the fire out, and waits for wood.</summary>
public sealed class CheeseHotpotCtr : Component
{
    public enum CheeseHotpotState
    {
        none,
        work,
        workdone,
        frozen,
    }

    const int addFirewood = 4049;   // hint

    readonly TimedRun run = new();

    // From the scene
    public int deviceId;
    public ClipPlayer machineAni = null!;   // the pot, seen while it is in use
    public ClipPlayer OvenAni = null!;   // the fire, seen while it burns

    public Dial? Face { set => run.Dial = value; }
    public SceneObject? TutorialPosGo { get; set; }

    /// <summary>
    /// A hidden pot is free whatever the timer says. A shown pot whose timer is neither working nor
    /// done is frozen, which covers burned cheese as well as cheese put in without a fire.
    /// </summary>
    public CheeseHotpotState cheeseHotpotState => !machineAni.Object.Shown ? CheeseHotpotState.none : run.Now switch
    {
        TimedRun.State.Working => CheeseHotpotState.work,
        TimedRun.State.Done => CheeseHotpotState.workdone,
        _ => CheeseHotpotState.frozen,
    };

    public bool CheckIsFree() => cheeseHotpotState == CheeseHotpotState.none;
    public bool CheckIsWork() => cheeseHotpotState == CheeseHotpotState.work;
    public bool CheckIsWorkDone() => cheeseHotpotState == CheeseHotpotState.workdone;
    public bool CheckIsFZ() => cheeseHotpotState == CheeseHotpotState.frozen;

    public override void OnFirstFrame()
    {
        var machines = CDManager.Data<MachineInfoTable>();
        (run.Name, run.StepTime, run.BurnTime) = (Name, machines.WorkSeconds(deviceId), machines.BurnSeconds(deviceId));
        run.Finished = () =>
        {
            OvenAni.Play("idle");
            machineAni.Play("done");
        };
        run.Burned = Freeze;
        run.Flashed = () => Flashes.Play(Child("FlashPot"));
    }

    public bool addProduct()
    {
        if (!CheckIsFree())
            return false;
        machineAni.Object.Shown = true;
        WaitMakeProduct();
        return true;
    }

    public bool addOven()
    {
        if (!CheckIsFZ())
            return false;
        // The fire must be shown before WaitMakeProduct, which would otherwise freeze the pot
        // again.
        OvenAni.Object.Shown = true;
        OvenAni.Play("loop");
        WaitMakeProduct();
        return true;
    }

    /// <summary>The cheese is gone, and the fire with it.</summary>
    public void reSet()
    {
        run.Take();
        machineAni.Object.Shown = OvenAni.Object.Shown = false;
    }

    void WaitMakeProduct()
    {
        // The last run is cleared first, so cheese starts anew even after a freeze.
        run.Take();
        if (!OvenAni.Object.Shown)
        {
            machineAni.Play("frozen");
            return;
        }
        machineAni.Play("work");
        Run(run.Go());
    }

    void Freeze()
    {
        machineAni.Play("frozen");
        OvenAni.Object.Shown = false;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.AddFirewood, addFirewood, TutorialPosGo, null, null);
    }
}
