/*
 * Holds what a device shows as it opens and closes: sprites for both ways, a second renderer with
 * sprites of its own, particles and an extra object.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DeviceOpenAndCloseAnimHandle : Component
{
    public List<Sprite> OpenSprs = [];
    public List<Sprite> CloseSprs = [];
    public SceneSprite? AnimRender;
    /// <summary>
    /// A list apart from the sprites: nothing here keeps their counts equal, so check the range
    /// before using one index for both.
    /// </summary>
    public List<Vector3> AnimRenderOffsets = [];
    public SceneSprite? IngerdientRender;
    public List<Sprite> IngerdientSprs = [];
    public List<Vector3> IngerdientOffsets = [];
    public int IngredientId;
    public bool IngredientSprByDevLevel;
    public Particles? MakePS;
    public SceneObject? ExtraGo;

    public void OpenDeviceDoor() { }
    public void CloseDeviceDoor(bool autoOpen) { }
    public void CloseDeviceDoor(float workTime, bool autoOpen) { }
    public void MakePSCtrl(bool isPlay) { }
    public void ExtraGoCtrl(bool isActive) { }
}
