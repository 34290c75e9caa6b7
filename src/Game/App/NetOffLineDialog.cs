namespace Tobrellan.Game;

public partial class NetOffLineDialog : WinBase
{
}
