namespace Tobrellan.Game;

public partial class ManagerBase : MonoBase
{
}
