using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What diamonds are worth in a restaurant's gold.</summary>
public class CurrencyUtility
{
    /// <summary>Gold for a diamond; -1 for any other pair.</summary>
    public static int RateOfExchange(ECurrencyType Source, ECurrencyType Target, int shop) =>
        (Source, Target) == (ECurrencyType.CT_Diamon, ECurrencyType.CT_Gold)
            ? CDManager.Data<CityInfoTable>().GetExchangeRate(PlayerRuntimeData.GetCityFromRegion(shop), shop)
            : -1;

    /// <summary>How much of the source covers the demand; -1 when it cannot be exchanged.</summary>
    public static int GetExchangeCount(ECurrencyType DemandCurrency, int DemandCount, ECurrencyType SourceCurrency, int shop)
    {
        var rate = RateOfExchange(SourceCurrency, DemandCurrency, shop);
        return rate < 1 ? -1 : (DemandCount / rate) + (DemandCount % rate == 0 ? 0 : 1);
    }
}
