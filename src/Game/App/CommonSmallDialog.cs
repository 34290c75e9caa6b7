namespace Tobrellan.Game;

public partial class CommonSmallDialog : WinBase
{
}
