/*
 * Supplies ExchangeRecord with the challenge's currency, its shop type and its purchases, which
 * live in the player's save and are created there on first use; without a save there are none.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The exchange shop of the restaurant challenge.</summary>
public sealed class ChallengeExchangeDataCtr : ExchangeRecord
{
    public static ChallengeExchangeDataCtr Instance => Singleton<ChallengeExchangeDataCtr>.Instance;

    public override int CurrencyID => 101907;

    protected override int ShopType => 2;
    protected override Dictionary<int, GeneralMapExchangeItemData>? Bought =>
        PlayerRuntimeData.SaveDataRef is { } save ? (save.ChallengeExchangeShopData ??= new()).ExchangeItemDic : null;
}
