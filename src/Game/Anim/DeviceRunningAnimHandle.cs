/*
 * Holds the scene settings of a working device and takes the calls to play and stop. The methods
 * have empty bodies, so a call neither reads nor changes a field, and the order of calls makes no
 * difference.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DeviceRunningAnimHandle : Component
{
    public bool ShowDevice;
    public bool ShowEndAnim;
    public bool ShowAllUnlockGos;
    public List<Sprite> DeviceSprs = [];
    public SceneObject? AnimParent;
    public SceneSprite? AnimRender;
    public Particles? burntSmokePS;
    public List<SceneObject> TargetPos = [];
    public List<Vector3> AnimRenderOffsets = [];
    public List<SceneObject> UnlockGos = [];
    public List<DragonBonesAnimHandle> DBAnims = [];
    public List<SceneSprite> AllLights = [];

    public void PlayEndAnim() { }
    public void PlayRunningAnim(bool isAddOverCookTime) { }
    public void PlayRunningAnim(float WorkTime) { }
    public void StopAnim() { }
    public void StopAllDeviceAnim() { }
}
