using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>What London's kitchens share: machines that work by a clock and then fill all empty places, and drinks that pour themselves.</summary>
public abstract class LondonKitchen : OldKitchen
{
    /// <summary>The run of the machine on a place, with its clock.</summary>
    protected TimedRun NewBatch(Spot machine, Action finished)
    {
        var run = NewRun(machine.Row.device, finished);
        run.IfNoTime = NoTime.Block;
        run.Dial = ClockOf(At(machine), File.LookOf(machine.Row, machine.Index), machine.Row.device);
        return run;
    }

    /// <summary>A machine is idle once its clock has gone.</summary>
    protected static bool CanStart(TimedRun run) => run.Now == TimedRun.State.Idle && (run.Dial is not Dial { IsShown: true } || PropManager.IsUseCutDownCookTime);

    /// <summary>The food jumps from the machine onto every empty place.</summary>
    protected void FillEmpty(SceneObject machine, int food, string row)
    {
        Note(machine);
        Lay(food, Row(row), Fill.All, counts: false);
    }

    protected void TapIngredient(int food)
    {
        if (File.SlotOf(food) is { } slot)
            Do(As(ETouchCType.ETCSingle, File.TapOf(slot)));
    }

    protected void Tap(ETouchObjectType type, int place, ETouchCType kind = ETouchCType.ETCSingle) => Dispatch(new() { TOType = type, Param = place, TType = kind });

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row.Kind == PlaceKind.cup)
            Pour(from);
    }
}
