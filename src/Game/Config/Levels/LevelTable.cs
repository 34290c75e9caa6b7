/*
 * Builds the indexes over the level rows and answers questions about one number of a level.
 * MakeDirectory empties the indexes and sends each row through the virtual Index, which a subclass
 * extends to file rows elsewhere as well. Questions by id read LevelInfos directly and give a
 * fallback when the level or its part is missing. Questions by place call the abstract
 * GetLevelInfo, so they carry whatever that override does to the row, and they throw when
 * something is missing. The indexes share the same row objects, so a change made through one shows
 * in the others.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>What the tables of city levels and of event levels have in common: indexes, and a question for each number of a level.</summary>
public abstract class LevelTable : ConfigTable<LevelInfo>
{
    public Dictionary<int, LevelInfo> LevelInfos { get; set; } = [];
    /// <summary>
    /// The innermost list is in the order of indexing, and LevelInfoTable takes a sub-level by its
    /// position, so the rows of a main level must come in the order of their sub-levels.
    /// </summary>
    public Dictionary<int, Dictionary<int, List<LevelInfo>>> CityLevelInfos { get; set; } = [];   // city, then main level
    public Dictionary<int, List<LevelInfo>> RegionLevelInfos { get; set; } = [];
    public Dictionary<int, int> firstRestaurantLevelDic = [];   // the smallest id of each restaurant

    public override void MakeDirectory()
    {
        // The dictionary itself is kept, while the next two are replaced: a reference to
        // RegionLevelInfos taken earlier keeps the old lists.
        LevelInfos.Clear();
        CityLevelInfos = [];
        RegionLevelInfos = [];
        Index(Rows);
    }

    protected void Index(List<LevelInfo> levels)
    {
        // Reserves room for the old and new rows together, as this can run again on filled
        // indexes.
        LevelInfos.EnsureCapacity(LevelInfos.Count + levels.Count);
        foreach (var level in levels)
            Index(level);
    }

    protected virtual bool Index(LevelInfo level)
    {
        // Keeps the minimum whatever the order of rows: ids 1021, 1011 and 1031 of one region
        // leave 1011.
        if (!firstRestaurantLevelDic.TryGetValue(level.region, out var first) || level.id < first)
            firstRestaurantLevelDic[level.region] = level.id;
        // The first row with an id wins. A repeat is left out of the lists below, where it would
        // shift the positions of sub-levels, and false tells an override to skip it too.
        if (!LevelInfos.TryAdd(level.id, level))
            return false;

        Append(CityLevelInfos, level);
        ListAt(RegionLevelInfos, level.region).Add(level);
        return true;
    }

    protected static void Append(Dictionary<int, Dictionary<int, List<LevelInfo>>> cities, LevelInfo level)
    {
        // Creates the city's dictionary on its first level, so rows may come in any order of
        // cities.
        if (!cities.TryGetValue(level.cityId, out var levels))
            cities[level.cityId] = levels = [];
        ListAt(levels, level.lvl).Add(level);
    }

    static List<LevelInfo> ListAt(Dictionary<int, List<LevelInfo>> lists, int key)
    {
        // The new list is stored before it is returned, so what the caller adds lands in the
        // index.
        if (!lists.TryGetValue(key, out var list))
            lists[key] = list = [];
        return list;
    }

    /// <summary>The level itself, not a copy.</summary>
    public abstract LevelInfo? GetLevelInfo(int ID);

    /// <summary>The level itself, stamped with its kind. It must exist.</summary>
    public abstract LevelInfo GetLevelInfo(int City, int Level, int SubLevel);

    /// <summary>
    /// Reads the row without GetLevelInfo, so a question by id neither stamps the level nor draws
    /// its diamond.
    /// </summary>
    T Of<T>(int id, Func<LevelInfo, T> value, T missing) => Get(LevelInfos, id, value, missing);

    // By id
    public int NeedGoldCard(int ID) => Of(ID, level => level.goldCardsNeeded, -1);
    /// <summary>
    /// Hands out the row's own object; a change to it changes the table. The same goes for the
    /// limits, rewards and orders below.
    /// </summary>
    public Goals? GetLevelGoal(int ID) => Of(ID, level => level.goals, null);
    public Limits? GetLevelLimit(int ID) => Of(ID, level => level.limits, null);
    /// <summary>
    /// A level without limits forbids nothing: the pattern fails on null and gives false.
    /// </summary>
    public bool IsNoAwayVistor(int ID) => Of(ID, level => level.limits is { noAwayVistors: true }, false);
    public bool IsNoTrash(int ID) => Of(ID, level => level.limits is { noTrash: true }, false);
    public bool IsNoBurn(int ID) => Of(ID, level => level.limits is { noBurn: true }, false);
    public int IsRecommendedUpgrade(int ID) => Of(ID, level => level.upgradeRecom, -1);
    public bool IsNoBooster(int ID) => Of(ID, level => level.noBooster, false);
    /// <summary>
    /// -1 means that the level or its limits are missing, which differs from 0, a level without a
    /// timer.
    /// </summary>
    public int GetLevelTime(int ID) => Of(ID, level => level.limits?.timer ?? -1, -1);
    public int GetLevelVisitors(int ID) => Of(ID, level => level.limits?.visitors ?? -1, -1);
    /// <summary>
    /// Reads the goals, while GetLevelVisitors reads the limits, and falls back to 0 instead of -1.
    /// </summary>
    public int GetLevelVisitor(int ID) => Of(ID, level => level.goals?.visitors ?? 0, 0);

    // Its reward, by id
    public Rewards? GetLevelReward(int ID) => Of(ID, level => level.rewards, null);
    /// <summary>
    /// Gives the number now in the row, which an earlier question by place may have changed in
    /// LevelInfoTable.
    /// </summary>
    public int GetRewardDiamond(int ID) => Of(ID, level => level.rewards?.diamond ?? -1, -1);
    /// <summary>
    /// Turns percent into a share: 25 gives 0.25. The division comes before the ??, so missing
    /// rewards give -1 and not -0.01.
    /// </summary>
    public float GetRewardDiamondDrop(int ID) => Of(ID, level => level.rewards?.diamondDrop / 100f ?? -1, -1);
    public int GetRewardGoldenCard(int ID) => Of(ID, level => level.rewards?.goldCard ?? -1, -1);
    public int GetRewardStar(int ID) => Of(ID, level => level.rewards?.star ?? -1, -1);

    // Its orders, by id
    public Orders? GetLevelOrder(int ID) => Of(ID, level => level.orders, null);
    /// <summary>
    /// The waits are doubles in the row and are narrowed to float here; -1 stands for a missing
    /// level or missing orders.
    /// </summary>
    public float GetMaxWaitTime(int ID) => Of(ID, level => (float)(level.orders?.maxWait ?? -1), -1);
    public float GetStartWaitTime(int ID) => Of(ID, level => (float)(level.orders?.startWait ?? -1), -1);
    /// <summary>
    /// The interval is the lower bound, minSpawn; maxSpawn is not consulted.
    /// </summary>
    public float GetIntervalTime(int ID) => Of(ID, level => (float)(level.orders?.minSpawn ?? -1), -1);
    public int GetPosiCorrection(int ID) => Of(ID, level => level.orders?.posiCorrection ?? -1, -1);
    public int GetNegCorrection(int ID) => Of(ID, level => level.orders?.negCorrection ?? -1, -1);

    // Where it is, by an id that exists
    public int GetCityFromTable(int ID) => LevelInfos[ID].cityId;
    /// <summary>
    /// Indexes the dictionary directly, so an unknown id throws instead of giving -1.
    /// </summary>
    public int GetRestaurantFromTable(int ID) => LevelInfos[ID].region;
    public int GetMainLevelFromTable(int ID) => LevelInfos[ID].lvl;

    // By city, main level and sub-level
    public int GetRestaurant(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).region;
    /// <summary>
    /// Even this plain question runs the full lookup, with the effects it has in the subclass.
    /// </summary>
    public int GetLevelID(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).id;
    public int NeedGoldCard(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).goldCardsNeeded;
    public Goals GetLevelGoal(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).goals;
    public Limits GetLevelLimit(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).limits;
    /// <summary>
    /// Needs limits on the row: null throws here, where the question by id would answer false.
    /// </summary>
    public bool IsNoAwayVistor(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).limits.noAwayVistors;
    public bool IsNoTrash(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).limits.noTrash;
    public bool IsNoBurn(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).limits.noBurn;
    public bool IsNoBooster(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).noBooster;
    public int GetLevelTime(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).limits.timer;
    public int GetLevelVisitors(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).limits.visitors;
    public int GetLevelVisitor(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).goals.visitors;
    public Rewards GetLevelReward(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).rewards;
    /// <summary>
    /// In LevelInfoTable the lookup has just drawn the diamond, so the answer is at most 1 and can
    /// differ from the loaded number.
    /// </summary>
    public int GetRewardDiamond(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).rewards.diamond;
    public int GetRewardGoldenCard(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).rewards.goldCard;
    public int GetRewardStar(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).rewards.star;
    public Orders GetLevelOrder(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders;
    public float GetMaxWaitTime(int City, int Level, int SubLevel) => (float)GetLevelInfo(City, Level, SubLevel).orders.maxWait;
    public float GetStartWaitTime(int City, int Level, int SubLevel) => (float)GetLevelInfo(City, Level, SubLevel).orders.startWait;
    public float GetIntervalTime(int City, int Level, int SubLevel) => (float)GetLevelInfo(City, Level, SubLevel).orders.minSpawn;
    public int GetPosiCorrection(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders.posiCorrection;
    public int GetNegCorrection(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders.negCorrection;

    // Cities
    public int GetMaxLevelInCity(int City) => CityLevelInfos[City].Keys.Max();   // the restaurants of a street have gaps between them
    /// <summary>
    /// The live index, not a copy.
    /// </summary>
    public Dictionary<int, List<LevelInfo>> GetRegionLevelInfos() => RegionLevelInfos;

    /// <summary>Which row of a main level pays its key, from 1; 0: none.</summary>
    public int GetRewardGoldenCardSubLevel(int City, int level) =>
        CityLevelInfos[City][level].FindIndex(row => row.rewards is { goldCard: 1 }) + 1;

    /// <summary>Every sub-level up to the first that pays a key.</summary>
    public virtual bool IsKeyLevel(int levelId)
    {
        // Drops the last digit to reach the main level, then tries its ids 1 to 3: for 1232 these
        // are 1231, 1232 and 1233. A missing id answers -1 and is passed over like one without a
        // key.
        var main = levelId / 10 * 10;
        var paying = 1;
        while (paying <= 3 && GetRewardGoldenCard(main + paying) < 1)
            paying++;
        // If 1232 is the first to pay, sub-levels 1 and 2 are key levels and 3 is not. If none
        // pays, paying ends at 4 and counts as 1, so only sub-level 1 qualifies. An unknown
        // levelId throws.
        return (paying > 3 ? 1 : paying) >= LevelInfos[levelId].subLvl;
    }
}
