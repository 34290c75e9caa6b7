/*
 * Holds the puzzle's task rows; drawing one per piece is left to the callers.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class PuzzleTaskInfoTable : ConfigTable<PuzzleTaskInfo>
{
    public List<PuzzleTaskInfo> PuzzleTaskInfo { get => Rows; set => Rows = value; }
}
