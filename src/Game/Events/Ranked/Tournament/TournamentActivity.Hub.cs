/*
 * Describes the tournament to the hub in one static entry: when its icon shows, the time left, the
 * click, the dot and the notice. The delegates reach for Instance only when they are called, so
 * each answer follows the state of that moment.
 */
using static Tobrellan.Game.ActivityNotificationManager;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class TournamentActivity
{
    public static readonly HubEntry Entry = new(HubEntries.Tournament, static () => Instance.CheckIfCanDisplayOnCityMapUI(), static () => Instance.GetEndtimeRemainTime(), static () => Instance.UITopRankActBtnOnClick())
    {
        Contest = static () => Instance,
        Dot = (RedPoint.ERedPointEventType.ERPET_TournamentBtn, ESubjectType.ENET_TournamentNotice, static () => Instance.CheckIsNeedNotice()),
        Notice = EventNotice.OfContest(EActivityType.EAT_Champinons, "Champinons", "ChampinonsNotification", static () => Instance, Board, static hub => hub.GetStageClearEventObj()),
        Above = ([Gold, Diamond, Power], $"{nameof(StageClearEventFirstPanel)} {Board}"),
        Reported = ("isTournamentOn", static () => Instance.GetActivityStatus() == EventActivityStatus.IsAcitve),
    };

    /// <summary>
    /// The same subject as in the entry's Dot, so change both together.
    /// </summary>
    protected override ESubjectType? DotSubject => ESubjectType.ENET_TournamentNotice;
}
