namespace Tobrellan.Game;

public sealed class EasterLevelBtn : FestivalLevelBtn
{
    protected override string BubbleSides => "222352222111441222322222111646333352222111411";
}
