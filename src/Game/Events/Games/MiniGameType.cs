/*
 * Names the small games between None, for none due, and Max, which ends the range of the random
 * draw.
 */
namespace Tobrellan.Game;

public enum MiniGameType
{
    None,
    D_Finder,
    Max,
}
