/*
 * Status of a decoration at run time; the default is LockedAndHidden.
 */
namespace Tobrellan.Game.DremloFile;

public enum YachtStatus
{
    LockedAndHidden,
    Locked,
    Unlocked,
    Activated,
}
