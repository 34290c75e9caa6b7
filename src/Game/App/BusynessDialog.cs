namespace Tobrellan.Game;

public partial class BusynessDialog : WinBase
{
}
