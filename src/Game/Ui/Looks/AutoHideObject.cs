namespace Tobrellan.Game;

public partial class AutoHideObject : Component
{
}
