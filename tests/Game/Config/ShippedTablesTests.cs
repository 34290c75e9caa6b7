/*
 * Checks the shipped content for rules that the code relies on but the table format cannot
 * enforce. LoadTables reads the packs once for the whole class, and the tests only look things up
 * in them, in the raw content folder and in the list of sound clips. A failure here usually calls
 * for a change to the content; where a count is fixed, such as the number of tables, it has to
 * follow the content.
 */
using System.Text.Json.Nodes;
using Tobrellan.Baker;
using Tobrellan.Baker.Tables;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Config;

/// <summary>The tables that ship with the game, read as the game reads them.</summary>
public class ShippedTablesTests : EngineTest
{
    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    [OneTimeSetUp]
    public void LoadTables()
    {
        Statics.Reset();
        Assets.Open(Bakery.EnsureReady());
        CDManager.LoadConfig();
    }

    /// <summary>
    /// Later test classes must not find these tables in the statics.
    /// </summary>
    [OneTimeTearDown]
    public void ForgetTables() => Statics.Reset();

    [Test]
    public void WhateverRowsNameExists() => Assert.That(TableStep.Check(Path.Combine(BakeOptions.FindRoot(), "content")), Is.Empty);

    [Test]
    public void NoClipIsSilence()
    {
        const double faint = -30;   // decibels; music that is still to be made has no peak yet
        var clips = JsonNode.Parse(File.ReadAllText(Path.Combine(BakeOptions.For(BakeOptions.FindRoot()).Packs, "sound", "clips.json")))!.AsArray();
        // A missing peak is null, and null < -30 is false, so clips without one pass. The count
        // below makes sure that enough of them do have a peak.
        Assert.That(clips.Where(clip => (double?)clip!["peak"] < faint).Select(clip => $"{clip!["path"]}"), Is.Empty);
        Assert.That(clips.Count(clip => clip!["peak"] is not null), Is.GreaterThan(250));
    }

    [Test]
    public void EveryTableIsThere() => Assert.That(CDManager.Configuries, Has.Count.EqualTo(57));

    [Test]
    public void EveryGuestHasHisOwnRow()
    {
        var kinds = CDManager.Data<CustomerSoundInfoTable>();
        var cast = JsonNode.Parse(Assets.Load<string>("art/customer/cast.json")!)!.AsArray();
        // The position in cast.json is what GetCustomerIdOfCast expects, so the order of that list
        // matters.
        foreach (var (place, guest) in cast.Index())
        {
            var kind = kinds.GetCustomerInfoByID(kinds.GetCustomerIdOfCast(place))!;
            // A special guest's row must have the id that the cast gives under "special". For
            // others both sides are 0.
            Assert.That(kind.specialCustomer == 1 ? kind.id : 0, Is.EqualTo((int?)guest!["special"] ?? 0), $"{guest["name"]}");
        }
        // Guests may share the sound of entering if their pitch differs.
        var voices = kinds.CustomerSoundInfo.Select(kind => (kind.sound!.entered, kinds.PitchOf(kind.id)));
        Assert.That(voices, Is.Unique, "two guests would sound as one");
    }

    /// <summary>
    /// Restaurant 47 has both answers, so the level counts as well as the restaurant.
    /// </summary>
    [TestCase(3, 31, true)]
    [TestCase(47, 45, false, Description = "its spit is still to come")]
    [TestCase(47, 61, true)]
    [TestCase(750, 5, false, Description = "a farm has no fire")]
    public void TheExtinguisherIsOfferedWhereSomethingCanBurn(int restaurant, int level, bool isOffered) =>
        Assert.That(BoosterRow.Helps((int)EProp.EP_PropNoBurn, new() { region = restaurant, lvl = level }), Is.EqualTo(isOffered));

    // The map of a city repairs keys and stars that break these rules, at the player's expense.
    [Test]
    public void EveryMainLevelPaysOneKeyAndOneStar([Range(1, 16)] int city)
    {
        var levels = Levels.CityLevelInfos[city];
        // Main levels are numbered from 1 without a gap.
        Assert.That(levels.Keys, Is.EquivalentTo(Enumerable.Range(1, levels.Count)));
        Assert.That(levels, Has.Count.GreaterThanOrEqualTo(90));
        foreach (var (main, rows) in levels)
        {
            Assert.That(rows.Select(level => level.subLvl), Is.EqualTo(new[] { 1, 2, 3 }), $"level {main}");
            // The sum runs over the three sub-levels: one of them pays the key, the others none.
            Assert.That(rows.Sum(level => level.rewards.goldCard), Is.EqualTo(1), $"level {main}");
            Assert.That(rows.Sum(level => level.rewards.star), Is.EqualTo(1), $"level {main}");
            // Level 11 asks for 10 keys and level 21 for 20, which is just what the levels before
            // them pay at one key each. Other levels ask for none.
            Assert.That(rows[0].goldCardsNeeded, Is.EqualTo(main > 1 && main % 10 == 1 ? main - 1 : 0), $"level {main}");
        }
    }

    // Lessons, offers and later floors wait for these.
    [TestCase(10010011), TestCase(10010071), TestCase(10020111), TestCase(10020271), TestCase(10070611), TestCase(10130811), TestCase(10170911)]
    [TestCase(10190311), TestCase(10320811), TestCase(10331241), TestCase(10350411), TestCase(10371211), TestCase(10480811), TestCase(10611211)]
    public void CodeFindsTheLevelsItNames(int id) => Assert.That(Levels.GetLevelInfo(id), Is.Not.Null);

    [Test]
    public void RankedEventsFindHardLevelsEverywhere()
    {
        var hard = Levels.LevelInfo.FindAll(level => level is { lvl: > 20, failureRate: > 45, region: >= 5 });
        // Ten hard levels for each of 57 restaurants on average; single restaurants may have
        // fewer.
        Assert.That(hard, Has.Count.GreaterThanOrEqualTo(57 * 10));
        // Restaurants 5 to 61 must each have a level above 20, whatever its failure rate.
        Assert.That(Enumerable.Range(5, 57), Is.All.Matches<int>(restaurant => Levels.RegionLevelInfos[restaurant].Exists(level => level.lvl > 20)));
    }
}
