namespace Tobrellan.Game.ConfigureTable;

public sealed class FlipCardReward
{
    public int itemId { get; set; }
    public int itemCount { get; set; }
    public int sortId { get; set; }
}

/// <summary>A setting of the flip cards, or a card that a pool may hold.</summary>
public sealed class ActivityFlipCardInfo
{
    public int id { get; set; }
    public int types { get; set; }   // below 10: a setting, an EFlipCardType; else a pool
    public List<int> ranges { get; set; } = [];   // values of a setting, step by step
    public List<FlipCardReward> rewards { get; set; } = [];
    public int weights { get; set; }   // within the pool
}
