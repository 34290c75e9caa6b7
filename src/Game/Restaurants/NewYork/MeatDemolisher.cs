namespace Tobrellan.Game;

/// <summary>A meat grinder. It begins the next batch as soon as the board beside it is free.</summary>
public class MeatDemolisher : Component
{
    TimedRun grinding = null!;

    public MeatFlaser MeatFlaserMachine = null!;

    public void SetUp(TimedRun run, MeatFlaser board) => (grinding, MeatFlaserMachine) = (run, board);

    public void StartCrush()
    {
        if (!MeatFlaserMachine.GetFlasherTag() && grinding.Now == TimedRun.State.Idle)
            Run(grinding.Go());
    }
}
