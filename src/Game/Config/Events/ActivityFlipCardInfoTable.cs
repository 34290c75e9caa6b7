/*
 * Splits its rows by types at E_TypeCount: those below are settings, indexed by type, the others
 * are cards, indexed by id. The getters of single values go through Value, which picks one entry
 * from a setting's ranges. A pool's cards are found in two steps, from its index to its key in
 * E_PoolTypeKey and from there to the cards whose types equal that key.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>Settings and cards of the flip card event. The last value of a setting holds for every later step.</summary>
public sealed class ActivityFlipCardInfoTable : ConfigTable<ActivityFlipCardInfo>
{
    public List<ActivityFlipCardInfo> ActivityFlipCardInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, ActivityFlipCardInfo> TypeDic { get; set; } = [];   // settings
    public Dictionary<int, ActivityFlipCardInfo> InfoDic { get; set; } = [];   // cards

    public override void MakeDirectory()
    {
        TypeDic.Clear();
        InfoDic.Clear();
        Index(TypeDic, Rows.FindAll(row => row.types < (int)EFlipCardType.E_TypeCount), row => row.types, Repeats.KeepFirst);
        Index(InfoDic, Rows.FindAll(row => row.types >= (int)EFlipCardType.E_TypeCount), row => row.id, Repeats.KeepFirst);
    }

    /// <summary>
    /// A missing setting gives a new empty list, a present one the row's own list, so changing that
    /// changes the setting.
    /// </summary>
    public List<int> GetTypeRanges(EFlipCardType types) => Get(TypeDic, (int)types, row => row.ranges, null) ?? [];
    /// <summary>
    /// With ranges 5, 10, 20, index 1 gives 10 and index 7 gives 20; a negative index or an empty
    /// list gives 0.
    /// </summary>
    public int GetRnagesValue(List<int> list, int index) => list.Count == 0 || index < 0 ? 0 : list[Math.Min(index, list.Count - 1)];

    int Value(EFlipCardType type, int step) => GetRnagesValue(GetTypeRanges(type), step);

    // By step, from 0
    public int GetDiamSpend(int index) => Value(EFlipCardType.E_DiamSpendCount, index);
    public int GetVideoLimit(int index) => Value(EFlipCardType.E_VideoLimitCount, index);
    public int GetCoinSpendCount(int index) => Value(EFlipCardType.E_CoinSpendCount, index);
    public int GetCityLevelMaxIngot(int index) => Value(EFlipCardType.E_CityLevelMaxIngot, index);
    public int GetShowCoinPercent() => Value(EFlipCardType.E_ShowCoinPercent, 0);

    // By pool, from 0
    public int GetPoolCardCount(int index) => Value(EFlipCardType.E_PoolCardCount, index);
    public int GetPoolTypeKey(int index) => Value(EFlipCardType.E_PoolTypeKey, index);
    public bool GetPoolRepeat(int index) => Value(EFlipCardType.E_PoolRepeat, index) == 1;
    public List<ActivityFlipCardInfo> GetPoolRewardList(int index)
    {
        // An index past the last key gets the last key again, and so the cards of that pool.
        var pool = GetPoolTypeKey(index);
        return [.. InfoDic.Values.Where(card => card.types == pool)];
    }

    // All pools
    public List<int> GetOpenPoolWeightList() => GetTypeRanges(EFlipCardType.E_OpenPoolWeight);
    public int GetPoolCount() => GetTypeRanges(EFlipCardType.E_PoolCardCount).Count;
    /// <summary>
    /// Each entry is the card count of one pool: 3, 4, 2 means 3 pools and 9 cards.
    /// </summary>
    public int GetCardCount() => GetTypeRanges(EFlipCardType.E_PoolCardCount).Sum();
}
