namespace Tobrellan.Game;

public partial class UpdateNewVersionPanel : WinBase
{
}
