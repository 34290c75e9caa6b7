/*
 * Loads nothing, and answers each daily task check with false whatever its type and amount.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DailyTaskManager : Singleton<DailyTaskManager>
{
    public void Load() { }
    public bool CheckDailyTask(ConfigureTable.EDailyTaskType dtType, int addNum) => false;
}
