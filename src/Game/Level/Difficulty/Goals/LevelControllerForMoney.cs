/*
 * Sets tips, density and spawn from the control point alone, without an order count, and then
 * orders by money.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForMoney : LevelController
{
    public LevelControllerForMoney(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        TargetSpawn = CalculateSpawn(ControlPoint, positive: true);
        OrderByMoney();
    }
}
