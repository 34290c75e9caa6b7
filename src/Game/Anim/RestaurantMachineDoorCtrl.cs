/*
 * Holds the sprite sets for an open and a closed door, with the two calls virtual so that
 * subclasses can replace them.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RestaurantMachineDoorCtrl : Component
{
    public Sprite[] OpenSprs = [];
    public Sprite[] CloseSprs = [];
    public SceneSprite? DoorSprite;
    public int itemLevel;

    public virtual void OpenDeviceDoor() { }
    public virtual void CloseDeviceDoor() { }
}
