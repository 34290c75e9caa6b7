/*
 * Draws the tasks of a day, swaps in events and replaces single tasks on request.
 * RefreshDailyTasks turns quotas per group into kinds, kinds into table rows, and rows into tasks,
 * then adds the chests and saves. TakeEventsIn and RefreshTaskBySingleItem change a day that
 * already exists, dropping the old task and its counting before the new one is added. The rows on
 * offer come from a TaskOutlook. The draws share dice, which ShakeDice seeds anew before each
 * round.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.ESimilarType;

namespace Tobrellan.Game;

// Which tasks a day holds: kinds are drawn from groups, then a row of each kind. Half of the rows are hard ones.
public partial class DailyTaskManager
{
    public const int FestivalTasksCount = 1;

    static readonly EDailyTaskType[] ofPassingEvents =
    [
        EDailyTaskType.EDTT_PlayStageClearEvent, EDailyTaskType.EDTT_WinningGoldenHat, EDailyTaskType.EDTT_PlayedLuckyWheel,
        EDailyTaskType.EDTT_Guild_GetCrown, EDailyTaskType.EDTT_Guild_GetPlate, EDailyTaskType.EDTT_Guild_GetCustomer,
    ];

    const int HardFlag = 2;
    const int BeginnerLevels = 15;

    public List<int> RefreshAbandonTypeList = [];   // kinds that the player has sent away

    // The day's own chance: drawing tasks changes nothing in what else is drawn.
    Dice dice = Rand.New(0);

    /// <summary>
    /// TaskItemRefreshedNum is part of the seed, so replacements within the same second still get
    /// different seeds; unchecked lets a large time stamp wrap.
    /// </summary>
    void ShakeDice() => dice = Rand.New(unchecked((int)Global.GetServerUTcTimeStamp() + TaskItemRefreshedNum));

    public void RefreshDailyTasks()
    {
        // Clearing comes first, so a table without chests leaves the day cleared.
        ClearData();
        if (GetProgressTargetsIds() is not { Count: > 0 } chests)
            return;
        ShakeDice();
        // The last chest's target sets the number of tasks, so reaching it takes the whole day.
        DailyTaskCount = Table.GetCompleteParam(chests[^1]);
        foreach (var id in DrawRows(new TaskOutlook()).Order())
            AddTask(id, 0);
        foreach (var id in chests)
            AddChest(id, 0);
        if (PropManager.HaveProp((int)EProp.EP_PropDailyTask))
            PropManager.AddProp(EProp.EP_PropDailyTask, -100, false);
        PlayerRuntimeData.PlayerLastDailyTaskTime(Global.GetServerTimeUtc());
        SortingDailyTaskDatas();
        Save();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_DailyTasksCanGetReward);
    }

    /// <summary>Before the player sees a day that was drawn early: an untouched task of the same group makes room for an event that runs.</summary>
    public void TakeEventsIn()
    {
        if (!isDrawnEarly)
            return;
        isDrawnEarly = false;
        ShakeDice();
        var outlook = new TaskOutlook();
        var running = ofPassingEvents.Where(type => IsDailyTaskEnable(type) && outlook.RowsOf(type).Count > 0).ToList();
        // At most one swap for each group; when its first untouched task is already one of these
        // events, the group stays as it is.
        foreach (var group in running.GroupBy(type => outlook.RowsOf(type)[0].similarType))
        {
            if (DailyTaskDatas.Values.FirstOrDefault(task => task.Progress == 0 && Table.GetSimilarType(task.Id) == group.Key) is not { } old || group.Contains(old.Type))
                continue;
            DailyTaskDatas.Remove(old.Id);
            StopCounting(old);
            AddTask(EasyRow(Take([.. group], 1)[0], outlook).id, 0);
        }
        SortingDailyTaskDatas();
        Save();
    }

    List<int> DrawRows(TaskOutlook outlook)
    {
        // Math.Round takes halves to the even number: 9 tasks with a share of 0.5 give 4 hard
        // ones, not 5.
        var hard = (int)Math.Round(DailyTaskCount * CommonDefine.Common.DailyTaskDifficultPercent);
        var types = GetAllTypeListBySimilar(outlook);
        List<int> picks = [];
        // Festival kinds are drawn first, and a hard row among them uses up one of the hard
        // places.
        foreach (var type in Take(types.FindAll(IsFestivalTask), FestivalTasksCount))
        {
            var row = EasyRow(type, outlook);
            picks.Add(row.id);
            if (row.flag == HardFlag)
                hard--;
        }
        types.RemoveAll(IsFestivalTask);
        // The last row of a kind is taken as its hardest on offer. Take removes the kinds it
        // draws, which keeps them out of the easy draw below.
        foreach (var type in Take(types, hard))
            picks.Add(outlook.RowsOf(type)[^1].id);
        foreach (var type in Take(types, DailyTaskCount - picks.Count))
            picks.Add(EasyRow(type, outlook).id);
        return picks;
    }

    DailyTaskInfo EasyRow(EDailyTaskType type, TaskOutlook outlook)
    {
        // The table's hardest row is left out if there is another: of 3 rows with the hardest
        // last, index 0 or 1 is drawn, while a lone row is taken whatever it is.
        var rows = outlook.RowsOf(type);
        var hardest = Table.GetDailyTaskInfosByType(type)[^1];
        return rows[dice.Int(0, rows.Count > 1 && rows[^1] == hardest ? rows.Count - 1 : rows.Count)];
    }

    List<EDailyTaskType> GetAllTypeListBySimilar(TaskOutlook outlook)
    {
        List<EDailyTaskType> taken = [];
        foreach (var (group, quota) in FixedSimilarType())
        {
            var offered = Offered(group);
            if (offered.Count < quota)
            {
                Log.Info($"The daily tasks of group {group} are too few today; the restaurant's stand in");
                offered = Offered(Restaurant);
            }
            taken.AddRange(Take(offered, quota));
        }
        // The last chest needs a full day.
        var rest = Table.DailyTaskSimilarTypesDic.Keys.Where(static group => group is not (Guild or FestivalActivity)).SelectMany(Offered).ToList();
        // A count of zero or less adds nothing, as when the quotas already fill the day.
        taken.AddRange(Take(rest, DailyTaskCount - taken.Count));
        return taken;

        List<EDailyTaskType> Offered(ESimilarType group) =>
            Table.GetDailyTaskTypesBySimilar(group).FindAll(type => !taken.Contains(type) && IsDailyTaskEnable(type) && outlook.RowsOf(type).Count > 0);
    }

    List<(ESimilarType Group, int Quota)> FixedSimilarType()
    {
        if (PlayerRuntimeData.PlayerSelectedWorld == 1 && PlayerRuntimeData.PlayerMaxLevel(1) < BeginnerLevels)
            return [(Restaurant, 2), (Once, 1), (Decoration, 1), (Heart, 1), (StackWinningAndCombo, 2), (Consume, 1)];
        if (!DmNetwork.CheckNetwork.Check())
            return [(Restaurant, 2), (Decoration, 1), (StackWinningAndCombo, 3), (Consume, 2)];

        List<(ESimilarType Group, int Quota)> quotas = [];
        // The guild group needs a guild and the festival group a running festival; the other
        // groups get one place regardless.
        for (var group = Restaurant; group <= FestivalActivity; group++)
        {
            if ((group != Guild || PlayerRuntimeData.GetGuildID() != -1) && (group != FestivalActivity || Festival.CheckActiveIsNormalTime()))
                quotas.Add((group, 1));
        }
        // Restaurant is first because the loop starts there, and it takes the places left over: 8
        // tasks and 6 groups give it 1 + 2 = 3.
        quotas[0] = (Restaurant, 1 + Math.Max(0, DailyTaskCount - quotas.Count));
        return quotas;
    }

    /// <summary>Takes them out of the list; all of it when it holds fewer.</summary>
    List<T> Take<T>(List<T> from, int count)
    {
        List<T> taken = [];
        while (taken.Count < count && from.Count > 0)
        {
            var index = dice.Int(0, from.Count);
            taken.Add(from[index]);
            from.RemoveAt(index);
        }
        return taken;
    }

    // Another task for one that the player does not like

    public bool HasReplacement(int id) => GetTasksPool(id).Count > 0;

    /// <summary>Null, and nothing has changed, when there is no other task as hard as this one.</summary>
    public DailyTaskData? RefreshTaskBySingleItem(int id)
    {
        if (GetTasksPool(id) is not { Count: > 0 } pool)
            return null;
        var old = DailyTaskDatas[id];
        // Kinds of these groups are barred from later replacements; a kind from another group may
        // come back.
        if ((ESimilarType)Table.GetSimilarType(id) is StackWinningAndCombo or Heart or Guild or Social or Activity or > FestivalActivity)
            RefreshAbandonTypeList.Add((int)old.Type);
        TaskItemRefreshedNum++;
        DailyTaskDatas.Remove(id);
        StopCounting(old);

        ShakeDice();
        // Kind first, then row, so a kind with many rows is no likelier than one with few.
        var rows = pool[dice.Int(0, pool.Count)];
        var task = AddTask(rows[dice.Int(0, rows.Count)].id, 0);
        SortingDailyTaskDatas();
        Save();
        var dialog = UIManager.GetExistencePanelByName<DailyTaskDialog>("DailyTaskDialog");
        // The list must hold the new task before PointOut can find it.
        dialog?.RefreshDailyTaskPanel();
        dialog?.PointOut(task);
        return task;
    }

    /// <summary>The rows that may take its place, kind by kind.</summary>
    List<List<DailyTaskInfo>> GetTasksPool(int id)
    {
        if (!DailyTaskDatas.ContainsKey(id) || Table?.GetDailyTaskInfo(id) is not { } old)
            return [];
        var outlook = new TaskOutlook();
        // The old task still counts as held, so its own kind is barred in the first pool. The
        // Restaurant fallback bars no held kinds, though rows already in the day stay out.
        var held = DailyTaskDatas.Values.Select(static task => task.Type).ToList();
        var pool = Pool((ESimilarType)old.similarType, held);
        return pool.Count > 0 ? pool : Pool(Restaurant, []);

        List<List<DailyTaskInfo>> Pool(ESimilarType group, List<EDailyTaskType> barred) => [.. Table.GetDailyTaskTypesBySimilar(group)
            .Where(type => IsDailyTaskEnable(type) && !RefreshAbandonTypeList.Contains((int)type) && !barred.Contains(type))
            .Select(type => outlook.RowsOf(type).FindAll(row => row.flag == old.flag && !DailyTaskDatas.ContainsKey(row.id)))
            .Where(static rows => rows.Count > 0)];
    }
}
