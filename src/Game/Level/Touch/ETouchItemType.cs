/*
 * Kinds that a tap can give for its source and target.
 */
namespace Tobrellan.Game.DmTouch;

public enum ETouchItemType
{
    ETIT_Device = 0,
    ETIT_DeviceContainer = 1,
    ETIT_Container = 2,
    ETIT_Slot = 3,
    ETIT_Ingredient = 4,
    ETIT_AllContainer = 5,
}
