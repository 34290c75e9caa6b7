/*
 * Gives the values of a step's rollback; Repeat shares -1 with GetRollBack's answer for an unknown
 * step.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum RollBack
{
    Repeat = -1,
    NoSave = 0,
    Save = 1,
    Jump = 2,
}
