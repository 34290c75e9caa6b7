/*
 * Gives level goals fixed numbers, which jump from 3 to 9 and 11.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EAchiFinLevelType
{
    EAFLT_LevelTotal = 0,
    EAFLT_AllDiffTo = 1,
    EAFLT_LevelDiff = 2,
    EAFLT_UsableMap = 3,
    EAFLT_Passed = 9,
    EAFLT_EasyTo = 11,
    EAFLT_MiddleTo = 12,
    EAFLT_DiffTo = 13,
}
