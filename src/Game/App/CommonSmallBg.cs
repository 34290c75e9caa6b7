namespace Tobrellan.Game;

public partial class CommonSmallBg : Component
{
}
