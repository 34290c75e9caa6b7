namespace Tobrellan.Game.ConfigureTable;

/// <summary>All reward packages. Those of days 1 to 7 are drawn by the login calendar.</summary>
public sealed class DailyBonusInfoTable : ConfigTable<DailyBonusInfo>
{
    public List<DailyBonusInfo> DailyBonusInfo { get => Rows; set => Rows = value; }

    public Dictionary<int, List<DailyBonusInfo>> DailyBonusInfos { get; set; } = [];   // by day
    public Dictionary<int, DailyBonusInfo> DailyBounsInfoIDKeys { get; set; } = [];
    public Dictionary<string, int> IapDailyBonusInfos { get; set; } = [];   // package of a store product

    public override void MakeDirectory()
    {
        DailyBonusInfos.Clear();
        DailyBounsInfoIDKeys.Clear();
        IapDailyBonusInfos.Clear();
        Index(DailyBounsInfoIDKeys, Rows, package => package.id, Repeats.KeepLast);
        foreach (var package in Rows)
        {
            if (!DailyBonusInfos.TryGetValue(package.days, out var day))
                DailyBonusInfos[package.days] = day = [];
            day.Add(package);
            if (package.iapId.Length > 0)
                IapDailyBonusInfos.Add(package.iapId, package.id);
        }
    }

    /// <summary>Draws one of a day's packages by weight and returns how many items are in it.</summary>
    public int GetTreasure(int Sort, out List<BonusItem> Bonuses, out int TreasureID)
    {
        Bonuses = [];
        TreasureID = -1;
        if (DailyBonusInfos.TryGetValue(Sort, out var packages) && Draw(packages) is { } package)
            (Bonuses, TreasureID) = (package.items, package.id);
        return Bonuses.Count;
    }

    static DailyBonusInfo? Draw(List<DailyBonusInfo> packages)
    {
        var all = packages.Sum(package => package.weight);
        var drawn = Rand.Float(0, 1);
        var share = 0f;
        foreach (var package in packages)
        {
            if (package.id == 0)
                return null;
            share += (float)package.weight / all;
            if (package == packages[^1] || drawn <= share)
                return package;
        }
        return null;
    }

    // If an id stands in the table twice, asking for contents finds the first package, all else the last.
    DailyBonusInfo? Find(int id)
    {
        foreach (var day in DailyBonusInfos.Values)
            foreach (var package in day)
                if (package.id == id)
                    return package;
        return null;
    }

    public bool GetBonusItemsByTreasureID(int TreasureID, out List<BonusItem> BonusItems)
    {
        var package = DailyBounsInfoIDKeys.ContainsKey(TreasureID) ? Find(TreasureID) : null;
        BonusItems = [.. package?.items ?? []];
        return package is not null;
    }

    /// <summary>Without the currencies of an event map that is over.</summary>
    public List<BonusItem>? GetBonusItemsByTreasureID(int TreasureID)
    {
        var items = Get(DailyBounsInfoIDKeys, TreasureID, package => package.items, null);
        return items is not null && FestivalActivityData.Instance.CheckIfMapTimeOut()
            ? items.FindAll(item => !FestivalActivityData.Instance.CheckIsActivityCurrency(item.itemId))
            : items;
    }

    public int GetDiscountByTreasureID(int treasureID) => Get(DailyBounsInfoIDKeys, treasureID, package => package.discount, 0);
    public int GetTreasureIDByIapID(string iapID) => IapDailyBonusInfos.GetValueOrDefault(iapID, -1);
}
