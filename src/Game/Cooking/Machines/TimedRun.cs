namespace Tobrellan.Game;

/// <summary>One run of a machine: it works, in one or more steps, is done, and may burn what it made.</summary>
public class TimedRun
{
    public enum State
    {
        Idle,
        Working,
        Waiting,   // for the next step
        Done,
        Burnt,
    }

    const float shakeFrom = 0.75f;
    const float tenth = 0.1f, grace = 0.14f;

    int run;   // a routine of an earlier one ends by itself
    bool atOnce, burning;

    public State Now;
    public int Step;   // from 1
    public float Elapsed;   // of this step, or of burning
    public int Steps = 1;
    public float StepTime = -1;   // seconds; -1: none is known
    public float BurnTime;   // 0: never burns

    /// <summary>How fast the clock goes, asked every frame: 0 while the fire is out, 0.5 with half a fire.</summary>
    public Func<float>? Speed;
    public Func<float>? BurnSpeed;

    public NoTime IfNoTime;
    public bool IdleWhenDone;
    public bool IgnoresProp;
    public bool RunsInPause;

    public string Name = "";
    public IDial? Dial;
    public Action? Began;   // before each step
    public Action? Flashed;   // the cook-time booster has done the step
    public Action? StepDone;
    public Action? Finished;
    public Action? Burned;

    bool Hurries => PropManager.IsUseCutDownCookTime && !IgnoresProp;
    bool Runs => RunsInPause || GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning;

    /// <summary>A routine for the machine to run. It starts only what is idle.</summary>
    public IEnumerator<Wait> Go()
    {
        if (Now != State.Idle)
            yield break;
        var mine = ++run;
        Begin(1);
        do
            yield return Wait.Frame;
        while (mine == run && Advance(mine));
    }

    /// <summary>Starts the next step of a run that waits for it.</summary>
    public bool Next()
    {
        if (Now != State.Waiting)
            return false;
        Begin(Step + 1);
        return true;
    }

    /// <summary>What was made is gone, or never will be.</summary>
    public void Take()
    {
        run++;
        Now = State.Idle;
        burning = false;
        Dial?.End();
    }

    /// <summary>A lost level goes on: what is about to burn gets a little more time.</summary>
    public void Grace()
    {
        if (burning && BurnTime - Elapsed <= BurnTime * tenth)
            Elapsed -= BurnTime * grace;
    }

    void Begin(int step)
    {
        (Now, Step, Elapsed, burning) = (State.Working, step, 0, false);
        atOnce = Hurries;
        Began?.Invoke();
        if (StepTime < 0)
            Log.Error($"[SimpleProductManager] {Name} machine worktime error");
        else if (!atOnce)
            Dial?.Start(burning: false);
    }

    /// <summary>One frame; false when the run is over.</summary>
    bool Advance(int mine)
    {
        if (Now == State.Waiting)
            return true;
        if (burning)
            return Burn();
        if (StepTime < 0 && !atOnce)
            return HasNoTime();
        if (!Runs)
            return true;

        var speed = Speed?.Invoke() ?? 1;
        Elapsed += Clock.Delta * speed;
        var isDone = Elapsed >= StepTime - Clock.Tolerance || (Hurries && speed > 0);
        if (!isDone)
        {
            Dial?.Turn((Step - 1 + (Elapsed / StepTime)) / Steps);
            return true;
        }
        if (atOnce)
            Flashed?.Invoke();
        return Step < Steps ? WaitForStep() : Finish(mine);
    }

    bool HasNoTime()
    {
        switch (IfNoTime)
        {
            case NoTime.Finish:
                return Finish(run);
            case NoTime.Stop:
                Now = State.Idle;
                break;
        }
        return false;
    }

    bool WaitForStep()
    {
        Now = State.Waiting;
        Dial?.End();
        StepDone?.Invoke();
        return true;
    }

    bool Finish(int mine)
    {
        Now = IdleWhenDone ? State.Idle : State.Done;
        Dial?.End();
        burning = Now == State.Done && BurnTime > 0 && !PropManager.IsUseNoBurn;
        if (burning)
        {
            Elapsed = 0;
            Dial?.Start(burning: true);
        }
        Finished?.Invoke();   // may start the machine again
        return burning && mine == run;
    }

    bool Burn()
    {
        if (PropManager.IsUseNoBurn)
        {
            burning = false;
            Dial?.End();
            return false;
        }
        if (!Runs)
            return true;
        var before = Elapsed;
        Elapsed += Clock.Delta * (BurnSpeed?.Invoke() ?? 1);
        if (Elapsed < BurnTime - Clock.Tolerance)
        {
            Dial?.Turn(Elapsed / BurnTime);
            if (before < BurnTime * shakeFrom && Elapsed >= BurnTime * shakeFrom)
                Dial?.Shake();
            return true;
        }
        burning = false;
        Now = State.Burnt;
        Dial?.End();
        Burned?.Invoke();
        return false;
    }
}
