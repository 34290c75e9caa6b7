/*
 * Checks goals, limits and boosters on a running level. EnterWith writes goals and limits into a
 * table row, enters that level and puts the row back; a test then serves, commits a misdeed or
 * waits, and reads the game's static counters. Goals and boosters are judged against a first run
 * of the same level, which supplies the number to compare with. Each run is disposed before the
 * next one starts, as they share that static state.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Level;

// Each goal, limit and booster, from the level's row to what the player sees.
public partial class RuleTests
{
    /// <summary>The steak house's last level with other goals and limits in its row; everybody wants one steak.</summary>
    static Headless EnterWith(Goals goals, Limits limits)
    {
        var level = CDManager.Data<LevelInfoTable>().GetLevelInfo(LastLevelOf(2))!;
        // Enter takes only an id, so the rules have to travel through the table. Other tests use
        // the same row, which is why finally restores it even when entering throws.
        var usual = (level.goals, level.limits, level.giveTips);
        (level.goals, level.limits, level.giveTips) = (goals, limits, true);
        try
        {
            var run = Enter(level.id);
            Order(Steak);
            return run;
        }
        finally
        {
            (level.goals, level.limits, level.giveTips) = usual;
        }
    }

    static ECheckResult ResultWhenTimeIsUp()
    {
        // ServeThree leaves the level more than 8 seconds old (3 x 0.3 + 8), so a limit of 1
        // second has already passed and Check can answer without waiting for the 500 seconds.
        GameModeBase.MaxTime = 1;
        return GameModeBase.Check();
    }

    [Test]
    public void AGoalIsMetByWhatItNamesAndNotOneShort([Values("gold", "dishes", "likes", "combo")] string goal, [Values(0, 1)] int missing)
    {
        // The first run has a goal of 1 and only measures; the second asks for the measured
        // amount, or for 1 more. Three dishes served mean a goal of 3, which is met, or 4, which
        // is not. Both runs use the default seed, so that the gold repeats.
        var (goals, earned) = (new Goals(), 0);
        typeof(Goals).GetProperty(goal)!.SetValue(goals, 1);
        using (var trial = EnterWith(goals, new() { timer = 500 }))
        {
            ServeThree(trial);
            earned = goal switch { "gold" => PlayerLevelData.GetGameSceneTotalGolds(), "combo" => PlayerLevelData.GetGameSceneComboGolds(), _ => 3 };
        }

        typeof(Goals).GetProperty(goal)!.SetValue(goals, earned + missing);
        using var run = EnterWith(goals, new() { timer = 500 });
        ServeThree(run);
        Assert.That(earned, Is.Positive);
        Assert.That(ResultWhenTimeIsUp(), Is.EqualTo(missing == 0 ? ECheckResult.ECR_TimeOverWin : ECheckResult.ECR_TimeOverFail));
    }

    static void ServeThree(Headless run)
    {
        AwaitGuests(run, 3);
        for (var i = 0; i < 3; i++)
        {
            Guests.CurOnSeatCustomer.ForEach(guest => guest.Satisfaction = guest.MaxSatisfaction);
            Serve(Steak);
            run.Seconds(0.3);
        }
        run.Seconds(8);
    }

    [Test]
    public void AMisdeedEndsOnlyTheLevelThatForbidsIt([Values("waste", "burn", "walk off")] string misdeed, [Values] bool isForbidden)
    {
        // Each limit reads as (misdeed == "waste") == isForbidden. Forbidden waste sets noTrash
        // alone; permitted waste sets the other two and leaves noTrash off, so a level that ends
        // for the wrong misdeed is noticed too.
        var limits = new Limits
        {
            timer = 500,
            noTrash = misdeed == "waste" == isForbidden,
            noBurn = misdeed == "burn" == isForbidden,
            noAwayVistors = misdeed == "walk off" == isForbidden,
        };
        using var run = EnterWith(new() { gold = 1 }, limits);
        AwaitGuests(run, 1);
        Commit(run, misdeed);
        run.Frames(2);
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(isForbidden ? EGameStatus.EGSWaitFinish : EGameStatus.EGSRunning));
    }

    static void Commit(Headless run, string misdeed)
    {
        switch (misdeed)
        {
            case "waste":
                Kitchen.ProductManager.CreateProduct(Corn, Place("BeefSteakPans").Object, true);
                new Cook(run).TapTwice(Kitchen.Target("BeefSteakPans")!);
                break;
            case "burn":
                new Cook(run).Tap(SteakBox);
                // Patience is refilled at each check, and first in the condition, since this level
                // may forbid walking off: a guest lost while the steak burns would end it for
                // another reason.
                run.Until(() => KeepGuests() && Place(Grill).ProductIsBurned(), 40, "smoke");
                break;
            default:
                Guests.CurOnSeatCustomer[0].Satisfaction = 0.1f;
                run.Until(() => PlayerLevelData.CurLastCustomerCount > 0, 10, "an angry guest");
                break;
        }
    }

    static bool KeepGuests()
    {
        Guests.CurOnSeatCustomer.ForEach(guest => guest.Satisfaction = guest.MaxSatisfaction);
        return true;
    }

    [TestCase(20, 0)]
    [TestCase(0, 2)]
    public void TheClockOrTheLastGuestEndsALevel(int seconds, int guests)
    {
        using var run = EnterWith(new() { gold = 300 }, new() { timer = seconds, visitors = guests });
        // One of the two numbers is 0 in each case, so their sum below is the expected one: 20
        // seconds, or the guest count that the entered level really uses. A tolerance of 0.5
        // forgives a few frames but not a guest.
        guests = guests == 0 ? 0 : GameModeBase.MaxCustomerNum;   // the difficulty has the last word
        run.Until(() => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning, 120, "the end");
        Assert.That(seconds > 0 ? (double)GameInstance.PlayedSeconds : GameInstance.CustomerKilledCount, Is.EqualTo(seconds + guests).Within(0.5));
    }

    // What a booster changes is measured twice: without it, and with it.
    static readonly Dictionary<EProp, (Func<Headless, double> Measure, Func<double, double> With)> boosts = new()
    {
        [EProp.EP_PropGreenFood] = (GoldOfASteak, without => 2 * without),
        [EProp.EP_PropSpeed] = (SecondsUntilDone, _ => 0),
        [EProp.EP_PropNoBurn] = (BurntAfterAWhile, _ => 0),
        [EProp.EP_PropFreezeCombo] = (ComboOfSlowDishes, _ => 2),
        [EProp.EP_PropAutoServer] = (ServedWithoutATap, _ => 1),
        [EProp.EP_PropAddTime] = (SecondsOfTheLevel, without => without + CDManager.Data<BoosterInfoTable>().GetEffect((int)EProp.EP_PropAddTime)!.addTime),
        [EProp.EP_PropSnack] = (PatienceOfAHurriedGuest, _ => 10),
        [EProp.EP_PropCandy] = (PatienceOfAHurriedGuest, _ => 10),
    };

    [TestCaseSource(nameof(Boosters))]
    public void ABoosterDoesWhatItSays(EProp booster)
    {
        var (without, with) = (Measure(null), Measure(booster));
        // Within belongs to the first comparison only; the second is exact, so a booster that
        // changes nothing fails even when the expected value is close.
        Assert.That(with, Is.EqualTo(boosts[booster].With(without)).Within(0.9).And.Not.EqualTo(without));

        double Measure(EProp? used)
        {
            using var run = EnterWith(new() { gold = 100_000 }, new() { timer = 70 });
            AwaitGuests(run, 2);
            // Half the patience leaves the snack and the candy something to refill: about 5 tenths
            // without them, 10 with.
            Guests.CurOnSeatCustomer[0].Satisfaction *= 0.5f;
            if (used is { } prop)
            {
                PropManager.AddProp(prop, 1, false);
                if (prop is EProp.EP_PropSnack or EProp.EP_PropCandy)
                    Kitchen.UsePropInRestaurant((int)prop);
                else
                    PropManager.UseProp((int)prop, BoostUsedLocation.LEVEL_START, 1, false);
            }
            return boosts[booster].Measure(run);
        }
    }

    static IEnumerable<EProp> Boosters() => boosts.Keys;

    static double GoldOfASteak(Headless run)
    {
        Serve(Steak);
        return PlayerLevelData.CurEarnGolds;
    }

    static double SecondsUntilDone(Headless run)
    {
        new Cook(run).Tap(SteakBox);
        var began = Clock.Now;
        run.Until(() => !Place(Grill).Working, 30);
        // Rounded down, so a steak done within the first second counts as 0, the number expected
        // with the booster.
        return Math.Floor(Clock.Now - began);
    }

    static double BurntAfterAWhile(Headless run)
    {
        new Cook(run).Tap(SteakBox);
        run.Seconds(35);
        return PlayerLevelData.CurBurnedCount;
    }

    static double ComboOfSlowDishes(Headless run)
    {
        Serve(Steak);
        // Waiting 0.3 seconds past the combo time breaks a plain combo, so only a frozen one
        // reaches 2.
        run.Seconds(CDManager.Data<CityInfoTable>().GetRestaurantComboTime() + 0.3);
        Serve(Steak);
        return ComboInfoTable.CurCombo;
    }

    static double ServedWithoutATap(Headless run)
    {
        Kitchen.ProductManager.CreateProduct(Steak, Place("BeefSteakPans").Object, true);
        run.Seconds(3);
        return PlayerLevelData.CurProductCount;
    }

    static double SecondsOfTheLevel(Headless run)
    {
        run.Until(() => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning, 200, "the end");
        return GameInstance.PlayedSeconds;
    }

    static double PatienceOfAHurriedGuest(Headless run)
    {
        var (guest, most) = (Guests.CurOnSeatCustomer[0], 0f);
        // The peak is kept rather than the last value, as patience falls again after a refill; a
        // peak of 0.97 gives 9.7, which rounds to 10.
        for (var frame = 0; frame < 90; frame++)
        {
            run.Frames(1);
            most = Math.Max(most, guest.Satisfaction / guest.MaxSatisfaction);
        }
        return Math.Round(10 * most);
    }

    [Test]
    public void TheSameSeedAndTapsGiveTheSameLevel()
    {
        var first = Diary(7);
        Assert.That(Diary(7), Is.EqualTo(first));
        // Another seed must give another diary, or one that noted nothing of the play would pass
        // as well.
        Assert.That(Diary(8), Is.Not.EqualTo(first));

        static List<string> Diary(int seed)
        {
            using var run = Enter(LastLevelOf(2), seed);
            var (bot, lines) = (new LevelBot(run, 1, 0.7f), new List<string>());
            for (var look = 0; look < 8; look++)
            {
                bot.Play(5);
                // The R format writes a float so that it reads back exactly, so even a tiny drift
                // in patience makes the lines differ.
                var guests = Guests.CurOnSeatCustomer.Select(guest => $"{guest.Satisfaction:R} {string.Join('+', guest.DemandList.Select(dish => dish.DemandProductID))}");
                lines.Add($"{PlayerLevelData.GetGameSceneTotalGolds()} gold; {string.Join(", ", guests)}");
            }
            Assert.That(PlayerLevelData.CurProductCount, Is.Positive);
            return lines;
        }
    }
}
