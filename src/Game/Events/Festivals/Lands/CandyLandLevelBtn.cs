namespace Tobrellan.Game;

public sealed class CandyLandLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "223522221114444222222222116233333333111111251";
}
