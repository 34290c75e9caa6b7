/*
 * Keeps the props in a row list and finds them by id or by the level that unlocks them.
 * MakeDirectory has to run once the rows are set and before any lookup, since it fills both
 * indexes and takes the short-id rows out of the list. Getters for one prop go through byId and so
 * accept short ids too, while the list getters scan Rows and name a prop by its full id. An
 * unknown id gives a fallback such as -1, null or an empty string.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>All props.</summary>
public sealed class BoosterInfoTable : ConfigTable<BoosterInfo>
{
    public const int ItemCategoryMask = 1000;

    // Portraits, pets and their houses, tickets, decorations, frames
    static readonly int[] ownedOnce = [13, 14, 15, 17, 18, 28, 31, 34, 35, 40];

    /// <summary>
    /// MakeDirectory does not clear this: the rows have left Rows by then, so a second run on the
    /// same list can link them only from here.
    /// </summary>
    readonly List<BoosterInfo> shortIds = [];
    /// <summary>
    /// A short id points at the very row of the prop it stands for, so the id inside the row can
    /// differ from the key.
    /// </summary>
    readonly Dictionary<int, BoosterInfo> byId = [];
    readonly Dictionary<int, BoosterInfo> byUnlockLevel = [];

    public List<BoosterInfo> BoosterInfo { get => Rows; set => Rows = value; }

    public override void MakeDirectory()
    {
        byId.Clear();
        byUnlockLevel.Clear();
        // Has to come before the removal, which would otherwise lose these rows.
        shortIds.AddRange(Rows.FindAll(static prop => prop.sameAs != 0));
        Rows.RemoveAll(static prop => prop.sameAs != 0);
        Index(byId, Rows, prop => prop.id, Repeats.Fail);
        // Runs after the full ids are indexed, because the target is looked up there; a sameAs
        // without a target throws. With id 5 and sameAs 100, looking up 5 gives the row whose id
        // is 100.
        foreach (var row in shortIds)
            byId[row.id] = byId[row.sameAs];
        // Props there from the start (minLevel 0 or 1) or without free ones are left out. The
        // level is the key, so it has room for one such prop.
        Index(byUnlockLevel, Rows.FindAll(prop => prop.minLevel is not (0 or 1) && prop.defaultCount != 0), prop => prop.minLevel, Repeats.Fail);
    }

    T Of<T>(int id, Func<BoosterInfo, T> value, T missing) => Get(byId, id, value, missing);

    /// <summary>A second one brings nothing.</summary>
    public static bool IsOwnedOnce(int kind) => ownedOnce.Contains(kind);

    /// <summary>A picture for the profile.</summary>
    public static bool IsAvatar(int kind) => kind is 13 or 34 or 35;

    // One prop
    public BoosterInfo? GetInfoItem(int PropID) => byId.GetValueOrDefault(PropID);
    public int GetType(int PropID) => Of(PropID, prop => prop.type, -1);
    public int GetPropEffectType(int PropID) => GetType(PropID);
    public int GetDisType(int PropID) => Of(PropID, prop => prop.DisplayType, -1);
    public Effect? GetEffect(int PropID) => Of(PropID, prop => prop.effect, null);
    /// <summary>
    /// Gives the level as it stands in the table: 0 and 1 both mean from the start, -1 an unknown
    /// prop.
    /// </summary>
    public int GetUsableMinLevel(int PropID) => Of(PropID, prop => prop.minLevel, -1);
    public int GetPropNameID(int PropID) => Of(PropID, prop => prop.textId, -1);
    public int GetPropExplainID(int PropID) => Of(PropID, prop => prop.desTextId, -1);
    /// <summary>
    /// -1 covers both an unknown prop and one without an effect; an effect that leaves the value
    /// unset gives 0.
    /// </summary>
    public int GetImmortality(int PropID) => Of(PropID, prop => prop.effect?.immortality ?? -1, -1);
    public int GetDurationTime(int PropID) => Of(PropID, prop => prop.durationTime, -1);
    public string GetPropDynamicIconByID(int PropID) => Of(PropID, prop => prop.dynamicIcon, "");

    /// <summary>The prop that a level, told by its id, unlocks with some free ones.</summary>
    public BoosterInfo? GetItemFromUnlockLevel(int Level) => byUnlockLevel.GetValueOrDefault(Level);

    // What certain props do
    public int GetMoreTip() => GetEffect((int)EProp.EP_PropAddMoreTip)?.addMoreTips ?? -1;
    public float GetAutoServerTime() => GetEffect((int)EProp.EP_PropAutoServer)?.autoServer ?? -1;
    /// <summary>
    /// Falls back to 0, not to -1 as its neighbours do, so a missing prop looks like one that
    /// covers no customers.
    /// </summary>
    public int GetOnlyDrinkCount() => GetEffect((int)EProp.EP_PropOnlyDrink)?.onlyDrinks ?? 0;
    public int GetAddTime() => GetEffect((int)EProp.EP_PropAddTime)?.addTime ?? -1;
    public int GetAddcustomer() => GetEffect((int)EProp.EP_PropAddCustomer)?.addMoreVistors ?? -1;
    public int GetMoreChance() => GetEffect((int)EProp.EP_PropAddMoreChance)?.addMorechance ?? -1;

    // Several props: by type or by the type that they are shown under
    public int GetItemIDsFromConfine(int Type, out List<int> ItemIDs) => Ids(prop => prop.type == Type, out ItemIDs);
    public int GetItemIDsFromConfineWithType(int Type, out List<int> ItemIDs) => Ids(prop => prop.DisplayType == Type, out ItemIDs);
    /// <summary>
    /// Short ids are missing here, because MakeDirectory has taken their rows out of Rows.
    /// </summary>
    public int GetAllItemIDs(out List<int> ItemIDs) => Ids(_ => true, out ItemIDs);

    /// <summary>
    /// Fills a new list in table order and returns its length, so no match means an empty list and
    /// 0.
    /// </summary>
    int Ids(Func<BoosterInfo, bool> fits, out List<int> ids)
    {
        ids = [.. Rows.Where(fits).Select(prop => prop.id)];
        return ids.Count;
    }

    /// <summary>The answer is the list; what is returned is always null. So below.</summary>
    public BoosterInfo? GetItemFromConfineWithType(int Type, out List<BoosterInfo> ItemList)
    {
        // The list is new but its rows are those of the table, so changing a row changes it for
        // all lookups.
        ItemList = Rows.FindAll(prop => prop.type == Type);
        return null;
    }

    public BoosterInfo? GetItemFromConfineWithDisplay(int Type, out List<BoosterInfo> ItemList)
    {
        ItemList = Rows.FindAll(prop => prop.DisplayType == Type);
        return null;
    }

    /// <summary>Name of the small picture. Some have one with a fixed frame.</summary>
    public string GetPropUseImgByID(int PropID, bool isUseFix = false)
    {
        if (!byId.TryGetValue(PropID, out var prop))
            return "";
        // Comes before the frame test, so isUseFix has no effect on the season score.
        if (PropID == (int)EProp.EP_BattlePassScore)
            return OfSeason(prop);
        var framed = PropID is (int)EProp.EP_PropDiamonds or (int)EProp.EP_PropGolds or 101901;
        // With useImg "gem", a framed prop gives "fix_gem" if isUseFix is set, else "gem".
        return isUseFix && framed ? "fix_" + prop.useImg : prop.useImg;
    }

    public string GetPropUseBigImgByID(int PropID)
    {
        if (!byId.TryGetValue(PropID, out var prop))
            return "";
        // The season score builds its big picture from useImg as well, not from storeImg; season 3
        // ends in "_3", season 12 in "_9".
        return PropID == (int)EProp.EP_BattlePassScore ? OfSeason(prop) : prop.storeImg;
    }

    // The score of a season pass looks different in each season; there are nine looks.
    static string OfSeason(BoosterInfo prop) => $"{prop.useImg}_{Math.Min(BattlePassActivity.Instance.localEventId, 9)}";
}
