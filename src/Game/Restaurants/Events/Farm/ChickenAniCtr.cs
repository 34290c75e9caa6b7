namespace Tobrellan.Game;

/// <summary>A hen that lays an egg when she is fed.</summary>
public class ChickenAniCtr : Component
{
    TimedRun laying = null!;

    public void SetUp(TimedRun run, MachineMotion? motion)
    {
        laying = run;
        motion?.Tells = () => GetWorkState() ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    public bool GetWorkState() => laying.Now != TimedRun.State.Idle;

    public void StartMakeProduct() => Run(laying.Go());
}
