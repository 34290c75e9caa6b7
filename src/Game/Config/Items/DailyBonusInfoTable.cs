namespace Tobrellan.Game.ConfigureTable;

public sealed class DailyBonusInfoTable : ConfigTable<DailyBonusInfo>
{
    public List<DailyBonusInfo> DailyBonusInfo { get => Rows; set => Rows = value; }
}
