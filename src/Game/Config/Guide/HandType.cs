/*
 * Gives the gestures of the pointing hand; GetHandType falls back to None without a highlight.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum HandType
{
    None = 0,
    Click = 1,
    DoubleClick = 2,
    LongTouch = 3,
    DownClick = 4,
    DownArrowClick = 5,
    DragSlider = 6,
    Zoom = 7,
}
