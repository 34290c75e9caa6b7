using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GuildTournamentSystem;
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game;

/// <summary>An event that is announced once for each of its runs.</summary>
/// <param name="Name">Under which the save remembers what was announced.</param>
/// <param name="Template">In Assets/Activity/ActivityNotification.</param>
/// <param name="Run">Its number, and its end as a text: that is compared, so it must always be written in the same way.</param>
/// <param name="Entry">Its button in the hub, into which the notice flies.</param>
public sealed record EventNotice(EActivityType Type, string Name, string Template, Func<bool> IsDue, Func<(int Id, string End)> Run, Func<double> SecondsLeft, Func<ActivityPanelNew, SceneObject?> Entry)
{
    /// <summary>The player can sign up from the notice; then the board opens.</summary>
    public Func<IRankedContest>? Contest { get; init; }
    public string Board { get; init; } = "";

    /// <summary>Else those of the template.</summary>
    public Func<string>? Words { get; init; }

    /// <summary>In the order in which they stand side by side.</summary>
    public static readonly EventNotice[] All =
    [
        new(EActivityType.EAT_DuvedeDeviv, "DuvedeDeviv", "DuvedeDevivNotification",
            static () => DuvedeDevivDataMgr.Instance.CheckActiveState() && PlayerRuntimeData.GetDuvedeDevivDataInfo() is not null,
            static () => (PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EventId, $"{PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EndTime}"),
            static () => DuvedeDevivDataMgr.Instance.GetActiveLeftTime().TotalSeconds, static hub => hub.GetDuvedeDevivObj()),
        new(EActivityType.EAT_FruitRun, "FruitRun", "FruitRunNotification",
            static () => FruitRunActivity.Instance.GetActivityStatus() == FruitRunActivityStatus.IsAcitve && !FruitRunActivity.Instance.IsHaveCharacterId(),
            static () => (PlayerRuntimeData.GetFruitInfo()!.eventId, PlayerRuntimeData.GetFruitInfo()!.endTime ?? ""),
            static () => FruitRunActivity.Instance.GetEndtimeRemainTime(), static hub => hub.GetFruitRunObj()),
        OfContest(EActivityType.EAT_RainBowRush, "RainbowRush", "RainBowNotification", static () => RainbowRushActivity.Instance, "RainbowRushDialog", static hub => hub.GetRainbowRushObj()),
        OfContest(EActivityType.EAT_Champinons, "Champinons", "ChampinonsNotification", static () => TournamentActivity.Instance, "StageClearEventDialog", static hub => hub.GetStageClearEventObj()),
        OfContest(EActivityType.EAT_GoldenHat, "GoldenHat", "GoldenHatNotification", static () => GoldenHatActivity.Instance, "ScoreRankDialog", static hub => hub.GetGoldenHatObj()),
        new(EActivityType.EAT_GuildTournament, "GuildTournament", "GuildTournamentNotification",
            static () => GuildTournamentManager.Instance.ActivityStatus == ActivityStatus.Active,
            static () => (PlayerRuntimeData.GetGuildTournamentActivityID(), Number(PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp())),
            static () => PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp() - Global.GetServerUTcTimeStamp(), static hub => hub.GetGuildTournamentObj()),
        new(EActivityType.EAT_LuckyWheel, "LuckyWheel", "LuckyWheelNotification",
            static () => !JackpotLuckyWheelManager.CheckIfTimeOut(),
            static () => (JackpotLuckyWheelManager.GetEventID(), Number(JackpotLuckyWheelManager.CurrentEndtimeTicks)),
            static () => JackpotLuckyWheelManager.CurrentEndtimeTicks - (Global.GetServerTimeUtc().Ticks / TimeSpan.TicksPerSecond), static hub => hub.GetLuckyWheelObj())
        {
            Words = static () => LuckyWheelIntroducePanel.Introduction(large: 50),
        },
    ];

    // The events themselves are made anew with each game, so the rows only know the way to them.
    static EventNotice OfContest(EActivityType type, string name, string template, Func<IRankedContest> contest, string board, Func<ActivityPanelNew, SceneObject?> entry) => new(type, name, template,
        () => contest().CheckNeedShowNotice(), () => (contest().GetActivityID(), $"{contest().GetEndTime()}"), () => contest().GetEndtimeRemainTime(), entry)
    {
        Contest = contest,
        Board = board,
    };

    static string Number(double value) => value.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
