namespace Tobrellan.Game;

/// <summary>An old kitchen with machines that need only a tap, and fill all their plates or their whole tray when the clock has run out.</summary>
public abstract class BatchKitchen : OldKitchen
{
    readonly Dictionary<int, (Spot Machine, TimedRun Run)> batches = [];

    /// <summary>The food is made in its box, or by the machine that gives it, in the time of this device.</summary>
    protected TimedRun AddBatch(int food, int device)
    {
        var machine = File.SlotOf(food) ?? new(File.Rows.Find(row => row.gives == food)!, 0);
        var run = NewRun(device, () => FinishBatch(machine, food));
        run.IfNoTime = NoTime.Block;
        run.Dial = ClockOf(At(machine), File.LookOf(machine.Row, machine.Index), device);
        run.Flashed = () => Flashes.Play(At(machine).Child("FlashPot"));
        MotionOf(At(machine))?.Tells = () => run.Now == TimedRun.State.Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
        batches[food] = (machine, run);
        return run;
    }

    protected bool IsMaking(int food) => batches[food].Run.Now != TimedRun.State.Idle;

    /// <summary>Answers the tap, and tells whether the machine is free: its clock has gone.</summary>
    protected bool TapBatch(int food)
    {
        var machine = At(batches[food].Machine);
        PlayTapAnimation(machine);
        return !IsMaking(food) && (machine.Child("CountDown") is not { Shown: true } || PropManager.IsUseCutDownCookTime);
    }

    protected IEnumerator<Wait> Batch(int food) => batches[food].Run.Go();

    void FinishBatch(Spot machine, int food)
    {
        VoiceManager.PlayFoodComplete(true);
        Note(At(machine));
        Lay(food, File.TargetOf(food)!, Fill.All, counts: false);
    }
}
