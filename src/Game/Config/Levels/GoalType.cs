/*
 * Names the single goal that LevelInfo.Goal derives from a level's Goals.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum GoalType
{
    Undefined = 0,
    ForGolds = 1,
    ForLikes = 2,
    ForDishes = 3,
    ForComboGolds = 4,
    ForTime = 5,
    ForRainbowHeart = 6,
}
