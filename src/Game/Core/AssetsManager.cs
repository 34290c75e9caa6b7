namespace Tobrellan.Game;

public partial class AssetsManager : Singleton<AssetsManager>
{
}
