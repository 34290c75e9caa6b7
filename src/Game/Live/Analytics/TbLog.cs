/*
 * Joins the values of an expense or a purchase with dashes into one line and gives it to the
 * message client; if that is not live, the line is dropped.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What was spent and bought, a line each, for the older event server.</summary>
public static class TbLog
{
    public static void LogCost(VirtualCurrency exType, EExpendTargetType tarType, int exID, int tarID, int exCount, int tarCount)
    {
        // Outside a game scene, or with ShopType 0, level is null, and region, level and stars all
        // go as 0.
        var level = Scenes.Active.Name.Contains("GameScene", StringComparison.Ordinal) && GameModeBase.ShopType != 0 ? GameModeBase.LevelInfo : null;
        Record((int)exType, exID, exCount, (int)tarType, tarID, tarCount, PlayerRuntimeData.PlayerSelectedWorld, level?.region ?? 0, level?.lvl ?? 0, StarsOf(level));
    }

    public static void LogRecharge(double rechargeValue, string rType, int status) => Record(rechargeValue, rType, status);

    static int StarsOf(LevelInfo? level) => level is null ? 0 : PlayerRuntimeData.PlayerLevelInfo(level.lvl) - 1;

    /// <summary>
    /// The later Prepend lands first, so a line reads time, player id, then the values in order.
    /// </summary>
    static void Record(params object[] values) =>
        Global.MsgClient.Live()?.RecordLog(string.Join('-', values.Prepend(PlayerRuntimeData.PlayerGameID()).Prepend(Clock.DeviceUtc)));
}
