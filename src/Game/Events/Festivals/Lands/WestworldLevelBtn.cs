/*
 * Picks the bubble's side per level: level 1 has 1, above right.
 */
namespace Tobrellan.Game;

public sealed class WestworldLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "144433332222211154443333334423321116444451413";
}
