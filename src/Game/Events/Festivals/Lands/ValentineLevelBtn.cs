/*
 * Picks the bubble's side per level: level 6 has 6, left.
 */
namespace Tobrellan.Game;

public sealed class ValentineLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "333326341144433333332314444341";
}
