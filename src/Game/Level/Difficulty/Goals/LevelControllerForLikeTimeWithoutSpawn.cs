/*
 * Sets targets for a like goal under a timer: the goal gives the orders, and these give both the
 * dishes, through density, and the spawn, through the time limit.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForLikeTimeWithoutSpawn : LevelController
{
    public LevelControllerForLikeTimeWithoutSpawn(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: true);
        TargetOrderNum = CalculateGoalForLikes(ControlPoint);
        TargetDishNum = Round(TargetDensity * TargetOrderNum);
        TargetSpawn = CalculateMaxSpawn(LevelInfo.limits.timer, TargetOrderNum);
        OrderByCustomers();
    }
}
