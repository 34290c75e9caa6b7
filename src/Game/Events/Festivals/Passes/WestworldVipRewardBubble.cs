/*
 * Reuses the map pass's reward bubble unchanged, under a type of its own.
 */
namespace Tobrellan.Game;

public sealed class WestworldVipRewardBubble : ActivityMapVipRewardBubble;
