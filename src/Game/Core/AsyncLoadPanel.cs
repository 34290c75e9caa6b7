namespace Tobrellan.Game;

public partial class AsyncLoadPanel : WinBase
{
}
