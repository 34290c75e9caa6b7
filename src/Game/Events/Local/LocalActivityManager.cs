/*
 * Keeps one entry for each stored activity in the player's record and answers questions about it.
 * Setup puts the manager in the update queue, and RuntimeUpdate then compares the entries with the
 * activities the table runs now: ended ones are dropped, new ones added, and listeners told. Load
 * does the same clearing for entries that ended while the game was away. Gifts of the day that
 * were won but not taken are paid before their entry goes. The questions go through First, TypeOf
 * and GoalOf, which the other parts of the class use too.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Game;

public enum EActStatus
{
    EAS_Usable = 0,
    EAS_Over = 1,
}

/// <summary>The wins that each gift of the day asks for.</summary>
public enum ELocalDayActReward
{
    /// <summary>
    /// Each number is also the place of a bit in the saved reward: BitOf makes 2 of Easy, 16 of Mid
    /// and 512 of Diff. Changing a number therefore changes what saved rewards mean, not just the
    /// wins needed.
    /// </summary>
    ELDAR_Easy = 2,
    ELDAR_Mid = 5,
    ELDAR_Diff = 10,
}

public delegate void ActivityStatusDelegate(int activityId, EActStatus status);

/// <summary>The small goals of the activity table: the wins of a day, a winning streak, videos. Their progress is in the player's record.</summary>
public partial class LocalActivityManager : Tb.Updatable
{
    public const int activityDayRewardID = 100001;
    public const int activityWatchAdsID = 100009;

    const int contRecheckoutDelay = 5;

    /// <summary>
    /// Any ended entry makes this owed, also one of another activity. TakeDayGifts then picks out
    /// the day's entry and may come back with an empty list.
    /// </summary>
    public static readonly Owed Owes = new(204138, static () => Entries?.Exists(IsOver) == true, TakeDayGifts);

    /// <summary>The last win has counted for the day.</summary>
    public bool mIsDayPointAdvance;

    public bool mDirty;
    public int mMaxComboLevel;

    ActivityStatusDelegate? callbackChangeActivityStatus;
    int mCheckoutCount, mUpdateID;
    bool mPause;

    static ActivityInfoTable Activities => CDManager.Data<ActivityInfoTable>();

    static List<LocalActivityDataNode>? Entries => PlayerRuntimeData.SaveDataRef?.LActData?.LocalActs;

    // Its life

    public void Setup() => PlayerRuntimeData.AddToUpdateQueue(this);

    public bool Load()
    {
        if (PlayerRuntimeData.SaveDataRef is null)
            return false;
        // Paid before the removal, because TakeDayGifts reads the wins and marks from the very
        // entry that is about to go.
        LateGifts.Pay(Owes);
        mDirty |= Entries?.RemoveAll(IsOver) > 0;
        return true;
    }

    /// <summary>
    /// Answers whether there is something to save. It writes nothing and leaves mDirty as it is.
    /// </summary>
    public bool Save() => PlayerRuntimeData.SaveDataRef is not null && mDirty;

    public int GetUpdatorID() => mUpdateID != 0 ? mUpdateID : mUpdateID = GetHashCode();
    public void Pause(bool value) => mPause = value;
    public bool IsPending() => mPause;

    public void RuntimeUpdate()
    {
        // Five calls are let pass and the sixth does the work.
        if (mCheckoutCount++ < contRecheckoutDelay)
            return;
        mCheckoutCount = 0;
        if (PlayerRuntimeData.SaveDataRef is not { } save)
            return;
        var running = Activities.getCurrentUsableActivity();
        var entries = (save.LActData ??= new()).LocalActs;
        // Dropping comes first, so an activity whose entry has run out but which the table runs
        // again gets a fresh entry in the same pass.
        DropEnded(entries, running);
        AddNew(entries, running);
    }

    public void ListenActivityStatus(ActivityStatusDelegate listener)
    {
        // Taken off first, so a listener that registers twice is still called once.
        UnListenActivityStatus(listener);
        callbackChangeActivityStatus += listener;
    }

    public void UnListenActivityStatus(ActivityStatusDelegate listener) => callbackChangeActivityStatus -= listener;

    void DropEnded(List<LocalActivityDataNode> entries, List<int> running)
    {
        // Goes backwards, because RemoveAt moves the later entries down and a forward loop would
        // skip one.
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            var entry = entries[i];
            if (running.Contains(entry.Id) && !HasEnded(entry))
                continue;
            if (entry.Id == activityDayRewardID)
                LateGifts.Pay(Owes);
            entries.RemoveAt(i);
            mDirty = true;
            callbackChangeActivityStatus?.Invoke(entry.Id, EActStatus.EAS_Over);
        }
    }

    void AddNew(List<LocalActivityDataNode> entries, List<int> running)
    {
        foreach (var id in running)
        {
            if (!entries.Exists(entry => entry.Id == id) && ActivityInfoTable.isNeedLocalStore(Activities.getActivityType(id)))
                entries.Add(NewEntry(id));
            // Sent for each running activity in each pass, not just for new ones, so listeners
            // must bear the repetition.
            callbackChangeActivityStatus?.Invoke(id, EActStatus.EAS_Usable);
        }
    }

    // The table only knows weekdays. Without the date, who plays on Mondays alone would find last Monday's gifts claimed.
    static LocalActivityDataNode NewEntry(int id) => new(id, DateText.Write(Global.GetLocalTime().AddSeconds(SecondsLeft(id))), 0, 0);

    static bool IsOver(LocalActivityDataNode entry) => !Activities.isCurrentActivity(entry.Id) || HasEnded(entry);

    /// <summary>
    /// Without a date that can be read, the entry does not end by date and the table alone decides.
    /// An end equal to the present moment has passed.
    /// </summary>
    static bool HasEnded(LocalActivityDataNode entry) => DateText.Read(entry.EndDate) is { } end && end <= Global.GetLocalTime();

    /// <summary>-1 when it does not run. The activity of the day ends with the day.</summary>
    static int SecondsLeft(int id)
    {
        // At 22:00 local time with 100000 seconds left in the table, the day's activity gets the
        // 7200 until midnight. Values of 0 or less pass unchanged.
        var left = Activities.getRemainTime(id);
        return id == activityDayRewardID && left > 0 ? Math.Min(left, (int)(TimeSpan.FromDays(1) - Global.GetLocalTime().TimeOfDay).TotalSeconds) : left;
    }

    // Questions, each about the first entry of a kind

    public int GetProgress(ELocalActType type) => First(type)?.progress ?? 0;
    public int GetIncentive(ELocalActType type) => First(type)?.reward ?? -1;
    public int GetActivityIDFromType(ELocalActType type) => First(type)?.Id ?? 0;
    /// <summary>
    /// Without entries everything counts as finished. A kind whose goal is 0 is finished as soon as
    /// it has its entry, so CountWin passes it by.
    /// </summary>
    public bool IsFinishedActivity(ELocalActType type) => Entries is not { } entries || entries.Exists(entry => TypeOf(entry) == type && entry.progress == GoalOf(type));
    public int GetActivityRemainSec(ELocalActType type) => SecondsLeft(Activities.getIDFromType((int)type));
    public int GetUninterruptActivityProgress() => IsUsableActivity(ELAT_Uninterrupt) ? GetProgress(ELAT_Uninterrupt) : 0;
    public bool Advance => mIsDayPointAdvance;

    public bool IsUsableActivity(ELocalActType type) => type switch
    {
        ELAT_DayAct => IsOpen(activityDayRewardID),
        ELAT_WatchAds => IsOpen(activityWatchAdsID),
        _ => PlayerRuntimeData.SaveDataRef is not null && Activities.getCurrentUsableActivity().Exists(id => Activities.getActivityType(id) == (int)type),
    };

    /// <summary>
    /// A reward of 1 closes the activity, as after the fourth video. The gifts of the day add up
    /// from 2, 16 and 512, so taking them never gives 1.
    /// </summary>
    static bool IsOpen(int id) => Activities.isCurrentActivity(id) && Entries?.Find(entry => entry.Id == id) is { reward: not 1 };

    // Open panels ask in every frame.
    static LocalActivityDataNode? First(ELocalActType type)
    {
        if (Entries is not { } entries)
            return null;
        foreach (var entry in entries)
            if (TypeOf(entry) == type)
                return entry;
        return null;
    }

    static ELocalActType TypeOf(LocalActivityDataNode entry) => (ELocalActType)Activities.getActivityType(entry.Id);

    /// <summary>
    /// Also the upper limit in Change: a kind that falls to the last case is held at 0 whatever is
    /// added.
    /// </summary>
    static int GoalOf(ELocalActType type) => type switch
    {
        ELAT_DayAct => contDayActivityMaxValue,
        ELAT_Uninterrupt => contUninterruptMaxValue,
        ELAT_WatchAds => contWatchAdsActivityLevel,
        _ => 0,
    };

    // The level of the longest combo
    public int GetMaxComboLevel() => mMaxComboLevel;
    public void SetMaxComboLevel(int level) => mMaxComboLevel = level;
    public bool isUsableMaxcombo() => mMaxComboLevel > 0;
}
