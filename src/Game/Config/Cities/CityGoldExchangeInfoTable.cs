/*
 * Finds a city's gold exchange offer by cityId in an index that MakeDirectory builds from the rows
 * once they are read.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class CityGoldExchangeInfoTable : ConfigTable<CityGoldExchangeInfo>
{
    public List<CityGoldExchangeInfo> CityGoldExchangeInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, CityGoldExchangeInfo> ExchangeInfos { get; set; } = [];   // by city

    public override void MakeDirectory()
    {
        ExchangeInfos.Clear();
        // A second row for a cityId throws, and the registry then logs it and does not take the
        // table in.
        Index(ExchangeInfos, Rows, offer => offer.cityId, Repeats.Fail);
    }

    public Dictionary<int, CityGoldExchangeInfo> GetExchangeInfos() => ExchangeInfos;
    public List<ExchangeItem>? GetExchangeItemList(int cityId) => Find(cityId)?.ExchangeItemList;
    public int GetCountdownTime(int cityId) => Find(cityId)?.countdownTime ?? -1;

    CityGoldExchangeInfo? Find(int city)
    {
        // An unknown city is logged, and the getters then answer null or -1.
        if (!ExchangeInfos.TryGetValue(city, out var offer))
            Log.Error("CityGoldExchangeInfoTable: no such city");
        return offer;
    }
}
