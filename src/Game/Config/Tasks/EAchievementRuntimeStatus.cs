/*
 * Numbers an achievement's states from running, through its notification, to completed.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EAchievementRuntimeStatus
{
    EARS_Running = 0,
    EARS_WaitNotification = 1,
    EARS_Noticing = 2,
    EARS_Completed = 3,
}
