/*
 * Holds one room's node, shell pictures and items, and keeps their open or closed look in step.
 * YachtFloorMaker fills in the id, node and shell; OnCreate needs the id for its lookups, and
 * InitRoomNode then adopts the node, indexes the items and applies the decoration switch. Item
 * lookups and the locking of items go through that index, so they reach nothing until InitRoomNode
 * has run.
 */
namespace Tobrellan.Game;

/// <summary>A room of the floor with its items.</summary>
public sealed class RoomManager : Component
{
    public SceneObject? RoomNode;
    public List<SceneSprite> Shell = [];   // the view through its windows, and their light
    public int RoomId;
    public int FloorId;
    public DecorationToggleManager? toggleManager;
    public bool isLocked;                  // despite its name: the room is open
    public YachtItem? toggleItem;
    public Dictionary<int, YachtItem> YachtItems = [];

    SceneObject? centerObj;

    public SceneObject? CenterPos => centerObj;

    public override void OnCreate()
    {
        isLocked = YachtItemManager.Instance.IsRoomUnlocked(RoomId);
        FloorId = CommonDefine.Common.GetFloorIndexByRoomId(RoomId);
    }

    public void InitRoot() => InitRoomNode();

    public void InitRoomNode()
    {
        if (RoomNode is not { } node)
        {
            Log.Error($"Room {RoomId} has no place on the ship");
            return;
        }
        node.Name = "room" + RoomId;
        node.SetParent(Object);
        (centerObj, toggleManager) = (node.Child("center"), node.Get<DecorationToggleManager>());
        Light(YachtItemManager.Instance.IsRoomUnlocked(RoomId));

        var items = new List<YachtItem>();
        // Hidden items are gathered too, so that they can be found by id and locked with the rest.
        // Of two items with the same id the later one stays in the index.
        node.AllBelow(items, hidden: true);
        foreach (var item in items)
        {
            YachtItems[item.ID] = item;
            YachtItemManager.Instance.InitializeYachtItem(item);
        }
        // Stays null unless the switching item is both activated and in this room. Only then does
        // its skin set the decoration here: skin 1 asks for state true, any other for false.
        toggleItem = IsYachtItemActivated(HomeSceneManager.ToggleItemID) ? YachtItems.GetValueOrDefault(HomeSceneManager.ToggleItemID) : null;
        if (toggleItem is not null)
            ChangeDesToggle(toggleItem.UsingSkinIndex);
    }

    public bool IsYachtItemActivated(int itemId) => YachtItemManager.Instance.IsYachtItemActivated(itemId);

    public void ChangeDesToggle(int skinID) => toggleManager?.ChangeDecorationState(skinID == 1);

    public void SetRoomState(bool state)
    {
        Light(state);
        foreach (var item in YachtItems.Values)
            item.SetLockState(state);
    }

    void Light(bool isOpen)
    {
        isLocked = isOpen;
        foreach (var part in Shell)
            part.Tint = isOpen ? YachtItem.LightColor : YachtItem.GreyColor;
    }

    public YachtItem? GetYachtItemByItemID(int ItemID)
    {
        if (!YachtItems.TryGetValue(ItemID, out var item))
            Log.Warn($"Room: {RoomId} Did Not Have YachtItem: {ItemID} ");
        return item;
    }

    public void SetRoomActiveState(bool state) => RoomNode?.Shown = state;
}
