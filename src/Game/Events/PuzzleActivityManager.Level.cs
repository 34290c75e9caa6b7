/*
 * Accepts progress for a puzzle task and changes no state.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class PuzzleActivityManager
{
    public void AddProgressByComplateType(PuzzleTaskType type, int count) { }
}
