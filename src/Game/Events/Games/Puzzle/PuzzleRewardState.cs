/*
 * Gives three reward states the values 0 to 2, with none as default.
 */
namespace Tobrellan.Game.Anniversary2nd;

public enum PuzzleRewardState
{
    none,
    canReward,
    noReward,
}
