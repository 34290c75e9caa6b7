/*
 * Numbers what a task does to items and rooms, with special actions at 1000.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum ETaskActionType
{
    TAT_Invaild = 0,
    TAT_ReplaceItem = 1,
    TAT_ActivateItem = 2,
    TAT_RemoveItem = 3,
    TAT_UnlockRoom = 4,
    TAT_Special = 1000,
}
