/*
 * Describes one stage of the greenhouse: the score to reach, a number of flowers and the items it
 * rewards.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class VezGreenhouseReward
{
    public int itemId { get; set; }
    public int param { get; set; }
}

/// <summary>A stage of the greenhouse.</summary>
public sealed class VezGreenhouseInfo
{
    public int id { get; set; }
    public int check { get; set; }   // score
    public int flowers { get; set; }
    public List<VezGreenhouseReward> items { get; set; } = [];
}
