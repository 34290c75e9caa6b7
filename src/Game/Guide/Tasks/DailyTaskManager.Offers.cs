/*
 * Decides whether a type of task may be offered to this player now. IsDailyTaskEnable asks for the
 * unlock level first, then for a running festival if the type belongs to one, and last for the
 * type's own condition. The helpers keep no state: they read the player's record and the event
 * managers anew at each call. FestivalOf is the one place that ties types to festivals, and the
 * routes to a task's place rely on it too.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GuildTournamentSystem;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.ConfigureTable.EDailyTaskType;

namespace Tobrellan.Game;

// Which kinds of task are on offer: those whose feature the player has, and whose event lasts the day.
public partial class DailyTaskManager
{
    /// <summary>
    /// 20 hours, and the comparisons are strict: 72000 seconds left is too little, 72001 is enough.
    /// In a list drawn at midnight an event may therefore end up to almost four hours before the
    /// day does.
    /// </summary>
    const int remainActiveTask = 72000;   // seconds
    /// <summary>
    /// With 31 decorations collected the yacht tasks are still offered, with 32 no longer.
    /// </summary>
    const int FestivalDecorations = 32;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// All three conditions must hold, as the switch binds tighter than &amp;&amp;. A type without
    /// an arm of its own needs only the first two.
    /// </summary>
    public bool IsDailyTaskEnable(EDailyTaskType type) =>
        Table.GetUnlockLv(type) <= LevelReached && (!IsFestivalTask(type) || FestivalOfTaskRuns(type)) && type switch
        {
            EDTT_ReplaceNewSkin => !YachtTaskManager.Instance.CheckTasksAllClear(),
            EDTT_WatchAds or EDTT_ExclusiveAds => !AdvertisingData.Instance.CheckIsRemoveAds(),
            EDTT_InviteFriend or EDTT_AddFriend or EDTT_SendHeartToFriend => UserLogin.Instance.IsFacebookAvailable,
            EDTT_PlayStageClearEvent => Lasts(TournamentActivity.Instance.GetActivityStatus(), TournamentActivity.Instance.GetEndtimeRemainTime()),
            EDTT_WinningGoldenHat => Lasts(GoldenHatActivity.Instance.GetActivityStatus(), GoldenHatActivity.Instance.GetEndtimeRemainTime()),
            EDTT_PlayedLuckyWheel => !JackpotLuckyWheelManager.CheckIfTimeOut()
                && JackpotLuckyWheelManager.CurrentEndtimeTicks - DateText.Seconds(Global.GetServerTimeUtc()) > remainActiveTask,
            EDTT_Valentine_CycleLevel => Festival.GetActivityRestaurantIsRepeat(-1),
            EDTT_Valentine_YachtItem or EDTT_Easter_YachtItem => Festival.GetActivityYachtDecoGetCount() < FestivalDecorations,
            EDTT_Guild_GetCrown => GuildAimsAt(ActivityAim.Victory),
            EDTT_Guild_GetPlate => GuildAimsAt(ActivityAim.Plate),
            EDTT_Guild_GetCustomer => GuildAimsAt(ActivityAim.Customer),
            >= EDTT_GeneralMap1_OfferDish and <= EDTT_GeneralMap1_OpenGiftBox => !Festival.CheckUnlockRestaurantIsWholePass(),
            _ => true,
        };

    // Levels are counted anew in every city; what the first one has unlocked stays so.
    static int LevelReached => Math.Max(PlayerRuntimeData.PlayerPassedMaxLevel(), PlayerRuntimeData.PlayerCanSelectedMaxLevel(1, true));

    /// <summary>
    /// Both are needed: an event that is not active fails however much time it has left.
    /// </summary>
    static bool Lasts(EventActivityStatus status, long secondsLeft) => status == EventActivityStatus.IsAcitve && secondsLeft > remainActiveTask;

    /// <summary>
    /// No tournament instance gives false. A tournament has a single aim, so at most one of the
    /// three guild types passes at a time.
    /// </summary>
    static bool GuildAimsAt(ActivityAim aim) =>
        GuildTournamentManager.Instance is { ActivityStatus: ActivityStatus.Active } tournament && tournament.ActivityAim == aim
        && PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp() - Global.GetServerUTcTimeStamp() > remainActiveTask;

    public bool CheckFestivalActivityEnableByType(FestivalType type) => Festival.GetFestivalID() == (int)type && Festival.CheckActiveIsNormalTime();

    static bool IsFestivalTask(EDailyTaskType type) => FestivalOf(type) is not null;

    // All event maps share their tasks.
    bool FestivalOfTaskRuns(EDailyTaskType type) => FestivalOf(type) is { } festival && (festival == FestivalType.GeneralMap_1
        ? (FestivalType)Festival.GetFestivalID() is >= FestivalType.GeneralMap_1 and < FestivalType.GeneralMap_End && Festival.CheckActiveIsNormalTime()
        : CheckFestivalActivityEnableByType(festival));

    /// <summary>
    /// Null means no festival task. The bounds follow the enum's order, so a festival's types must
    /// stay together between them. GeneralMap_1 stands for the whole span of event maps up to, but
    /// without, GeneralMap_End.
    /// </summary>
    static FestivalType? FestivalOf(EDailyTaskType type) => type switch
    {
        >= EDTT_Valentine_CycleLevel and <= EDTT_Valentine_ServeCupid => FestivalType.Valentine,
        >= EDTT_WestTown_Steak and <= EDTT_WestTown_PassedLevel => FestivalType.Westworld,
        >= EDTT_Easter_ServeRabbit and <= EDTT_Easter_GetEasterEggs => FestivalType.Easter,
        >= EDTT_CandyLand_PassedLevel and <= EDTT_CandyLand_ServeBear => FestivalType.CandyLand,
        >= EDTT_GeneralMap1_OfferDish and <= EDTT_GeneralMap1_OpenGiftBox => FestivalType.GeneralMap_1,
        _ => null,
    };
}
