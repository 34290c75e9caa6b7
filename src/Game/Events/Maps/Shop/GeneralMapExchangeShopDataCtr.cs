/*
 * Keeps what was bought in the running festival's shop and the moment its lucky box opens again,
 * both in the player's save. The shop asks CanWatchAd and GetLotteryShopLeftTime, and calls
 * SetLotteryShopLeftTime when the box is used. Without a loaded save, reads give no purchases and
 * no wait, and writes do nothing.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The exchange shop of the running festival, and when its lucky box opens again.</summary>
public sealed class GeneralMapExchangeShopDataCtr : ExchangeRecord
{
    const int LuckyBoxPause = 8;   // hours

    public static GeneralMapExchangeShopDataCtr Instance => Singleton<GeneralMapExchangeShopDataCtr>.Instance;

    public override int CurrencyID => FestivalActivityData.Instance.GetActivityCurrency();

    protected override int ShopType => 1;
    protected override Dictionary<int, GeneralMapExchangeItemData>? Bought => Save?.ExchangeItemDic;

    /// <summary>
    /// Creates the record on first use, so callers meet null only when there is no save at all.
    /// </summary>
    static GeneralMapExchangeShopData? Save => PlayerRuntimeData.SaveDataRef is { } save ? save.GeneralMapExchangeShopData ??= new() : null;

    protected override bool Sells(ActivityGemShopItemInfo item) => base.Sells(item) && item.eventid == FestivalActivityData.Instance.GetFestivalID();

    /// <summary>
    /// The smaller limit wins: with 5 left in the round but 2 in total, 2 are left.
    /// </summary>
    protected override int LeftInRound(int id, int left) => Math.Min(GetTotalLeftTimes(id), left);

    // The lucky box

    public void SetLotteryShopLeftTime()
    {
        if (Save is not { } shop)
            return;
        // The end of the pause is stored, not its length, so the wait also runs while the game is
        // closed.
        shop.LotteryShopLeftTime = DateText.Write(Global.GetServerTimeUtc().AddHours(LuckyBoxPause));
        PlayerRuntimeData.PlayerNeedSave = true;
        PlayerRuntimeData.Save();
    }

    /// <summary>
    /// Negative once the end has passed, and 0 when no time can be read, so CanWatchAd is true in
    /// both cases.
    /// </summary>
    public double GetLotteryShopLeftTime() => DateText.Read(Save?.LotteryShopLeftTime) is { } end ? (end - Global.GetServerTimeUtc()).TotalSeconds : 0;

    public bool CanWatchAd() => GetLotteryShopLeftTime() <= 0;

    /// <summary>Every street begins with a full shop and an empty purse.</summary>
    public void ClearnBag()
    {
        if (PlayerRuntimeData.SaveDataRef is not { } save)
            return;
        // The new record also drops the lucky box's end time, so the box is ready at once.
        save.GeneralMapExchangeShopData = new();
        PropManager.CleanPropByID(CurrencyID);
    }
}
