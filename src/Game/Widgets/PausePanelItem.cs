namespace Tobrellan.Game;

[Pending]
public partial class PausePanelItem : Component
{
    public void RefreshInfo() { }
    public void PausePropQuickBuyRefresh() { }
}
