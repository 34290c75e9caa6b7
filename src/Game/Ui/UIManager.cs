namespace Tobrellan.Game;

[Pending]
public partial class UIManager : Component
{
    public static WinBase? OpenPanel(string panelName) => null;
    public static WinBase? GetPanelByName(string panelName) => null;
    public static T? GetPanelByName<T>(string panelName) where T : WinBase => GetPanelByName(panelName) as T;
}
