using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.Yacht.Task;
using Task = Tobrellan.Game.Yacht.Task;

namespace Tobrellan.Game;

/// <summary>The chain of tasks that turns the yacht into a home: which are open, which are done, and what follows from them.</summary>
public partial class YachtTaskManager : Singleton<YachtTaskManager>
{
    public delegate void NewTaskDelegate(int TaskID);

    /// <summary>In the order in which they came; null until a record is loaded.</summary>
    public OrderedDictionary<int, Task>? PlayerTasks;

    public NewTaskDelegate? NewTaskListen;

    static TaskInfoTable Table => CDManager.Data<TaskInfoTable>();
    static List<int> Completed => PlayerRuntimeData.SaveDataRef is { } save ? save.CompletedTaskIDs ??= [] : [];

    // Questions
    public List<Task> GetTasksFromStatus(ETaskStatus Status) => [.. PlayerTasks?.Values.Where(task => task.Status == Status) ?? []];
    public ETaskStatus GetTaskStatus(int TaskID) => PlayerTasks?.GetValueOrDefault(TaskID)?.Status ?? ETaskStatus.ETS_Invalid;
    public bool IsHadCompletedTheTask(int TaskID) => Completed.Contains(TaskID);
    public int GetCompletedTaskCount() => Completed.Count;
    public int GetRuntimeTaskCount() => PlayerTasks?.Count ?? 0;
    public bool CheckTasksAllClear() => Table.GetAllTasksId().TrueForAll(IsHadCompletedTheTask);

    /// <summary>The red dot. A task that the dialog has not unfolded yet counts too.</summary>
    public bool CheckHaveEnoughTicketsForTask() => GetTasksFromStatus(ETaskStatus.ETS_Usable) is [var first, ..]
        ? PlayerRuntimeData.PlayerTickets() >= Table.GetTaskTargetUsableStar(first.ID, 1)
        : GetRuntimeTaskCount() > 0 && TasksWithinReach(PlayerRuntimeData.PlayerTickets()) > 0;

    /// <summary>The dot on the way there. Who has not been aboard yet has no tasks, but will get the first ones.</summary>
    public bool IsWorthAVisit => CheckHaveEnoughTicketsForTask() || (GetRuntimeTaskCount() == 0 && TasksWithinReach(PlayerRuntimeData.PlayerTickets()) > 0);

    /// <summary>How many more tasks so many tickets pay for.</summary>
    public int TasksWithinReach(int tickets) => Table.TaskInfo
        .Where(task => !IsHadCompletedTheTask(task.id) && GetTaskStatus(task.id) != ETaskStatus.ETS_WaitFinish)
        .TakeWhile(task => (tickets -= Table.GetTaskAllTargetUsableStar(task.id)) >= 0)
        .Count();

    /// <summary>The tasks that wait for nothing but this one.</summary>
    public List<int> GetCanShowSubTaskTip(int TaskID) => (Table.GetNextTaskIDs(TaskID) ?? []).FindAll(next =>
        !IsHadCompletedTheTask(next) && (Table.GetPreTaskIDs(next) ?? []).TrueForAll(before => before == TaskID || IsHadCompletedTheTask(before)));

    public void ListenNewTask(NewTaskDelegate listener) => NewTaskListen = NewTaskListen - listener + listener;

    public void DelListenNewTask(NewTaskDelegate listener) => NewTaskListen -= listener;

    // A task's way

    /// <summary>A player who has no tasks at all gets those that need no other.</summary>
    public void AddFirstTasks()
    {
        if (GetCompletedTaskCount() > 0 || GetRuntimeTaskCount() > 0)
            return;
        foreach (var task in Table.GetFirstTaskInfos())
            AddTaskToPlayer(task.id, IsForce: true);
    }

    /// <summary>Adds a task, or looks again whether it may begin.</summary>
    public bool AddTaskToPlayer(int TaskID, bool IsForce)
    {
        if (PlayerTasks is null || IsHadCompletedTheTask(TaskID))
            return false;
        if (!PlayerTasks.TryGetValue(TaskID, out var task))
            PlayerTasks.Add(TaskID, task = new Task(TaskID));
        else if (!IsForce && task.Status >= ETaskStatus.ETS_WaitUsable)
            return false;

        var before = Table.GetPreTaskIDs(TaskID);
        task.LaucherCode = before?.Count(IsHadCompletedTheTask) ?? 0;
        task.Status = before is null ? ETaskStatus.ETS_Usable
            : IsForce || task.LaucherCode == before.Count ? ETaskStatus.ETS_WaitUsable
            : ETaskStatus.ETS_Silent;
        if (task.Status == ETaskStatus.ETS_WaitUsable)
            NewTaskListen?.Invoke(TaskID);
        PlayerRuntimeData.PlayerNeedSave = true;
        return true;
    }

    /// <summary>The next target is done, and its tickets are spent for good.</summary>
    public void OnTaskSubmit(int TaskID)
    {
        if (PlayerTasks?.GetValueOrDefault(TaskID) is not { } task)
            return;
        task.ProgressTaskTarget();
        CommonDefine.Common.TicketCount = 0;
        PlayerRuntimeData.PlayerNeedSave = true;
        PlayerRuntimeData.Save();
    }

    /// <summary>The same, and the menu hears what comes next.</summary>
    public static void LoadNextTask(int TaskID)
    {
        if (TaskID == 0)
            return;
        foreach (var next in Instance.GetCanShowSubTaskTip(TaskID))
            UIManager.GetExistencePanelByName<HomeMenuPanel>("HomeMenuPanel")?.OnNewTaskUsable(next);
        Instance.OnTaskSubmit(TaskID);
    }

    /// <summary>Completes a task and tells which followers it has brought.</summary>
    public List<int>? TaskFinalStep(int TaskID)
    {
        if (PlayerRuntimeData.SaveDataRef is null)
            return null;
        if (IsHadCompletedTheTask(TaskID))
        {
            Log.Warn("Warning: you have finished the task " + TaskID);
            return null;
        }
        PlayerRuntimeData.CompleteMainTask(TaskID);
        Completed.Add(TaskID);
        PlayerTasks?.Remove(TaskID);
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Tasks, TaskID, 1);
        PlayerRuntimeData.PlayerNeedSave = true;
        return (Table.GetNextTaskIDs(TaskID) ?? []).FindAll(next => AddTaskToPlayer(next, IsForce: false));
    }

    public void CheckAllYachtItemsUnlocked(int roomId)
    {
        foreach (var id in CDManager.Data<YachtDecoInfoTable>().GetYachtItemFromRoom(roomId))
        {
            if (YachtItemManager.Instance.GetYachtItemStatus(id) <= DremloFile.YachtStatus.Locked)
                YachtItemManager.Instance.UnlockYachtItem(id);
        }
    }
}
