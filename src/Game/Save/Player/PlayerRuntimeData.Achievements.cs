/*
 * Moves achievements through three static collections: Runnings, then WaitNotifications, then
 * Completeds. LoadAchievement clears and fills them from the save record, so it has to run before
 * SetupAcievement, which fills Runnings from the table only if all three are empty. Game events
 * enter through OnEventHandler, which lists the fitting achievements and lets Advance test their
 * open conditions with IsMet. PushWaitNotification moves an achievement on once its conditions are
 * all met, and GetAhievementReward finishes it and hands out the items. SaveAchievement copies the
 * collections back into the record.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Achievements: running, waiting for their reward to be taken, completed.
public static partial class PlayerRuntimeData
{
    public const int contUsableAchiCity = 1;
    public const int contUsableAchiLevel = 0;

    public static bool sIsNoticeAchi;
    /// <summary>
    /// Sorted when loaded, but an id whose reward is taken later is appended, so the order cannot
    /// be relied on in between.
    /// </summary>
    public static List<int> Completeds = [];
    public static OrderedDictionary<int, int> WaitNotifications = [];   // 2: to be announced, 1: announced
    public static Dictionary<int, AchievementRData>? NoticingAchievement;
    /// <summary>
    /// Null until a running node is loaded or SetupAcievement has run, so readers have to expect
    /// null as well as empty.
    /// </summary>
    public static OrderedDictionary<int, AchievementRData>? Runnings;

    static AchievementInfoTable Achievements => CDManager.Data<AchievementInfoTable>();

    /// <summary>The progress of one condition.</summary>
    public sealed class AchievementData(int InCount, int InStatus)
    {
        public AchievementData() : this(0, 0) { }

        public int Counts { get; set; } = InCount;
        public int Status { get; set; } = InStatus;   // 1: met

        /// <summary>
        /// Only ever raises Status: a check that fails leaves a condition that was met before as it
        /// is. The answer is that of the present check, not the stored Status.
        /// </summary>
        internal bool Meet(bool met)
        {
            if (met)
                Status = 1;
            return met;
        }
    }

    /// <summary>A running achievement, with its conditions in the table's order.</summary>
    public sealed class AchievementRData(int id)
    {
        public int mID = id;
        public List<AchievementData> Data = [];

        public AchievementRData() : this(0) { }
    }

    /// <summary>
    /// Bundles the three values that OnEventHandler takes. The empty constructor gives
    /// EAET_Invalid, which lies outside the range that IsMet lets count.
    /// </summary>
    public sealed class AchievementEventParam(EAchievementEventType InEventType, int InCondition, int ConditionNum)
    {
        public EAchievementEventType EventType = InEventType;
        public int EventCondition = InCondition;
        public int EventConditionNum = ConditionNum;

        public AchievementEventParam() : this(EAchievementEventType.EAET_Invalid, 0, 0) { }
    }

    // In and out of the record
    public static bool LoadAchievement()
    {
        Completeds.Clear();
        // Clear keeps a Runnings that exists and leaves null as null; Load creates it when the
        // first running node turns up.
        Runnings?.Clear();
        WaitNotifications.Clear();
        foreach (var node in Read(save => save.AchieventData)?.ASDNode ?? [])
            Load(node);
        Completeds.Sort();
        return true;
    }

    /// <summary>
    /// Puts one saved node into the collection that its status names; a node with another status is
    /// dropped. If an id occurs twice, the later node wins in Runnings and WaitNotifications, while
    /// Completeds would list it twice.
    /// </summary>
    static void Load(AchievementSaveDataNode node)
    {
        switch ((EAchievementRuntimeStatus)node.Status)
        {
            case EAchievementRuntimeStatus.EARS_Running:
                (Runnings ??= [])[node.Id] = new(node.Id) { Data = [.. (node.Condition ?? []).Select(saved => new AchievementData(saved.Count, saved.Status))] };
                break;
            case EAchievementRuntimeStatus.EARS_Completed:
                Completeds.Add(node.Id);
                break;
            case EAchievementRuntimeStatus.EARS_WaitNotification or EAchievementRuntimeStatus.EARS_Noticing:
                // The saved status is kept as it is, so an achievement that was not yet announced
                // is still to be announced after loading.
                WaitNotifications[node.Id] = node.Status;
                RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_AchievementCanGetReward);
                break;
        }
    }

    /// <summary>Sets every achievement running, for a player who has none yet.</summary>
    public static bool SetupAcievement(bool isDebugClean)
    {
        // All three have to be emptied, because the check below returns as soon as one of them
        // holds an entry.
        if (isDebugClean)
        {
            Runnings = null;
            Completeds.Clear();
            WaitNotifications.Clear();
        }
        // A player with any entry keeps exactly what was loaded, so rows added to the table later
        // are not picked up here.
        if (Runnings is { Count: > 0 } || Completeds.Count > 0 || WaitNotifications.Count > 0)
            return true;

        Runnings = [];
        foreach (var row in Achievements?.AchievementInfo ?? [])
        {
            // Rows with flag 0 are left out. Conditions without a type are dropped, yet IsOpen
            // uses the same index for Data and for the table's list, so such conditions have to
            // stand at the end of a row.
            if (row.flag != 0)
                Runnings[row.id] = new(row.id) { Data = [.. row.completeCondition.Where(condition => condition.type > 0).Select(_ => new AchievementData())] };
        }
        return true;
    }

    /// <summary>
    /// Rebuilds the record's list from the collections and only marks the save as needed. With
    /// nothing in them it returns false before touching the list, so an earlier record survives a
    /// call made before loading.
    /// </summary>
    public static bool SaveAchievement()
    {
        if (SaveDataRef is not { } save || (Completeds.Count == 0 && WaitNotifications.Count == 0 && Runnings is not { Count: > 0 }))
            return false;

        var nodes = (save.AchieventData ??= new()).ASDNode;
        nodes.Clear();
        foreach (var id in Completeds)
            nodes.Add(new() { Id = id, Status = (int)EAchievementRuntimeStatus.EARS_Completed });
        // No Status is given here, so the node's default value has to be the one that Load reads
        // as running.
        foreach (var (id, running) in Runnings ?? [])
            nodes.Add(new() { Id = id, Condition = running.Data.ConvertAll(data => new SubCondition(data.Counts, data.Status)) });
        foreach (var (id, status) in WaitNotifications)
            nodes.Add(new() { Id = id, Status = status });
        PlayerNeedSave = true;
        return true;
    }

    // What happens in the game
    public static void OnEventHandler(EAchievementEventType EventType, int EventCondition, int ConditionNum)
    {
        if (Runnings is not { Count: > 0 })
            return;

        // An achievement that is completed leaves the collection, so the fitting ones are listed first.
        List<AchievementRData>? fitting = null;
        // The list is made on the first hit, so an event that fits nothing allocates none. The
        // cheap tests on place and open conditions come before the table is searched in Matches.
        for (var i = 0; i < Runnings.Count; i++)
        {
            var running = Runnings.GetAt(i).Value;
            if (CountsHere(running.mID) && running.Data.Exists(data => data.Status == 0) && Matches(running, EventType, EventCondition))
                (fitting ??= []).Add(running);
        }
        if (fitting is null)
            return;
        foreach (var running in fitting)
            Advance(running, EventType, EventCondition, ConditionNum);
    }

    /// <summary>
    /// City 0 and region 0 mean anywhere. Any other region counts only while that shop is being
    /// played, which takes both the matching ShopType and an active scene with GameScene in its
    /// name.
    /// </summary>
    static bool CountsHere(int id) =>
        (Achievements.GetCity(id) is var city && (city == 0 || city == PlayerSelectedWorld))
        && (Achievements.GetRegion(id) is var region && (region == 0 || (region == GameModeBase.ShopType && Scenes.Active.Name.Contains("GameScene"))));

    static bool Matches(AchievementRData running, EAchievementEventType type, int condition)
    {
        for (var i = 0; i < running.Data.Count; i++)
        {
            if (IsOpen(running, i, type, condition))
                return true;
        }
        return false;
    }

    /// <summary>
    /// A condition is open for an event if it is not yet met and the table's condition at the same
    /// index has the same type and the same condition value. An index beyond the table's list gives
    /// null and so false.
    /// </summary>
    static bool IsOpen(AchievementRData running, int index, EAchievementEventType type, int condition) =>
        running.Data[index].Status == 0
        && Achievements.GetCompleteCondition(running.mID)?.ElementAtOrDefault(index) is { } wanted
        && wanted.type == (int)type && wanted.condition == condition;

    /// <summary>
    /// PushWaitNotification may take the achievement out of Runnings during this loop. That does no
    /// harm, since the loop walks the Data of the object it holds, not the collection.
    /// </summary>
    static void Advance(AchievementRData running, EAchievementEventType type, int condition, int amount)
    {
        for (var i = 0; i < running.Data.Count; i++)
        {
            if (!IsOpen(running, i, type, condition) || !IsMet(running.Data[i], running.mID, type, condition, Achievements.GetCompleteCondiNum(running.mID, i), amount))
                continue;
            SetShowFlag(EGameNoticeType.EGNT_Achi, 1, 0);
            // With two conditions, meeting the first changes nothing here, because
            // PushWaitNotification refuses while the other still has Status 0; the call for the
            // second one moves the achievement.
            PushWaitNotification(running.mID);
        }
    }

    /// <summary>
    /// Chooses the check by event type; for finished levels the condition value is itself a kind of
    /// check. The types named singly have to stand before the range, which takes what is left up to
    /// EAET_Activity and is the only arm that uses amount.
    /// </summary>
    static bool IsMet(AchievementData data, int id, EAchievementEventType type, int condition, int num, int amount) => type switch
    {
        EAchievementEventType.EAET_FinishedLevel => (EAchiFinLevelType)condition switch
        {
            EAchiFinLevelType.EAFLT_AllDiffTo => OnFinishingAllDifficultLevel(data, num),
            EAchiFinLevelType.EAFLT_LevelDiff => OnFinishingDiffCityLevelAndForward(data, num, id),
            EAchiFinLevelType.EAFLT_Passed => OnFinishingCityLevel(data, num),
            EAchiFinLevelType.EAFLT_EasyTo => OnFinishingEasyDifficultLevel(data, num),
            EAchiFinLevelType.EAFLT_MiddleTo => OnFinishingMiddleDifficultLevel(data, num),
            EAchiFinLevelType.EAFLT_DiffTo => OnFinishingDiffDifficultLevel(data, num),
            _ => false,
        },
        EAchievementEventType.EAET_UsableInCity => OnUsableLevel(data, num),
        EAchievementEventType.EAET_UpgradeMachines => OnMachineUpgrade(data, condition, num, condition, num),
        EAchievementEventType.EAET_UpgradeIngredients => OnIngredientUpgrade(data, condition, num, condition, num),
        EAchievementEventType.EAET_Tasks => OnTaskSubmit(data),
        > EAchievementEventType.EAET_Invalid and <= EAchievementEventType.EAET_Activity => OnIncCount(data, num, amount),
        _ => false,
    };

    // Notices and rewards
    public static bool PushWaitNotification(int AchievementID)
    {
        if (WaitNotifications.ContainsKey(AchievementID) || Runnings is null || !Runnings.TryGetValue(AchievementID, out var running)
            || !running.Data.TrueForAll(data => data.Status == 1))
            return false;

        // With a tip and a save record the achievement still has to be announced; otherwise it
        // starts as announced, and only its reward is waiting.
        WaitNotifications[AchievementID] = (int)(Achievements.GetTipsID(AchievementID) != 0 && SaveDataRef is not null
            ? EAchievementRuntimeStatus.EARS_Noticing
            : EAchievementRuntimeStatus.EARS_WaitNotification);
        Runnings.Remove(AchievementID);
        PlayerNeedSave = true;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_AchievementCanGetReward);
        return true;
    }

    /// <summary>
    /// Looks up the items before changing anything, so an achievement without a bonus entry stays
    /// waiting and can be asked for again.
    /// </summary>
    public static bool GetAhievementReward(int AchievementID)
    {
        if (!WaitNotifications.ContainsKey(AchievementID)
            || CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(Achievements.GetTreasureBoxId(AchievementID)) is not { } items)
            return false;

        // Leaving WaitNotifications before the items are added makes a second call for the same id
        // return false.
        WaitNotifications.Remove(AchievementID);
        Completeds.Add(AchievementID);
        Save();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_AchievementCanGetReward);
        foreach (var item in items)
            PropManager.AddProp(item.itemId, item.param, false);
        return true;
    }

    public static void RecordNoticedAchi(int id)
    {
        if (!WaitNotifications.ContainsKey(id))
            return;
        WaitNotifications[id] = (int)EAchievementRuntimeStatus.EARS_WaitNotification;
        Save();
    }

    /// <summary>
    /// Asks only for announcements still to be shown, whereas CheckAchievementCanGetReward counts
    /// announced ones too, as their reward is still waiting.
    /// </summary>
    public static bool IsHaveWaitNoticeAchi() => WaitNotifications.Values.Contains((int)EAchievementRuntimeStatus.EARS_Noticing);
    /// <summary>
    /// The answer -1 covers running, completed and unknown ids alike.
    /// </summary>
    public static int GetAchievementStatus(int id) => WaitNotifications.TryGetValue(id, out var status) ? status : -1;
    public static bool CheckAchievementCanGetReward() => WaitNotifications.Count > 0;

    public static void UpdateAchievement()
    {
    }

    /// <summary>For the developer panel: one more event completes the achievement.</summary>
    public static void CopeAchievementDebug(int achiID, int debugType)
    {
        if (Runnings is null || !Runnings.TryGetValue(achiID, out var running))
            return;
        for (var i = 0; i < running.Data.Count; i++)
        {
            // A target of 50 sets Counts to 49. A target of 1 is skipped because one event is
            // enough already, and conditions that are met stay untouched.
            if (running.Data[i].Status == 0 && Achievements.GetCondiMaxNum(achiID, i) is > 1 and var all)
                running.Data[i].Counts = all - 1;
        }
    }
}
