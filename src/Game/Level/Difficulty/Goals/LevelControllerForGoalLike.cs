/*
 * Sets targets for a like goal: orders come from the goal and dishes follow from them, so 20
 * orders at density 1.5 make 30 dishes. Density and orders must come first.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForGoalLike : LevelController
{
    public LevelControllerForGoalLike(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTipsWithControlPoint(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: true);
        TargetSpawn = CalculateSpawn(ControlPoint, positive: false);
        TargetOrderNum = CalculateGoalForLikes(ControlPoint);
        TargetDishNum = Round(TargetDensity * TargetOrderNum);
        OrderByCustomers();
    }
}
