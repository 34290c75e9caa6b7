/*
 * Gives the shared reward bubble its own type, with nothing changed.
 */
namespace Tobrellan.Game;

public sealed class CandyLandVipRewardBubble : ActivityMapVipRewardBubble;
