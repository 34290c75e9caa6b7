/*
 * Looks up yacht tasks by id and reads single values from a task or from one of its targets.
 * MakeDirectory fills TaskInfos from Rows and has to run before the getters that take an id. An
 * unknown task does not throw there: it gives 0, null or -1, depending on the getter.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The tasks of the yacht. Targets count from 1.</summary>
public sealed class TaskInfoTable : ConfigTable<TaskInfo>
{
    public const int TaskMainTypeMask = 1000;

    public List<TaskInfo> TaskInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, TaskInfo> TaskInfos { get; set; } = [];

    public override void MakeDirectory()
    {
        TaskInfos.Clear();
        Index(TaskInfos, Rows, task => task.id, Repeats.KeepFirst);
    }

    T Of<T>(int id, Func<TaskInfo, T> value, T missing) => Get(TaskInfos, id, value, missing);

    // A task
    public int GetTaskNameID(int TaskID) => Of(TaskID, task => task.textId, 0);
    public int GetTaskType(int TaskID) => Of(TaskID, task => task.taskQueue, 0);
    public List<int>? GetPreTaskIDs(int TaskID) => Of(TaskID, task => task.preTaskIds, null);
    public List<int>? GetNextTaskIDs(int TaskID) => Of(TaskID, task => task.nextTaskIds, null);
    public List<int>? GetTalkList(int TaskID) => Of(TaskID, task => task.conversationContent, null);
    /// <summary>
    /// Works on the number alone, so the task need not exist: 112003 / 1000 is 112, and 112 % 100
    /// gives room 12.
    /// </summary>
    public int GetRoomId(int taskId) => taskId / 1000 % 100;

    // Its targets
    public List<Target>? GetTaskAllTarget(int TaskID) => Of(TaskID, task => task.targets, null);
    public int GetTaskTargetCount(int TaskID) => Of(TaskID, task => task.targets.Count, -1);
    public int GetTaskAllTargetUsableStar(int TaskID) => Of(TaskID, task => task.targets.Sum(target => target.stars), -1);
    public int GetTaskTargetUsableStar(int TaskID, int Target) => Find(TaskID, Target)?.stars ?? -1;
    public int GetTaskRewardDiamons(int TaskID, int Target) => Find(TaskID, Target)?.rewards ?? -1;
    public int GetTaskActionType(int TaskID, int Target) => Find(TaskID, Target)?.type ?? -1;
    public int GetTaskParam(int TaskID, int Target) => Find(TaskID, Target)?.param ?? -1;

    /// <summary>One bit for each target.</summary>
    public int GetTaskFinishCode(int TaskID) => Of(TaskID, task => (1 << task.targets.Count) - 1, 0);

    /// <summary>
    /// Target 1 is element 0. Target 0 or one past the end gives null, which the callers turn into
    /// -1.
    /// </summary>
    Target? Find(int id, int target) => TaskInfos.TryGetValue(id, out var task) ? task.targets.ElementAtOrDefault(target - 1) : null;

    // All tasks
    public List<int> GetAllTasksId() => [.. TaskInfos.Keys];
    /// <summary>
    /// Counts rows, so a repeated id counts twice here but appears once in GetAllTasksId.
    /// </summary>
    public int GetAllTaskNumber() => Rows.Count;
    public List<TaskInfo> GetFirstTaskInfos() => Rows.FindAll(task => task.preTaskIds.Count == 0);
    /// <summary>
    /// Takes the first row without looking at preTaskIds; the table must not be empty.
    /// </summary>
    public TaskInfo GetFirstTaskInfoFaster() => Rows[0];
}
