/*
 * Shows a door open or closed in the pictures of the device's level, with food and an extra object
 * while it is closed. Closing with autoOpen starts a routine that opens the door when the cooking
 * time has run; otherwise it stays closed until OpenDeviceDoor is called. Both directions set
 * isTold, which keeps the first frame from opening a door that has already had its orders.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A door or lid: closed while something cooks behind it, with the food showing through.</summary>
public partial class DeviceOpenAndCloseAnimHandle : MachineShow
{
    // From the scene; the lists are by level
    public List<Sprite> OpenSprs = [];
    public List<Sprite> CloseSprs = [];
    public SceneSprite? AnimRender;
    public List<Vector3> AnimRenderOffsets = [];   // of the open door
    public SceneSprite? IngerdientRender;
    public List<Sprite> IngerdientSprs = [];
    public List<Vector3> IngerdientOffsets = [];
    public int IngredientId;
    public bool IngredientSprByDevLevel;
    public Particles? MakePS;
    public SceneObject? ExtraGo;   // only with the closed door

    bool isPause, isTold;

    protected override bool IsHeld => isPause;

    /// <summary>
    /// Level 1 gives 0. A device that was not found has level 0 and gives -1, which the range
    /// checks turn away.
    /// </summary>
    int DoorIndex => Device.Level - 1;

    protected override void OnLevelPause(bool paused) => isPause = paused;

    public override void OnFirstFrame()
    {
        FollowLevel();
        Show(AnimRender.Live()?.Object.Parent, true);
        if (!isTold)
            OpenDeviceDoor();
    }

    public void OpenDeviceDoor()
    {
        isTold = true;
        Show(IngerdientRender.Live()?.Object, false);
        if (AnimRender.Live() is not { } door)
            return;
        ShowDoor(door, OpenSprs);
        if (DoorIndex >= 0 && DoorIndex < AnimRenderOffsets.Count)
            door.Object.LocalPosition = AnimRenderOffsets[DoorIndex];
        Show(ExtraGo, false);
    }

    void ShowDoor(SceneSprite door, List<Sprite> pictures)
    {
        // An empty list hides the door. A level past the end of a filled list keeps the current
        // picture: level 4 with three pictures gives index 3, and At finds nothing.
        door.Object.Shown = pictures.Count > 0;
        door.Sprite = At(pictures, DoorIndex) ?? door.Sprite;
    }

    /// <summary>Closes it for as long as the device cooks, or for good.</summary>
    public void CloseDeviceDoor(bool autoOpen)
    {
        var seconds = autoOpen ? CDManager.Data<MachineInfoTable>().GetDeviceProductTime(Device.TableId, Device.Level) : 0;
        if (autoOpen && seconds < 1)
            Log.Error($"Device worktime is 0 ! {Name}");
        else
            CloseDeviceDoor(seconds, autoOpen);
    }

    public void CloseDeviceDoor(float workTime, bool autoOpen)
    {
        isTold = true;
        // The routine needs an active object; the pictures below change either way.
        if (autoOpen && IsActive)
            Run(OpenAfter(workTime));
        if (AnimRender.Live() is not { } door)
            return;
        ShowDoor(door, CloseSprs);
        ShowFood();
        Show(ExtraGo, true);
    }

    IEnumerator<Wait> OpenAfter(float seconds)
    {
        yield return Working(seconds);
        OpenDeviceDoor();
    }

    void ShowFood()
    {
        var index = DoorIndex;
        if (!IngredientSprByDevLevel)
        {
            // Without an ingredient there is no level to look up, so no food is shown.
            if (IngredientId <= 0 || IngerdientSprs.Count == 0)
                return;
            index = PlayerRuntimeData.PlayerIngredientLevel(Device.Shop, IngredientId) - 1;
        }
        if (index < 0 || IngerdientRender.Live() is not { } food)
            return;
        food.Object.Shown = true;
        food.Sprite = At(IngerdientSprs, index) ?? food.Sprite;
        // The index cannot be negative here. Food without an offset for its level stays where it
        // is.
        if (index < IngerdientOffsets.Count)
            food.Object.LocalPosition = IngerdientOffsets[index];
    }

    public void MakePSCtrl(bool isPlay) => Puff(MakePS, isPlay);

    public void ExtraGoCtrl(bool isActive) => Show(ExtraGo, isActive);
}
