/*
 * Answers questions about cities and restaurants from the rows and from an index of them by city
 * id, which MakeDirectory has to build first. Lookups of one city go through Of, those of a
 * restaurant within a known city through Find, which walks that city's regions. Where only the
 * restaurant is known, the rows are searched in file order. GetRestaurantComboTime alone takes its
 * city and restaurant from PlayerRuntimeData.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The cities of the world tour with their restaurants, both in order.</summary>
public sealed class CityInfoTable : ConfigTable<CityInfo>
{
    /// <summary>Where the world tour ends.</summary>
    public const int LastRestaurant = 61;

    const int smallestCombo = 3;
    const float usualComboTime = 2;

    public List<CityInfo> CityInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, CityInfo> mCityInfoDic { get; set; } = [];
    public int[] activityCombos = [10, 20, 30, 45, 60, 80];

    public override void MakeDirectory()
    {
        // Index adds to what is there and keeps the first row, so without this a second run would
        // hold on to the old rows.
        mCityInfoDic.Clear();
        Index(mCityInfoDic, Rows, city => city.id, Repeats.KeepFirst);
    }

    T Of<T>(int id, Func<CityInfo, T> value, T missing) => Get(mCityInfoDic, id, value, missing);

    // A city
    public int GetCityNameTextID(int cityID) => Of(cityID, city => city.textId, -1);
    public int GetCityTotalKey(int cityID) => Of(cityID, city => city.keyScore, -1);
    public int GetCityInitialGold(int cityId) => Of(cityId, city => city.initialGold, 0);
    public List<int>? GetCityTutorialIDs(int cityId) => Of(cityId, city => city.cityTutorialIDs, null);
    /// <summary>
    /// A city without restaurants gives -1, just like an unknown city.
    /// </summary>
    public int GetFirstRestauantID(int cityID) => Of(cityID, city => city.regions is [var first, ..] ? first.id : -1, -1);
    public int GetLastRestauantID(int cityID) => Of(cityID, city => city.regions is [.., var last] ? last.id : -1, -1);

    // A restaurant of a city
    public int GetExchangeRate(int city, int restaurant) => Find(city, restaurant)?.exchangeRate ?? 0;
    public int GetTimeExchangeRate(int city, int restaurant) => Find(city, restaurant)?.timeExchangeRate ?? 0;
    public int GetCityUnlockRestaurantBoxId(int cityid, int restaurantId) => Find(cityid, restaurantId)?.unlockRaward ?? 0;

    Region? Find(int city, int restaurant)
    {
        if (mCityInfoDic.TryGetValue(city, out var info))
            foreach (var region in info.regions)
                if (region.id == restaurant)
                    return region;
        return null;
    }

    /// <summary>Gold of a combo, all told. Event worlds have a ladder of their own.</summary>
    public int GetCombo(int city, int restaurant, int combo)
    {
        if (combo < smallestCombo)
            return 0;
        var region = Find(city, restaurant);
        // Up to city 70 an unknown restaurant earns nothing; above that it falls back on
        // activityCombos.
        if (region is null && city <= 70)
            return 0;
        var ladder = region is null ? activityCombos.AsSpan() : System.Runtime.InteropServices.CollectionsMarshal.AsSpan(region.combo);
        // The ladder starts at a combo of 3 and its last step holds for longer ones: with
        // activityCombos, 5 takes index 2 and gives 30, while 10 is cut from index 7 to 5 and
        // gives 80.
        return ladder.Length == 0 ? 0 : ladder[Math.Min(combo - smallestCombo, ladder.Length - 1)];
    }

    /// <summary>Seconds between two dishes of a combo in the restaurant being played.</summary>
    public float GetRestaurantComboTime()
    {
        var time = usualComboTime;
        // With no level set, city 0 is looked up; if there is none, the usual time stands.
        if (mCityInfoDic.TryGetValue(PlayerRuntimeData.LevelInfo?.cityId ?? 0, out var city))
            foreach (var region in city.regions)
                if (region.id == PlayerRuntimeData.LevelRegion && region.comboTime != 0)
                    time = (float)region.comboTime;
        return time;
    }

    // All cities

    /// <summary>Kitchens ask this all the time.</summary>
    public int GetCityFromRegion(int regionId)
    {
        foreach (var city in Rows)
            foreach (var region in city.regions)
            {
                if (region.id == regionId)
                    return city.id;
            }
        // An unknown restaurant counts as one of city 1, so callers cannot tell the two apart.
        return 1;
    }

    public List<int>? GetAdRewardGoldRange(int regionId) => Rows.SelectMany(city => city.regions).FirstOrDefault(region => region.id == regionId)?.adRewardGold;
    public List<int>? GetFirstRestList() => Restaurants(regions => regions[0]);
    public List<int>? GetLastRestList() => Restaurants(regions => regions[^1]);
    /// <summary>
    /// At least 16, even when the table has fewer rows, so this is no bound for indexing them.
    /// </summary>
    public int GetCityCount() => Math.Max(Rows.Count, 16);

    List<int>? Restaurants(Func<List<Region>, Region> choose)
    {
        // Cities without restaurants are skipped, as choose takes the first or last region and
        // would fail on an empty list.
        List<int> ids = [.. mCityInfoDic.Values.Where(city => city.regions.Count > 0).Select(city => choose(city.regions).id)];
        return ids.Count > 0 ? ids : null;
    }
}
