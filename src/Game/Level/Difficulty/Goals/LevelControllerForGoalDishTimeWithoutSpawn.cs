/*
 * Sets targets for a dish goal under a timer by a chain that must keep its order: dishes divided
 * by density give orders, and orders with the timer give spawn, which the control point does not
 * touch directly.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForGoalDishTimeWithoutSpawn : LevelController
{
    public LevelControllerForGoalDishTimeWithoutSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(ControlPoint);   // the only one whose tips grow with the difficulty
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        TargetDishNum = CalculateGoalForDishes(ControlPoint);
        TargetOrderNum = Round(TargetDishNum / TargetDensity);
        TargetSpawn = CalculateMaxSpawn(LevelInfo.limits.timer, TargetOrderNum);
        OrderByDishes();
    }
}
