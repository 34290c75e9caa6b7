/*
 * Describes one stage of the stock exchange: the minimum score that belongs to it and the items it
 * rewards.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class StockExhcangeReward
{
    public int itemId { get; set; }
    public int param { get; set; }
}

/// <summary>A stage of the stock exchange.</summary>
public sealed class StockInfo
{
    public int id { get; set; }
    public int minStageScore { get; set; }
    public List<StockExhcangeReward> items { get; set; } = [];
}
