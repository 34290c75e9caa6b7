/*
 * Sets the targets of a level whose goal is a time, then has its orders made. A higher control
 * point shortens the spawn interval, so more orders fit into the goal's time and more dishes
 * follow.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForTime : LevelController
{
    public LevelControllerForTime(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: true);
        TargetSpawn = CalculateSpawn(ControlPoint, positive: false);
        TargetOrderNum = CalculateOrderNumWithSpawn(LevelInfo.goals.time, TargetSpawn);
        TargetDishNum = Round(TargetDensity * TargetOrderNum);
        OrderByDishes();
    }
}
