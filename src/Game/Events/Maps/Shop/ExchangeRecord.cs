using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>What the player has bought in an exchange shop, and what is left for him. Each kind of shop has one.</summary>
public abstract class ExchangeRecord
{
    const int NoLimit = -1, NoPause = -1;
    static readonly DateTime never = new(1970, 1, 1, 8, 0, 0);

    public abstract int CurrencyID { get; }

    protected abstract int ShopType { get; }
    protected abstract Dictionary<int, GeneralMapExchangeItemData>? Bought { get; }

    static ActivityGemShopInfoTable Goods => CDManager.Data<ActivityGemShopInfoTable>();

    protected virtual bool Sells(ActivityGemShopItemInfo item) => item.shopType == ShopType;

    public Dictionary<int, ActivityGemShopItemInfo> GetShopInfo() => Goods.GetShopInfo().Where(item => Sells(item.Value)).ToDictionary();

    public virtual void Init()
    {
        foreach (var id in GetShopInfo().Keys)
            GetExchangeItemInfo(id);
    }

    /// <summary>Goods that came after the shop was first opened get their record here. Null only without a save.</summary>
    public GeneralMapExchangeItemData? GetExchangeItemInfo(int id)
    {
        if (Bought is not { } bought)
            return null;
        if (!bought.TryGetValue(id, out var item) && Goods.GetItemInfoByID(id) is not null)
            bought[id] = item = new(id);
        return item;
    }

    public bool IsUnlimited(int id) => Goods.GetItemExchangeLimitNumberByID(id) == NoLimit;

    public int GetTotalLeftTimes(int id) =>
        IsUnlimited(id) || GetExchangeItemInfo(id) is not { } item ? -1 : Goods.GetItemExchangeLimitNumberByID(id) - item.TotalCount;

    public bool CheckCanExchange(int id) => IsUnlimited(id) || GetTotalLeftTimes(id) > 0;

    /// <summary>How many can be bought before the next pause.</summary>
    public int GetShopItemIntradayCount(int id)
    {
        if (IsUnlimited(id))
            return 1;
        if (GetExchangeItemInfo(id) is not { } item)
            return 0;
        if (item.LeftTime != "" && GetLeftTimeByID(id) < 0)
            (item.IntradayCount, item.LeftTime) = (0, "");
        return Math.Max(0, LeftInRound(id, Goods.GetItemExchangeEachRoundNumberByID(id) - item.IntradayCount));
    }

    protected virtual int LeftInRound(int id, int left) => left;

    /// <summary>Notes a purchase. The payment that follows saves it.</summary>
    public void GetRewardByID(int id)
    {
        if (GetExchangeItemInfo(id) is not { } item)
            return;
        item.IntradayCount++;
        item.TotalCount++;
        PlayerRuntimeData.PlayerNeedSave = true;
        var pause = Goods.GetItemCoolDownTimesByID(id);
        if (pause != NoPause && GetShopItemIntradayCount(id) == 0)
            item.LeftTime = DateText.Write(Global.GetServerTimeUtc().AddSeconds(pause));
    }

    /// <summary>Seconds to the end of the pause; negative when it is over.</summary>
    public double GetLeftTimeByID(int id) =>
        DateText.Read(GetExchangeItemInfo(id)?.LeftTime) is { } end ? (end - Global.GetServerTimeUtc()).TotalSeconds : 0;

    public DateTime GetExchangeItemLeftTime(int id) => DateText.Read(GetExchangeItemInfo(id)?.LeftTime) ?? never;
}
