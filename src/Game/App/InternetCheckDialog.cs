namespace Tobrellan.Game;

public partial class InternetCheckDialog : WinBase
{
}
