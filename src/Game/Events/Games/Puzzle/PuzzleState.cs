/*
 * Gives three states the values 0 to 2, with puzzleLock as default.
 */
namespace Tobrellan.Game.Anniversary2nd;

public enum PuzzleState
{
    puzzleLock,
    toBeUnlocked,
    unLocked,
}
