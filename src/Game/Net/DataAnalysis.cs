/*
 * Takes reports on play, from spending to scene changes. Here only RecordLogMessage has an effect,
 * passing its text to the log; the other methods have empty bodies and drop their arguments.
 */
namespace Tobrellan.Game;

/// <summary>What the makers learn about how the game is played.</summary>
[Pending]
public static partial class DataAnalysis
{
    public static void RecordLogMessage(string logMessage) => Log.Info(logMessage);
    public static void RecordGameGuide(int id) { }
    public static void RecordGameGuideBufflevelup(int cityIndex, int shop, string kind, int id, int oldLevel, int newLevel) { }
    public static void RecordJoinActivity(int activityID) { }
    /// <summary>
    /// City gold is reported with its city; yacht gold has its own method, without one.
    /// </summary>
    public static void RecordUseGolds(int cityIndex, EExpendTargetType target, int amount) { }
    public static void RecordUseYachtGolds(EExpendTargetType target, int amount) { }
    public static void RecordVirtualCurrencyRewarded(VirtualCurrency currency, int amount) { }
    public static void RecordVirtualCurrencySpent(VirtualCurrency currency, EExpendTargetType target, int amount) { }
    public static void RecordGameInit(string step) { }
    public static void RecordSceneEntered(double seconds) { }
    public static void RecordUIInteraction(string location, string scene, string panel, string action) { }
}
