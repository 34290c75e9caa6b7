namespace Tobrellan.Game.ConfigureTable;

public sealed class YachtRewardsPhaseInfoTable : ConfigTable<YachtRewardsPhaseInfo>
{
    public List<YachtRewardsPhaseInfo> YachtRewardsPhaseInfo { get => Rows; set => Rows = value; }
}
