/*
 * Gives the values of a step's mask; GetMask's -1 for an unknown step is none of them.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum MaskType
{
    AlphaMask = 0,
    Mask = 1,
}
