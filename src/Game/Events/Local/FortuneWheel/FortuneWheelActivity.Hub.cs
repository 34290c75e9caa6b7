/*
 * Ties the fortune wheel to the hub: when its button shows, how long it has left, and how its
 * panel opens, by a tap or by itself. Both ways lead to the same panel, and a tap is also reported
 * to the statistics.
 */
namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class FortuneWheelActivity
{
    public static readonly HubEntry Entry = new(HubEntries.FortuneWheel, static () => Instance.CheckActivityActive(), static () => Instance.GetActivityLeftTime().TotalSeconds, OpenFromHub)
    {
        Farewell = HubEntry.EventIsOver,
        Arrivals = [Arrival.Offer(Turn.Offers, static () => Instance.QueueIfNew())],
        Lesson = new(4939),
        Message = (RemoteConfigManager.FortuneWheelPack, static _ => RemoteConfigManager.Instance.CheckFortuneWheel()),
        Above = ([], FORTUNE_WHEEL_PANEL_NAME),
    };

    static void OpenFromHub()
    {
        DataAnalysis.FortuneWheelPack("icoinClick", "", "");
        UIManager.OpenPanel(FORTUNE_WHEEL_PANEL_NAME);
    }

    void QueueIfNew()
    {
        // An event that is not active leaves the flag set, so the panel can still open by itself
        // later.
        if (!IsNeedAutoShow || !CheckActivityActive())
            return;
        // Cleared before queuing, so one message opens the panel by itself just once.
        IsNeedAutoShow = false;
        MainSceneManager.Queue(FORTUNE_WHEEL_PANEL_NAME);
    }
}
