/*
 * Sets the length of the pass's reward bubble to 125.
 */
namespace Tobrellan.Game;

public sealed class ValentineRewardBubble : ActivityMapVipRewardBubble
{
    public override int length => 125;
}
