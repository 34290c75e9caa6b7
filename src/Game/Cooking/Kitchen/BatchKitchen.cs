namespace Tobrellan.Game;

/// <summary>An old kitchen with machines that need only a tap, and fill all their plates or their whole tray when the clock has run out.</summary>
public abstract class BatchKitchen : OldKitchen
{
    /// <summary>The run of one such machine.</summary>
    public sealed class MakeProuctCountDown : TimedRun
    {
        public SceneObject? Machine;

        public SceneObject? CountDownTrans => Machine?.Child("CountDown");
        public SceneObject? FlashPotDbAnim => Machine?.Child("FlashPot");
        public bool IsWorking => Now == State.Working;

        /// <summary>A machine is free once its clock has gone.</summary>
        public bool CanStart => Now == State.Idle && (CountDownTrans is not { Shown: true } || PropManager.IsUseCutDownCookTime);
    }

    readonly Dictionary<int, MakeProuctCountDown> batches = [];   // by food

    /// <summary>The machine on a place works in the time of its own device.</summary>
    protected MakeProuctCountDown NewBatch(Spot machine, Action finished) => NewBatch(machine, machine.Row.device, finished);

    protected MakeProuctCountDown NewBatch(Spot machine, int device, Action finished)
    {
        var run = NewRun<MakeProuctCountDown>(device, finished);
        (run.Machine, run.IfNoTime) = (At(machine), NoTime.Block);
        run.Dial = ClockOf(run.Machine, File.LookOf(machine.Row, machine.Index), device);
        run.Flashed = () => Flashes.Play(run.FlashPotDbAnim);
        return run;
    }

    /// <summary>For machines that share a device, and would else all move when one of them works.</summary>
    protected static void MoveOnlyWith(SceneObject machine, TimedRun run) =>
        MotionOf(machine)?.Tells = () => run.Now == TimedRun.State.Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;

    /// <summary>Answers the tap, and tells whether the machine is free.</summary>
    protected bool TapBatch(MakeProuctCountDown run)
    {
        PlayTapAnimation(run.Machine);
        return run.CanStart;
    }

    /// <summary>The food jumps from the machine onto every empty place.</summary>
    protected void FillEmpty(SceneObject machine, int food, PlaceRow row)
    {
        Note(machine);
        Lay(food, row, Fill.All, counts: false);
    }

    // Machines that do no more than the kitchen's file says

    /// <summary>The food is made in its box, or by the machine that gives it, in the time of this device or of its own.</summary>
    protected void AddBatch(int food, int? device = null)
    {
        var machine = File.SlotOf(food) ?? new(File.Rows.Find(row => row.gives == food)!, 0);
        batches[food] = NewBatch(machine, device ?? machine.Row.device, () => FinishBatch(machine, food));
        MoveOnlyWith(At(machine), batches[food]);
    }

    protected bool IsMaking(int food) => batches[food].IsWorking;
    protected bool TapBatch(int food) => TapBatch(batches[food]);
    protected IEnumerator<Wait> Batch(int food) => batches[food].Go();

    void FinishBatch(Spot machine, int food)
    {
        VoiceManager.PlayFoodComplete(true);
        FillEmpty(At(machine), food, File.TargetOf(food)!);
    }
}
