/*
 * Sets tips, density and spawn straight from the control point, with tips taking its complement
 * (0.2 becomes 0.8), then orders by combo money.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public class LevelControllerForComboMoney : LevelController
{
    public LevelControllerForComboMoney(LevelInfo levelInfo, float controlPoint, bool isSimple) : base(levelInfo, controlPoint, isSimple)
    {
        TargetTipsRate = CalculateTips(1 - ControlPoint);
        TargetDensity = CalculateDensity(ControlPoint, positive: false);
        TargetSpawn = CalculateSpawn(ControlPoint, positive: true);
        OrderByComboMoney();
    }
}
