namespace Tobrellan.Game;

public sealed class WestworldLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "111133332222211144444222222222221156113331444";
}
