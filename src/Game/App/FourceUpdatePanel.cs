namespace Tobrellan.Game;

public partial class FourceUpdatePanel : WinBase
{
}
