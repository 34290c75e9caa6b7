namespace Tobrellan.Game.ConfigureTable;

public sealed class AdsRewardTypeInfoTable : ConfigTable<Adsrewardtypeinfo>
{
    public List<Adsrewardtypeinfo> AdsRewardTypeInfo { get => Rows; set => Rows = value; }
}
