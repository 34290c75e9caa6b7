/*
 * Keeps the records of ranked events in one shared object, loaded on first use and written back
 * whole through BinarySave. A record is found by its event type id; for an unknown id the getters
 * answer null, 0 or false. The setters go through Change, which alters the record in memory and
 * then saves, so an event must be in Events before its scores, levels or rewards can be set.
 * Getters hand out the live lists and records: an edit made on those reaches the file only with
 * the next SaveData.
 */
namespace Tobrellan.Game.DmEventsDataFileManager;

/// <summary>The ranked events' own file, beside the player's save. Every change writes it.</summary>
[Serializable]
public sealed class DmEventsDataFile
{
    public const string SaveFileName = "DmEventsDataFile";

    static DmEventsDataFile? instance;

    /// <summary>
    /// When nothing can be loaded, an empty object with Events still null takes its place; no file
    /// is written until something saves.
    /// </summary>
    public static DmEventsDataFile Instance => instance ??= BinarySave.Load<DmEventsDataFile>(SaveFileName) ?? new();

    public List<EventInfo>? Events { get; set; }

    public int Count => Events?.Count ?? 0;

    public void SaveData() => BinarySave.Save(this, SaveFileName);

    /// <summary>
    /// False when the event is unknown: then change does not run and the file is not written.
    /// </summary>
    bool Change(int eventTypeId, Action<EventInfo> change)
    {
        if (GetEvent(eventTypeId) is not { } known)
            return false;
        change(known);
        SaveData();
        return true;
    }

    // The events
    public List<EventInfo>? GetAllEventList() => Events;
    public EventInfo? GetInfo(int eventTypeId) => Events?.Find(known => known.EventTypeId == eventTypeId);
    public EventInfo? GetEvent(int eventTypeId) => GetInfo(eventTypeId);
    /// <summary>
    /// Only the list in memory changes here, with no check for a second record of the same kind;
    /// without a list nothing happens.
    /// </summary>
    public void Add(EventInfo eventInfo) => Events?.Add(eventInfo);
    public void RemoveInfo(EventInfo info) => Events?.Remove(info);

    /// <summary>One for each kind: the first stays.</summary>
    public void AddEvents(EventInfo ent)
    {
        // The list is null until the first event arrives, and GetEvent finds nothing in a null
        // list.
        Events ??= [];
        if (GetEvent(ent.EventTypeId) is not null)
            return;
        Events.Add(ent);
        SaveData();
    }

    /// <summary>
    /// RemoveInfo fits as the change itself: Change finds the record, RemoveInfo takes it off the
    /// list, and the shortened list is saved.
    /// </summary>
    public void RemoveEventData(int eventTypeId) => Change(eventTypeId, RemoveInfo);

    // The player's group
    static bool IsPlayer(UserEventsGroup user) => user.UserId == Global.FBPFmanager?.GetLocalPlayFabID();

    public List<UserEventsGroup>? GetEventUserGroup(int eventTypeId) => GetEvent(eventTypeId)?.UserEventsGroup;
    public void SetEventUserGroup(int eventTypeId, List<UserEventsGroup>? group) => Change(eventTypeId, known => known.UserEventsGroup = group);
    public int GetEventsSelfScore(int eventTypeId) => GetEventUserGroup(eventTypeId)?.Find(IsPlayer)?.Score ?? 0;

    /// <summary>
    /// A score from another run counts as 0: with serial number 7 stored, asking for run 8 gives 0.
    /// </summary>
    public int GetEventsSelfScore(int eventTypeId, int currentEventSerilaNum) =>
        GetEvent(eventTypeId)?.EventSerialNum == currentEventSerilaNum ? GetEventsSelfScore(eventTypeId) : 0;

    /// <summary>Serial number -1 fits every run.</summary>
    public void SetEventsSelfScore(int eventTypeId, int newscore, int currentEventSerilaNum)
    {
        if (GetEvent(eventTypeId) is not { } known || (currentEventSerilaNum != -1 && currentEventSerilaNum != known.EventSerialNum))
            return;
        // A player who is not in the group is not added, and nothing is saved. Change is called
        // for its saving; the lambda sets the player found here.
        if (known.UserEventsGroup?.Find(IsPlayer) is { } player)
            Change(eventTypeId, _ => player.Score = newscore);
    }

    // The run
    public int GetCurrentEventSerialNum(int eventTypeId) => GetEvent(eventTypeId)?.EventSerialNum ?? 0;
    public void SetCurrentEventSerialNum(int eventTypeId, int SerialNum) => Change(eventTypeId, known => known.EventSerialNum = SerialNum);
    public void SetEventShutDownTime(int eventTypeId, float shuttime) => Change(eventTypeId, known => known.ShutDownTime = shuttime);
    public void SetEventResultTime(int eventTypeId, float resulttim) => Change(eventTypeId, known => known.ResultTime = resulttim);

    // Its levels
    public int GetCurrentLevelID(int eventTypeId) => GetEvent(eventTypeId)?.CurrentSelectLevelID ?? 0;
    public void SetCurrentLevelID(int eventTypeId, int id) => Change(eventTypeId, known => known.CurrentSelectLevelID = id);
    public int GetLevelPoolIndex(int eventTypeId) => GetEvent(eventTypeId)?.LevelPoolIndex ?? 0;
    public void SetLevelPoolIndex(int eventTypeId, int idx) => Change(eventTypeId, known => known.LevelPoolIndex = idx);

    /// <summary>
    /// A record may come without a count table, so it is made on first need. That alone does not
    /// write the file.
    /// </summary>
    static Dictionary<int, int> Played(EventInfo known) => known.LevelPlayedCountDic ??= [];

    public void CheckLevelPlayedCountDic(int eventTypeId)
    {
        if (GetEvent(eventTypeId) is { } known)
            Played(known);
    }

    /// <summary>
    /// A level not yet counted starts from 0, so its first play stores 1 and the next one 2.
    /// </summary>
    public void BeginPlayRestaurantLevel(int eventTypeId, int levelID) =>
        Change(eventTypeId, known => Played(known)[levelID] = Played(known).GetValueOrDefault(levelID) + 1);

    public int GetRestaurantLevelPlayedCount(int eventTypeId, int levelID) => GetEvent(eventTypeId) is { } known ? Played(known).GetValueOrDefault(levelID) : 0;

    /// <summary>
    /// Saves only if the level had a count to remove.
    /// </summary>
    public void ClearRestaurantLevelIDInDic(int eventTypeId, int levelID)
    {
        if (GetEvent(eventTypeId) is { } known && Played(known).Remove(levelID))
            SaveData();
    }

    // Rewards of the stages
    static int Bit(int stage) => 1 << stage;

    public List<Dictionary<string, int>>? GetStageHeartRewards(int eventTypeId) => GetEvent(eventTypeId)?.StageHeartRewardsInfo?.stageHeartRewards;
    public List<int>? GetStageHeartFirstWinCount(int eventTypeId) => GetEvent(eventTypeId)?.StageHeartRewardsInfo?.stageFirstWin;
    public int GetActivityFirstWinCount(int eventTypeId) => GetEvent(eventTypeId)?.FirstWinCount ?? 0;
    public void SetActivityFirstWinCount(int eventTypeId, int wincount) => Change(eventTypeId, known => known.FirstWinCount = wincount);
    /// <summary>
    /// With HavenGet 5 (binary 101) stages 0 and 2 are taken, and stage 1 gives 5 &amp; 2 = 0, so
    /// false. Null comes from a missing event or missing rewards and is false too.
    /// </summary>
    public bool GetActivityFirstWinRewardStatus(int eventTypeId, int stage) => (GetEvent(eventTypeId)?.StageHeartRewardsInfo?.HavenGet & Bit(stage)) is not (null or 0);

    /// <summary>
    /// Or-ing keeps the other stages: 5 with stage 1 becomes 7. Taking a stage twice changes
    /// nothing.
    /// </summary>
    public void SetActivityFirstWinRewardStatus(int eventTypeId, int stage)
    {
        if (GetEvent(eventTypeId)?.StageHeartRewardsInfo is { } rewards)
            Change(eventTypeId, _ => rewards.HavenGet |= Bit(stage));
    }
}
