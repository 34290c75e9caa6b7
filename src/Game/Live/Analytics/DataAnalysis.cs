/*
 * Holds the senders, the shared pairs and the counters that the reporting methods of this class
 * build on. A reporting method names an event and its pairs, and a sender passes them to
 * AnalyticsSink for one or more receivers. Send fits the values to the types analytics knows,
 * while the social receiver gets them as given and the first attribution service gets texts. The
 * shop's source and name, the fail counters and the list of props are plain static state that
 * callers set and clear; three other values are kept in Prefs.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What the makers learn about how the game is played: one operation for each thing worth telling.</summary>
public static partial class DataAnalysis
{
    const string Nameless = "NONE";

    public static List<int> UsePropsBeforGame = [];
    public static int FailTimes;
    public static int FailTriggerCount;
    public static EShopEnterSource shopEnterSource;
    public static string mShopName = "";

    // Once for each installation
    public static int RewardedVideoTimes { get => Prefs.Int(nameof(RewardedVideoTimes)); set => Prefs.Set(nameof(RewardedVideoTimes), value); }
    /// <summary>
    /// Kept as 1 or 0 under the property's own name, so renaming the property loses the stored
    /// value. Anything but 1 reads as false.
    /// </summary>
    public static bool DidUseLollipop { get => Prefs.Int(nameof(DidUseLollipop)) == 1; set => Prefs.Set(nameof(DidUseLollipop), value ? 1 : 0); }
    public static bool DidUseInstantPan { get => Prefs.Int(nameof(DidUseInstantPan)) == 1; set => Prefs.Set(nameof(DidUseInstantPan), value ? 1 : 0); }

    /// <summary>
    /// Keeps the caller's list itself, not a copy, so later changes to that list show here.
    /// </summary>
    public static void SetUsePropsBeforGame(List<int> list) => UsePropsBeforGame = list;
    public static void AddOneFailTimes() => FailTimes++;
    public static void AddFailTriggerCount() => FailTriggerCount++;
    public static void ClearFailTimes() => FailTimes = FailTriggerCount = 0;
    public static void SetShopEnterSource(EShopEnterSource source) => shopEnterSource = source;
    public static void ReSetShopParam() => (mShopName, shopEnterSource) = ("", EShopEnterSource.None);

    // Values that many events carry
    static (string, object?) Diamonds => ("userDiamond", PlayerRuntimeData.PlayerDiamons());
    static (string, object?) Hearts => ("userHeart", PlayerRuntimeData.PlayerEnergy());
    static (string, object?) Coins => ("userCoin", PlayerRuntimeData.PlayerGolds());
    static (string, object?) Tickets => ("userTicket", PlayerRuntimeData.PlayerTickets());
    static (string, object?) Scene => ("sceneName", Scenes.Active.Name);
    /// <summary>
    /// The game version of a live Global wins if it is not empty; otherwise the app's version is
    /// told.
    /// </summary>
    static (string, object?) DataVersion => ("dataVersion", Global.Instance.Live()?.GetGameVersion() is { Length: > 0 } version ? version : Platform.AppVersion);

    /// <summary>
    /// For ForTime, an infinite KeepGoalTime gives int.MinValue, since infinity has no int value,
    /// and 12.9 is cut to 12. Kinds that are not listed give 0 for both numbers.
    /// </summary>
    public static void GetGoals(out string goalType, out int goal, out int goalReached)
    {
        // goals can be null here, yet each listed kind reads it. A level with goals must therefore
        // be loaded, unless the kind is Undefined or unlisted; otherwise this throws.
        var (kind, goals) = (GameModeBase.LevelGoal, GameModeBase.LevelInfo?.goals);
        // The name comes from casting the kind's number to EGoalType, so the two enums must stay
        // numbered alike. A number without a member there comes out as digits.
        goalType = kind == GoalType.Undefined ? "None" : ((EGoalType)kind).ToString();
        (goal, goalReached) = kind switch
        {
            GoalType.ForGolds => (goals!.gold, PlayerLevelData.GetGameSceneTotalGolds()),
            GoalType.ForLikes => (goals!.likes, PlayerLevelData.CurGoodCount),
            GoalType.ForDishes => (goals!.dishes, PlayerLevelData.CurProductCount),
            GoalType.ForComboGolds => (goals!.combo, PlayerLevelData.GetGameSceneComboGolds()),
            GoalType.ForTime => (goals!.time, float.IsPositiveInfinity(PlayerLevelData.KeepGoalTime) ? int.MinValue : (int)PlayerLevelData.KeepGoalTime),
            GoalType.ForRainbowHeart => (goals!.rainbowHeart, PlayerLevelData.CurRainbowHeartCount),
            _ => (0, 0),
        };
    }

    public static string GetCurrentDeviceLevel(int regionId)
    {
        // Levels are looked up by the last two digits of each id: 1203 asks for 3. Levels 1, 3 and
        // 2 come out as "1,3,2", in the order of the ids.
        CDManager.Data<MachineInfoTable>().GetDeviceIDsByShop(regionId, out var devices);
        return MergeIntValue(devices.ConvertAll(id => PlayerRuntimeData.PlayerDeviceLevel(regionId, id % 100)));
    }

    public static string GetCurrentIngredientLevel(int regionId)
    {
        CDManager.Data<IngredientInfoTable>().GetIngredientIDsByShop(regionId, out var foods);
        return MergeIntValue(foods.ConvertAll(id => PlayerRuntimeData.PlayerIngredientLevel(regionId, id % 100)));
    }

    public static string MergeIntValue(List<int> list) => list.Count == 0 ? "None" : string.Join(',', list);

    static string NameOrNone(string? name) => string.IsNullOrEmpty(name) ? Nameless : name;

    // The ways out

    public static void FBLogEvent(DAEventData record) => AnalyticsSink.Take(Receiver.Social, record.EventName, record.Pairs);

    /// <summary>
    /// Each value becomes text here, and a null becomes an empty one.
    /// </summary>
    public static void AppsflyerLogEvent(DAEventData record) =>
        AnalyticsSink.Take(Receiver.FirstAttribution, record.EventName, [.. record.Params.Select(pair => (pair.Key, (object?)$"{pair.Value}"))]);

    public static void SingularLogEvent(DAEventData record) => SingularManager.Instance.LogEvent(record);

    public static void DdnaLogMessageForTest(DAEventData record) =>
        Log.Info($"<color=#ff0000>{record.EventName}-{string.Concat(record.Params.Select(pair => $"{pair.Key}-{pair.Value}-"))}</color>");

    static void Milestone(string name) => AnalyticsSink.Take(Receiver.FirstAttribution, name);

    /// <summary>The analytics service knows texts, whole numbers and doubles.</summary>
    static void Send(string name, params (string Key, object? Value)[] values) =>
        AnalyticsSink.Take(Receiver.Analytics, name, [.. values.Select(value => (value.Key, Typed(value.Value)))]);

    /// <summary>
    /// A float is widened, so 0.1f arrives as about 0.1000000015, and a flag becomes "True" or
    /// "False". Whatever is not listed, null included, passes unchanged.
    /// </summary>
    static object? Typed(object? value) => value switch
    {
        bool flag => flag.ToString(),
        float number => (double)number,
        _ => value,
    };

    static void SendWithSocial(string name, params (string, object?)[] values)
    {
        Send(name, values);
        FBLogEvent(new(name, values));
    }

    /// <summary>
    /// Reaches analytics, the social receiver and the first attribution service. The second
    /// attribution service is not among them; it is reached through SingularLogEvent.
    /// </summary>
    static void SendToAll(string name, params (string, object?)[] values)
    {
        var record = new DAEventData(name, values);
        Send(name, values);
        FBLogEvent(record);
        AppsflyerLogEvent(record);
    }

    static void SendAndShow(string name, params (string, object?)[] values)
    {
        Send(name, values);
        DdnaLogMessageForTest(new(name, values));
    }

    static void LogAndSend(string name, params (string Key, object? Value)[] values)
    {
        Log.Info($"{name}: {string.Join(", ", values.Select(value => $"{value.Key} {value.Value}"))}");
        Send(name, values);
    }
}
