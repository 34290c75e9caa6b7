/*
 * Sets targets for a rainbow-heart goal: the control point gives the number of orders, which is
 * multiplied by density for the dishes, so both must be set before TargetDishNum.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForGoalRainbowHeart : LevelController
{
    public LevelControllerForGoalRainbowHeart(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: true);
        TargetSpawn = CalculateSpawn(ControlPoint, positive: false);
        TargetOrderNum = CalculateOrderNumForRainbowHeart(ControlPoint);
        TargetDishNum = Round(TargetDensity * TargetOrderNum);
        OrderByCustomers();
    }
}
