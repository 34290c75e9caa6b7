/*
 * Sets the targets of a timed rainbow-heart level with an arrival range, then has its orders made.
 * Each step reads the one before: spawn gives the order count, order count times density the dish
 * count, and both the orders.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForRainbowHeartTimeWithSpawn : LevelController
{
    public LevelControllerForRainbowHeartTimeWithSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: true);
        TargetSpawn = CalculateSpawnWithMax(ControlPoint, CalculateMaxSpawn(LevelInfo.limits.timer, LevelInfo.goals.rainbowHeart));
        TargetOrderNum = CalculateOrderNumWithSpawn(LevelInfo.limits.timer, TargetSpawn);
        TargetDishNum = Round(TargetDensity * TargetOrderNum);
        OrderByCustomers();
    }
}
