namespace Tobrellan.Game;

public sealed class ValentineLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "122222221111111222222221111133";
}
