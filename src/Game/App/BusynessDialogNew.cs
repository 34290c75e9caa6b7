namespace Tobrellan.Game;

public partial class BusynessDialogNew : WinBase
{
}
