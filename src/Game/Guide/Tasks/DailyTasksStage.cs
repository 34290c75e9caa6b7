/*
 * Plays the daily tasks through the real dialog: it fills two tasks, claims both, opens the first
 * chest and checks status, bar and notice on the way. The steps build on each other and must keep
 * their order.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Two tasks are done and claimed, and their chest is opened.</summary>
public sealed class DailyTasksStage : Stage
{
    const string Dialog = "DailyTaskDialog/BG";

    static DailyTaskManager Tasks => DailyTaskManager.Instance;

    protected override void Play()
    {
        Step("come back from work", () =>
        {
            PlayerStand.EnterMap(Run, Language, 22);
            Tasks.RefreshDailyTasks();
            // Later tasks get only a part: a target of 10 gives 5 at index 2 and 3 at index 3.
            // ToArray keeps the loop valid if CheckDailyTask begins a new day and changes the
            // list.
            foreach (var (index, task) in Tasks.DailyTaskDatas.Values.ToArray().Index())
                Tasks.CheckDailyTask(task.Type, index < 2 ? task.Target : task.Target / index);
            Seconds(1);
        });
        Step("open the tasks", () =>
        {
            Tap("MenuPanel/LeftPanel/DailyTaskBtn");
            Seconds(1);
        });
        Step("claim one", Claim);
        Step("claim the other", Claim);
        Expect("the first chest", () => Tasks.TargetDatas[0].Status, EDailyTaskStatus.EDTS_WaitReward);
        Expect("the bar", () => World.First<DailyTaskDialog>()!.progressSlider.Value, 2);
        Step("open the chest", () =>
        {
            Tap($"{Dialog}/LeftPanel/Progress/Progress1/GiftBtn");
            Seconds(1.5);
        });
        Step("take what is in it", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(2);
        });
        Expect("a dot is due", () => Tasks.CheckIsNeedNotice(), false);
    }

    /// <summary>
    /// Taps row 0 both times, so the next finished task must have moved up before the second call.
    /// </summary>
    void Claim()
    {
        Tap($"{Dialog}/TaskList/Content/0/Buttons/ClaimBtn");
        RewardsStand.TapAway(Run);
        Seconds(2.5);
    }
}
