namespace Tobrellan.Game;

public partial class AsyncLoadScene : Component
{
}
