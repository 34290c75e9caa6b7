using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EDailyTaskStatus;

namespace Tobrellan.Game;

/// <summary>The tasks of the day and the three chests on their way. Days end at midnight of the server's UTC clock.</summary>
public partial class DailyTaskManager : Singleton<DailyTaskManager>
{
    public const int WatchAdsDailyRefreshUpperLimit = 3;

    public static readonly Owed Owes = new(204137, static () => Instance.IsDayOver, static () => Instance.TakeWhatWaits());

    const string NoTable = "[DailyTask] Can't find DailyTaskInfoTable!";

    public OrderedDictionary<int, DailyTaskData> DailyTaskDatas = [];
    public Dictionary<EDailyTaskType, List<DailyTaskData>> DailyTaskCheckDatas = [];   // those that still count
    public List<DailyTaskData> TargetDatas = [];   // the chests
    public int CompletedNum;
    public int TaskItemRefreshedNum;
    public int DailyTaskCount;
    public bool RedNotice_RefreshNextDayTask;

    DateTime nextRefrshDateTime;
    bool isDrawnEarly;   // while the game started: no server had told yet which events run

    static DailyTaskInfoTable Table => CDManager.Data<DailyTaskInfoTable>();

    public void Load()
    {
        nextRefrshDateTime = default;   // the record may be another one than before
        LoadFromSaveData();
        var day = PlayerRuntimeData.PlayerLastDailyTaskTime();
        Update();
        isDrawnEarly = PlayerRuntimeData.PlayerLastDailyTaskTime() != day;
    }

    /// <summary>Begins a new day if the old one is over: on every way from scene to scene, before the board is filled, after a sleep,
    /// and before anything counts. An open board keeps its tasks: they never change under the player's eyes.</summary>
    public void Update()
    {
        if (!IsDayOver)
            return;
        var now = Global.GetServerTimeUtc();
        RedNotice_RefreshNextDayTask = true;
        PlayerRuntimeData.PlayerLastDailyTaskTime(now);
        nextRefrshDateTime = now.Date.AddDays(1);
        LateGifts.Pay(Owes);
        RefreshDailyTasks();
        PlayerRuntimeData.ReSetWinningStreaking();
    }

    bool IsDayOver
    {
        get
        {
            if (nextRefrshDateTime == default)
                nextRefrshDateTime = EndOfSavedDay();
            return nextRefrshDateTime < Global.GetServerTimeUtc();
        }
    }

    static DateTime EndOfSavedDay()
    {
        var saved = PlayerRuntimeData.PlayerLastDailyTaskTime();
        if (DateText.Read(saved) is { } day)
            return day.Date.AddDays(1);
        DataAnalysis.RecordLogMessage("DataTime string is wrong  in DailyTaskManager  RuntimeUpdate(), the DataTime-value is " + saved);
        return default;
    }

    public TimeSpan GetLeftTime() => nextRefrshDateTime - Global.GetServerTimeUtc();

    // Progress

    /// <summary>Counts for the open tasks of this type; 0 sets them back. False when there is none.</summary>
    public bool CheckDailyTask(EDailyTaskType dtType, int addNum)
    {
        // After a night on the map it would count for yesterday.
        if (!UIManager.CheckPanelOpeningByName("DailyTaskDialog"))
            Update();
        if (!DailyTaskCheckDatas.TryGetValue(dtType, out var tasks) || tasks.Count == 0)
            return false;
        for (var i = tasks.Count - 1; i >= 0; i--)
        {
            var task = tasks[i];
            // Below 0 it would pass for claimed.
            var progress = addNum == 0 ? 0 : (int)Math.Clamp((long)task.Progress + addNum, 0, int.MaxValue);
            if (progress != task.Progress)
            {
                task.SetProgress(progress);
                Save();
            }
            if (task.Status != EDTS_Running)
                tasks.RemoveAt(i);
        }
        return true;
    }

    public void SetItemCompleted(int id)
    {
        if (DailyTaskDatas.GetValueOrDefault(id) is not { Status: not EDTS_Completed } task)
            return;
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.DailyTaskCompleteNum, 1);
        PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.CompleteDailyTasks, 1);
        CompletedNum++;
        task.SetProgress(DailyTaskData.Claimed);
        StopCounting(task);
        foreach (var chest in TargetDatas)
            chest.SetProgress(CompletedNum);
        Save();
    }

    public void SetTargetItemCompleted(int index)
    {
        TargetDatas.ElementAtOrDefault(index)?.SetProgress(DailyTaskData.Claimed);
        Save();
    }

    public bool CheckIsNeedNotice() => RedNotice_RefreshNextDayTask || IsDailyTaskWaitReward();

    public bool IsDailyTaskWaitReward() => TargetDatas.Exists(Waits) || DailyTaskDatas.Values.Any(Waits);

    public bool CheckCanWatchAdsRefreshTask() => TaskItemRefreshedNum < WatchAdsDailyRefreshUpperLimit;

    public SceneObject GetDishImgs(DailyTaskData data) => new("DishImgs");

    static bool Waits(DailyTaskData task) => task.Status == EDTS_WaitReward;

    // Of all tasks that are done, and of the chests that they would have opened. Who does not know the board yet has won nothing on it.
    List<Goods> TakeWhatWaits()
    {
        if (UnOpenFuncManager.IsUnlock(MenuPanel.contDailyTaskID, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel()) != EUnOpenState.Normal)
            return [];
        var done = DailyTaskDatas.Values.Where(Waits).ToList();
        CompletedNum += done.Count;
        done.AddRange(TargetDatas.Where(chest => chest.Progress >= 0 && CompletedNum >= chest.Target));
        if (done.Count == 0)
            return [];
        done.ForEach(static task => task.SetProgress(DailyTaskData.Claimed));
        Save();
        return [.. done.SelectMany(static task => PackSale.ContentsOf(Table.GetRewardID(task.Id)))];
    }

    // The day's lists

    public List<int>? GetProgressTargetsIds()
    {
        if (Table is null)
            Log.Warn(NoTable);
        return Table?.GetGiftRewardIDByDay(-1);
    }

    void ClearData()
    {
        TaskItemRefreshedNum = CompletedNum = 0;
        DailyTaskDatas.Clear();
        DailyTaskCheckDatas.Clear();
        TargetDatas.Clear();
    }

    DailyTaskData AddTask(int id, int progress)
    {
        var task = DailyTaskDatas[id] = new(id, progress);
        if (!DailyTaskCheckDatas.TryGetValue(task.Type, out var open))
            DailyTaskCheckDatas[task.Type] = open = [];
        if (task.Status == EDTS_Running)
            open.Add(task);
        return task;
    }

    // Who has nothing left but the yacht may have a short day: all of it opens the last chest.
    void AddChest(int id, int progress)
    {
        var chest = new DailyTaskData(id, 0);
        chest.Target = Math.Min(chest.Target, Math.Max(1, DailyTaskDatas.Count));
        chest.SetProgress(progress);
        TargetDatas.Add(chest);
    }

    void StopCounting(DailyTaskData task) => DailyTaskCheckDatas.GetValueOrDefault(task.Type)?.Remove(task);

    void SortingDailyTaskDatas() => DailyTaskDatas = new(DailyTaskDatas
        .OrderBy(static pair => pair.Value.Progress / pair.Value.Target)
        .ThenBy(static pair => Table.GetSimilarType(pair.Key))
        .ThenBy(static pair => pair.Key));

    // In and out of the record

    public bool Save()
    {
        if (PlayerRuntimeData.SaveDataRef is not { } record)
            return false;
        var saved = record.DailyTasks ??= new();
        saved.RefreshedNum = TaskItemRefreshedNum;
        saved.Ids = [.. DailyTaskDatas.Keys];
        saved.Prog = [.. DailyTaskDatas.Values.Select(static task => task.Progress)];
        saved.targetProg = TargetDatas.ConvertAll(static chest => chest.Progress);
        PlayerRuntimeData.Save();
        return true;
    }

    public bool LoadFromSaveData()
    {
        if (PlayerRuntimeData.SaveDataRef?.DailyTasks is not { Ids.Count: > 0 } saved || GetProgressTargetsIds() is not { } chests)
            return false;
        ClearData();
        for (var i = 0; i < saved.Ids.Count; i++)
        {
            var (id, progress) = (saved.Ids[i], saved.Prog.ElementAtOrDefault(i));
            if (progress < 0)
                CompletedNum++;
            if (Table.GetDailyTaskInfo(id) is null)
                Log.Warn($"Daily task {id} of the save is no longer in the table");
            else if (!DailyTaskDatas.ContainsKey(id))
                AddTask(id, progress);
        }
        TaskItemRefreshedNum = saved.RefreshedNum;
        for (var i = 0; i < chests.Count; i++)
            AddChest(chests[i], saved.targetProg.ElementAtOrDefault(i) < 0 ? DailyTaskData.Claimed : CompletedNum);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_DailyTasksCanGetReward);
        return true;
    }
}
