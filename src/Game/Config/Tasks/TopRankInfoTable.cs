namespace Tobrellan.Game.ConfigureTable;

public sealed class TopRankInfoTable : ConfigTable<TopRankInfo>
{
    public List<TopRankInfo> TopRankInfo { get => Rows; set => Rows = value; }
}
