/*
 * Picks the bubble's side per level: level 45 has 6, left.
 */
namespace Tobrellan.Game;

public sealed class EasterLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "333322231111443333322334111443333353234413426";
}
