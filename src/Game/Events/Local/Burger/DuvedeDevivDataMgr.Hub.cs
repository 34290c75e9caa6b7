/*
 * Ties the burger event to the hub through Entry, whose callbacks reach the manager only when they
 * run. They report its time, its red dot and the wins at stake, and count a level that is left as
 * a loss. Owes hands over unclaimed chests once the event is not active. OpenFromHub and Warn are
 * the two larger callbacks.
 */
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class DuvedeDevivDataMgr
{
    /// <summary>
    /// Notice tests the record as well as CheckActiveState, because that can be true through
    /// LocalizedActivityManager while there is no record, and the notice's texts dereference the
    /// record.
    /// </summary>
    public static readonly HubEntry Entry = new(HubEntries.Burger, static () => Instance.CheckActiveState(), static () => Instance.GetActiveLeftTime().TotalSeconds, OpenFromHub)
    {
        Week = new(ACTIVITY_ID, static () => PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EndTime, static (_, end) => Instance.CreateNewActivityInfo(end)),
        Owes = new(204131, static () => !Instance.CheckActiveState(), static () => Instance.TakeWhatWaits()),
        Farewell = HubEntry.EventIsOver,
        Dot = (RedPoint.ERedPointEventType.ERPET_DuvedeDevivBtn, ESubjectType.ENET_DuvedeDeviv, static () => Instance.CheckIsNeedNotice()),
        Arrivals = [new(Turn.Results, HubEntry.Queues(DUVEDEDEVIV_NAME, static () => Instance.CheckIsNeedAutoOpenPanel()))],
        Notice = new(EActivityType.EAT_DuvedeDeviv, "DuvedeDeviv", "DuvedeDevivNotification",
            static () => Instance.CheckActiveState() && PlayerRuntimeData.GetDuvedeDevivDataInfo() is not null,
            static () => (PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EventId, $"{PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EndTime}"),
            static () => Instance.GetActiveLeftTime().TotalSeconds, static hub => hub.GetDuvedeDevivObj()),
        Lesson = new(2817),
        LeaveLevel = static () => Instance.SetCurrentScore(isWin: false),
        AtStake = (static () => 209764, static () => Instance.CanFall),
        Reminders = [new(2, static () => Instance.CanFall, Warn)],
        Above = ([], DUVEDEDEVIV_NAME),
    };

    /// <summary>A finished layer stays.</summary>
    bool CanFall => CheckActiveState() && TotalScore > ScoreAfterLoss;

    static void Warn(WaitFinishPanel offer) => offer.RemindByTemplate(ResetRemindType.DuvedeDevivRemindInfo, "Assets/Activity/DuvedeDeviv/DuvedeDevivRemindInfo.prefab", () =>
    {
        offer.DisableButtons();
        offer.IsEnterFail = true;   // the bar may close the panel by itself
        // The bar's failure path itself takes the loss off the score, then closes the panel when
        // it has slid away. Without a bar the panel closes at once.
        if (offer.duvedeDevivFloating.Live() is { } bar)
            bar.PlayShowAnim(false, offer.Close);
        else
            offer.Close();
    });

    static void OpenFromHub()
    {
        var score = Instance.TotalScore;
        // The score goes in twice, as before and after, since opening the panel changes nothing.
        DataAnalysis.DuvedeDeviv(PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EventId ?? 0, "icoinClick", score, score, 0);
        UIManager.OpenPanel(DUVEDEDEVIV_NAME);
    }
}
