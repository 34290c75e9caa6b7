namespace Tobrellan.Game;

public partial class EmptyClicker : Graphic
{
}
