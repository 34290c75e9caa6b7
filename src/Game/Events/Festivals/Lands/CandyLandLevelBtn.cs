/*
 * Picks the bubble's side per level: level 4 has 5, right.
 */
namespace Tobrellan.Game;

public sealed class CandyLandLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "343522221554443333332231111443333333111444422";
}
