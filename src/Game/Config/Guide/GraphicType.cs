/*
 * Gives the shapes of a highlight; GetCircleType falls back to Cutout when a step has none.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum GraphicType
{
    Cutout = 0,
    CutoutWithLine = 1,
    Square = 2,
}
