namespace Tobrellan.Game;

public partial class CloseParent : Component
{
}
