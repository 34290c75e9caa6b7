/*
 * Answers questions about shop entries by entry id, by category and by the prop they sell.
 * MakeDirectory sorts the rows into categories, and the category and prop questions see nothing
 * until it has run. Questions by entry id search the rows themselves and need no such step.
 * Numbers come back as -1 when nothing matches.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The entries of the shop. The hundreds of an id tell its category.</summary>
public sealed class StoreInfoTable : ConfigTable<StoreInfo>
{
    public enum StoreItemFlag
    {
        Deleted = 0,
        Normal = 1,
        HOT = 2,
        /// <summary>
        /// The number is the percentage still paid, not the cut: GetDiscount turns this into 0.9.
        /// </summary>
        Discount90 = 3,
        Discount80 = 4,
        Discount70 = 5,
        Discount60 = 6,
        Discount50 = 7,
        Preferential = 8,
    }

    /// <summary>
    /// The highest entry id, itself included, that IsMallBoost takes for a boost.
    /// </summary>
    public const int contMaxBoostID = 200;
    public const int CategoryMask = 100;
    /// <summary>
    /// The remainder by this drops the higher digits of a prop id: 10350 counts as 350.
    /// </summary>
    public const int CategoryPropMask = 10000;

    public List<StoreInfo> StoreInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, List<StoreInfo>> StoreInfos { get; set; } = [];   // by category

    public override void MakeDirectory()
    {
        // A second run would otherwise enter all rows twice.
        StoreInfos.Clear();
        foreach (var entry in Rows)
        {
            // The first entry of a category creates its list: ids 101 and 105 both go under 1.
            if (!StoreInfos.TryGetValue(GetTypeFromSortID(entry.id), out var category))
                StoreInfos[GetTypeFromSortID(entry.id)] = category = [];
            category.Add(entry);
        }
    }

    T Of<T>(int id, Func<StoreInfo, T> value, T missing) => First(entry => entry.id == id, value, missing);

    // An entry
    public StoreInfo? GetStoreInfo(int SortID) => Rows.Find(entry => entry.id == SortID);
    public int GetItemID(int SortID) => Of(SortID, entry => entry.itemId, -1);
    public int GetItemCount(int SortID) => Of(SortID, entry => entry.itemCount, -1);
    public int GetItemCost(int SortID) => Of(SortID, entry => entry.price, -1);
    public int GetNameID(int SortID) => Of(SortID, entry => entry.textId, -1);
    /// <summary>
    /// The -1 of an unknown entry is no StoreItemFlag, so GetDiscount falls through to 1, the full
    /// price.
    /// </summary>
    public int GetFlag(int SortID) => Of(SortID, entry => entry.flag, -1);
    public int GetExtraAdd(int SortID) => Of(SortID, entry => entry.bonus, -1);

    public StoreInfo? GetStoreInfo(int SortID, out int Count, out int Cost)
    {
        // Count and cost come from this one search, so they belong to the entry returned, and both
        // are -1 when it is null.
        var entry = GetStoreInfo(SortID);
        (Count, Cost) = (entry?.itemCount ?? -1, entry?.price ?? -1);
        return entry;
    }

    /// <summary>The part of the price that is paid.</summary>
    public float GetDiscount(int SortID) => (StoreItemFlag)GetFlag(SortID) switch
    {
        StoreItemFlag.Discount90 => 0.9f,
        StoreItemFlag.Discount80 => 0.8f,
        StoreItemFlag.Discount70 => 0.7f,
        StoreItemFlag.Discount60 => 0.6f,
        StoreItemFlag.Discount50 => 0.5f,
        _ => 1,
    };

    // Categories
    public int GetCategoryCount(int Category) => StoreInfos.TryGetValue(Category, out var entries) ? entries.Count : -1;
    /// <summary>
    /// Null for an unknown category, otherwise the stored list itself, which callers must not
    /// change.
    /// </summary>
    public void GetItemsFromCategory(int Category, out List<StoreInfo>? Items) => Items = StoreInfos.GetValueOrDefault(Category);
    public static int GetTypeFromSortID(int SortID) => SortID / CategoryMask;
    /// <summary>
    /// Gives the same category numbers as GetTypeFromSortID, since GetStoreInfoFromPropID uses the
    /// result as a key of StoreInfos. Prop 10350 gives 1, 10450 gives 2, and 10800 gives 0.
    /// </summary>
    public static int GetTypeFromPropID(int PropID) => (PropID % CategoryPropMask) switch
    {
        < 400 => 1,
        < 700 => 2,
        _ => 0,
    };

    /// <summary>Where a prop is sold.</summary>
    public bool GetStoreInfoFromPropID(int PropID, out int StoreID, out int Count, out int Cost, out string IconResourceName)
    {
        (StoreID, Count, Cost, IconResourceName) = (-1, -1, -1, "null");
        // Only the category of the prop is searched, so an entry filed under another one is not
        // found. On failure the outs keep their -1 and "null".
        if (StoreInfos.GetValueOrDefault(GetTypeFromPropID(PropID))?.Find(entry => entry.itemId == PropID) is not { } found)
            return false;
        (StoreID, Count, Cost, IconResourceName) = (found.id, found.itemCount, found.price, "");
        return true;
    }

    /// <summary>Whether the shop sells it among the boosts.</summary>
    public bool IsMallBoost(int boostID) => First(entry => entry.itemId == boostID, entry => entry.id <= contMaxBoostID, false);
}
