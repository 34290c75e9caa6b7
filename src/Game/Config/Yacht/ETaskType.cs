/*
 * Numbers the kinds of task that TaskInfo.taskQueue stores as a plain int.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum ETaskType
{
    ETT_Invaild = 0,
    ETT_Main = 1,
    ETT_Branch1 = 2,
    ETT_Branch2 = 3,
    ETT_Branch3 = 4,
    ETT_Branch4 = 5,
    ETT_Branch5 = 6,
    ETT_Branch6 = 7,
}
