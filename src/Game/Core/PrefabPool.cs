namespace Tobrellan.Game;

public partial class PrefabPool
{
}
