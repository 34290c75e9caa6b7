namespace Tobrellan.Game;

public partial class ChangePanelBg
{
}
