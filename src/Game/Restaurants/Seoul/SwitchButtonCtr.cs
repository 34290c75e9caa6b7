namespace Tobrellan.Game;

/// <summary>Turns the fires of two stone pots up and down.</summary>
public class SwitchButtonCtr : MovingPart
{
    public enum FireState { Large, Small, Turning }

    const float turnTime = 0.5f;   // seconds

    /// <summary>A large fire cooks and burns; over a small one both stand still.</summary>
    public bool fireTag = true;

    public FireState fireState;

    public FireState GetButtonState() => fireState;

    public override void OnFirstFrame() => Motion?.Tells = () => fireTag ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;

    public void TurnUp() => Run(Turn(FireState.Large));
    public void TurnDown() => Run(Turn(FireState.Small));

    IEnumerator<Wait> Turn(FireState to)
    {
        (fireState, fireTag) = (FireState.Turning, to == FireState.Large);
        for (var turned = 0f; turned < turnTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                turned += Clock.Delta;
        }
        fireState = to;
    }
}
