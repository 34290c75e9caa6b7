/*
 * Keeps the festival's tasks of the day, counts progress for them and replaces them when the day
 * is over. Load takes the tasks from the save or draws new ones; Setup enters the update queue,
 * from which RuntimeUpdate watches for the change of day. ActivityTaskDatas holds the day's tasks
 * by id, while ActivityTaskCheckDatas lists the same objects by type as long as they run, so
 * progress reaches them quickly. Changes to progress, and rewards marked as taken, are written to
 * the player's record at once.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EActivityTaskStatus;

namespace Tobrellan.Game;

/// <summary>The tasks of a festival: new ones every day, and a chest for those who do many.</summary>
public partial class ActivityTaskManager : Singleton<ActivityTaskManager>, Tb.Updatable
{
    public const int ActivityTaskCount = 3;

    const string Name = "Christmas", Panel = "ChristmasTaskPanel";
    const int Festival = 1;   // in the table

    /// <summary>
    /// Its order is the order on the panel and in the saved arrays.
    /// </summary>
    public OrderedDictionary<int, ActivityTaskData> ActivityTaskDatas = [];
    public Dictionary<EActivityTaskType, List<ActivityTaskData>> ActivityTaskCheckDatas = [];   // those that still count
    public int CompletedNum;
    /// <summary>
    /// The midnight at which the tasks end; default means that IsDayOver has to work it out from
    /// the save.
    /// </summary>
    public DateTime nextRefrshDateTime;
    public TimeSpan leftTime;

    int updateID;
    bool isPause;

    static FestivalActivityTaskData Season => FestivalActivityTaskData.Instance;
    static ActivityTaskInfoTable Table => CDManager.Data<ActivityTaskInfoTable>();

    public bool Load()
    {
        nextRefrshDateTime = default;
        if (!LoadFromSaveData())
            RefreshActivityTasks();
        return true;
    }

    public void Setup() => PlayerRuntimeData.AddToUpdateQueue(this);

    // Progress

    /// <summary>Counts for all tasks of a kind; 0 begins a streak anew. False when none counts.</summary>
    public bool CheckActivityTask(EActivityTaskType dtType, int addNum)
    {
        if (!ActivityTaskCheckDatas.TryGetValue(dtType, out var tasks) || tasks.Count == 0)
            return false;
        // Backwards, because finished tasks are removed on the way.
        for (var i = tasks.Count - 1; i >= 0; i--)
        {
            // With a target of 3 and progress 2, adding 1 gives 3: the task waits for its reward,
            // leaves the list, and later events no longer count for it.
            SetItemProgress(tasks[i].Id, addNum == 0 ? 0 : tasks[i].Progress + addNum);
            if (tasks[i].Status == EDTS_WaitReward)
                tasks.RemoveAt(i);
        }
        return true;
    }

    public void AddItemProgress(int id, int addNum)
    {
        if (ActivityTaskDatas.TryGetValue(id, out var task))
            SetItemProgress(id, task.Progress + addNum);
    }

    public void SetItemProgress(int id, int progress)
    {
        // Unknown tasks, fetched ones and unchanged values cause no save.
        if (!ActivityTaskDatas.TryGetValue(id, out var task) || task.Progress < 0 || task.Progress == progress)
            return;
        task.SetComplateCount(progress);
        task.SetProgress(progress);
        Save();
    }

    /// <summary>
    /// Only marks the reward as taken; handing it out is up to the caller. A task that is already
    /// completed is not counted twice.
    /// </summary>
    public void SetItemCompleted(int id)
    {
        if (!ActivityTaskDatas.TryGetValue(id, out var task) || task.Status == EDTS_Completed)
            return;
        CompletedNum++;
        task.SetProgress(-1);
        Save();
    }

    // The chest, which opens for stars

    public static int Stars => PropManager.GetPropCount((int)EProp.EP_PropFestivalTaskScore);
    public static int StarsForChest => Table.GetFinalRewardNeedScore(Festival);
    public static int ChestGift => Table.GetFinalRewardsID(Festival);

    public bool IsChestReady => !GetFinalRewardReceivedStatus() && Stars >= StarsForChest;

    public bool GetFinalRewardReceivedStatus() => PlayerRuntimeData.GetActivityTaskInfo()?.finalRewardReceived == true;

    /// <summary>
    /// Only marks the chest as taken; the caller gives its contents.
    /// </summary>
    public void SetFinialRewardIsReceived()
    {
        if (PlayerRuntimeData.GetActivityTaskInfo() is { } record)
            record.finalRewardReceived = true;
        Save();
    }

    // Days

    public void RefreshActivityTasks()
    {
        // This empties the memory only. GetNewTasksByDays still finds the old tasks in the
        // player's record, which is overwritten by Save at the end.
        ClearData();
        // Outside the season the list stays empty, and so IsDayOver stays false and no further
        // refresh is started from there.
        if (LastDay < 1)
            return;
        var now = Global.GetServerTimeUtc();
        if (CheckIsFirstOpenTask())
            PlayerRuntimeData.PlayerActivityTaskOpenTime(now);
        // Days are counted by date, not by 24 hours: first opened at 23:00, the festival is in its
        // day 2 at 01:00.
        var first = DateText.Read(PlayerRuntimeData.PlayerActivityTaskOpenTime()) ?? now;
        foreach (var task in GetNewTasksByDays((now.Date - first.Date).Days + 1).OrderBy(static task => task.Id))
        {
            AddActivityTaskDatas(task);
            DataAnalysis.RecordActivityTaskImpression(Name, task.Id);
        }
        // IsDayOver takes the next midnight from this time.
        PlayerRuntimeData.PlayerLastActivityTaskTime(now);
        Save();
    }

    // Of the season that runs. Many festivals have no tasks.
    internal static int LastDay => Season.CheckIfTaskTimeOut() || Season.CheckIfTaskNotYetTime() ? 0 : Table.GetMaxDayByActIdx(Season.GetFestivalTaskID() + 1);

    public bool CheckIsFirstOpenTask() => PlayerRuntimeData.PlayerActivityTaskOpenTime() == DateText.Unset;

    public List<ActivityTaskData> GetNewTasksByDays(int day)
    {
        var saved = SavedTasks();
        // After the last day with tasks in the table, the saved ones stay.
        if (day > LastDay)
            return saved;
        var signIn = saved.FindLast(static task => task.Type == EActivityTaskType.SignIn);
        var tasks = new List<ActivityTaskData>();
        // The sign-in keeps its progress from day to day while its count starts at 0 again. Once
        // its reward is taken (-1), it is not added any more.
        if ((signIn is null || signIn.Progress >= 0) && Table.GetSignInID() is > 0 and var id)
            tasks.Add(new(id, signIn?.Progress ?? 0, 0));
        // Shuffled, so that Take draws at random. A clock set back before the first day counts as
        // day 1.
        var candidates = CommonDefine.Common.RandomSortList([.. Table.GetActvityTasksByDays(Math.Max(1, day)) ?? []]);
        // Fills up to three: two beside a sign-in, otherwise three, or fewer if the table has no
        // more.
        tasks.AddRange(candidates.Take(ActivityTaskCount - tasks.Count).Select(static row => new ActivityTaskData(row.id, 0, 0)));
        return tasks;
    }

    public void AddActivityTaskDatas(ActivityTaskData data)
    {
        // An id that is already there keeps its old task. Tasks that wait or are completed are
        // kept for the panel but get no progress by type.
        if (!ActivityTaskDatas.TryAdd(data.Id, data) || data.Status != EDTS_Running)
            return;
        if (!ActivityTaskCheckDatas.TryGetValue(data.Type, out var tasks))
            ActivityTaskCheckDatas[data.Type] = tasks = [];
        tasks.Add(data);
    }

    /// <summary>What was done and not fetched. The sign-in goes on to the next day. At the festival's end the stars are of use to the chest only, which goes, too.</summary>
    public List<Goods> TakeWhatWaits(bool isOver)
    {
        List<Goods> waiting = [];
        foreach (var task in ActivityTaskDatas.Values.Where(task => task.Status == EDTS_WaitReward && (isOver || task.Type != EActivityTaskType.SignIn)))
        {
            // Marked and saved before the goods are returned, so a second call does not give them
            // again.
            SetItemCompleted(task.Id);
            waiting.AddRange(PackSale.ContentsOf(Table.GetRewardID(task.Id)));
        }
        if (!isOver)
            return waiting;
        // Stars among the waiting rewards are not yet in the player's stock, so they are added
        // here. With 80 in stock, 30 waiting and 100 needed, the chest is won.
        var stars = Stars + waiting.Where(IsStar).Sum(static goods => goods.Count);
        // They have done their part for the chest and are not paid out.
        waiting.RemoveAll(IsStar);
        if (GetFinalRewardReceivedStatus() || stars < StarsForChest)
            return waiting;
        SetFinialRewardIsReceived();
        waiting.AddRange(PackSale.ContentsOf(ChestGift));
        return waiting;

        static bool IsStar(Goods goods) => goods.Id == (int)EProp.EP_PropFestivalTaskScore;
    }

    public void ClearData()
    {
        CompletedNum = 0;
        ActivityTaskDatas.Clear();
        ActivityTaskCheckDatas.Clear();
    }

    public bool LoadFromSaveData()
    {
        // Without saved tasks the memory stays untouched, and Load draws new ones.
        if (SavedTasks() is not { Count: > 0 } saved)
            return false;
        ClearData();
        foreach (var task in saved)
            AddActivityTaskDatas(task);
        // The number is not saved but counted from the tasks.
        CompletedNum = saved.Count(static task => task.Status == EDTS_Completed);
        return true;
    }

    // Rows that the game no longer knows are left out.
    static List<ActivityTaskData> SavedTasks() => PlayerRuntimeData.GetActivityTaskInfo() is { ids: { } ids } record
        ? [.. ids.Select((id, i) => (id, i)).Where(static task => Table.ActivityTaskInfos.ContainsKey(task.id))
            .Select(task => new ActivityTaskData(task.id, record.prog.ElementAtOrDefault(task.i), record.completeCount.ElementAtOrDefault(task.i)))]
        : [];

    public bool Save()
    {
        if (PlayerRuntimeData.GetActivityTaskInfo() is not { } record)
            return false;
        // The three arrays are read back by index, so they must be written in the same order.
        // SavedTasks takes 0 where one of the others is too short.
        record.ids = [.. ActivityTaskDatas.Keys];
        record.prog = [.. ActivityTaskDatas.Values.Select(static task => task.Progress)];
        record.completeCount = [.. ActivityTaskDatas.Values.Select(static task => task.DailyCompleteCount)];
        // A negative id means no festival here and leaves the stored one as it is.
        if (Season.GetFestivalTaskID() is >= 0 and var festival)
            record.festivalID = festival;
        PlayerRuntimeData.PlayerNeedSave = true;
        PlayerRuntimeData.Save();
        return true;
    }

    /// <summary>The tasks never change under the player's eyes.</summary>
    public bool IsDayOver
    {
        get
        {
            // While the panel is open the day does not end; the change follows at a later update,
            // after it closes.
            if (ActivityTaskDatas.Count == 0 || UIManager.GetExistencePanelByName<WinBase>(Panel) is { IsOpened: true })
                return false;
            var now = Global.GetServerTimeUtc();
            // Tasks drawn on the 5th at 14:00 end on the 6th at 0:00. If the saved time cannot be
            // read, today counts instead.
            if (nextRefrshDateTime == default)
                nextRefrshDateTime = (DateText.Read(PlayerRuntimeData.PlayerLastActivityTaskTime()) ?? now).Date.AddDays(1);
            leftTime = nextRefrshDateTime - now;
            return leftTime < TimeSpan.Zero;
        }
    }

    /// <summary>Each second.</summary>
    public void RuntimeUpdate()
    {
        if (!IsDayOver)
            return;
        // Must come before the refresh, which drops the old tasks and with them the rewards still
        // waiting.
        LateGifts.Pay(FestivalActivityTaskData.Entry.Owes!);
        RefreshActivityTasks();
        (nextRefrshDateTime, leftTime) = (default, TimeSpan.Zero);
    }

    public int GetUpdatorID() => updateID == 0 ? updateID = GetHashCode() : updateID;
    public void Pause(bool value) => isPause = value;
    public bool IsPending() => isPause;
}
