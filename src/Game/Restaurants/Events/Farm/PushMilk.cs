/*
 * Counts pushes until a milking is complete, then pours and calls back. StartMakeProduct takes one
 * push and runs WaitMakeProduct, which moves the dial and, at pushLimit, empties it and calls the
 * callback of that last push. OnFrame watches the pauses between pushes.
 */
namespace Tobrellan.Game;

/// <summary>Milking: each tap is a push, and only the last one fills the bottles.</summary>
public class PushMilk : Component
{
    const float push = 0.33f, pouring = 0.66f;   // seconds

    Dial? dial;
    MachineMotion? motion;
    float idleFor;   // seconds since the last push
    bool isWorking, guideTag;

    public int pushTime;   // pushes of this milking
    public int pushLimit;

    /// <summary>Somebody stopped in the middle; told once in a level.</summary>
    public System.Action? Forgotten;

    /// <summary>
    /// The limit is at least 1, since the dial divides by it.
    /// </summary>
    public void SetUp(int pushes, Dial? clock, MachineMotion? moving)
    {
        (pushLimit, dial, motion) = (Math.Max(1, pushes), clock, moving);
        motion?.Tells = () => isWorking ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    public bool GetWorkState() => isWorking;

    public void StartMakeProduct(System.Action filled)
    {
        if (isWorking)
            return;
        (isWorking, idleFor) = (true, 0);
        pushTime++;
        VoiceManager.PlayMilk(true);
        Run(WaitMakeProduct(filled));
    }

    public override void OnFrame()
    {
        if (pushTime == 0 || isWorking || guideTag || GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return;
        idleFor += Clock.Delta;
        // The limit is also the wait in seconds: with 3 pushes, Forgotten comes after more than 3
        // seconds of running level without a push.
        if (idleFor <= pushLimit)
            return;
        guideTag = true;
        Forgotten?.Invoke();
    }

    IEnumerator<Wait> WaitMakeProduct(System.Action filled)
    {
        if (pushTime == 1)
            dial?.Start(burning: false);
        foreach (var elapsed in LevelTime(push))
        {
            // With a limit of 3, the second push turns the dial from 1/3 towards 2/3.
            dial?.Turn(((elapsed / push) + pushTime - 1) / pushLimit);
            yield return Wait.Frame;
        }
        if (pushTime >= pushLimit)
        {
            pushTime = 0;
            foreach (var elapsed in LevelTime(pouring))
            {
                dial?.Turn(1 - (elapsed / pouring));
                yield return Wait.Frame;
            }
            dial?.End();
            filled();
        }
        // Cleared only after the pouring, so taps are ignored until the bottles are filled.
        isWorking = false;
    }

    // The booster needs none.
    static IEnumerable<float> LevelTime(float seconds)
    {
        // The time is added when the caller returns from its frame; a paused level adds 0.
        for (var elapsed = 0f; elapsed < seconds && !PropManager.IsUseCutDownCookTime; elapsed += GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? Clock.Delta : 0)
            yield return elapsed;
    }
}
