namespace Tobrellan.Game;

/// <summary>Potatoes are mashed here when they are asked for, and the cream waits until it is laid.</summary>
public class PurplePotatoBoardCtrl : SimpleProductManager
{
    public enum EBoardState
    {
        EBS_Idle = 0,
        EBS_Working = 1,
        EBS_Done = 2,
    }

    public EBoardState GetState() => IsIdle() ? EBoardState.EBS_Idle : IsDone() ? EBoardState.EBS_Done : EBoardState.EBS_Working;

    public void StartWorking() => AddSlotToTarget(null);

    public void ResetState(bool isForce)
    {
        if (!isForce && !IsDone())
            return;
        RestState();
        PlayIdleState();
    }
}
