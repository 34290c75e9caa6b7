/*
 * Checks the events that play sends to the analytics receivers, the attribution stored at the
 * start, and the reminders scheduled when the game is left. Each test starts its own Headless run,
 * either at the title through StartTitle or inside a level through Enter, and disposes it at the
 * end. Events are read back from AnalyticsSink.Events in the order they were sent, so the expected
 * lists also fix that order.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.GameNotifications;
using Tobrellan.Tests.Game.Level;

namespace Tobrellan.Tests.Game.Live;

public class AnalyticsTests : LevelTest
{
    static List<SentEvent> Sent(string name) => AnalyticsSink.Events.FindAll(sent => sent.Name == name);

    /// <summary>
    /// The callback runs after the tables are shared but before the title starts, so a test can set
    /// up what the start will read.
    /// </summary>
    static Headless StartTitle(Action? before = null)
    {
        var run = Headless.Start(1);
        ShareTables();
        before?.Invoke();
        PlayerStand.Start(run);
        return run;
    }

    [Test]
    public void AWonLevelTellsEachReceiverInItsOwnWay()
    {
        using var run = StartTitle();
        Dev.Level.EnterPrepared(run, 10020201);
        new LevelBot(run, 1, 1).Play();
        run.Until(() => Sent("missionCompleted").Count > 0, 10, "the win");

        // The receiver's number is put before each name, so one string shows who was told what and
        // in which order.
        var story = AnalyticsSink.Events.Where(sent => sent.Name.Contains("mission") || sent.Name.Contains("level")).Select(sent => $"{(int)sent.Receiver} {sent.Name}");
        Assert.That(string.Join(", ", story), Is.EqualTo("0 missionStarted, 1 missionStarted, 2 missionStarted, "
            + "0 missionCompleted, 1 missionCompleted, 2 missionCompleted, 2 af_mission_20_1_completed, 3 sng_level_achieved"));
        var won = Sent("missionCompleted");
        // One event has two layouts: receiver 0 gets 26 values beginning with cityID, receivers 1
        // and 2 get 27 beginning with clientVersion.
        Assert.That(won.Select(sent => (sent.Values.Length, sent.Values[0].Key)), Is.EqualTo(new[] { (26, "cityID"), (27, "clientVersion"), (27, "clientVersion") }));
        // The same flag differs by receiver as well: lower-case text, a real boolean, then
        // capitalised text.
        Assert.That(won.Select(sent => sent["isGrindMission"]), Is.EqualTo(new object[] { "false", false, "False" }));
        Assert.That((int)won[0]["missionGoalReached"]!, Is.GreaterThanOrEqualTo((int)won[0]["missionGoal"]!).And.Positive);
    }

    [Test]
    public void TheOtherEndsOfALevelHaveAllTheirValues()
    {
        using var run = Enter(Bakery);
        DataAnalysis.RecordMissionFailedTrigger("ECR_Burned");
        DataAnalysis.RecordMissionFailedContinue("ECR_Burned", isTutorial: true);
        DataAnalysis.RecordMissionFailed("ECR_Burned");
        DataAnalysis.RecordMissionAbandoned();
        // Five lengths for four calls, because entering the level has already sent missionStarted.
        var lengths = AnalyticsSink.Events.Where(sent => sent.Receiver == Receiver.Analytics && sent.Name.StartsWith("mission")).Select(sent => sent.Values.Length);
        Assert.That(lengths, Is.EqualTo(new[] { 19, 25, 27, 25, 24 }));
    }

    [Test]
    public void AMilestoneIsToldOnce()
    {
        using var run = Enter(Bakery);
        // The second rewarded video comes in the third round and another follows, so a milestone
        // repeated on later shows would be counted more than once.
        foreach (var type in (AdType[])[AdType.REWARDED_VIDEO, AdType.INTERSTITIAL, AdType.REWARDED_VIDEO, AdType.REWARDED_VIDEO])
        {
            DataAnalysis.RecordAdShow(AdPlacement.RewardedVideoGetCoins, type);
            DataAnalysis.RecordBoostUsed(100103, BoostUsedLocation.LEVEL_HUD);
        }
        Assert.That((Sent("af_rewarded_video_watched_twice").Count, Sent("af_lollipop_used_first").Count), Is.EqualTo((1, 1)));
    }

    /// <summary>
    /// A non-organic answer without a channel is stored as "Unknown"; an unreadable or missing
    /// answer leaves both texts empty.
    /// </summary>
    [TestCase("""{ "af_status": "Organic" }""", "Organic", "")]
    [TestCase("""{ "af_status": "Non-organic" }""", "Non-organic", "Unknown")]
    [TestCase("nonsense", "", "")]
    [TestCase(null, "", "")]
    public void TheStartGoesOnWhateverAttributionAnswers(string? answer, string status, string channel)
    {
        using var run = StartTitle(() => Attribution.ConversionData = answer);
        Assert.That((Prefs.Text("attributionStatus"), Prefs.Text("attributionChannel")), Is.EqualTo((status, channel)));
    }

    [Test]
    public void RemindersAreSetOnLeavingAndCancelledOnReturn()
    {
        using var run = StartTitle();
        var reminders = Global.NotificationManager!;
        reminders.AddNotificationByIndex((int)GameNotificationType.GNT_SlotMachine);
        // Empties the schedule, so that what is found after the pause was set by the pause itself.
        reminders.NotificationsManager.CancelAll();
        PlayerRuntimeData.SaveDataRef!.PlayerEnergy = 3;
        Global.CurrPowerRevTime = 600;
        var (now, tomorrow) = (Clock.DeviceLocal, Clock.DeviceLocal.Date.AddDays(1));

        Loop.Pause(true);
        // The first time, 2400 seconds, is the 600 set above plus 1800. The tolerance covers the
        // moment between reading the clock and pausing.
        Assert.That(reminders.NotificationsManager.Scheduled.Select(reminder => reminder.DeliveryTime),
            Is.EqualTo(new[] { now.AddSeconds(2400), now.AddHours(8), tomorrow.AddHours(19), tomorrow.AddMinutes(1) }).Within(2).Seconds);
        Loop.Pause(false);
        Assert.That(reminders.NotificationsManager.Scheduled, Is.Empty);
    }
}
