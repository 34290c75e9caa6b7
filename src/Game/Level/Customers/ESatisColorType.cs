/*
 * Names satisfaction colours; a value never set reads as ESCT_Invaild and not as a colour.
 */
namespace Tobrellan.Game;

public enum ESatisColorType
{
    ESCT_Invaild = 0,
    ESCT_Green = 1,
    ESCT_Red = 2,
    ESCT_Yellow = 3,
}
