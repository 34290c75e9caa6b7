namespace Tobrellan.Game;

public partial class ScrollEvent : ScrollBox
{
}
