/*
 * Places the rows of a lying ScrollList; SetVerticle casts plain numbers to it.
 */
namespace Tobrellan.Game;

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}
