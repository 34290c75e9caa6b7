/*
 * Accepts a level's score rank progress and changes nothing.
 */
namespace Tobrellan.Game;

public partial class ActivityManager
{
    public void IncScoreRankActivityProgress(int level, int levelTableID) { }
}
