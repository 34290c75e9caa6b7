/*
 * Keeps the challenge levels in the indexes of ShopLevelTable, stamped as LT_Challenge, and adds
 * the questions about checkpoints.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class RestaurantChallengeLevelInfoTable() : ShopLevelTable(LevelType.LT_Challenge)
{
    public List<LevelInfo> RestaurantChallengeLevelInfo { get => Rows; set => Rows = value; }

    public bool IsCheckPoint(int levelId) => Get(LevelInfos, levelId, level => level.checkPoint, false);
    /// <summary>
    /// -1 for an unknown id; a level that is no checkpoint gives whatever its row holds.
    /// </summary>
    public int GetCheckPointRewardsId(int levelId) => Get(LevelInfos, levelId, level => level.checkPointReward, -1);
}
