/*
 * Gives GetGoals its goal names by number, so order matters.
 */
namespace Tobrellan.Game;

public enum EGoalType
{
    Invalid,
    MISSION_MONEY,
    MISSION_LIKE,
    MISSION_DISH,
    MISSION_COMBO,
    MISSION_TIME,
    MISSION_RAINBOWHEART,
}
