namespace Tobrellan.Game;

public partial class MaskPanel : WinBase
{
}
