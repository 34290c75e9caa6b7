namespace Tobrellan.Game;

public partial class ManualUpdateDialog : WinBase
{
}
