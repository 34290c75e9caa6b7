using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The pastry table: it rolls croissants by itself, brushes them with egg when it is told to, and goes on when they are taken.</summary>
public class CroissantCtr : MovingPart
{
    public enum ECroissantState
    {
        ECS_Idle = 0,
        ECS_NormalWorking = 1,
        ECS_WaitingRep = 2,
        ECS_RepWorking = 3,
        ECS_RepDone = 4,
    }

    // From the scene
    public int deviceID = -1;
    public float normalWorkTime = -1;   // seconds; -1: the table's
    public float maxWorkingTime2 = 1;   // of the brush

    readonly TimedRun run = new() { Steps = 2 };

    public float maxWorkingTime;   // of the rolling

    public ECroissantState state => run.Now switch
    {
        TimedRun.State.Idle => ECroissantState.ECS_Idle,
        TimedRun.State.Working => run.Step == 1 ? ECroissantState.ECS_NormalWorking : ECroissantState.ECS_RepWorking,
        TimedRun.State.Waiting => ECroissantState.ECS_WaitingRep,
        _ => ECroissantState.ECS_RepDone,
    };

    public override void OnFirstFrame()
    {
        maxWorkingTime = normalWorkTime != -1 ? normalWorkTime : CDManager.Data<MachineInfoTable>().WorkSeconds(deviceID);
        (run.Name, run.Began) = (Name, StartWork);
        Motion!.Tells = Tell;
        StartWorking();
    }

    public void ShowOn(Dial? clock) => run.Dial = clock;

    MachineMotion.Stage Tell() => state switch
    {
        ECroissantState.ECS_NormalWorking => MachineMotion.Stage.Working,
        ECroissantState.ECS_RepDone => MachineMotion.Stage.Done,
        _ => MachineMotion.Stage.Idle,
    };

    /// <summary>Begins to roll, or to brush what has been rolled.</summary>
    public void StartWorking()
    {
        if (state == ECroissantState.ECS_Idle)
            Run(run.Go());
        else
            run.Next();
    }

    void StartWork()
    {
        run.StepTime = run.Step == 1 ? maxWorkingTime : maxWorkingTime2;
        if (run.Step == 2)
            Motion!.Play("brush");
    }

    /// <summary>The croissants were taken.</summary>
    public void RestState()
    {
        run.Take();
        StartWorking();
    }
}
