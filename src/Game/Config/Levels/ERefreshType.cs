/*
 * Chooses the id form in LevelInfoTable.MakeLevelID; values from ERT_Fruit up share one.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum ERefreshType
{
    ERT_INVALID = 0,
    ERT_NORMAL = 1,
    ERT_Fruit = 2,
    ERT_Drink = 3,
    ERT_ACTIVITYNUM = 4,
}
