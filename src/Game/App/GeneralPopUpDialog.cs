namespace Tobrellan.Game;

public partial class GeneralPopUpDialog : WinBase
{
}
