/*
 * Holds the place, status and listeners of one step. Task creates its targets, sets Status itself
 * and then invokes ProgressTargetStatus, since setting the field alone tells nobody.
 */
namespace Tobrellan.Game.Yacht;

/// <summary>One step of an active task.</summary>
public class TaskTarget
{
    /// <summary>
    /// Task.Setup casts saved numbers to these, so changed values would alter what a save means.
    /// </summary>
    public enum ETaskTargetStatus
    {
        ETTS_Invalid = 0,
        ETTS_Usabled = 1,
        ETTS_Finished = 2,
    }

    /// <summary>
    /// TaskInfoItem casts the table's action types to these, so the numbers must agree with the
    /// table.
    /// </summary>
    public enum ETaskTargetType
    {
        ETTT_Invaild = 0,
        ETTT_Rep = 1,
        ETTT_UnlockHomeItem = 2,
        ETTT_Del = 3,
        ETTT_UnlockHome = 4,
        ETTT_RepairItem = 5,
        ETTT_PlayUnLockAnimation = 6,
        ETTT_UnlockFloor = 7,
        ETTT_Special = 1000,
    }

    public delegate void ProgressTargetStatusDelegate(int MySlot, int ToStatus);

    public ProgressTargetStatusDelegate? ProgressTargetStatus;
    public int Task;
    public int Slot;
    public ETaskTargetStatus Status;

    /// <summary>
    /// Removing first keeps a listener from being called twice; removing an absent one changes
    /// nothing.
    /// </summary>
    public void ListenProgressTargetStatus(ProgressTargetStatusDelegate listener) => ProgressTargetStatus = ProgressTargetStatus - listener + listener;

    public void DelListenProgressTargetStatus(ProgressTargetStatusDelegate listener) => ProgressTargetStatus -= listener;
}
