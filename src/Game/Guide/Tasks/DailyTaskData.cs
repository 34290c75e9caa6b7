/*
 * Derives a status from progress and target, and signals the red point whenever it does so. Writes
 * to Progress that bypass SetProgress leave Status as it was. A negative Progress stands for
 * claimed.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>One of the day's tasks, or one of its chests.</summary>
public class DailyTaskData
{
    public const int Claimed = -1;

    public int Id;
    public EDailyTaskStatus Status;
    public EDailyTaskType Type;
    public int Progress;   // may pass the target
    public int Target;

    public DailyTaskData(int id, int progress)
    {
        // A target of at least 1 keeps divisions by it defined.
        var table = CDManager.Data<DailyTaskInfoTable>();
        (Id, Type, Target, Progress) = (id, table.GetCompleteType(id), Math.Max(1, table.GetCompleteParam(id)), progress);
        UpdateStatus();
    }

    /// <summary>What is claimed stays so.</summary>
    public void SetProgress(int progress)
    {
        if (Progress >= 0)
            Progress = progress;
        UpdateStatus();
    }

    void UpdateStatus()
    {
        // With a target of 3, progress 2 runs, 3 or 5 waits for its reward, and -1 is completed.
        Status = Progress < 0 ? EDailyTaskStatus.EDTS_Completed : Progress < Target ? EDailyTaskStatus.EDTS_Running : EDailyTaskStatus.EDTS_WaitReward;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_DailyTasksCanGetReward);
    }
}
