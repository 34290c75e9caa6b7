/*
 * Tells normal, hidden and two locked states apart by fixed numbers.
 */
namespace Tobrellan.Game;

public enum EUnOpenState
{
    Normal = 0,
    Hide = 1,
    FuncLock = 2,
    LevelLock = 3,
}
