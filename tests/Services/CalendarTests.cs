/*
 * Checks the calendar that decides which events run at a given time, and the keys a ConfigServer
 * makes of it. Calendar is shared static state: each test starts with ServiceTest.WholeCalendar,
 * and those about the shipped rows open the assets and then replace it with UseShipped. The long
 * tests walk through the years from 08:00 to 08:00, the hour at which runs change, and gather
 * faults in a list, so that one failure shows all the bad days together. The rest look at single
 * moments around a border, or feed in small faulty calendars that CalendarCheck or Parse must
 * object to.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;
using Tobrellan.Tests.Game;

namespace Tobrellan.Tests.Services;

public class CalendarTests : GameTest
{
    /// <summary>
    /// The Z marks the text as UTC, but Parse turns it into local time; ToUniversalTime brings it
    /// back, so the results do not depend on the computer's time zone.
    /// </summary>
    static DateTime Utc(string text) => DateTime.Parse(text + "Z").ToUniversalTime();

    /// <summary>
    /// Gives the entry of one key as the player would get it at that moment. The 300 keys are
    /// plenty; a test about too few passes its own number.
    /// </summary>
    static JsonNode Key(string name, string when, int keys = 300) => JsonNode.Parse(ConfigServer.Entries(Utc(when), keys)[name])!;

    [SetUp]
    public void UseWholeCalendar() => Calendar.Use(ServiceTest.WholeCalendar);

    [Test]
    public void UntilTheYear2100ThreeToFiveLanesHoldOneThingEach()
    {
        // The last run seen of each row, to compare the next one with.
        var latest = new Dictionary<CalendarRow, CalendarRun>();
        var faults = new List<string>();
        for (var now = Utc("2025-01-01T08:00"); now.Year <= 2100; now = now.AddDays(1))
        {
            var runs = Calendar.At(now);
            var inLanes = runs.FindAll(run => run.Row.Lane > 0);
            // At may also give runs that are not on at the moment, so two in a lane are a fault
            // only if both are on. Lane 0 and below are left out, and 3 to 5 different lanes must
            // be in use.
            if (inLanes.Where(run => run.IsOn(now)).CountBy(run => run.Row.Lane).Any(lane => lane.Value > 1) || inLanes.DistinctBy(run => run.Row.Lane).Count() is < 3 or > 5)
                faults.Add($"{now:d}: {string.Join(", ", inLanes.Select(run => run.Row.Name))}");
            // Compares with the last tick before the next 08:00. Only if nothing changes in
            // between is one look a day enough for the whole test.
            if (!runs.SequenceEqual(Calendar.At(now.AddDays(1).AddTicks(-1))))
                faults.Add($"{now:d}: changes within the day");
            foreach (var run in runs)
            {
                // When a row moves on to another run, its number must rise by exactly one, so none
                // is left out. Starts may lie 372 days apart, a year and a week; a row tied to
                // Easter gets 35 days more, as Easter can fall on that many dates.
                if (latest.GetValueOrDefault(run.Row) is { } before && before != run && (run.Number != before.Number + 1 || run.Start - before.Start > TimeSpan.FromDays(run.Row.Easter is null ? 372 : 407)))
                    faults.Add($"{now:d}: {run.Row.Name} {run.Number} after {before.Number}");
                latest[run.Row] = run;
            }
        }
        Assert.That(faults, Is.Empty);
        // Each row must have come up at least once, or its checks above would have passed without
        // testing anything.
        Assert.That(latest.Keys, Is.EquivalentTo(Calendar.Rows));
        Assert.That(CalendarCheck.Mistakes(Calendar.Rows), Is.Empty);
    }

    [Test]
    public void EveryMapAndFestivalComesWithinEighteenMonths()
    {
        for (var from = Utc("2026-01-01T08:00"); from.Year < 2042; from = from.AddMonths(5))
        {
            // 78 weeks are the eighteen months. Whatever week a player starts in, the 17 turns of
            // lane 1, numbered 0 to 16, must come up within them, and no others.
            var turns = Enumerable.Range(0, 78).SelectMany(week => Calendar.At(from.AddDays(7 * week))).Where(run => run.Row.Lane == 1).Select(run => (int)run.Turn!);
            Assert.That(turns.Distinct(), Is.EquivalentTo(Enumerable.Range(0, 17)), $"from {from:d}");
        }
    }

    // Where a holiday says it, by its month and day; Easter moves.
    static readonly (string From, string To, int Season)[] seasons =
        [("12-24", "12-31", 104), ("01-01", "01-10", 104), ("02-03", "02-15", 105), ("05-20", "05-28", 108), ("07-25", "08-08", 103), ("10-05", "10-16", 112), ("11-10", "11-20", 110)];

    /// <summary>
    /// The days within which a picture may be shown. One that is not listed may come at any time,
    /// except for Easter, which is reckoned from its date.
    /// </summary>
    static readonly Dictionary<string, (string From, string To)> jigsaws = new()
    {
        ["NewYear"] = ("01-05", "01-20"),
        ["SnowWorld"] = ("01-05", "01-20"),
        ["NewYear26"] = ("01-05", "01-20"),
        ["ValentineDay"] = ("02-08", "02-22"),
        ["Valentine25"] = ("02-08", "02-22"),
        ["Valentine26"] = ("02-08", "02-22"),
        ["Summer"] = ("06-20", "08-31"),
        ["Ocean"] = ("06-20", "08-31"),
        ["West"] = ("06-20", "08-31"),
        ["MidAutumn"] = ("09-10", "10-08"),
        ["Halloween"] = ("10-10", "10-31"),
        ["Christmas"] = ("11-22", "12-25"),
        ["ChristmasElk"] = ("11-22", "12-25"),
    };

    /// <summary>
    /// Month and day with two digits sort as text just as they do as dates, and both ends count. A
    /// span must not cross the new year, as nothing lies after 12-24 and before 01-10; this is why
    /// season 104 is listed twice.
    /// </summary>
    static bool IsWithin(DateTime day, string from, string to) => string.CompareOrdinal($"{day:MM-dd}", from) >= 0 && string.CompareOrdinal($"{day:MM-dd}", to) <= 0;

    [Test]
    public void SeasonsAndJigsawsStayAtTheirTimeOfTheYear()
    {
        // The assets must be open before UseShipped, which takes the place of the calendar set
        // before the test.
        Assets.Open(Bakery.EnsureReady());
        Calendar.UseShipped();
        var faults = new List<string>();
        var shown = new HashSet<string>();
        for (var now = Utc("2026-12-01T08:00"); now.Year < 2100; now = now.AddDays(1))
        {
            var (runs, easter) = (Calendar.At(now), CalendarRow.EasterOf(now.Year));
            // Easter Sunday comes before the fixed dates. On a day without a holiday the default
            // tuple gives 0, which means that any season will do.
            var wanted = now.Date == easter ? 109 : seasons.FirstOrDefault(season => IsWithin(now, season.From, season.To)).Season;
            // Lane 2 must hold exactly one run each day, holiday or not; only then is its turn
            // compared.
            if (runs.FindAll(static run => run.Row.Lane == 2) is not [var season] || (wanted != 0 && wanted != (int?)season.Turn))
                faults.Add($"{now:d}: {wanted} should run");
            foreach (var picture in runs.Where(static run => run.Row.Name.EndsWith("Puzzle", StringComparison.Ordinal)).Select(static run => (string)run.Turn!))
            {
                shown.Add(picture);
                // Easter is at midnight and now at 08:00, so the difference has a third of a day
                // on top: seven days before give 6.67 and pass, seven days after give 7.33 and
                // fail.
                if (picture == "Easter" ? Math.Abs((now - easter).TotalDays) > 7 : jigsaws.TryGetValue(picture, out var time) && !IsWithin(now, time.From, time.To))
                    faults.Add($"{now:d}: a jigsaw of {picture}");
            }
        }
        Assert.That(faults, Is.Empty);
        // Each picture must have had its turn; the first name of the enum is left out as not
        // expected.
        Assert.That(shown, Is.EquivalentTo(Enum.GetNames<PuzzleActivityManager.PuzzleEventType>().Skip(1)));
    }

    [Test]
    public void KeysTellTheirRunAndAreSwitchedOffOutsideIt()
    {
        // The first moment already belongs to the run, which lasts 28 days and ends at the same
        // hour.
        Assert.That(Key("FoodFestivalEvent", "2026-02-16T08:00").ToJsonString(), Is.EqualTo(
            """{"eventId":13,"startTime":"02/16/2026 08:00:00","endTime":"03/16/2026 08:00:00","flag":1,"TriggerType":"ReturnMainScene","AutoShowTriggerCount":0}"""));
        // Nearly eight days in, the second week has begun, so the count is 2. The sale ends two
        // weeks after the start of the festival.
        var unlock = Key("FoodFestivallockMission", "2026-02-24T00:00");
        Assert.That(((int)unlock["restaurantUnlockCount"]!, (string)unlock["vipSaleEndTime"]!), Is.EqualTo((2, "03/02/2026 08:00:00")));

        // Outside the run the entry is still sent, with flag 0. The same goes for a player with
        // only 29 keys in the middle of it.
        Assert.That((int)Key("FoodFestivalEvent", "2026-02-16T07:59")["flag"]!, Is.Zero);
        Assert.That((int)Key("FoodFestivalEvent", "2026-02-20T12:00", keys: 29)["flag"]!, Is.Zero);
        Assert.That((string)Key("MysteryShop", "2026-02-16T12:00")["TriggerType"]!, Is.EqualTo("GameStart"));

        // The Monday before a season
        Assert.That((int)Key("SeasonEvent", "2024-01-22T07:59")["eventId"]!, Is.EqualTo(102));
        // The change falls exactly on 08:00: a minute earlier the season was still 102.
        Assert.That((int)Key("SeasonEvent", "2024-01-22T08:00")["eventId"]!, Is.EqualTo(105));
    }

    /// <summary>
    /// Nine days from week 52 reach into week 1 of the next year. A run of 7 days each week leaves
    /// no day for its herald. In the last case A's eighth day falls on the start of B, which sends
    /// the same key.
    /// </summary>
    [TestCase("""{ "name": "A", "lane": 1, "weeks": [52], "days": 9 }, { "name": "B", "lane": 1, "weeks": [1], "days": 3 }""", "overlaps A in lane 1")]
    [TestCase("""{ "name": "A", "every": 1, "days": 7, "heraldDays": 1 }""", "before the last one is over")]
    [TestCase("""{ "name": "A", "every": 2, "days": 1, "sends": [{ "name": "K", "payload": { "endDate": "12/31/2026 00:00:00" } }] }""", "is a fixed date")]
    [TestCase("""{ "name": "A", "every": 2, "days": 1, "sends": [{ "name": "K", "payload": { "id": "{turn}" } }] }""", "nothing fills {turn}")]
    [TestCase("""{ "name": "A", "every": 2, "days": 8, "sends": [{ "name": "K" }] }, { "name": "B", "every": 2, "first": 1, "days": 1, "like": "A" }""", "as A does")]
    public void MistakesAreFound(string rows, string fault) =>
        Assert.That(CalendarCheck.Mistakes(Calendar.Parse($"[{rows}]")).Select(mistake => mistake.Fault), Has.Some.Contains(fault));

    /// <summary>
    /// Refused while being read: no rhythm at all, a week above 52, and a misspelt property, which
    /// is not passed over in silence.
    /// </summary>
    [TestCase("""{ "name": "A", "days": 1 }""")]
    [TestCase("""{ "name": "A", "weeks": [53], "days": 1 }""")]
    [TestCase("""{ "name": "A", "every": 1, "dais": 1 }""")]
    public void ARowWithoutRhythmIsRefused(string row) => Assert.That(() => Calendar.Parse($"[{row}]"), Throws.InstanceOf<JsonException>());

    [Test]
    public void TheShippedCalendarIsSound()
    {
        Assets.Open(Bakery.EnsureReady());
        Calendar.UseShipped();
        Assert.That(Calendar.Rows, Is.Not.Empty);
        Assert.That(CalendarCheck.Mistakes(Calendar.Rows).Select(mistake => $"{mistake.Row.Name}: {mistake.Fault}"), Is.Empty);
    }
}
