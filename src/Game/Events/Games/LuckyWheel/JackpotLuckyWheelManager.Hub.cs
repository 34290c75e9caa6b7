/*
 * Describes the jackpot wheel to the hub in one entry of callbacks, and fills the reminder about a
 * streak at stake. The callbacks ask for the event's state when they are called, so the entry need
 * not change when an event begins or ends. Finished levels reach the streak through
 * RestaurantGameDoneProcess, where leaving counts as losing.
 */
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game.DmJackpotLuckyWheel;

// What the rest of the game knows of it.
public static partial class JackpotLuckyWheelManager
{
    const string Introduction = "LuckyWheelIntroducePanel";

    public static readonly HubEntry Entry = new(HubEntries.LuckyWheel, static () => !CheckIfTimeOut(), PreciseSecondsLeft, HubEntry.Opens(Introduction))
    {
        ComesFirst = true,
        Owes = new(204143, CheckIfTimeOut, TakeSpin),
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
        Reminders = [new(5, CheckNeedOpenDiscontinueRemindPanel, Warn)],
        Parameter = ("jackpot", DDNAInfoSetJackpotInfo),
        Above = ([], Introduction),
        Reported = ("isJackpotOn", static () => !CheckIfTimeOut()),
    };

    /// <summary>
    /// Fills three small wheels: two with the present streak and one with 0, which is what a lost
    /// level would leave.
    /// </summary>
    static void Warn(WaitFinishPanel offer)
    {
        var reminder = offer.Group(ResetRemindType.JackPotRemindInfo);
        offer.Remind(ResetRemindType.JackPotRemindInfo, reminder, offer.Close);
        var total = GetNeedWinTotalCount();
        // Capped, so that 5 wins where 3 are needed read 3/3.
        var wins = Math.Min(GetHavenSequenWinTimes(), total);
        var picture = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/LuckyWheel/RemindReset/LittelWheel{PlayerRuntimeData.GetJackpotLuckyWheelState() + 1}.png");
        foreach (var (name, count) in new[] { ("Now1", wins), ("Now2", wins), ("WheelReset", 0) })
        {
            if (reminder.Child($"Wheels/{name}") is not { } wheel)
                continue;
            wheel.Child("LockTxt")!.Get<Label>()!.Text = $"{count}/{total}";
            wheel.Child("WheelImg")!.Get<Image>()!.Sprite = picture;
            // The 0.3 lifts the bar as soon as there is one win: 1 of 5 gives 0.16 + 0.3 = 0.46,
            // and 3 of 5 gives 0.78. No wins give 0, not 0.3.
            wheel.Child("back/Slider")?.Get<Slider>()!.Value = count > 0 ? count * 0.8f / total + 0.3f : 0;
        }
    }

    /// <summary>
    /// The end is kept in seconds despite its name, so the server's ticks are divided down to whole
    /// seconds first. The result is negative once the event is over.
    /// </summary>
    static double PreciseSecondsLeft() => CurrentEndtimeTicks - (Global.GetServerTimeUtc().Ticks / TimeSpan.TicksPerSecond);
}
