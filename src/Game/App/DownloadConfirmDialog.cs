namespace Tobrellan.Game;

public partial class DownloadConfirmDialog : WinBase
{
}
