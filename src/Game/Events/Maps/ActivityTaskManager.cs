/*
 * Counts no task progress: CheckActivityTask and Load both answer false.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityTaskManager : Singleton<ActivityTaskManager>
{
    public bool CheckActivityTask(ConfigureTable.EActivityTaskType dtType, int addNum) => false;
    public bool Load() => false;
    public void Setup() { }
}
