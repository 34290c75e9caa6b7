/*
 * Names the kinds of level that the tables stamp, as a number, into levelType.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum LevelType
{
    LT_Normal = 0,
    LT_Tournament = 1,
    LT_ActivityMap = 2,
    LT_Challenge = 3,
    LT_StockExchanege = 4,
}
