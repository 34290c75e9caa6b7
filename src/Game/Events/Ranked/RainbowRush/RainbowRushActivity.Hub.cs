/*
 * Describes rainbow rush to the hub: when its icon shows, what a click does, which hearts a won
 * level brings and when a notice is due. The entry holds only callbacks that look up the instance
 * when they run, so the answers follow the activity's current state.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ActivityNotificationManager;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class RainbowRushActivity
{
    /// <summary>
    /// WinLevel passes on the level's score as it is, since CheckAddActivityScore drops it outside
    /// an active run; Won has to check that for itself. Lesson gives no number once the run is
    /// neither open for joining nor active.
    /// </summary>
    public static readonly HubEntry Entry = new(HubEntries.RainbowRush, static () => Instance.CheckIfCanDisplayOnCityMapUI(), static () => Instance.SecondsLeft, static () => Instance.ActivityUIIconBtnOnClick())
    {
        Contest = static () => Instance,
        Outlasts = true,
        TakeScore = static () => Instance.TakeHearts(),
        Dot = (RedPoint.ERedPointEventType.ERPET_RainbowRushBtn, ESubjectType.ENET_RainbowRushNotice, static () => Instance.CheckIsNeedNotice()),
        Notice = EventNotice.OfContest(EActivityType.EAT_RainBowRush, "RainbowRush", "RainBowNotification", static () => Instance, Board, static hub => hub.GetRainbowRushObj()),
        Lesson = new(1) { Number = static () => Instance.GetActivityStatus() is EventActivityStatus.isWaitRegister or EventActivityStatus.IsAcitve ? 2863 : null },
        WinLevel = static level => Instance.CheckAddActivityScore(level.rainbowRushScore),
        Won = (EProp.EP_RainbowRushScore, static level => Instance.CheckRainbowRushIsActive() ? level.rainbowRushScore : 0),
        Above = ([Gold, Diamond, Power], $"{nameof(RainbowRushIntroducePanel)} {Board}"),
        Reported = ("isRainbowRushOn", static () => Instance.CheckRainbowRushIsActive()),
    };

    protected override ESubjectType? DotSubject => ESubjectType.ENET_RainbowRushNotice;

    int TakeHearts()
    {
        // Read and emptied in one go, so the same hearts aren't handed out twice. The board's own
        // count is kept apart and stays.
        var hearts = EnterButtonShowLocalAddScore;
        EnterButtonShowLocalAddScore = 0;
        return hearts;
    }
}
