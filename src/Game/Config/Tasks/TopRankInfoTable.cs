namespace Tobrellan.Game.ConfigureTable;

public sealed class TopRankInfoTable : ConfigTable<TopRankInfo>
{
    public List<TopRankInfo> TopRankInfo { get => Rows; set => Rows = value; }

    /// <summary>The reward package of a place, from 1.</summary>
    public int GetRankTreasureBox(int rank) => rank >= 1 && rank <= Rows.Count ? Rows[rank - 1].rewardId : -1;
}
