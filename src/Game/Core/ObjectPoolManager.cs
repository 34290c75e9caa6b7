namespace Tobrellan.Game;

public partial class ObjectPoolManager : Component
{
}
