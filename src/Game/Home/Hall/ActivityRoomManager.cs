/*
 * Holds the items of the hall and plays a change of look once the camera has moved to the item.
 * The sheet's signals arrive here: ChangeYachtItemSkin tries a look on and remembers the item in
 * curSelectID, and SaveYachtItemSkin then keeps or drops it. Trying on and ShowNewUnlockItem both
 * go through LookAt, which parks the work in arrival until the camera reports. Initialize must run
 * before the rest, since it fills the list.
 */
namespace Tobrellan.Game;

/// <summary>The items of the festival hall. They are asked for by their place in the list, which is their id less one.</summary>
public sealed class ActivityRoomManager : Component
{
    const float CameraSeconds = 0.3f;

    public SceneObject Items = null!;
    public List<ActivityYachtItem> yachtItemArray = [];
    public int curSelectID = -1;
    public ReplaceSkinAnimHandle replaceHandle = null!;

    Action? arrival;    // what waits for the camera

    public void Initialize() => InitRoomNode();

    public void InitRoomNode()
    {
        yachtItemArray.Clear();
        // The order found here is the order of places, so the items must come by rising id without
        // a gap.
        Items.AllBelow(yachtItemArray);
        yachtItemArray.ForEach(static item => item.Initialize());
    }

    public ActivityYachtItem? GetActivityYachtItemByIndex(int index)
    {
        var item = yachtItemArray.ElementAtOrDefault(index);
        if (item is null)
            Log.Warn($"[ActivityRoomManager]   Can not Find YachtItem By ID : {index}");
        return item;
    }

    public void RestLastSelectItem() => yachtItemArray.ElementAtOrDefault(curSelectID)?.ChangeState(false);

    /// <summary>
    /// id is a place in the list, not the item's own id: item 3 is place 2. curSelectID keeps a
    /// place as well, and its first value, -1, finds no item.
    /// </summary>
    public void ChangeYachtItemSkin(int id, int skinID)
    {
        if (GetActivityYachtItemByIndex(id) is not { } item)
            return;
        if (id != curSelectID)
            RestLastSelectItem();
        curSelectID = id;
        LookAt(item, () => item.ChangeSkin(skinID, false));
    }

    public void SaveYachtItemSkin(bool isSave)
    {
        if (GetActivityYachtItemByIndex(curSelectID) is not { } item)
            return;
        Arrive();   // a quick answer must meet the look that was asked about, not the one before
        if (!isSave)
        {
            // Arrive has emptied the waiting work, so the camera cannot put the dropped look on
            // again after this.
            item.ChangeState(false);
            return;
        }
        item.SaveSkin();
        Celebrate(item);
    }

    public void ShowNewUnlockItem(int id, int skinID, Action<SceneObject>? callBack)
    {
        if (GetActivityYachtItemByIndex(id) is not { } item)
            return;
        LookAt(item, () =>
        {
            item.ChangeSkin(skinID, true);
            item.SaveSkin(skinID);
            Celebrate(item);
            callBack?.Invoke(item.Object);
        });
    }

    public void ReFreshAllYachtItem() => yachtItemArray.ForEach(static item => item.ReFreshItem());
    public void PreviewEventDecotation(int eventID) => yachtItemArray.ForEach(item => item.PreviewEventDecotation(eventID));
    public void ResetPreviewEventDecotation() => yachtItemArray.ForEach(static item => item.ResetPreviewEventDecotation());

    void LookAt(ActivityYachtItem item, Action arrived)
    {
        // A second look within the camera's 0.3 seconds replaces the first, which is then not put
        // on at all.
        arrival = arrived;
        CameraHandle.Instance?.AddDisplayFinishedCB(Arrive);
        CameraHandle.Instance?.MoveToPos(item.ViewPoint, CameraSeconds);
    }

    void Arrive()
    {
        // Emptied before the call, so a second report from the camera finds nothing to run.
        var waiting = arrival;
        arrival = null;
        waiting?.Invoke();
    }

    void Celebrate(ActivityYachtItem item)
    {
        if (!item.IsBuiltIn)
        {
            replaceHandle.PlayReplaceSkinAnim(item.Object);
            return;
        }
        item.Sparkle();
        VoiceManager.PlayFurnitureReplace(true);
    }
}
