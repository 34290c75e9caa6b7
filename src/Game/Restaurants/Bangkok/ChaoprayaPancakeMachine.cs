namespace Tobrellan.Game;

/// <summary>The iron griddle: its switch takes a moment, and pancakes bake only while it is hot.</summary>
public class ChaoprayaPancakeMachine : MovingPart
{
    public enum ChaoprayaPancakeMachineState { Idle, StartIdle, Work, StartWork }

    const float switchTime = 0.267f;   // seconds

    public ChaoprayaPancakeMachineState State;

    public bool IsCanClick => State is ChaoprayaPancakeMachineState.Idle or ChaoprayaPancakeMachineState.Work;

    public override void OnFirstFrame() => Motion?.Tells = () => State is ChaoprayaPancakeMachineState.Work or ChaoprayaPancakeMachineState.StartWork ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;

    public void SetIdleState() => State = ChaoprayaPancakeMachineState.Idle;
    public void SetWorkState() => State = ChaoprayaPancakeMachineState.Work;

    /// <summary>It is hot at the end of the switch.</summary>
    public void IdleToStartWork(Action callback)
    {
        State = ChaoprayaPancakeMachineState.StartWork;
        Run(AfterSwitch(() =>
        {
            SetWorkState();
            callback();
        }));
    }

    /// <summary>It is off at once.</summary>
    public void WorkToStartIdle(Action callback)
    {
        State = ChaoprayaPancakeMachineState.StartIdle;
        callback();
        Run(AfterSwitch(SetIdleState));
    }

    static IEnumerator<Wait> AfterSwitch(Action then)
    {
        for (var passed = 0f; passed < switchTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus != EGameStatus.EGSPaused)
                passed += Clock.Delta;
        }
        then();
    }
}
