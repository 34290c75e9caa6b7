namespace Tobrellan.Game;

public sealed class WestworldLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "111133332222211144443333334422221116144332444";
}
