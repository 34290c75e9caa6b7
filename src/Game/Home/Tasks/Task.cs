using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.Yacht.TaskTarget;

namespace Tobrellan.Game.Yacht;

/// <summary>A task of the yacht from the moment it is known until it is completed.</summary>
public class Task
{
    public enum ETaskStatus
    {
        ETS_Invalid,
        ETS_Silent,       // waits for other tasks
        ETS_WaitUsable,   // the dialog will unfold it
        ETS_Usable,
        ETS_Accepted,
        ETS_WaitFinish,   // the dialog will pay for it
        ETS_Finished,
    }

    public int ID;
    public ETaskStatus Status;
    public int LaucherCode;   // how many of the tasks before it are completed
    public List<TaskTarget> Targets = [];

    public Task() { }

    public Task(int TaskID)
    {
        if (!Initialize(TaskID))
            Log.Warn("initialize task " + TaskID + " failed");
    }

    public bool Initialize(int TaskID)
    {
        (ID, Status, LaucherCode) = (TaskID, ETaskStatus.ETS_Silent, 0);
        return MakeTargets([]);
    }

    /// <summary>From the save. False when that does not fit the table: then the table's targets count, and what was done stays done.</summary>
    public bool Setup(int inID, int LCode, List<int>? Progress, int CStatus)
    {
        (ID, Status, LaucherCode) = (inID, (ETaskStatus)CStatus, LCode);
        var fault = !MakeTargets(Progress ?? []) || Targets.Count == 0 ? "the task hasn't a target"
            : Progress is not { Count: > 0 } ? "from the save file got a error data"
            : Progress.Count != Targets.Count ? "the save file and config file of task have a inconformity"
            : null;
        if (fault is null)
            return true;
        Log.Warn($"{fault}: {inID}");
        if (Status == ETaskStatus.ETS_Usable && Targets.Count > 0 && IsAllTargetFinished())
            Status = ETaskStatus.ETS_WaitFinish;
        return false;
    }

    bool MakeTargets(List<int> progress)
    {
        Targets = [];
        var count = CDManager.Data<TaskInfoTable>()?.GetTaskTargetCount(ID) ?? -1;
        for (var slot = 0; slot < count; slot++)
        {
            var status = slot < progress.Count ? (ETaskTargetStatus)progress[slot] : ETaskTargetStatus.ETTS_Usabled;
            var target = new TaskTarget { Task = ID, Slot = slot, Status = status };
            target.ListenProgressTargetStatus(TargetStatusCallback);
            Targets.Add(target);
        }
        return count >= 0;
    }

    public bool IsAllTargetFinished() => GetFinishedTargetCount() == Targets.Count;

    public int GetFinishedTargetCount() => Targets.Count(static target => target.Status == ETaskTargetStatus.ETTS_Finished);

    /// <summary>Finishes the first open target.</summary>
    public void ProgressTaskTarget()
    {
        if (Targets.Find(static target => target.Status != ETaskTargetStatus.ETTS_Finished) is not { Status: ETaskTargetStatus.ETTS_Usabled } next)
            return;
        next.Status = ETaskTargetStatus.ETTS_Finished;
        next.ProgressTargetStatus?.Invoke(next.Slot, (int)next.Status);
    }

    public void TargetStatusCallback(int Slot, int inStatus)
    {
        if (inStatus == (int)ETaskTargetStatus.ETTS_Finished && Slot >= 0 && Slot < Targets.Count && IsAllTargetFinished())
            Status = ETaskStatus.ETS_WaitFinish;
    }
}
