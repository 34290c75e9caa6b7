namespace Tobrellan.Game;

[Pending]
public partial class SimpleAnimHandle : Component
{
    public void SetEndCallback(Action? cb, bool autoCloseAnim) { }
}
