/*
 * Holds one task's progress and derives its status from it. Id, type, target and limit come from
 * the table; progress and count come from the caller, and each SetProgress works the status out
 * anew.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EActivityTaskStatus;

namespace Tobrellan.Game;

/// <summary>A task of the festival's day.</summary>
public class ActivityTaskData
{
    public ActivityTaskData(int dtId, int taskProgress, int dailyCompleteCount)
    {
        var table = CDManager.Data<ActivityTaskInfoTable>();
        (Id, Type, Target, UpperLimit) = (dtId, (EActivityTaskType)table.GetCompleteType(dtId), table.GetCompleteParam(dtId), table.GetUpperLimit(dtId));
        // The count goes first, because SetProgress reads it when it refreshes the status.
        SetComplateCount(dailyCompleteCount);
        SetProgress(taskProgress);
    }

    public int Id { get; set; }
    public EActivityTaskStatus Status { get; set; }
    public EActivityTaskType Type { get; set; }
    public int Progress { get; set; }   // -1 once the reward is taken
    public int Target { get; set; }
    public int DailyCompleteCount { get; set; }
    public int UpperLimit { get; set; }

    public void SetComplateCount(int count)
    {
        if (count >= 0)
            DailyCompleteCount = Math.Min(Target, count);
    }

    public void SetProgress(int prog)
    {
        // A fetched task stays at -1, whatever is reported later.
        if (Progress >= 0)
            Progress = prog;
        RefreshState();
    }

    /// <summary>
    /// With a target of 3, progress 2 is running, 3 waits for the reward and -1 is completed.
    /// </summary>
    public void RefreshState() =>
        Status = Progress >= Target ? EDTS_WaitReward
            : Progress < 0 || Type == EActivityTaskType.SignIn && DailyCompleteCount >= UpperLimit ? EDTS_Completed
            : EDTS_Running;
}
