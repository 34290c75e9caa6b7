/*
 * Stopping here means destroying the component's own object, so the handle cannot be used again
 * after StopAnim.
 */
namespace Tobrellan.Game;

[Pending]
public partial class NewDeviceAnimHandle : Component
{
    public void StartNewDeviceAnim(SceneObject Root, float scale, float duration) { }
    public void StopAnim() => Object.Destroy();
}
