using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class DuvedeDevivDataMgr
{
    public static readonly HubEntry Entry = new(HubEntries.Burger, static () => Instance.CheckActiveState(), static () => Instance.GetActiveLeftTime().TotalSeconds, OpenFromHub)
    {
        Week = new(ACTIVITY_ID, static () => PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EndTime, static (_, end) => Instance.CreateNewActivityInfo(end), static () => Instance.PayWhatWaits()),
        Farewell = HubEntry.EventIsOver,
        Dot = (RedPoint.ERedPointEventType.ERPET_DuvedeDevivBtn, ESubjectType.ENET_DuvedeDeviv, static () => Instance.CheckIsNeedNotice()),
        Arrivals = [new(Turn.Results, HubEntry.Queues(DUVEDEDEVIV_NAME, static () => Instance.CheckIsNeedAutoOpenPanel()))],
        Notice = new(EActivityType.EAT_DuvedeDeviv, "DuvedeDeviv", "DuvedeDevivNotification",
            static () => Instance.CheckActiveState() && PlayerRuntimeData.GetDuvedeDevivDataInfo() is not null,
            static () => (PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EventId, $"{PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EndTime}"),
            static () => Instance.GetActiveLeftTime().TotalSeconds, static hub => hub.GetDuvedeDevivObj()),
        Lesson = new(2817),
        LeaveLevel = static () => Instance.SetCurrentScore(isWin: false),
        AtStake = (static () => 209764, static () => Instance.CheckActiveState() && Instance.TotalScore > Instance.ScoreAfterLoss),
        Above = ([], DUVEDEDEVIV_NAME),
    };

    static void OpenFromHub()
    {
        var score = Instance.TotalScore;
        DataAnalysis.DuvedeDeviv(PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EventId ?? 0, "icoinClick", score, score, 0);
        UIManager.OpenPanel(DUVEDEDEVIV_NAME);
    }
}
