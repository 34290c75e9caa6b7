namespace Tobrellan.Game;

[Pending]
public partial class YachtTaskManager : Singleton<YachtTaskManager>
{
    public bool Load() => true;
    public void Save() { }
    public bool CheckHaveEnoughTicketsForTask() => false;
    public bool CheckTasksAllClear() => false;
    public bool IsHadCompletedTheTask(int TaskID) => false;
    public Yacht.Task.ETaskStatus GetTaskStatus(int TaskID) => default;
}
