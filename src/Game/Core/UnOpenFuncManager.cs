namespace Tobrellan.Game;

public partial class UnOpenFuncManager : Singleton<UnOpenFuncManager>
{
}
