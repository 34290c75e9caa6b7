/*
 * Shows a door open or closed by picking a picture for the device's level, which is read once on
 * the first frame and used by ShowDoor from then on.
 */
namespace Tobrellan.Game;

/// <summary>A plain door. Some restaurants have doors of their own.</summary>
public partial class RestaurantMachineDoorCtrl : Component
{
    public Sprite[] OpenSprs = [];   // by level
    public Sprite[] CloseSprs = [];
    public SceneSprite? DoorSprite;
    public int itemLevel;

    public override void OnFirstFrame()
    {
        itemLevel = Get<DmDevice>()?.GetItemLevel() ?? 0;
        OpenDeviceDoor();
    }

    public virtual void OpenDeviceDoor() => ShowDoor(OpenSprs);

    public virtual void CloseDeviceDoor() => ShowDoor(CloseSprs);

    void ShowDoor(Sprite[] pictures)
    {
        // Levels count from 1, so level 3 shows pictures[2]. Level 0, or a level past the array,
        // leaves the door's picture as it was.
        if (DoorSprite.Live() is { } door && itemLevel >= 1 && itemLevel <= pictures.Length)
            door.Sprite = pictures[itemLevel - 1];
    }
}
