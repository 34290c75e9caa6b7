namespace Tobrellan.Game.ConfigureTable;

public sealed class CityGoldExchangeInfoTable : ConfigTable<CityGoldExchangeInfo>
{
    public List<CityGoldExchangeInfo> CityGoldExchangeInfo { get => Rows; set => Rows = value; }
}
