namespace Tobrellan.Game;

[Pending]
public partial class DailyTaskManager : Singleton<DailyTaskManager>
{
    public OrderedDictionary<int, DailyTaskData> DailyTaskDatas = [];
    public List<DailyTaskData> TargetDatas = [];
    public int CompletedNum;
    public int TaskItemRefreshedNum;
    public bool RedNotice_RefreshNextDayTask;
    public const int WatchAdsDailyRefreshUpperLimit = 3;

    public void Load() { }
    public bool CheckDailyTask(ConfigureTable.EDailyTaskType dtType, int addNum) => false;

    // The day's tasks
    public void Update() { }
    public bool CheckIsNeedNotice() => false;
    public bool IsDailyTaskWaitReward() => false;
    public bool CheckCanWatchAdsRefreshTask() => TaskItemRefreshedNum < WatchAdsDailyRefreshUpperLimit;
    public DailyTaskData? RefreshTaskBySingleItem(int id) => null;
    public void SetItemCompleted(int id) { }
    public void SetTargetItemCompleted(int index) { }
    public TimeSpan GetLeftTime() => default;
    public SceneObject GetDishImgs(DailyTaskData data) => new("");

    // Going where a task can be done
    public void GoToTaskTarget(ConfigureTable.EDailyTaskType type) { }
    public void GotoSucessed(bool ok = true) { }
    public void InitGotoType() { }
    public bool IsNeedOpenSlotInYatch() => false;
    public void CheckDailyTaskGoToInCity() { }
}
