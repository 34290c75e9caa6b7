/*
 * Reports how a level starts, fails, goes on, is left or is won. Each Record method gives Mission
 * an event name, the last receiver and the wanted keys in order. Mission takes their values from
 * MissionBlock and sends them to analytics, then to the social network, then to the first
 * attribution service, stopping after the last one asked for. Its result tells whether a level was
 * loaded; after a failure or a win, the further steps depend on it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The life of a level. All its events choose from one block of values; they differ in keys, order and receivers.
public static partial class DataAnalysis
{
    const int MilestoneLevel = 10020201;

    /// <summary>
    /// These lists are split at single spaces and looked up in the block. A misspelt key or a
    /// double space makes the lookup throw when the event is sent.
    /// </summary>
    const string Which = "cityID missionID missionUID missionName isReplayMission";
    const string Kitchen = "missionBoosts regionMachineLevels regionFoodLevels";
    const string Earned = "missionDishCoins missionComboCoins missionTipsCoins missionTotalCoins";
    const string Player = "isGrindMission difficultyPoint dataVersion userDiamond userHeart userCoin userTicket";

    public static void RecordMissionStarted() =>
        Mission("missionStarted", Receiver.FirstAttribution, $"{Which} missionGoalType missionGoal {Kitchen} {Player} missionEvent platform");

    public static void RecordMissionFailedTrigger(string failReason) => Mission("missionFailTriggered", Receiver.Analytics,
        $"{Which} missionGoalReached missionGoal {Kitchen} missionFailTriggeredCount missionFailReason {Earned} {Player} missionEvent platform", failReason);

    /// <summary>
    /// The only one of these events that sends isTutorial; for the others the block holds it
    /// unused.
    /// </summary>
    public static void RecordMissionFailedContinue(string failReason, bool isTutorial) => Mission("missionFailContinued", Receiver.Analytics,
        $"{Which} missionGoalType missionGoalReached missionGoal {Kitchen} missionFailTriggeredCount missionFailReason {Earned} {Player} isTutorial missionEvent platform",
        failReason, isTutorial);

    /// <summary>
    /// Goes to analytics and the social network, but not to attribution.
    /// </summary>
    public static void RecordMissionAbandoned() => Mission("missionAbandoned", Receiver.Social,
        $"{Which} missionGoalType missionGoalReached missionGoal {Kitchen} {Earned} {Player} missionEvent platform");

    public static void RecordMissionFailed(string failReason)
    {
        var keys = $"{Which} missionGoalType missionGoal missionGoalReached {Kitchen} missionFailReason {Earned} {Player} missionEvent platform";
        // Remote settings are fetched again only if the failure belonged to a loaded level.
        if (Mission("missionFailed", Receiver.FirstAttribution, keys, failReason))
            RemoteConfigManager.Instance.FetchConfigs();
    }

    public static void RecordMissionCompleted()
    {
        var keys = $"{Which} missionGoalType missionGoal missionGoalReached {Kitchen} {Earned} {Player} missionEvent cardCredits missionCardCredits platform";
        if (!Mission("missionCompleted", Receiver.FirstAttribution, keys))
            return;
        RemoteConfigManager.Instance.FetchConfigs();
        // This one level sends the milestone besides the event below, which goes out for each
        // level completed.
        if (GameModeBase.CurLevelTableID == MilestoneLevel)
            Milestone("af_mission_20_1_completed");
        SingularLogEvent(new("sng_level_achieved", ("sng_attr_level", GameModeBase.CurLevelTableID)));
    }

    /// <summary>Sends to all receivers up to the last one. False when no level is loaded.</summary>
    static bool Mission(string name, Receiver last, string keys, string failReason = "", bool isTutorial = false)
    {
        if (GameModeBase.LevelInfo is not { } level)
        {
            Log.Error("A level is reported that nobody plays");
            return false;
        }
        // Built once, so all receivers get the same values for the event.
        var block = MissionBlock(level, failReason, isTutorial);
        (string Key, object? Value)[] values = [.. keys.Split(' ').Select(key => (key, block[key]))];
        // Analytics gets isGrindMission as text, with a capital only in missionStarted. The
        // reports tell these spellings apart, so keep both.
        var notGrind = name == "missionStarted" ? "False" : "false";
        Send(name, [.. values.Select(value => value.Key == "isGrindMission" ? (value.Key, notGrind) : value)]);
        if (last == Receiver.Analytics)
            return true;

        // Made from the untouched values: here isGrindMission is still a boolean, and
        // clientVersion comes in front. An event for analytics alone never gets this far.
        var record = new DAEventData(name, values);
        FBLogEvent(record);
        if (last == Receiver.FirstAttribution)
            AppsflyerLogEvent(record);
        return true;
    }

    /// <summary>
    /// Works out all values, whichever of them the event will pick. The id goes in twice, as text
    /// under missionID and as it is under missionUID, and isReplayMission becomes true from a
    /// FailTimes of 2.
    /// </summary>
    static Dictionary<string, object?> MissionBlock(LevelInfo level, string failReason, bool isTutorial)
    {
        GetGoals(out var goalType, out var goal, out var goalReached);
        (string, object?)[] block =
        [
            ("cityID", level.cityId), ("missionID", $"{level.id}"), ("missionUID", level.id), ("missionName", $"{level.id}"),
            ("isReplayMission", FailTimes > 1), ("missionEvent", $"{level.levelType}"), ("isGrindMission", false), ("isTutorial", isTutorial),
            ("missionGoalType", goalType), ("missionGoal", goal), ("missionGoalReached", goalReached),
            ("missionBoosts", MergeIntValue(UsePropsBeforGame)),
            ("regionMachineLevels", GetCurrentDeviceLevel(level.region)), ("regionFoodLevels", GetCurrentIngredientLevel(level.region)),
            ("missionFailTriggeredCount", FailTriggerCount), ("missionFailReason", failReason),
            ("missionDishCoins", PlayerLevelData.CurEarnGolds), ("missionComboCoins", PlayerLevelData.CurComboGolds),
            ("missionTipsCoins", PlayerLevelData.CurTip), ("missionTotalCoins", PlayerLevelData.GetGameSceneTotalGolds()),
            ("difficultyPoint", DynamicBalancing.DynamicDifficulty.Instance.ControlPoint),
            ("cardCredits", PropManager.GetPropCount(ActivityFlipCardDataMgr.CoinId)), ("missionCardCredits", ActivityFlipCardDataMgr.Instance.LevelIngot),
            ("platform", Platform.SystemVersion), DataVersion, Diamonds, Hearts, Coins, Tickets,
        ];
        // Throws on a key that occurs twice, so a new value needs a name not yet in the block. The
        // last five entries bring their keys with them.
        return block.ToDictionary();
    }
}
