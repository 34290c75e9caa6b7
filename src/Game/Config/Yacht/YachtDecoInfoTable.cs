/*
 * Looks up yacht items by id and works out how many skins each has, what they are called and what
 * they cost. A skin name is the item's source name, an underscore and a number from 1; GetSkinCost
 * reads that number back from the name. MakeDirectory must fill YachtDecoInfos first, while
 * GetYachtItemFromRoom searches Rows directly.
 */
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game.ConfigureTable;

/// <summary>What can be decorated on the yacht. Skins count from 1.</summary>
public sealed class YachtDecoInfoTable : ConfigTable<YachtDecoInfo>
{
    const int slotMachine = 7004002;

    public List<YachtDecoInfo> YachtDecoInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, YachtDecoInfo> YachtDecoInfos { get; set; } = [];

    public override void MakeDirectory()
    {
        YachtDecoInfos.Clear();
        Index(YachtDecoInfos, Rows, item => item.id, Repeats.KeepFirstAndLog);
    }

    T Of<T>(int id, Func<YachtDecoInfo, T> value, T missing) => Get(YachtDecoInfos, id, value, missing);

    // An item
    public string? GetHomeItemSourceSkinName(int ItemID) => Of(ItemID, item => item.name, null);
    public int GetHomeItemPowerID(int ItemID) => Of(ItemID, item => item.count, -1);
    public int GetRoomID(int ItemID) => Of(ItemID, item => item.roomId, -1);
    public bool GetInitial(int ItemID) => Of(ItemID, item => item.initial, false);
    public int GetAnimType(int itemID) => Of(itemID, item => item.animType, 0);
    public int GetShowEffect(int itemID) => Of(itemID, item => item.showEffects, 0);
    /// <summary>
    /// Keeps the order of the rows; a room outside 1 to 30 gives an empty list.
    /// </summary>
    public List<int> GetYachtItemFromRoom(int roomID) => roomID is >= 1 and <= 30 ? [.. Rows.Where(item => item.roomId == roomID).Select(item => item.id)] : [];

    /// <summary>Two items also wear the flowers that the player grew in the greenhouse.</summary>
    public int GetHomeItemSkinCount(int ItemID)
    {
        // Prices of -1 are left out, so [100, -1, 200] makes 2 skins.
        var skins = Of(ItemID, item => item.diamond.Count(price => price != -1), 0);
        if (ItemID is 7001006 or 7001007)
            skins += GreenHouseManager.Instance.FlowerList.Keys.Count(PropManager.HaveProp);
        return skins;
    }

    public List<string>? GetAllHomeItemSkin(int ItemID) =>
        GetHomeItemSourceSkinName(ItemID) is { } name ? [.. Enumerable.Range(1, GetHomeItemSkinCount(ItemID)).Select(skin => $"{name}_{skin}")] : null;

    public string GetSkinIconName(int ItemID, string SkinName) => SkinName;

    public string GetSkinIconName(int itemID, int sort)
    {
        if (GetHomeItemSourceSkinName(itemID) is not { } name)
            return "null";
        // There is no lower limit here: a sort of 0 gives a name ending in "_0".
        if (sort <= GetHomeItemSkinCount(itemID))
            return $"{name}_{sort}";
        // Past its last skin the slot machine falls back to its bare source name, other items to
        // the text "null".
        return itemID == slotMachine ? name : "null";
    }

    // Diamonds for a skin; -1: not for sale
    public int GetSkinCost(int ItemID, string SkinName) =>
        GetHomeItemSkinCount(ItemID) > 0 && SkinName.Split('_') is [_, var number] && int.TryParse(number, out var skin) ? Price(ItemID, skin) : -1;

    public int GetSkinCost(int ItemID, int idx) => idx <= GetHomeItemSkinCount(ItemID) ? Price(ItemID, idx) : -1;

    /// <summary>
    /// Skin 1 is diamond[0]. The upper limit matters for the two flower items, whose skin count can
    /// exceed the price list; those extra skins give -1.
    /// </summary>
    int Price(int id, int skin) => YachtDecoInfos.TryGetValue(id, out var item) && skin >= 1 && skin <= item.diamond.Count ? item.diamond[skin - 1] : -1;
}
