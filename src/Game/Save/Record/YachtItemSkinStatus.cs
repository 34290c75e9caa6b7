/*
 * Skin states, saved as plain numbers, so their order must stay.
 */
namespace Tobrellan.Game.DremloFile;

public enum YachtItemSkinStatus
{
    Locked,
    Unlocked,
    Using,
}
