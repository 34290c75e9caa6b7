namespace Tobrellan.Game;

public partial class ABPackageManager : Component
{
}
