namespace Tobrellan.Game;

public partial class Mask2Panel : WinBase
{
}
