namespace Tobrellan.Game;

public partial class BackstageUpdateDialog : WinBase
{
}
