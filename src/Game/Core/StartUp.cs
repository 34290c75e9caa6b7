namespace Tobrellan.Game;

public partial class StartUp : Component
{
}
