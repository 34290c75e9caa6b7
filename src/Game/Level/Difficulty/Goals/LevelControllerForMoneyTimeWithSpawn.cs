/*
 * Sets targets for money under a timer, where time and orders bound the spawn and the control
 * point sets it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForMoneyTimeWithSpawn : LevelController
{
    public LevelControllerForMoneyTimeWithSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTips(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        OrderByMoney();
        // Must precede the spawn, which reads TargetOrderNum.
        CountOrders();
        TargetSpawn = CalculateSpawnWithMax(ControlPoint, CalculateMaxSpawn(LevelInfo.limits.timer, TargetOrderNum));
    }
}
