namespace Tobrellan.Game;

public partial class MsgCenter : MonoBase
{
}
