/*
 * Packs restaurant, main level and sub-level into one decimal number and cuts them out again by
 * division and remainder.
 */
namespace Tobrellan.Game.ConfigureTable;

// An id reads 1 RRR MMM S: restaurant, main level, sub-level.
public sealed partial class LevelInfoTable
{
    public int MakeLevelID(int IntRestaurant, int IntMainLevel, int IntLv, ERefreshType AType = ERefreshType.ERT_INVALID)
    {
        var main = TableMask + (IntRestaurant * RestaurantMask) + (IntMainLevel * MainLevelMask);
        // Tested before the refresh type, so event restaurants ignore both IntLv and AType.
        if (IntRestaurant >= firstEventRestaurant)
            return main + ActivityLevelSubLevel;
        return AType switch
        {
            >= ERefreshType.ERT_Fruit => 100000000 + (IntRestaurant * 100000) + (IntMainLevel * 100) + 10 + (int)AType,
            ERefreshType.ERT_NORMAL => main + 3,
            _ => main + IntLv,
        };
    }

    public static int GetLevelSubID(int LevelTableID) => LevelTableID % 10;
    public static int GetLv(int ID) => ID % 10;
    public static int GetMainLevel(int ID) => ID / MainLevelMask % 1000;
    public static int GetRestaurant(int ID) => ID / RestaurantMask % 1000;
}
