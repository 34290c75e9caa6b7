namespace Tobrellan.Game.ConfigureTable;

/// <summary>The n-th row rewards place n.</summary>
public sealed class TopRankInfo
{
    public int id { get; set; }
    public int rewardId { get; set; }   // a reward package
}
