/*
 * Feeds the game remote configuration and checks what RemoteConfigManager makes of it: keys that
 * act on triggers, level locks, sale packs and events. Most tests install a calendar row or a
 * canned web answer first, start the player, fetch, and then cause the trigger. The keys acted
 * upon are collected through Manager.Handed. Travelling only moves time, so a new state of the
 * calendar reaches the manager with the next Fetch.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Live;

public class RemoteConfigTests : ServiceTest
{
    /// <summary>
    /// Names of the keys the manager acted on, in order; Start empties it.
    /// </summary>
    readonly List<string> handed = [];

    static RemoteConfigManager Manager => RemoteConfigManager.Instance;

    // The first day is a Monday, four hours into the calendar's day.
    void Start(string sends, int reached = 12)
    {
        handed.Clear();
        // The row and the listener are in place before the start and the fetch, so no key handed
        // over early is missed.
        Calendar.Use($$"""[{ "name": "Row", "every": 1, "days": 3, "sends": [{{sends}}] }]""");
        Manager.Handed.Add(handed.Add);
        PlayerStand.Start(Run, reached: reached);
        Fetch();
    }

    void Fetch()
    {
        Manager.FetchConfigs();
        // The answer needs a few frames to arrive; callers rely on it being applied when this
        // returns.
        Run.Frames(4);
    }

    /// <summary>
    /// Level 4 still counts as a beginner, level 5 does not.
    /// </summary>
    [TestCase(4, 0)]
    [TestCase(5, 1)]
    public void StartKeysActOnceAndNotForBeginners(int reached, int times)
    {
        Start("""{ "name": "InterstitialAds_a", "trigger": "GameStart" }""", reached);
        Run.Travel(TimeSpan.FromHours(1));
        Fetch();
        // The second fetch an hour later must not make the key act again, so the count stays at
        // one.
        Assert.That((handed.Count, Global.Instance.ShowInterstitialAd), Is.EqualTo((times, times > 0)));
    }

    [Test]
    public void AKeyActsAtEverySecondLossUntilItsRunEnds()
    {
        Start("""{ "name": "K", "trigger": "MissionFailed", "count": 2 }""");
        // The filter has side effects, as each step plays one loss; ToList below runs it exactly
        // once.
        var acted = Enumerable.Range(1, 8).Where(loss =>
        {
            // The three-day run is over before loss 6, so loss 7, which would be next in the
            // pattern 1, 3, 5, does nothing.
            if (loss == 6)
                Run.Travel(TimeSpan.FromDays(3));
            // Fetching before each loss also shows that a new answer does not restart the count,
            // or loss 2 would act like a first one.
            Fetch();
            Manager.GameFail();
            // True only if this loss handed the key over; removing it clears the way for the next
            // loss.
            return handed.Remove("K");
        });
        Assert.That(acted.ToList(), Is.EqualTo(new[] { 1, 3, 5 }));
    }

    [Test]
    public void LevelsAreLockedUntilADate()
    {
        Start("""{ "name": "LockMission", "payload": { "lockMissionUID": "10020121", "endDate": "{start+1.66}" } }""");
        EnterMap();
        Run.Seconds(8);
        // The pair is the locked level and the days left; a remainder of less than two days is
        // given as 2.
        Assert.That(Manager.GetLockLevelId(), Is.EqualTo((10020121, 2)));
        var labels = new List<Label>();
        City.levelBtns[12].Object.AllBelow(labels);
        Assert.That(labels.Select(label => label.Text), Has.Some.EqualTo("2 days"));
        UIManager.CheckOpenLevelPanel(12, false);
        Run.Seconds(1);
        Assert.That(IsOpen(LevelPanel), Is.False);

        Run.Travel(TimeSpan.FromDays(3));
        Fetch();
        Assert.That(Manager.GetLockLevelId(), Is.EqualTo((-1, -1)));
    }

    [Test]
    public void AnUnreadableKeyEndsTheActivationAndAFailedFetchChangesNothing()
    {
        const string on = """{\"flag\":\"1\",\"TriggerType\":\"MissionFailed\",\"AutoShowTriggerCount\":0}""";
        // A is valid, B cannot be read and C is valid again. Reading stops at B, so only A is
        // handed over on the loss.
        Web.Register(Settings.Text("configServer"), _ => WebAnswer.Of($$"""{ "entries": { "A": "{{on}}", "B": "no JSON", "C": "{{on}}" }, "parameters": { "festival": "[" }, "pushes": [null] }"""));
        Start("");
        // From now on the server answers with an empty object, and A must still be in force an
        // hour later.
        Web.Register(Settings.Text("configServer"), _ => WebAnswer.Of("{}"));
        Run.Travel(TimeSpan.FromHours(1));
        EnterMap();
        Manager.GameFail();
        Assert.That(handed, Is.EqualTo(new[] { "A" }));
        ExpectLog("[RemoteConfigManager] Key is B");
        ExpectLog("\"festival\" makes no sense");
    }

    /// <summary>
    /// The second that the end date names still belongs to the sale, the next does not. The title
    /// may be text or a number, but a pack without one is refused even before its end.
    /// </summary>
    [TestCase("\"title\": \"7\", \"endDate\": \"01/05/2026 12:00:00\"", 0.9, true)]
    [TestCase("\"title\": 7, \"endDate\": \"01/05/2026 12:00:00\"", 1, false)]
    [TestCase("\"title\": 7, \"endDate\": \"soon\"", 0, false)]
    [TestCase("\"endDate\": \"01/06/2026 12:00:00\"", 0, false)]
    public void SalePacksAreReadUntilTheirEnd(string members, double secondsAfterNoon, bool isAccepted)
    {
        PlayerStand.Start(Run);
        Global.SetServerTimeUtc(Headless.FirstDay.AddSeconds(secondsAfterNoon));
        var json = $$"""{ {{members}}, "startDate": "01/01/2026 08:00:00", "products": [{ "name": "p", "discount": 50, "rewards": { "100401": 5 } }] }""";
        Assert.That(Manager.Deserialize2SalePackData(json, out var pack), Is.EqualTo(isAccepted));
        if (isAccepted)
            Assert.That((pack.Titlekey, pack.ActivityName, pack.RewardsDic!["100401"], pack.RefreshInterval, pack.PaymentInterval), Is.EqualTo((7, "", "5", -1, -1)));
    }

    [Test]
    public void AGameLeftRunningHearsOfEveryRowWithinAYear()
    {
        var puzzle = new Puzzle();
        PuzzleActivityManager.Instance = puzzle;
        Calendar.Use(WholeCalendar);
        var (on, parameters) = (new HashSet<string>(), new HashSet<string>());
        PlayerStand.Start(Run, reached: 60);
        // A year and a week, one day at a time, with a fetch on each day.
        for (var day = 0; day < 372; day++)
        {
            Run.Travel(TimeSpan.FromDays(1));
            RemoteActivityManager.Instance.GetServerActivityData();
            Fetch();
            var service = RemoteConfigClient.Instance;
            // A key counts as heard once its flag has been 1 on any day, so the set only grows.
            on.UnionWith(service.Keys.Where(key => RemoteValue.Parse(service.Value(key)).Int("flag") == 1));
            parameters.UnionWith(new[] { "festival", "festivalTask", "activityFlipCardEvent", "jackpot" }.Where(name => service.Parameter(name) is not null));
        }
        Assert.That(RemoteConfigClient.Instance.Keys.Except(on), Is.EqualTo(new[] { "InterstitialAds" }), "that one needs 90 keys");
        Assert.That(parameters, Has.Count.EqualTo(4));
        // The same event may be announced on many days, so announcements are counted by their id.
        Assert.That(puzzle.Heard.DistinctBy(one => one.EventId).Count(), Is.EqualTo(8));
        Assert.That((puzzle.Heard[0].StartTime, puzzle.Heard[0].ConvertConfig<PuzzleActivityData>().eventType), Is.EqualTo(("2026-01-05T08:00:00Z", "NewYear")));
    }

    [Test]
    public void AfterASleepTheGameTakesTheServersTime()
    {
        PlayerStand.Start(Run);
        // Sets the game's time three hours behind the device; entering the map must correct it.
        Global.SetServerTimeUtc(Clock.DeviceUtc.AddHours(-3));
        EnterMap();
        Assert.That(Global.GetServerTimeUtc(), Is.EqualTo(Clock.DeviceUtc).Within(2).Seconds);
    }

    /// <summary>
    /// Takes the place of the puzzle manager and only records the events it is given.
    /// </summary>
    sealed class Puzzle : PuzzleActivityManager
    {
        public readonly List<InGameEvent> Heard = [];

        public override void InitPuzzleActivityInfo(InGameEvent inGameEvent) => Heard.Add(inGameEvent);
    }
}
