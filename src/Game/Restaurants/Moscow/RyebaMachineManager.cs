namespace Tobrellan.Game;

/// <summary>A loaf on its rack. The knife cuts as many slices as the tray holds.</summary>
public class RyebaMachineManager : MovingPart
{
    Stock? slices;   // none while the rack is not bought
    TimedRun? cutting;

    public int RyebaCount => slices?.Count ?? 0;
    public bool IsEmpty => RyebaCount < 1;
    public bool IsWorking => cutting?.Now == TimedRun.State.Working;

    public void SetUp(Stock stock, TimedRun run, Dial? clock)
    {
        (slices, cutting) = (stock, run);
        (run.Dial, run.Finished) = (clock, MachineComplete);
        Motion?.Runs.Add(run);
    }

    public void CutRyeba()
    {
        if (cutting is not null)
            Run(cutting.Go());
    }

    public void MachineComplete()
    {
        VoiceManager.PlayPutBreadSound(true);
        slices?.Fill();
        GameLogicManager.InScene?.PlayElasticAnimation(Object);
    }
}
