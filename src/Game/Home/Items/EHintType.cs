/*
 * Names three hints numbered 1 to 3, so 0 matches none.
 */
namespace Tobrellan.Game;

public enum EHintType
{
    YachtItemLock = 1,
    RoomLock,
    ThePop,
}
