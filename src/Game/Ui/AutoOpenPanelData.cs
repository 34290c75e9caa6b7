namespace Tobrellan.Game;

public partial class AutoOpenPanelData
{
}
