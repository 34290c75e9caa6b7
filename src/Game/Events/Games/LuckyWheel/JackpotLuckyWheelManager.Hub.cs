using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game.DmJackpotLuckyWheel;

// What the rest of the game knows of it.
public static partial class JackpotLuckyWheelManager
{
    const string Introduction = "LuckyWheelIntroducePanel";

    public static readonly HubEntry Entry = new(HubEntries.LuckyWheel, static () => !CheckIfTimeOut(), PreciseSecondsLeft, HubEntry.Opens(Introduction))
    {
        ComesFirst = true,
        Notice = new(EActivityType.EAT_LuckyWheel, "LuckyWheel", "LuckyWheelNotification", static () => !CheckIfTimeOut(),
            static () => (GetEventID(), EventNotice.Number(CurrentEndtimeTicks)), PreciseSecondsLeft, static hub => hub.GetLuckyWheelObj())
        {
            Words = static () => LuckyWheelIntroducePanel.Introduction(large: 50),
        },
        Lesson = new(4942),
        // Levels of event maps neither add to the streak nor break it.
        CountsHere = static () => !CommonDefine.Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld),
        WinLevel = static _ => RestaurantGameDoneProcess(isWined: true),
        LoseLevel = static _ => RestaurantGameDoneProcess(isWined: false),
        LeaveLevel = static () => RestaurantGameDoneProcess(isWined: false),
        AtStake = (static () => 209768, static () => CheckNeedOpenDiscontinueRemindPanel() && !CheckIfCanDisplayLuckyWheel()),
        Parameter = ("jackpot", DDNAInfoSetJackpotInfo),
        Above = ([], Introduction),
        Reported = ("isJackpotOn", static () => !CheckIfTimeOut()),
    };

    static double PreciseSecondsLeft() => CurrentEndtimeTicks - (Global.GetServerTimeUtc().Ticks / TimeSpan.TicksPerSecond);
}
