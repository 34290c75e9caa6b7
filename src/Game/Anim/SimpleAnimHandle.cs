/*
 * Holds the icon and button of a simple animation. autoClose starts on, and icon, sprite and end
 * callback may each be null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SimpleAnimHandle : Component
{
    public Image? Icon;
    public Button? OkBtn;
    public bool autoClose = true;

    public void SetEndCallback(Action? cb, bool autoCloseAnim) { }
    public void SetIconSprite(Sprite? spr) { }
    public void OnAnimationEnd() { }
    public void ForceAnimationEnd() { }
}
