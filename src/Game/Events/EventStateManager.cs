namespace Tobrellan.Game;

[Pending]
public partial class EventStateManager : Singleton<EventStateManager>
{
    public void ESManagerLocalInit() { }
    public void ClearActivitySaveAndTempData() { }
}
