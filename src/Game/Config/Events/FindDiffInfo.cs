/*
 * Describes one round of comparing pictures: its hearts, time limit, free tips and number of
 * differences, together with the list of items it rewards.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class FindDiffReward
{
    public int ItemId { get; set; }
    public int ItemCount { get; set; }
}

/// <summary>A pair of pictures to compare.</summary>
public sealed class FindDiffInfo
{
    public int Id { get; set; }
    public int Heart { get; set; }
    public int LimitTime { get; set; }   // seconds
    public int FreeTipsAmount { get; set; }
    public int DiffAmount { get; set; }
    public List<FindDiffReward> FindDiffReward { get; set; } = [];
}
