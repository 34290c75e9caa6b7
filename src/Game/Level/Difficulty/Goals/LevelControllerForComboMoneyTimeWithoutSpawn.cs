/*
 * Sets targets for combo money under a timer, where spawn follows from the time and the number of
 * orders.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForComboMoneyTimeWithoutSpawn : LevelController
{
    public LevelControllerForComboMoneyTimeWithoutSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTips(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        OrderByComboMoney();
        // TargetOrderNum is not assigned here, so the count must precede its use below.
        CountOrders();
        TargetSpawn = CalculateMaxSpawn(LevelInfo.limits.timer, TargetOrderNum);
    }
}
