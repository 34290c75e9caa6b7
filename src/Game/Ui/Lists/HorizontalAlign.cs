/*
 * Places the columns of a standing ScrollList; SetHorizontal casts plain numbers to it.
 */
namespace Tobrellan.Game;

public enum HorizontalAlign
{
    Left,
    Middle,
    Right,
}
