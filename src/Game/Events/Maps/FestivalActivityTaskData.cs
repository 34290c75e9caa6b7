namespace Tobrellan.Game;

[Pending]
public partial class FestivalActivityTaskData : Singleton<FestivalActivityTaskData>
{
    public void TaskInitialzed(string str) { }
}
