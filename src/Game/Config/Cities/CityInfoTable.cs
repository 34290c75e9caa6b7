namespace Tobrellan.Game.ConfigureTable;

public sealed class CityInfoTable : ConfigTable<CityInfo>
{
    public List<CityInfo> CityInfo { get => Rows; set => Rows = value; }
}
