namespace Tobrellan.Game;

[Pending]
public partial class SelectPanelItem : Component
{
    public static bool IsTutorial;

    public void UseProp() { }
    public void SelectPropQuickBuyRefresh() { }
}
