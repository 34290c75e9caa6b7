/*
 * Keeps the floor's items by id and leads them through locking, activation and daily use.
 * Initialize prepares the rooms in the save, then gathers the items from the scene and brings each
 * to its saved state. A touch runs through UseYachtItem to OpenWindow, which stores
 * UsingYachtItemID; OnListenUseYachtItem spends a use of that item, and leaving clears the id.
 * Update stands apart and watches for a change of day.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The items of the floor that the player is on, by their ids. An id that is not there changes nothing.</summary>
public partial class YachtItemManager : Singleton<YachtItemManager>
{
    public const int contBedID = 7001003;
    public const int contTrophycupID = 7002002;
    public const int contFaucetID = 7003002;
    public const int contSlotMachineID = 7004002;
    public const int contFountainID = 7006017;
    public const int UsesADay = 3;
    public const int UpdateDays = 1;
    public const float UpdateInterval = 30;
    /// <summary>
    /// Marks the child objects that are shown, hidden and given pictures together with their item.
    /// </summary>
    public const string YachtItemTag = "YachtItem";

    /// <summary>
    /// Despite its name, the Clock time at which the next check is due.
    /// </summary>
    public double LastUpdateSecs;
    public DateTime LastUpdateDate;
    public Dictionary<int, YachtItem> YachtItems = [];
    public List<string> BoughtSkins = [];

    /// <summary>The item whose window is open; 0 for none.</summary>
    public int UsingYachtItemID;

    public DmSaveData.TableItem? SaveDataRef => PlayerRuntimeData.SaveDataRef;

    static YachtDecoInfoTable Table => CDManager.Data<YachtDecoInfoTable>();

    // A floor begins

    public void Initialize()
    {
        // The rooms come first, because each item asks the save whether its room is unlocked.
        InitializeRooms();
        InitializeYachtItems();
    }

    public void InitializeRooms() => SaveDataRef?.YachtInfo.InitializeRooms();

    public void InitializeYachtItems()
    {
        YachtItems.Clear();
        var shown = new List<YachtItem>();
        // Gathered before any item is set up, since setting up shows and hides objects.
        World.All(shown);
        foreach (var item in shown)
        {
            InitializeYachtItem(item);
            // Locked and inactive items are entered too, so that they can be found when a task
            // activates them later.
            Register(item);
        }
    }

    public void InitializeYachtItem(YachtItem item)
    {
        // The order matters: the record must be there before the lock state is written into it,
        // and the lock state may hide what Activate shows again.
        item.initItemDate();
        item.SetLockState(IsRoomUnlocked(Table.GetRoomID(item.ID)));
        if (!IsYachtItemActivated(item.ID))
            return;
        // The game ended while its first skin was being chosen.
        if (item.Skins.Count > 0 && !item.HasSkinUnlocked())
            item.Deactivate();
        else
            item.Activate();
    }

    /// <summary>
    /// A second item with the same id takes the place of the first.
    /// </summary>
    public void Register(YachtItem item) => YachtItems[item.ID] = item;

    // Questions
    public YachtItem? FindYachtItem(int itemId) => YachtItems.GetValueOrDefault(itemId).Live();
    public bool HasYachtItem(int itemId) => FindYachtItem(itemId) is not null;
    public bool IsRoomUnlocked(int roomId) => SaveDataRef?.YachtInfo.IsRoomUnlocked(roomId) == true;
    public bool IsYachtItemActivated(int itemId) => SaveDataRef?.YachtInfo.IsYachtItemActivated(itemId) == true;
    /// <summary>
    /// An item that is not on this floor counts as locked.
    /// </summary>
    public YachtStatus GetYachtItemStatus(int ItemID) => FindYachtItem(ItemID)?.Status ?? YachtStatus.Locked;
    public Vector2 GetYachtItemWorldPosition(int itemID) => FindYachtItem(itemID)?.GetWorldPosition() ?? default;

    /// <summary>
    /// The first record of an id wins; without DistinctBy a repeated id would make ToDictionary
    /// throw. Null gives an empty dictionary.
    /// </summary>
    public Dictionary<int, YachtItemData> CreateDecosDict(List<YachtItemData>? items) =>
        (items ?? []).DistinctBy(static item => item.Id).ToDictionary(static item => item.Id);

    // States
    public void ActivateYachtItem(int ItemID) => FindYachtItem(ItemID)?.Activate();
    public void DeactivateYachtItem(int ItemID) => FindYachtItem(ItemID)?.Deactivate();
    public void UnlockYachtItem(int ItemID) => FindYachtItem(ItemID)?.Unlock();
    /// <summary>
    /// Items of the room that are not on this floor are passed over; they get their state from the
    /// save when their floor begins.
    /// </summary>
    public void UnlockYachtItemsInRoom(int roomId) => Table.GetYachtItemFromRoom(roomId).ForEach(UnlockYachtItem);

    public void UnlockRoom(int roomID)
    {
        UnlockYachtItemsInRoom(roomID);
        // Without a save the items still light up and the tutorial is still checked, but nothing
        // is recorded.
        if (SaveDataRef is { } save)
        {
            save.YachtInfo.UnlockRoom(roomID);
            Save();
            // Unlocking room 3 checks room 2, the one before it.
            YachtTaskManager.Instance.CheckAllYachtItemsUnlocked(roomID - 1);
        }
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.UnlockHome, roomID);
    }

    // Using

    public bool OnTouchYachtItem(int ItemID)
    {
        // The touch counts as handled even when the item is not active and nothing opens.
        UseYachtItem(ItemID);
        return true;
    }

    public void UseYachtItem(int ItemID)
    {
        if (FindYachtItem(ItemID) is not { Status: YachtStatus.Activated } item)
            return;
        item.Get<BathRoomFaucetAni>()?.FaucetGetPoint();
        OpenWindow(ItemID);
    }

    public void OpenWindow(int ItemID)
    {
        // Set before the panel opens, so the panel can already ask for it, and set even when the
        // item has no window.
        UsingYachtItemID = ItemID;
        if (ItemID == contSlotMachineID)
            UIManager.OpenPanel("SlotMachineDialog");
        else if (FindYachtItem(ItemID) is { } item && HomeItemDialog.HasWindow(ItemID))
        {
            // A DefaultUseCount of 0 means not counted yet on this floor. With one use already
            // spent today the item starts with 2 of 3; opening the window again keeps the count.
            if (item.DefaultUseCount == 0)
                (item.DefaultUseCount, item.UseCount) = (UsesADay, UsesADay - UsedToday(ItemID));
            UIManager.OpenPanel(CommonDefine.Common.HomeItemDialog);
        }
    }

    // Otherwise each visit to the yacht would bring new uses.
    static string UsesKey(int itemId) => $"YachtItemUses_{itemId}_{Global.GetLocalTime():yyyyMMdd}";
    /// <summary>
    /// Kept within 0 and 3, so the uses left can never be negative or more than a day's worth.
    /// </summary>
    static int UsedToday(int itemId) => Math.Clamp(Prefs.Int(UsesKey(itemId)), 0, UsesADay);

    /// <summary>True when the item had a use left.</summary>
    public bool OnListenUseYachtItem()
    {
        // With no window open the id is 0, no item is found and nothing is spent.
        if (FindYachtItem(UsingYachtItemID) is not { UseCount: > 0 } item)
            return false;
        item.UseCount--;
        // The stored count rises as the one in memory falls: the first use of a day leaves 2 in
        // memory and stores 1.
        Prefs.Set(UsesKey(item.ID), UsedToday(item.ID) + 1);
        return true;
    }

    public void OnListenLeaveUsingYachtItem()
    {
        if (HasYachtItem(UsingYachtItemID))
            UsingYachtItemID = 0;
    }

    public int GetYachtItemUsableCount(int ItemID) => FindYachtItem(ItemID)?.UseCount ?? 0;

    /// <summary>
    /// The result is 0 in every case and does not tell the new count.
    /// </summary>
    public int SetYachtItemUsableCount(int ItemID, int count, bool isInc)
    {
        // With a limit of 3, adding 5 to 2 gives 3. Until the window has been opened the limit is
        // 0, and so is the count. The stored uses of the day do not change.
        if (FindYachtItem(ItemID) is { } item)
            item.UseCount = Math.Clamp(isInc ? item.UseCount + count : count, 0, item.DefaultUseCount);
        return 0;
    }

    public void ResetAllActivedYachtItemUsableCount()
    {
        foreach (var item in YachtItems.Values)
        {
            // Items whose window has not been opened have no limit yet and are passed over; they
            // get their count in OpenWindow.
            if (item is { Status: YachtStatus.Activated, DefaultUseCount: > 0 })
                item.UseCount = item.DefaultUseCount;
        }
    }

    // The record and the days

    public void Save() => PlayerRuntimeData.PlayerNeedSave = true;

    public bool Load()
    {
        // A missing or unreadable time leaves DateTime.MinValue, which Update takes for no date
        // and replaces with today.
        DateTime.TryParse(SaveDataRef?.LastExitGameTime, System.Globalization.CultureInfo.InvariantCulture, out LastUpdateDate);
        return true;
    }

    public void Start() => LastUpdateDate = DateTime.MinValue;

    public void Update()
    {
        var today = Global.GetLocalTime().Date;
        if (LastUpdateDate == DateTime.MinValue)
            LastUpdateDate = today;
        // Looks at the days only once in 30 seconds, though it may be called each frame.
        if (Clock.Now < LastUpdateSecs)
            return;
        LastUpdateSecs = Clock.Now + UpdateInterval;
        // More than one whole day must have passed: from the 1st, the 2nd does nothing, and the
        // 3rd counts and becomes the new start.
        if ((today - LastUpdateDate.Date).Days <= UpdateDays)
            return;
        LastUpdateDate = today;
        foreach (var item in YachtItems.Values)
            item.UpdateCount();
    }
}
