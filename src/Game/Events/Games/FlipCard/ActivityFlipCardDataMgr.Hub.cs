/*
 * Connects the flip cards to the hub. Entry holds callbacks that ask the manager for its state
 * only when they run, and QueueNotice lets the panel open by itself while an event is on and not
 * yet seen.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class ActivityFlipCardDataMgr
{
    const string Panel = "ActivityFlipCardPanel", Seen = "SeenFlipCards";

    public static readonly HubEntry Entry = new(HubEntries.FlipCard, static () => Instance.CheckFlipCardState(), static () => Instance.GetLeftTime(), OpenFromHub)
    {
        TakeScore = static () => Instance.TakeUnshownIngots(),
        Won = ((EProp)CoinId, static _ => Instance.LevelIngot),
        Arrivals = [Arrival.News(Turn.News, static () => Instance.QueueNotice())],
        Lesson = new(2) { Number = static () => 0, Trigger = TriggerType.FlipCard },
        Parameter = (EVENT_KEY, static text => Instance.ParsingMessage(text)),
    };

    static void OpenFromHub()
    {
        if (UIManager.CheckPanelOpeningByName("LevelSelectPanel"))
            UIManager.ClosePanel("LevelSelectPanel");
        UIManager.OpenPanel(Panel);
    }

    /// <summary>The player has found this event's table, and need not be led there again.</summary>
    public void SetSeen() => Prefs.Set(Seen, data?.endDate ?? "");

    void QueueNotice()
    {
        // The end date stands for the event, so one with another end date is announced again.
        if (!CheckShowFlipCardPanel() || Prefs.Text(Seen) == data?.endDate)
            return;
        // Cleared before queueing, so a further call in this run stops at the check above.
        showFlipCardNotice = false;
        MainSceneManager.Queue(Panel);
    }
}
