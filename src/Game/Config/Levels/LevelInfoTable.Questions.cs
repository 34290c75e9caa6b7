/*
 * Answers what LevelTable leaves out: festival tokens, orders, back weights, grind group and
 * failure rate. Questions by id read the row in LevelInfos as it stands, except the one about
 * tokens, which calls GetLevelInfo because the number is worked out there. Questions by place go
 * through the three-part GetLevelInfo, except GetBackWeight, so even a plain read stamps the row
 * and draws its diamond again. Lists leave through Copy.
 */
namespace Tobrellan.Game.ConfigureTable;

// What only the table of city levels is asked about a level.
public sealed partial class LevelInfoTable
{
    /// <summary>
    /// The Of in LevelTable is private, so this half needs its own; missing is the answer for an id
    /// without a row.
    /// </summary>
    T Of<T>(int id, Func<LevelInfo, T> value, T missing) => Get(LevelInfos, id, value, missing);

    // By id
    public int GetRewardFestivalTokens(int ID) => GetLevelInfo(ID)?.rewards?.festivalToken ?? -1;
    /// <summary>
    /// -1 stands both for an unknown id and for a level without orders.
    /// </summary>
    public int GetOrderType(int ID) => Of(ID, level => level.orders?.type ?? -1, -1);
    public int GetOrderNumber(int ID) => Of(ID, level => level.orders?.num ?? -1, -1);
    public int GetOrderRandBase(int ID) => Of(ID, level => level.orders?.randBase ?? -1, -1);
    public int GetOrderRandMax(int ID) => Of(ID, level => level.orders?.randMax ?? -1, -1);
    /// <summary>
    /// Copy already turns a missing list into an empty one; the last ?? covers an unknown id, so
    /// callers get a list either way.
    /// </summary>
    public List<List<int>> GetOrderFixedOrder(int ID) => Of(ID, level => Copy(level.orders?.fixedOrders), null) ?? [];
    public List<List<int>> GetOrderDishWeight(int ID) => Of(ID, level => Copy(level.orders?.dishWeight), null) ?? [];
    public List<List<int>> GetBackWeight(int ID) => Of(ID, level => Copy(level.orders?.backWeight), null) ?? [];
    public int GetBrushGroup(int ID) => Of(ID, level => level.grindGroup, -1);
    public int GetFailureRate(int ID) => Of(ID, level => level.failureRate, -1);

    // By an id that exists
    public int GetSubLevelFromTable(int ID) => LevelInfos[ID].subLvl;
    /// <summary>
    /// Throws for an unknown id, and also for a level without goals.
    /// </summary>
    public int GetNeedItem(int ID) => LevelInfos[ID].goals.fruit;
    public int GetFruittype(int ID) => LevelInfos[ID].goals.fruitType;
    public int GetCombocount(int ID) => LevelInfos[ID].goals.fruitCombo;
    public int GetRainbowHeart(int ID) => LevelInfos[ID].goals.rainbowHeart;

    // By city, main level and sub-level
    public int GetRewardFestivalTokens(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).rewards.festivalToken;
    /// <summary>
    /// Unlike the question by id, this throws when the place or its orders are missing.
    /// </summary>
    public int GetOrderType(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders.type;
    public int GetOrderNumber(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders.num;
    public int GetOrderRandBase(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders.randBase;
    public int GetOrderRandMax(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).orders.randMax;
    public List<List<int>> GetOrderFixedOrder(int City, int Level, int SubLevel) => Copy(GetLevelInfo(City, Level, SubLevel).orders?.fixedOrders);
    public List<List<int>> GetOrderDishWeight(int City, int Level, int SubLevel) => Copy(GetLevelInfo(City, Level, SubLevel).orders?.dishWeight);
    public int GetBrushGroup(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).grindGroup;

    /// <summary>Weights of one kind of refreshed level: normal, fruit or drink.</summary>
    public List<List<int>> GetBackWeight(int City, int Level, int RefreshType) =>
        RefreshType is >= (int)ERefreshType.ERT_NORMAL and <= (int)ERefreshType.ERT_Drink
            ? Copy(ActivityLevelInfos[City][Level][RefreshType - 1].orders?.backWeight)
            : [];

    /// <summary>
    /// Only the outer list is new. Adding a row to the result leaves the table alone, but changing
    /// a number inside a row changes the table.
    /// </summary>
    static List<List<int>> Copy(List<List<int>>? lists) => lists is null ? [] : [.. lists];
}
