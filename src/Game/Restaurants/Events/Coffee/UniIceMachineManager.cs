namespace Tobrellan.Game;

/// <summary>An ice maker: as many portions as its level, then it freezes new ones.</summary>
public class UniIceMachineManager : Component
{
    const float rattle = 0.7f;   // seconds until the last portion is out

    Stock ice = null!;
    TimedRun freezing = null!;

    public int IceCount => ice.Count;

    public void SetUp(Stock stock, TimedRun run)
    {
        (ice, freezing) = (stock, run);
        run.Finished += ice.Fill;
        ice.Fill();
    }

    public bool IsEmpty() => ice.IsEmpty;

    public void StartWork() => Run(Freeze());

    IEnumerator<Wait> Freeze()
    {
        yield return Wait.Seconds(rattle);
        yield return Wait.For(Run(freezing.Go()));
    }
}
