/*
 * Keeps one counter for each item id, copied from a template into the left or right holder.
 * Initialized replaces the whole set; the other methods look a counter up by id and do nothing if
 * it is missing or destroyed. For a flight, a caller can freeze a count with
 * SetCurrencyItemCanRefreshCount and release it with RefreshCurrencyCountByID.
 */
namespace Tobrellan.Game;

/// <summary>A currency bar that is filled freely, for screens that the usual top bar does not fit.</summary>
public class GeneralHud : Component
{
    const int Flights = 3;

    public enum HudType
    {
        HT_None = 0,        // the item decides
        HT_Left = 1,
        HT_Right = 2,
    }

    public SceneObject currencyItem = null!;
    public SceneObject leftContent = null!;
    public SceneObject rightContent = null!;
    public SceneObject? BagPos;         // for items without a counter

    /// <summary>
    /// Found by item id, but also by place, which ReplayCurrencyByIndex needs.
    /// </summary>
    readonly OrderedDictionary<int, CurrencyItem> currencyDic = [];

    /// <summary>The items shown, in their order.</summary>
    public IReadOnlyList<int> currencyList => currencyDic.Keys;

    public void Initialized(int[] initArray)
    {
        ClearCurrency();
        foreach (var item in initArray)
            AddCurrencyItem(item, HudType.HT_None);
    }

    public void ClearCurrency()
    {
        foreach (var item in currencyDic.Values)
            item.Live()?.Object.Destroy();
        currencyDic.Clear();
    }

    public void AddCurrencyItem(int itemID, HudType type)
    {
        // A second counter for the same id would make the Add below throw.
        if (currencyDic.ContainsKey(itemID))
            return;
        var made = currencyItem.Copy(GetCurrencyContent(itemID, type));
        made.Shown = true;
        if (made.Get<CurrencyItem>() is not { } item)
            return;
        item.Initialized(itemID);
        currencyDic.Add(itemID, item);
    }

    /// <summary>
    /// A given side wins; with HT_None the festival data may send the item to the right, and
    /// whatever is left goes to the left.
    /// </summary>
    public SceneObject GetCurrencyContent(int itemID, HudType type) => type switch
    {
        HudType.HT_Right => rightContent,
        HudType.HT_None when FestivalActivityData.Instance.CheckTokensShowRight_GeneralHud(itemID) => rightContent,
        _ => leftContent,
    };

    /// <summary>Another item in this place.</summary>
    public void ReplayCurrencyByIndex(int index, int newItemID)
    {
        // An item has one counter.
        if (index < 0 || index >= currencyDic.Count || currencyDic.ContainsKey(newItemID))
            return;
        var item = currencyDic.GetAt(index).Value;
        item.ReplayCurrencyID(newItemID);
        // A key can't be changed in place, so the entry is taken out and put back at the same
        // index. The counter's object stays where it is, in the holder chosen for the old item.
        currencyDic.RemoveAt(index);
        currencyDic.Insert(index, newItemID, item);
    }

    /// <summary>
    /// An item that isn't shown gives index -1, which ReplayCurrencyByIndex turns away.
    /// </summary>
    public void ReplayCurrencyByItem(int replayItemID, int newItemID) => ReplayCurrencyByIndex(currencyDic.IndexOf(replayItemID), newItemID);

    public SceneObject? GetGeneralHudCurrencyTargetByItemID(int itemID) => Item(itemID)?.Object;

    public SceneObject? GetBagTarget() => BagPos;

    public SceneObject? GetCurrencyObjByID(int itemID, SceneObject parent) => Item(itemID)?.GetCurrencyItem(parent);

    /// <summary>Off: a flight will tell when the count may change.</summary>
    public void SetCurrencyItemCanRefreshCount(int itemID, bool can)
    {
        if (Item(itemID) is { } item)
            item.CanRefreshCount = can;
    }

    public void RefreshCurrencyCountByID(int itemID, bool skipJump)
    {
        if (Item(itemID) is not { } item)
            return;
        // Must come before the refresh, which returns early while the counter is frozen.
        item.CanRefreshCount = true;
        item.ReFreshCurrencyCount(itemID, skipJump);
    }

    public void RefreshAllCurrencyCount()
    {
        // This also releases the counters that were frozen for a flight.
        foreach (var id in currencyDic.Keys)
            RefreshCurrencyCountByID(id, false);
    }

    public void ChangeCurrencTransStateByID(int itemID, bool state) => Item(itemID)?.ChangeTransState(state);

    /// <summary>Flies three of the item's icons to a target.</summary>
    public void FlyCurrencyToTarget(int id, SceneObject trans, Action? callback)
    {
        // Without a living icon nothing flies and the callback isn't called.
        if (Item(id)?.iconImg.Live() is not { } icon)
            return;
        for (var i = 0; i < Flights; i++)
            Fly(icon, trans, 0.1 * i);
        // The last icon starts at 0.2 s and flies for 1.3 s, so the callback comes as it lands.
        After(1.5, () => callback?.Invoke());
    }

    static void Fly(Image icon, SceneObject target, double delay)
    {
        if (AssetsManager.LoadInstance("Assets/Common/Prefab/Rewards/GeneralFlyItem.prefab", icon.Object) is not { } made)
            return;
        if (made.Get<Image>() is { } picture)
            picture.Sprite = icon.Sprite;
        var (from, to) = (icon.Object.Position, target.Position);
        made.Position = from;
        // The path bends a quarter of the way along x and halfway along y: from (0, 0) to (400,
        // 200) it passes through (100, 100).
        var bend = new Vector3(to.X + 0.75f * (from.X - to.X), to.Y + 0.5f * (from.Y - to.Y), 0);
        made.FollowPath([bend, to], 1.3).Ease(Ease.InCubic).Delay(delay).OnDone(made.Destroy);
    }

    /// <summary>
    /// Gives null both for an unknown id and for a counter whose object was destroyed.
    /// </summary>
    CurrencyItem? Item(int id) => currencyDic.GetValueOrDefault(id).Live();
}
