namespace Tobrellan.Game.ConfigureTable;

public sealed class AdsRewardControlInfoTable : ConfigTable<Adsrewardcontrolinfo>
{
    public List<Adsrewardcontrolinfo> AdsRewardControlInfo { get => Rows; set => Rows = value; }
}
