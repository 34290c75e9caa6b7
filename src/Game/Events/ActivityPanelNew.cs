/*
 * A window whose RefreshInfo leaves it as it is.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityPanelNew : WinBase
{
    public void RefreshInfo() { }
}
