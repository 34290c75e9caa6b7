/*
 * BottleMachine steps through these in order, and its CleanAll returns to None.
 */
namespace Tobrellan.Game;

public enum BottleAniStateType
{
    None,
    Opening,
    Pouring,
}
