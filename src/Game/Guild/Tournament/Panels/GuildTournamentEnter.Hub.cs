/*
 * Ties the tournament to the hub, to the queue of panels that open by themselves and to the
 * tutorials. Entry gives the hub delegates for time, score, notice and arrivals, and nearly all
 * decisions rest on the manager's ActivityStatus. QueueResult acts only on Reward and QueueNotice
 * only on Active, so one status never queues both.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GuildSystem;
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game.GuildTournamentSystem;

// What the rest of the game knows of the tournament.
public partial class GuildTournamentEnter
{
    const int FirstLesson = 2477;

    /// <summary>
    /// The delegates read the state at each call, so this one static entry stays right while the
    /// status changes.
    /// </summary>
    public static readonly HubEntry Entry = new(HubEntries.GuildTournament, static () => IsDue, static () => SecondsLeft, static () => GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament))
    {
        Outlasts = true,
        TakeScore = TakeScore,
        ScorePicture = static () => TournamentPictures.Aim,
        Arrivals = [new(Turn.Season, QueueResult), Arrival.News(Turn.Season, QueueNotice)],
        Notice = new(EActivityType.EAT_GuildTournament, "GuildTournament", "GuildTournamentNotification",
            static () => Tournament.ActivityStatus == ActivityStatus.Active,
            static () => (PlayerRuntimeData.GetGuildTournamentActivityID(), EventNotice.Number(PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp())),
            static () => PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp() - Global.GetServerUTcTimeStamp(), static hub => hub.GetGuildTournamentObj()),
    };

    /// <summary>
    /// Rests on the order of ActivityStatus: Active and every value above it count as due.
    /// </summary>
    public static bool IsDue => Tournament.ActivityStatus >= ActivityStatus.Active;

    /// <summary>0 while a result is to be seen.</summary>
    public static double SecondsLeft => Tournament.ActivityStatus is ActivityStatus.Active or ActivityStatus.Clear ? Tournament.SecondsLeft : 0;

    /// <summary>
    /// Hands the score over once: with 30 waiting, the first call returns 30 and sets 0, and the
    /// next returns 0.
    /// </summary>
    public static int TakeScore()
    {
        var score = Tournament.DataPlayer.PlayerScore;
        Tournament.DataPlayer.PlayerScore = 0;
        return score;
    }

    public static void QueueNotice()
    {
        if (Tournament.ActivityStatus != ActivityStatus.Active || PlayerRuntimeData.GetGuildTournamentActivityNotifyStatus())
            return;
        // On the first day the list of new events tells of it.
        if (ActivityNotificationManager.Instance.ActivityNoticeDic.ContainsKey("GuildTournament"))
            PlayerRuntimeData.SetGuildTournamentActivityNotifyTimestamp(Global.GetServerUTcTimeStamp());
        else
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData("GuildTournamentNotify", null, null, -1);
    }

    public static void QueueResult()
    {
        // If the network or the login is missing, nothing is queued, and only a later call can
        // bring the result up.
        if (Tournament.ActivityStatus == ActivityStatus.Reward && CheckNetwork.Check() && UserLogin.Instance.IsPlayFabLoggedIn)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData("GuildMainPanel", new UIParam().SetSingParam("Mark", GuildPanelMark.Tournament), null, -1);
    }

    /// <summary>On the map: what a tournament is, then what this one counts.</summary>
    public static void Teach()
    {
        if (Tournament.ActivityStatus != ActivityStatus.Active)
            return;
        // The general lesson goes first, and the one for the aim waits until it is finished. The
        // callback then sets the status to 1, which closes the second branch.
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(FirstLesson))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, 28);
        else if (PlayerRuntimeData.GetGuildTournamentActivityTutorialStatus() == 0 && LessonOf(Tournament.ActivityAim) is { } lesson)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, lesson, null, static () => PlayerRuntimeData.SetGuildTournamentActivityTutorialStatus(1));

        // An aim without a lesson gives null, and Teach then starts nothing.
        static int? LessonOf(ActivityAim aim) => aim switch { ActivityAim.Victory => 2563, ActivityAim.Plate => 2565, ActivityAim.Customer => 2567, _ => null };
    }
}
