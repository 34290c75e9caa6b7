namespace Tobrellan.Game;

public partial class ScrollList : Component
{
}
