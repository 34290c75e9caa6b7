namespace Tobrellan.Game;

public partial class MainThreadDispatcher : Component
{
}
