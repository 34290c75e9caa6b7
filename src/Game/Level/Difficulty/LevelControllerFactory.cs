/*
 * Picks the controller class from a level's goal, its time limit and its arrival range. The choice
 * rests on the record alone; control point and simple flag are only passed on. Controllers such as
 * LevelControllerForTime set their targets and make their orders while being constructed, so the
 * record must be complete before Create is called.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

public static class LevelControllerFactory
{
    /// <summary>The controller for the level's goal: with a time limit or without, with a range for arrivals or without.</summary>
    public static LevelController Create(LevelInfo levelInfo, float controlPoint, bool isSimple)
    {
        if (isSimple)
            Log.Info("This level is much easier than usual");
        var timed = levelInfo.HasTime();
        // Both bounds must be set: a spawn range of 0 to 4 counts as no range. An untimed level is
        // not ranged, whatever its bounds say.
        var ranged = timed && levelInfo.orders is { minSpawn: not 0, maxSpawn: not 0 };
        // The arms are tried from the top, and a ranged level is also timed, so the ranged arm
        // must stand before the timed one or it would not be reached. A time goal looks at neither
        // flag. Gold without a time limit falls to the last arm, together with any goal not named.
        return levelInfo.Goal switch
        {
            GoalType.ForDishes when ranged => new LevelControllerForGoalDishTimeWithSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForDishes when timed => new LevelControllerForGoalDishTimeWithoutSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForDishes => new LevelControllerForGoalDish(levelInfo, controlPoint, isSimple),
            GoalType.ForLikes when ranged => new LevelControllerForLikeTimeWithSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForLikes when timed => new LevelControllerForLikeTimeWithoutSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForLikes => new LevelControllerForGoalLike(levelInfo, controlPoint, isSimple),
            GoalType.ForGolds when ranged => new LevelControllerForMoneyTimeWithSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForGolds when timed => new LevelControllerForMoneyTimeWithoutSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForComboGolds when ranged => new LevelControllerForComboMoneyTimeWithSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForComboGolds when timed => new LevelControllerForComboMoneyTimeWithoutSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForComboGolds => new LevelControllerForComboMoney(levelInfo, controlPoint, isSimple),
            GoalType.ForTime => new LevelControllerForTime(levelInfo, controlPoint, isSimple),
            GoalType.ForRainbowHeart when ranged => new LevelControllerForRainbowHeartTimeWithSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForRainbowHeart when timed => new LevelControllerForRainbowHeartTimeWithoutSpawn(levelInfo, controlPoint, isSimple),
            GoalType.ForRainbowHeart => new LevelControllerForGoalRainbowHeart(levelInfo, controlPoint, isSimple),
            _ => new LevelControllerForMoney(levelInfo, controlPoint, isSimple),
        };
    }
}
