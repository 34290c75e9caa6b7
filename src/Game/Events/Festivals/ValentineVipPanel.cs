/*
 * Accepts a close action and a tutorial call as a window; neither has an effect.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ValentineVipPanel : WinBase
{
    public void SetCloseAction(Action? cb) { }
    public void ShowTutorialAni() { }
}
