namespace Tobrellan.Game;

public partial class WinBase : Component
{
}
