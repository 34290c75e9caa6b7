namespace Tobrellan.Game;

public sealed class CandyLandLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "223522221114443333333331116244433333111144451";
}
