namespace Tobrellan.Game;

public partial class MenuPanel : WinBase
{
}
