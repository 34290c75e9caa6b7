namespace Tobrellan.Game.ConfigureTable;

public sealed class PuzzleRewardItem
{
    public int itemId { get; set; }
    public int num { get; set; }
    public int wt { get; set; }
}

/// <summary>A pool of rewards of the puzzle.</summary>
public sealed class PuzzleRewardItemInfo
{
    public int id { get; set; }
    public List<PuzzleRewardItem> adRewards { get; set; } = [];
}
