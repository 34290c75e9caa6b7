/*
 * Sets targets for a dish goal: the control point gives the dishes, and dividing by density gives
 * the orders, so 30 dishes at density 2 make 15 orders. Density must therefore be set first.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForGoalDish : LevelController
{
    public LevelControllerForGoalDish(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: true);
        TargetSpawn = CalculateSpawn(ControlPoint, positive: false);
        TargetDishNum = CalculateGoalForDishes(ControlPoint);
        TargetOrderNum = Round(TargetDishNum / TargetDensity);
        OrderByDishes();
    }
}
