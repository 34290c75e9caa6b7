/*
 * Sets targets for money under a timer; spawn comes from time and orders alone.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForMoneyTimeWithoutSpawn : LevelController
{
    public LevelControllerForMoneyTimeWithoutSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTips(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        OrderByMoney();
        // Must stay ahead of the spawn, since this constructor does not assign TargetOrderNum
        // itself.
        CountOrders();
        TargetSpawn = CalculateMaxSpawn(LevelInfo.limits.timer, TargetOrderNum);
    }
}
