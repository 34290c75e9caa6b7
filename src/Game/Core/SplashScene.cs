namespace Tobrellan.Game;

public partial class SplashScene : Component
{
}
