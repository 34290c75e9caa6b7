namespace Tobrellan.Game.ConfigureTable;

/// <summary>Machines, ingredients or dishes: found by id and by restaurant. Those of the event restaurants are merged in.</summary>
public abstract class KitchenTable<TRow>(Repeats inFile, Repeats merged) : ConfigTable<TRow> where TRow : class
{
    protected Dictionary<int, TRow> ById { get; set; } = [];
    protected Dictionary<int, Dictionary<int, TRow>> ByRestaurant { get; private set; } = [];

    /// <summary>Id, restaurant and city of a row.</summary>
    protected abstract (int Id, int Restaurant, int City) PlaceOf(TRow row);

    public override void MakeDirectory()
    {
        ById.Clear();
        ByRestaurant = [];
        Index(Rows, inFile);
    }

    /// <summary>Adds the rows of the event restaurants to the indexes, not to the list of the file.</summary>
    public void AddActivityInfoTable(List<TRow>? infoList) => Index(infoList ?? [], merged);

    void Index(List<TRow> rows, Repeats repeats)
    {
        ById.EnsureCapacity(ById.Count + rows.Count);
        foreach (var row in rows)
        {
            var (id, restaurant, _) = PlaceOf(row);
            if (!Add(ById, row, id, repeats))
                continue;
            if (!ByRestaurant.TryGetValue(restaurant, out var shop))
                ByRestaurant[restaurant] = shop = [];
            shop.Add(id, row);
        }
    }

    protected T Of<T>(int id, Func<TRow, T> value, T missing) => Get(ById, id, value, missing);

    /// <summary>The entry of a level, counted from 1; -1 without such a row.</summary>
    protected int AtLevel(int id, int level, Func<TRow, List<int>> list) => ById.TryGetValue(id, out var row) ? AtLevel(list(row), level) : -1;

    protected int IdsOf(int restaurant, out List<int> ids)
    {
        ids = ByRestaurant.TryGetValue(restaurant, out var rows) ? [.. rows.Keys] : [];
        return ids.Count;
    }

    /// <summary>The restaurants of a city with all that is in them.</summary>
    public Dictionary<int, Dictionary<int, TRow>> GetRestaurantFromCity(int city)
    {
        var restaurants = new Dictionary<int, Dictionary<int, TRow>>();
        foreach (var (restaurant, rows) in ByRestaurant)
            if (PlaceOf(rows.Values.First()).City == city)
                restaurants.Add(restaurant, rows);
        return restaurants;
    }

    /// <summary>Whether the level being played belongs to the restaurant challenge or the stock exchange, which bring their own unlock levels.</summary>
    protected static bool IsChallenge => PlayerRuntimeData.IsChallengeLevel;

    /// <summary>Level of an item in such a level: the last entry that the level being played has reached.</summary>
    protected static int ChallengeLevel(List<int> unlockLevels)
    {
        var played = PlayerRuntimeData.LevelInfo?.lvl ?? 0;
        var reached = unlockLevels.FindLastIndex(from => played >= from);
        return reached < 0 ? 1 : reached + 1;
    }

    /// <summary>Seconds until an upgrade is delivered.</summary>
    protected int DeliverySeconds(int id, int level, Func<TRow, List<int>> minutes)
    {
        if (Global.Instance is not { IsUpgradeDeliveryNeedTime: true })
            return 0;
        var time = AtLevel(id, level, minutes);
        return time < 0 ? -1 : time * 60;
    }

    /// <summary>Path of an upgrade picture. <paramref name="kind"/> is "Device" or "Ingredients".</summary>
    protected string? Picture(int id, string kind, string? name, string citySeparator = "")
    {
        if (name is null || !ById.TryGetValue(id, out var row))
            return null;
        var (_, restaurant, city) = PlaceOf(row);
        return $"Assets/Cities/City{citySeparator}{city}/Texture/{kind}Upgrade/Restaurant{restaurant}/{name}.png";
    }
}
