namespace Tobrellan.Game.ConfigureTable;

public sealed class TaskConditions
{
    public int DesTextId { get; set; }
    public int CompleteType { get; set; }
    public int CompleteParam { get; set; }
    public int ExtendParam { get; set; }
}

/// <summary>What uncovers a piece of the puzzle.</summary>
public sealed class PuzzleTaskInfo
{
    public int Id { get; set; }
    public int PuzzleIndex { get; set; }   // one task of each piece is drawn
    public TaskConditions TaskConditions { get; set; } = new();
    public int RewardId { get; set; }
}
