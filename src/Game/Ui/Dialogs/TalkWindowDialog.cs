namespace Tobrellan.Game;

public partial class TalkWindowDialog : WinBase
{
}
