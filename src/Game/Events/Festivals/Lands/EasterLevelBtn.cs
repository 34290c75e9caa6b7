namespace Tobrellan.Game;

public sealed class EasterLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "222352222111111322222222111663133352222111451";
}
