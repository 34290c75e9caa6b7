/*
 * Keeps the open rooms and the active decorations as two lists searched by id. The constructor
 * that takes a HomeInfo fills both from an old save and turns its separate number of the skin in
 * use into a mark inside the skin list. InitializeRooms derives rooms from the decorations, so
 * those and the decoration table must be in place before it is called.
 */
using System.Text.Json.Serialization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DremloFile;

/// <summary>The yacht home: its open rooms and what stands in them.</summary>
public sealed class YachtInfo
{
    const int SlotMachine = 7004002;

    public List<int> UnlockedRooms { get; set; } = [];   // in the order of unlocking
    public List<YachtItemData> ActivatedYachtItems { get; set; } = [];

    [JsonConstructor]
    public YachtInfo() { }

    /// <summary>Takes over the yacht of an older version.</summary>
    public YachtInfo(HomeInfo? homeInfo)
    {
        if (homeInfo is null)
            return;
        // With LastActivieRoom 3 this opens rooms 1, 2 and 3; with 0 it opens none.
        for (var room = 1; room <= homeInfo.LastActivieRoom; room++)
            UnlockRoom(room);
        foreach (var old in homeInfo.HomeItems)
        {
            // A decoration without a single unlocked skin is left behind; a null list counts as
            // none.
            if (old.Skins?.Contains((int)YachtItemSkinStatus.Unlocked) == true)
                ActivatedYachtItems.Add(TakeOver(old, old.Skins));
            if (old.ID == SlotMachine && PlayerRuntimeData.SaveDataRef is { } save)
                save.SlotMachineFreeTimes = old.Count;
        }
    }

    static YachtItemData TakeOver(HomeItem old, List<int> skins)
    {
        var item = new YachtItemData { Id = old.ID, Skins = [.. skins] };
        // UsingSkin 2 on [1, 1, 0] gives [1, 2, 0]; -1 fails the range test and leaves the states
        // as they were.
        if (old.UsingSkin >= 1 && old.UsingSkin <= skins.Count)
            item.Skins[old.UsingSkin - 1] = (int)YachtItemSkinStatus.Using;
        return item;
    }

    public void InitializeRooms()
    {
        UnlockRoom(1);
        foreach (var item in ActivatedYachtItems)
            UnlockRoom(CDManager.Data<YachtDecoInfoTable>().GetRoomID(item.Id));
    }

    public void UnlockRoom(int roomId)
    {
        if (!UnlockedRooms.Contains(roomId))
            UnlockedRooms.Add(roomId);
    }

    public bool IsRoomUnlocked(int roomId) => UnlockedRooms.Contains(roomId);

    public void RestUnlockedRooms() => UnlockedRooms.Clear();

    /// <summary>
    /// The latest unlocked, not the highest: [1, 3, 2] gives 2.
    /// </summary>
    public int LastUnlockedRoom() => UnlockedRooms is [.., var last] ? last : 1;

    public YachtItemData? FindYachtItem(int itemId) => ActivatedYachtItems.Find(item => item.Id == itemId);

    public bool IsYachtItemActivated(int itemId) => FindYachtItem(itemId) is not null;

    /// <summary>An item that was there moves to the end.</summary>
    public void ActivateYachtItem(YachtItemData yachtItemData)
    {
        // Removing first keeps a second entry with the same id out of the list.
        DeactivateYachtItem(yachtItemData.Id);
        ActivatedYachtItems.Add(yachtItemData);
    }

    public void DeactivateYachtItem(int itemId)
    {
        if (FindYachtItem(itemId) is { } item)
            ActivatedYachtItems.Remove(item);
    }
}
