namespace Tobrellan.Game;

[Pending]
public partial class HiddenTopUI : Component
{
    public void PanelNameToHidde2(string PanelName) { }
}
