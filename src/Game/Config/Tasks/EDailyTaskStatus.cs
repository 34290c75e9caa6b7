/*
 * Names a daily task's states; the default value 0 means that a reward waits.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EDailyTaskStatus
{
    EDTS_WaitReward = 0,
    EDTS_Running = 1,
    EDTS_Completed = 2,
}
