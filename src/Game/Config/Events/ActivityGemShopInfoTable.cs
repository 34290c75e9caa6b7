/*
 * Finds shop items by id in an index that MakeDirectory builds from the rows; where an id repeats,
 * the first row is kept.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The exchange shops of the events.</summary>
public sealed class ActivityGemShopInfoTable : ConfigTable<ActivityGemShopItemInfo>
{
    public List<ActivityGemShopItemInfo> ActivityGemShopInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, ActivityGemShopItemInfo> ActivityGemShopInfoDic { get; set; } = [];

    public override void MakeDirectory()
    {
        ActivityGemShopInfoDic.Clear();
        Index(ActivityGemShopInfoDic, Rows, item => item.id, Repeats.KeepFirst);
    }

    public ActivityGemShopItemInfo? GetItemInfoByID(int id) => ActivityGemShopInfoDic.GetValueOrDefault(id);
    public Dictionary<int, ActivityGemShopItemInfo> GetShopInfo() => ActivityGemShopInfoDic;
    /// <summary>
    /// An unknown id gives 0, unlike the -1 by which a row says that there is no cool-down.
    /// </summary>
    public int GetItemCoolDownTimesByID(int id) => GetItemInfoByID(id)?.coolDownTimes ?? 0;
    public int GetItemExchangeEachRoundNumberByID(int id) => GetItemInfoByID(id)?.exchangeEachRoundNumber ?? 0;
    /// <summary>
    /// Here too 0 stands for an unknown id, while -1 in a row means no limit.
    /// </summary>
    public int GetItemExchangeLimitNumberByID(int id) => GetItemInfoByID(id)?.exchangeLimitNumber ?? 0;
}
