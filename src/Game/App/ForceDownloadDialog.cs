namespace Tobrellan.Game;

public partial class ForceDownloadDialog : WinBase
{
}
