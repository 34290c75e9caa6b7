namespace Tobrellan.Game;

/// <summary>The dumpling machine: the wheel cuts the dough, then the pot boils what falls into it, and may boil it too long.</summary>
public class PelmeniMachineManager : MovingPart
{
    public enum EMachineState
    {
        EMS_Idle = 1,
        EMS_Working = 2,
        EMS_Done = 3,
        EMS_Burned = 4,
        EMS_Start = 5,
    }

    const float cutting = 2;   // seconds

    public bool HavePelmeni;   // from the first dough until the batch has left

    DmProductContainer pot = null!;
    TimedRun boiling = null!;
    bool isCutting;

    public EMachineState machineState => isCutting ? EMachineState.EMS_Start : boiling.Now switch
    {
        TimedRun.State.Working => EMachineState.EMS_Working,
        TimedRun.State.Done => EMachineState.EMS_Done,
        TimedRun.State.Burnt => EMachineState.EMS_Burned,
        _ => EMachineState.EMS_Idle,
    };

    public bool IsIdle => machineState == EMachineState.EMS_Idle;
    public bool IsWorking => machineState is EMachineState.EMS_Start or EMachineState.EMS_Working;
    public bool IsDone => machineState == EMachineState.EMS_Done;
    public bool IsBurned => machineState == EMachineState.EMS_Burned;

    public void SetUp(TimedRun run, Dial? clock)
    {
        (pot, boiling) = (Get<DmProductContainer>()!, run);
        pot.ctrProduct = false;
        (run.IdleWhenDone, run.Dial, run.Finished, run.Burned) = (false, clock, SetDoneAni, pot.SetProductBurn);
        Motion?.Tells = () => IsWorking ? MachineMotion.Stage.Working : IsDone ? MachineMotion.Stage.Done : IsBurned ? MachineMotion.Stage.Burnt : MachineMotion.Stage.Idle;
    }

    public void StartWork()
    {
        HavePelmeni = true;
        Run(StartMaking());
    }

    IEnumerator<Wait> StartMaking()
    {
        isCutting = true;
        for (var passed = 0f; passed < cutting;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                passed += Clock.Delta;
        }
        isCutting = false;
        Run(boiling.Go());
    }

    // The cook-time booster has done it already.
    void SetDoneAni()
    {
        if (pot.Working)
            pot.SetProductComplete();
    }

    /// <summary>The batch was taken or thrown away.</summary>
    public void GetPelmeni()
    {
        HavePelmeni = false;
        ReductMachineState();
    }

    public void ReductMachineState() => boiling.Take();
}
