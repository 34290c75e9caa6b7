namespace Tobrellan.Game;

public sealed class ValentineLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "222222221111112222222211111142";
}
