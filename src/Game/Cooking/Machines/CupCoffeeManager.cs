namespace Tobrellan.Game;

/// <summary>A coffee machine for one cup. The cup is full when it stops.</summary>
public abstract class CupCoffeeManager : Component
{
    /// <summary>It has not poured in this level yet.</summary>
    public bool IsFirst = true;

    TimedRun pouring = null!;

    public float workTime => pouring.StepTime;
    public bool Working => pouring.Now == TimedRun.State.Working;

    public void SetUp(TimedRun run) => pouring = run;

    public void PlayPourCoffeeInTurnAni()
    {
        IsFirst = false;
        if (PropManager.IsUseCutDownCookTime)
            return;
        VoiceManager.PlayPourWater(true);
        Run(pouring.Go());
    }
}
