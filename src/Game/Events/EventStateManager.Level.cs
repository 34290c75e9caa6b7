/*
 * Accepts the calls after a won game and stores nothing.
 */
namespace Tobrellan.Game;

public partial class EventStateManager
{
    public void AfterGameWinActProcess(ActivityEventType eventType) { }
    public void RefreshActivitySeverData() { }
}
