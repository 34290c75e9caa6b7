/*
 * Holds a sprite renderer, which may be null, with lists that start empty.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DeviceIdleAnimHandle : Component
{
    public SceneSprite? AnimRender;
    public List<Vector3> AnimRenderOffsets = [];
    public List<SceneObject> UnlockGos = [];

    public void PlayIdleAnim() { }
    public void StopIdleAnim() { }
}
