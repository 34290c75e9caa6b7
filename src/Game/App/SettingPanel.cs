/*
 * Declares the settings panel as a window whose RefreshLanguage changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SettingPanel : WinBase
{
    public void RefreshLanguage() { }
}
