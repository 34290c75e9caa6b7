/*
 * Takes the calls for set-up, checks and rewards of events without acting on them or keeping
 * state. BootStrap.OfferPlay calls ESManagerSeverInit before it tries the asset download.
 */
namespace Tobrellan.Game;

[Pending]
public partial class EventStateManager : Singleton<EventStateManager>
{
    public void ESManagerLocalInit() { }
    public void ClearActivitySaveAndTempData() { }
    public void ESManagerSeverInit(ActivityEventType eventType) { }
    public void CheckEventState() { }
    public void AfterGameWinActProcess(ActivityEventType eventType) { }
    public void AutoShowActivityPanel() { }
    public void GrandUserEventRewards(ActivityEventType eventType) { }
    public void RefreshActivitySeverData() { }
}
