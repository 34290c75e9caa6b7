namespace Tobrellan.Game;

[Pending]
public partial class LanguagePanel : WinBase
{
}
