/*
 * Checks configuration tables against rows written in the tests themselves. Most tests fill a
 * table's list, call MakeDirectory and then ask for a result; the weekly activity and the banned
 * words are asked without that call. The package draw also depends on the seed of Rand, and the
 * weekly activity on the device clock and server time, so these are set before the question.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Config;

public class SmallTableTests : GameTest
{
    // A chain 2001, 2002, 2003: what is finished, what may still come, what counts as finished afterwards
    [TestCase("", "2001", "")]
    [TestCase("2002", "2003", "2002 2001")]
    [TestCase("2003", "", "2003 2002 2001")]
    [TestCase("2565", "2001 2565", "2565")]
    public void OfAChainOnlyTheFirstUnfinishedStepIsOffered(string finished, string offered, string finishedThen)
    {
        // Row 2565 stands outside the chain. Its flag is 0 in the case where it is finished, and
        // it is then offered again; with -1 it is not offered.
        var table = new TutorialInfoTable
        {
            TutorialInfo = [new() { id = 2001, nextId = 2002 }, new() { id = 2002, nextId = 2003 }, new() { id = 2003 }, new() { id = 2565, flag = finished == "2565" ? 0 : -1 }],
        };
        table.MakeDirectory();
        var steps = table.GetOptionalTutorialIds();
        var done = Numbers(finished);
        // Prune changes both lists in place. With 2002 finished, it adds the earlier step 2001 to
        // done and leaves 2003 in steps.
        table.Prune(steps, done, TutorialInfoTable.IsRepeated);
        Assert.That((steps, done), Is.EqualTo((Numbers(offered), Numbers(finishedThen))));
    }

    static List<int> Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    [Test]
    public void GiftsOfTheDayDifferFor27Days()
    {
        // The division puts ids 0-2, 3-5 and 6-8 into groups 1, 2 and 3. One gift from each group
        // gives 3 * 3 * 3 = 27 sets, so day 28 repeats day 1.
        var table = new DailyTaskInfoTable
        {
            DailyTaskInfo = [.. Enumerable.Range(0, 9).Select(i => new DailyTaskInfo { id = i, flag = 999, completeType = 999, groupID = (i / 3) + 1 })],
        };
        table.MakeDirectory();
        var days = Enumerable.Range(1, 28).Select(day => string.Join(' ', table.GetGiftRewardIDByDay(day))).ToList();
        Assert.That(days.Distinct().Count(), Is.EqualTo(27));
        Assert.That((days[0], days[27]), Is.EqualTo(("0 4 7", "0 4 7")));
    }

    [Test]
    public void PackagesOfADayAreDrawnByWeight()
    {
        var table = new DailyBonusInfoTable { DailyBonusInfo = [.. new[] { 1, 1, 2 }.Select((weight, i) => new DailyBonusInfo { id = i + 1, days = 1, weight = weight })] };
        table.MakeDirectory();
        Rand.Seed(5);
        var drawn = new int[4];
        for (var i = 0; i < 4000; i++)
        {
            table.GetTreasure(1, out _, out var id);
            drawn[id]++;
        }
        // The weights add up to 4, so 4000 draws give about 1000, 1000 and 2000. Ids start at 1,
        // which leaves drawn[0] out.
        Assert.That(drawn[1..], Is.EqualTo(new[] { 1000, 1000, 2000 }).Within(120));
        Assert.That(table.GetTreasure(2, out _, out var none), Is.Zero);
        Assert.That(none, Is.EqualTo(-1));
    }

    // From Saturday to Tuesday; 2026-01-05 is a Monday
    [TestCase(5, true, (2 * 86400) - 1)]
    [TestCase(6, true, 86400 - 1)]
    [TestCase(7, false, -1)]
    [TestCase(10, true, (4 * 86400) - 1)]
    [TestCase(11, true, (3 * 86400) - 1)]
    public void AWeeklyActivityMayGoOverSunday(int day, bool open, int left)
    {
        Clock.SetDevice(() => DateTime.UnixEpoch, TimeSpan.Zero);
        // Midnight is the start of the day, so on Saturday the 10th four whole days remain up to
        // the end of Tuesday, less one second. A closed activity gives -1.
        Global.ServerTimeUtc = new DateTime(2026, 1, day, 0, 0, 0, DateTimeKind.Utc);
        var table = new ActivityInfoTable { ActivityInfo = [new() { id = 1, flag = 1, dateType = (int)EActivityOpenType.EAOT_Week, startDate = "6", endDate = "2" }] };
        Assert.That((table.isCurrentActivity(1), table.getRemainTime(1)), Is.EqualTo((open, left)));
    }

    [Test]
    public void SkinsAreCountedWithoutGapsButPricedByPlace()
    {
        var table = new YachtDecoInfoTable { YachtDecoInfo = [new() { id = 7004002, name = "slots", diamond = [50, -1, 80] }] };
        table.MakeDirectory();
        Assert.Multiple(() =>
        {
            Assert.That(table.GetAllHomeItemSkin(7004002), Is.EqualTo(new[] { "slots_1", "slots_2" }));
            // The two names come from the two prices that are not -1, but slots_2 is priced by the
            // second place of the list, which holds -1, and not by the 80 behind it.
            Assert.That((table.GetSkinCost(7004002, "slots_1"), table.GetSkinCost(7004002, "slots_2"), table.GetSkinCost(7004002, "slots_x")), Is.EqualTo((50, -1, -1)));
            Assert.That(table.GetSkinIconName(7004002, 3), Is.EqualTo("slots"));
        });
    }

    /// <summary>
    /// With within set, the word may stand inside the name; without it the whole name must match.
    /// Case is ignored both ways.
    /// </summary>
    [TestCase("I am a SPAMMER", true, true)]
    [TestCase("Spam", false, true)]
    [TestCase("I am a spammer", false, false)]
    [TestCase("", true, false)]
    public void BannedWordsHideNowhere(string name, bool within, bool banned) =>
        Assert.That(new ShieldingWordInfoTable { ShieldingWordInfo = [new() { shieldingWord = "spam" }] }.IsShieldingWord(name, within), Is.EqualTo(banned));

    [TestCase(2, 3, 0)]
    [TestCase(71, 8, 80)]
    [TestCase(1, 3, 10)]
    [TestCase(1, 5, 30)]
    public void CombosPayByRestaurant(int city, int combo, int gold)
    {
        // The list starts at a combo of 3: combo 5 reads index 2, which is 30, and combo 8 reads
        // index 5, which is 80. Cities 2 and 71 both have no row, yet 71 is paid and 2 gets 0.
        var table = new CityInfoTable { CityInfo = [new() { id = 1, regions = [new() { id = 9, combo = [10, 20, 30, 45, 60, 80] }] }] };
        table.MakeDirectory();
        Assert.That(table.GetCombo(city, 9, combo), Is.EqualTo(gold));
    }
}
