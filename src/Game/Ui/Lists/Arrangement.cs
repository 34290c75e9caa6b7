/*
 * Picks how a ScrollList runs; SetArrangement casts plain numbers to it, so order counts.
 */
namespace Tobrellan.Game;

public enum Arrangement
{
    Horizontal,
    Vertical,
}
