/*
 * Holds the sprites, objects and flags of a component. The lists start empty, but AnimParent and
 * AnimRender may be null and need a test.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CockTailAniCtrl : Component
{
    public bool ShowDevice;
    public bool ShowAllUnlockGos;
    public List<Sprite> DeviceSprs = [];
    public SceneObject? AnimParent;
    public SceneSprite? AnimRender;
    public List<SceneObject> UnlockGos = [];
    public bool IsPause;

    public void PlayRunningAnim() { }
    public void PlayRunningAnim(float WorkTime) { }
    public void RealEnd() { }
}
