/*
 * Answers false for every task type and count.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityTaskManager : Singleton<ActivityTaskManager>
{
    public bool CheckActivityTask(ConfigureTable.EActivityTaskType type, int count) => false;
}
