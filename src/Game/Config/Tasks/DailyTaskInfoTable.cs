/*
 * Sorts the rows into a dictionary by id and two pools: similar type to complete types, and
 * complete type to tasks. MakeDirectory fills all three and has to run before any lookup. Progress
 * gifts go into the dictionary but stay out of the pools, so that they are not drawn as tasks;
 * GetGiftRewardIDByDay picks them by the day instead.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The pool that a day's tasks are drawn from, and the gifts on their way.</summary>
public sealed class DailyTaskInfoTable : ConfigTable<DailyTaskInfo>
{
    public List<DailyTaskInfo> DailyTaskInfo { get => Rows; set => Rows = value; }

    public Dictionary<int, DailyTaskInfo> DailyTaskInfos { get; set; } = [];   // gifts too
    /// <summary>
    /// AddToPools makes a list just before it adds the first task, so no list it makes is empty.
    /// GetUnlockLv by type relies on that: it takes the level of the first row of the type, not the
    /// lowest one, which makes the order of the rows matter.
    /// </summary>
    public Dictionary<EDailyTaskType, List<DailyTaskInfo>> DailyTaskCompleteTypesDic { get; set; } = [];
    public Dictionary<ESimilarType, List<EDailyTaskType>> DailyTaskSimilarTypesDic { get; set; } = [];

    public override void MakeDirectory()
    {
        DailyTaskInfos.Clear();
        DailyTaskCompleteTypesDic.Clear();
        DailyTaskSimilarTypesDic.Clear();
        foreach (var task in Rows)
        {
            // This holds for gifts too: a gift row with completeType 0 is dropped and can't be
            // found by day.
            if (task.flag <= 0 || task.completeType == 0)
                continue;
            // The first row with an id wins. A repeated one is logged and kept out of the pools as
            // well, so a pool holds no task that the dictionary would answer differently.
            if (!DailyTaskInfos.TryAdd(task.id, task))
                Log.Error("DailyTaskInfoTable: same key " + task.id);
            else if (task.flag != (int)EDailyTaskFlag.EDTF_Target)
                AddToPools(task);
        }
    }

    void AddToPools(DailyTaskInfo task)
    {
        var type = (EDailyTaskType)task.completeType;
        if (!DailyTaskCompleteTypesDic.TryGetValue(type, out var tasks))
            DailyTaskCompleteTypesDic[type] = tasks = [];
        tasks.Add(task);

        var similar = (ESimilarType)task.similarType;
        if (!DailyTaskSimilarTypesDic.TryGetValue(similar, out var types))
            DailyTaskSimilarTypesDic[similar] = types = [];
        // Several tasks may share a type, but it is listed once for a similar type. Otherwise a
        // type with three tasks would stand there three times.
        if (!types.Contains(type))
            types.Add(type);
    }

    T Of<T>(int id, Func<DailyTaskInfo, T> value, T missing) => Get(DailyTaskInfos, id, value, missing);

    // A task
    public DailyTaskInfo? GetDailyTaskInfo(int taskID) => DailyTaskInfos.GetValueOrDefault(taskID);
    public int GetFlag(int id) => Of(id, task => task.flag, 0);
    public int GetUnlockLv(int id) => Of(id, task => task.unlockLv, 0);
    public int GetTitleID(int id) => Of(id, task => task.titleId, -1);
    public int GetDesTextID(int id) => Of(id, task => task.desTextId, -1);
    public EDailyTaskType GetCompleteType(int id) => Of(id, task => (EDailyTaskType)task.completeType, EDailyTaskType.EDTT_Invalid);
    public int GetCompleteParam(int id) => Of(id, task => task.completeParam, -1);
    public string GetUseImgName(int id) => Of(id, task => task.useImg, "");
    public int GetRewardID(int id) => Of(id, task => task.rewardId, -1);
    public int GetSimilarType(int id) => Of(id, task => task.similarType, -1);
    public int GetAllDailyTaskCount() => DailyTaskInfos.Count;

    // The pools
    public int GetUnlockLv(EDailyTaskType type) => DailyTaskCompleteTypesDic.TryGetValue(type, out var tasks) ? tasks[0].unlockLv : 0;
    /// <summary>
    /// Hands out the pool's own list, as does the next method, so changing the result changes the
    /// pool. An unknown key gives a new empty list.
    /// </summary>
    public List<EDailyTaskType> GetDailyTaskTypesBySimilar(ESimilarType similar) => DailyTaskSimilarTypesDic.GetValueOrDefault(similar) ?? [];
    public List<DailyTaskInfo> GetDailyTaskInfosByType(EDailyTaskType type) => DailyTaskCompleteTypesDic.GetValueOrDefault(type) ?? [];

    /// <summary>The three progress gifts of a day of the month (-1: today). Three rows a group give 27 different days.</summary>
    public List<int> GetGiftRewardIDByDay(int day)
    {
        // Takes the day from the server's clock in UTC, not from the device.
        if (day < 0)
            day = Global.GetServerTimeUtc().Day;
        // One position from 0 to 2 for each group, shifted by whole divisions so that the
        // combinations differ. Day 1 gives 0, 1, 1, day 2 gives 1, 2, 2 and day 10 gives 2, 1, 1.
        // Day 28 gives 0, 1, 1 again, like day 1.
        int[] choices = [(day - 1 - ((day - 1) / 9)) % 3, (day - ((day - 1) / 3)) % 3, day % 3];

        var gifts = new List<int>();
        for (var group = 1; group <= 3; group++)
        {
            var ids = DailyTaskInfos.Values.Where(task => task.flag == (int)EDailyTaskFlag.EDTF_Target && task.groupID == group).ToList();
            // One group that is too short empties the whole answer: with two gifts and position 2
            // the result is []. Callers get three ids or none.
            if (ids.Count <= choices[group - 1])
                return [];
            // This is the id of the gift's row, not its reward package; GetRewardID leads from one
            // to the other.
            gifts.Add(ids[choices[group - 1]].id);
        }
        return gifts;
    }
}
