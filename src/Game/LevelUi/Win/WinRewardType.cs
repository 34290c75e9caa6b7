/*
 * Numbers the prizes as GameWinPanel numbers its places, reward_1 to reward_5.
 */
namespace Tobrellan.Game;

public enum WinRewardType
{
    EWRT_Prop,
    EWRT_Diamond,
    EWRT_Gold,
    EWRT_Star,
    EWRT_KeyTickt,
    EWRT_Tokens,
    /// <summary>
    /// The same value as EWRT_Tokens: the highest kind, not one past it.
    /// </summary>
    EWRT_Count = 5,
}
