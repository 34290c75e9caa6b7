/*
 * Gives the values of a step's reuse column, by which GetNeedClearedTutorials selects steps.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum ClearType
{
    UnClear = 0,
    GeneralMap = 1,
}
