/*
 * Tells listeners whether a DmTouchData reports a single or double tap.
 */
namespace Tobrellan.Game.DmTouch;

public enum ETouchCType
{
    ETCSingle = 0,
    ETCDouble = 1,
}
