/*
 * Indexes the tasks that are switched on in three ways: by id, by day and by festival.
 * MakeDirectory builds these dictionaries from the rows and has to run before the lookups, which
 * read only the dictionaries. Getters for one task go through Of and return a fixed fallback,
 * often -1, for an unknown id. The final reward of a festival is an ordinary task with a reserved
 * number, so its score and reward come from the same getters.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The tasks of the festivals. An id is the festival's index x 10000 + a number; 9999 is its final reward.</summary>
public sealed class ActivityTaskInfoTable : ConfigTable<ActivityTaskInfo>
{
    public const int ActivityTaskMask = 10000;

    const int finalReward = 9999;

    public List<ActivityTaskInfo> ActivityTaskInfo { get => Rows; set => Rows = value; }

    public Dictionary<int, ActivityTaskInfo> ActivityTaskInfos { get; set; } = [];
    public Dictionary<int, List<ActivityTaskInfo>> DateTaskInfoDic { get; set; } = [];   // by day, of all festivals
    public Dictionary<int, List<ActivityTaskInfo>> FestivalIdxActivityTaskInfoDic { get; set; } = [];

    public override void MakeDirectory()
    {
        // Emptied first, so that a second call rebuilds the lists instead of doubling them.
        ActivityTaskInfos.Clear();
        DateTaskInfoDic.Clear();
        FestivalIdxActivityTaskInfoDic.Clear();
        foreach (var task in Rows)
        {
            if (task.flag == 0)
                continue;
            // Whole division leaves the festival: 30012 / 10000 is 3. This runs before the check
            // for repeated ids, so the festival's list takes every row that is switched on, while
            // the day list takes only tasks accepted by id.
            Append(FestivalIdxActivityTaskInfoDic, task.id / ActivityTaskMask, task);
            if (Add(ActivityTaskInfos, task, task.id, Repeats.KeepFirstAndLog))
                Append(DateTaskInfoDic, task.days, task);
        }
    }

    static void Append(Dictionary<int, List<ActivityTaskInfo>> lists, int key, ActivityTaskInfo task)
    {
        // The list is made at the first task of a key, so a day or festival without tasks has no
        // entry and its lookup gives null.
        if (!lists.TryGetValue(key, out var list))
            lists[key] = list = [];
        list.Add(task);
    }

    T Of<T>(int id, Func<ActivityTaskInfo, T> value, T missing) => Get(ActivityTaskInfos, id, value, missing);

    // A task
    public int GetNameID(int id) => Of(id, task => task.taskNameId, -1);
    public int GetDesTextID(int id) => Of(id, task => task.desTextId, -1);
    public int GetCompleteType(int id) => Of(id, task => task.completeType, 0);
    public int GetCompleteParam(int id) => Of(id, task => task.completeParam, -1);
    public string GetUseImgName(int id) => Of(id, task => task.useImg, "");
    public int GetRewardID(int id) => Of(id, task => task.rewardId, -1);
    public int GetUpperLimit(int id) => Of(id, task => task.upperLimit, -1);
    public int GetDays(int id) => Of(id, task => task.days, -1);

    // Several tasks
    public int GetAllActivityTaskCount() => ActivityTaskInfos.Count;
    public List<ActivityTaskInfo>? GetActvityTasksByDays(int day) => DateTaskInfoDic.GetValueOrDefault(day);
    public int GetSignInID() => ActivityTaskInfos.Values.FirstOrDefault(task => task.completeType == (int)EActivityTaskType.SignIn)?.id ?? -1;

    // A festival
    public int GetFinalRewardNeedScore(int activityIdx) => GetCompleteParam((activityIdx * ActivityTaskMask) + finalReward);
    public int GetFinalRewardsID(int activityIdx) => GetRewardID((activityIdx * ActivityTaskMask) + finalReward);
    /// <summary>
    /// Takes the last row with a day above 0, not the largest day, so a festival's rows must stand
    /// in rising order of days. Tasks with day 0 are passed over.
    /// </summary>
    public int GetMaxDayByActIdx(int activityIdx) => FestivalIdxActivityTaskInfoDic.GetValueOrDefault(activityIdx)?.FindLast(task => task.days > 0)?.days ?? -1;
}
