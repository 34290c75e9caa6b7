/*
 * Answers the hub with fixed values, by which the festival's task is over and not still to come.
 */
namespace Tobrellan.Game;

[Pending]
public partial class FestivalActivityTaskData : Singleton<FestivalActivityTaskData>
{
    public void TaskInitialzed(string str) { }

    // What the hub asks
    public bool CheckIfTaskTimeOut() => true;
    public bool CheckIfTaskNotYetTime() => false;
    public DateTime GetFestivalTaskEndTime() => default;
}
