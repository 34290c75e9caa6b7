namespace Tobrellan.Game;

public partial class DownloadDialog : WinBase
{
}
