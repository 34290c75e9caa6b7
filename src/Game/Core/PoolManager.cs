namespace Tobrellan.Game;

public partial class PoolManager : MonoSingleton<PoolManager>
{
}
