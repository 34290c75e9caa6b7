/*
 * Declares the calls around a skin change; the end callback may be null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ReplaceSkinAnimHandle : Component
{
    public void PlayReplaceSkinAnim(SceneObject yatchItem) { }
    public void SetEndCallback(Action? cb) { }
    public void OnAnimationEnd() { }
}
