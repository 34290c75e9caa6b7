/*
 * Sets targets for a dish goal under a timer, working from spawn to orders to dishes, so each step
 * needs the one before.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForGoalDishTimeWithSpawn : LevelController
{
    public LevelControllerForGoalDishTimeWithSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        // Rounded up so that the orders cover the goal: 25 dishes at density 2 need 13.
        TargetSpawn = CalculateSpawnWithMax(ControlPoint, CalculateMaxSpawn(LevelInfo.limits.timer, (int)MathF.Ceiling(LevelInfo.goals.dishes / TargetDensity)));
        TargetOrderNum = CalculateOrderNumWithSpawn(LevelInfo.limits.timer, TargetSpawn);
        TargetDishNum = Round(TargetDensity * TargetOrderNum);
        OrderByDishes();
    }
}
