/*
 * Checks the rules of the four weekly events on their managers: when they run, how stages and
 * scores are counted, what a loss costs and what is paid late. A test starts a player, often swaps
 * a table for one with small round numbers, begins an event through WeeklyEventStand and then
 * calls the manager directly. Only the test of late payment enters the map, because the payment is
 * shown there. Time is moved with Travel, and the managers are asked again afterwards.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.StockExchange;
using Tobrellan.Game.VezGreenHouse;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Weekly;

public class WeeklyRulesTests : MapTest
{
    static DuvedeDevivDataMgr Burger => DuvedeDevivDataMgr.Instance;
    static RestaurantChallengeActivity Challenge => RestaurantChallengeActivity.Instance;
    static StockExchangeManager Exchange => StockExchangeManager.Instance;
    static GreenHouseManager GreenHouse => GreenHouseManager.Instance;

    void Start(int reached)
    {
        PlayerStand.Start(Run, reached: reached);
        LocalizedActivityManager.BeginsEvents = true;
    }

    /// <summary>
    /// Each number is what one stage asks for by itself, not a running total: 3, 5 and 8 make
    /// stages that end at scores of 3, 8 and 16. Each stage holds one piece of the same item.
    /// </summary>
    static void BurgerPoints(params int[] points) =>
        CDManager.Data<DuvedeDevivInfoTable>().DuvedeDevivInfo = [.. points.Select(point => new DuvedeDevivInfo { check = point, items = [new() { itemId = 100402, param = 1 }] })];

    [Test]
    public void EachWeeklyEventRunsOnceAWeekInARestaurantWithLevels()
    {
        (string Name, Func<bool> Runs, Func<string?> End)[] events =
        [
            ("burger", Burger.CheckActiveState, () => PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EndTime),
            ("challenge", Challenge.CheckActivityIsActive, PlayerRuntimeData.GetLocalChallengeEndTime),
            ("green house", GreenHouse.CheckActivityAct, PlayerRuntimeData.GetGreenHouseEndDate),
            ("stocks", Exchange.CheckActivityAct, PlayerRuntimeData.GetStockExchangeEndDate),
        ];
        Start(reached: 15);
        Assert.That(Array.Exists(events, weekly => weekly.Runs()), Is.False, "with 14 keys");
        PlayerStand.Reach(16);
        // An event is seen on many hours of its week. The set keeps each end time once, so its
        // size is the number of different runs.
        var ends = events.ToDictionary(weekly => weekly.Name, _ => new HashSet<string>());
        // Goes through the year hour by hour, 8728 steps in all, so that an event that starts or
        // ends at an odd hour is not missed.
        for (var hour = 0; hour < (52 * 7 * 24) - 8; hour++)
        {
            foreach (var (name, runs, end) in events)
            {
                if (!runs())
                    continue;
                // Read only after the check has said that the event runs, since before that there
                // may be no end time at all.
                ends[name].Add(end()!);
                // Each week's challenge has to start at level 1 in whatever restaurant was drawn,
                // so a restaurant without levels shows up here as null.
                if (name == "challenge")
                    Assert.That(Challenge.GetCurrentLevelInfo()?.lvl, Is.EqualTo(1), $"restaurant {Challenge.RestaurantID}");
                if (name == "stocks")
                    Assert.That(Exchange.GetCurrentLevelInfo()?.region, Is.EqualTo(Exchange.GetReginId()));
            }
            Run.Travel(TimeSpan.FromHours(1));
        }
        Assert.That(ends.Values.Select(list => list.Count), Is.All.EqualTo(52));
    }

    // An item each of what waits in chests, in the great chest, and for shares that sell by themselves. After nine days the next week has begun.
    [TestCase("burger", 3, 100301, 1)]
    [TestCase("burger", 9, 100301, 1)]
    [TestCase("green house", 3, 100302, 1)]
    [TestCase("green house", 9, 100302, 1)]
    [TestCase("challenge", 9, 100206, 2)]
    [TestCase("stocks", 3, 100401, 80)]
    public void WhatAWeekStillHoldsIsPaidOnceItIsOver(string weekly, int days, int item, int count)
    {
        PlayerStand.Start(Run, reached: 25);
        switch (weekly)
        {
            case "burger":
                WeeklyEventStand.BeginBurger(score: 6);
                break;
            case "green house":
                WeeklyEventStand.BeginGreenHouse(score: 9);
                break;
            case "challenge":
                WeeklyEventStand.BeginChallenge(14, progress: 100);
                break;
            default:
                WeeklyEventStand.BeginStockExchange(results: new('w', 19));
                break;
        }
        var before = Owned(item);
        Run.Travel(TimeSpan.FromDays(days));
        // With nine days gone the new week's event may begin while the old one still owes
        // something, and that must not wipe out the debt. With three days no new event is let in.
        LocalizedActivityManager.BeginsEvents = days > 7;
        PlayerStand.HearTheNews();
        EnterMap();
        Run.Until(() => IsOpen("RewardsPanel"), 10, "what was paid");
        // The map has already paid by now. This second call must find nothing left, or the count
        // would double.
        LateGifts.PayWhatIsOver();
        Assert.That(Owned(item) - before, Is.EqualTo(count));
    }

    /// <summary>
    /// Stages of 3, 5 and 8 end at 3, 8 and 16. A score of exactly 8 fills the second stage:
    /// counted as passed it gives stage 3, counted as the player's own it is still stage 2. At 4,
    /// between two ends, both answers agree.
    /// </summary>
    [TestCase(0, 1, 1)]
    [TestCase(3, 2, 1)]
    [TestCase(4, 2, 2)]
    [TestCase(8, 3, 2)]
    [TestCase(16, 4, 3)]
    public void AFinishedStageOfTheBurgerCountsAsPassedOrNot(int score, int passed, int own)
    {
        Start(reached: 20);
        BurgerPoints(3, 5, 8);
        WeeklyEventStand.BeginBurger();
        Assert.That((Burger.GetStageByScoreWithoutSelf(score), Burger.GetStageByScore(score)), Is.EqualTo((passed, own)));
    }

    [Test]
    public void ALossThrowsAwayOnlyWhatWasWonInTheStage()
    {
        Start(reached: 20);
        BurgerPoints(2, 5, 8);
        WeeklyEventStand.BeginBurger();
        // The first stage is full at 2. The loss right there takes nothing; the win to 3 begins
        // the second stage, and the next loss takes only that one point.
        foreach (var (isWin, score) in new[] { (true, 1), (true, 2), (false, 2), (true, 3), (false, 2) })
        {
            Burger.SetCurrentScore(isWin);
            Assert.That(Burger.TotalScore, Is.EqualTo(score));
        }
        Assert.That((Burger.CheckIsNeedNotice(), string.Join(' ', Burger.AnimList)), Is.EqualTo((true, "1")));
        Burger.SetCheckPointRewardState(2, true);
        Assert.That(Burger.CheckIsNeedNotice(), Is.False);
    }

    [Test]
    public void ALostChallengeLevelLeadsBackToTheLastCheckpoint()
    {
        Start(reached: 20);
        WeeklyEventStand.BeginChallenge(14);
        var paid = new List<int>();
        void Win(int times)
        {
            for (var i = 0; i < times; i++)
            {
                Challenge.SetProgress(true);
                paid.Add(Challenge.GetLevelWinRewards().Count);
            }
        }
        // A loss before any win must leave progress at zero and not push it below.
        Challenge.SetProgress(false);
        Assert.That(Challenge.Progress, Is.Zero);
        Win(7);
        Challenge.SetProgress(false);
        // Seven wins and a loss lead back to the checkpoint at 5, so level 6 is next. The red
        // point is on because the wheel there has not been turned.
        Assert.That((Challenge.Progress, Challenge.GetCurrentLevelInfo()!.lvl, Challenge.CheckRedPoint()), Is.EqualTo((5, 6, true)));
        Win(3);
        // The first seven entries are for progress 1 to 7, and the last three, after the loss, for
        // 6, 7 and 8. Of these only the second arrival at 6 brings no reward.
        Assert.That(paid.ConvertAll(static count => count > 0), Is.EqualTo(new[] { true, true, true, true, true, true, true, false, true, true }));
    }

    [Test]
    public void TheCurveOfThePriceFollowsTheResults()
    {
        Start(reached: 20);
        WeeklyEventStand.BeginStockExchange(results: "wlll");
        // A point stands where the price was before its result and carries the score after it. A
        // win adds 200 and lifts the curve by 2, a loss takes 100 and lowers it by 1. So "wlll"
        // goes through heights 0, 2, 1, 0 and scores 200, 100, 0, and the last loss stays at 0.
        Assert.That(Exchange.GetWaitDrawList()!.Select(point => (point.x, point.y, point.isUp, point.PointScore)),
            Is.EqualTo(new[] { (0, 0, true, 200), (1, 2, false, 100), (2, 1, false, 0), (3, 0, false, 0) }));
        WeeklyEventStand.BeginStockExchange(results: new string('w', 22));
        // Of 22 wins only 20 count: 20 times 200 is 4000.
        Assert.That((PlayerRuntimeData.GetStockExchangeNowScore(), Exchange.GetWaitDrawList()!.Count), Is.EqualTo((4000, 20)));
    }

    [Test]
    public void WhoHasSoldPlaysAgainInTheNextWeekInAnotherRestaurant()
    {
        Start(reached: 20);
        Run.Travel(TimeSpan.FromDays(6));
        Assert.That(Exchange.CheckActivityAct(), Is.True, "on a Sunday");
        // Kept from before the sale, to be compared with the next week's restaurant and levels.
        var (region, levels) = (Exchange.GetReginId(), Exchange.GetLevelList());
        Exchange.InGameWin();
        Exchange.ReSetStockExchangeInfo(rePlay: false);
        Assert.That((Exchange.CheckActivityAct(), PlayerRuntimeData.GetStockExchangeNowScore()), Is.EqualTo((false, 0)));
        Run.Travel(TimeSpan.FromDays(7));
        Assert.That((Exchange.CheckActivityAct(), Exchange.GetReginId() == region), Is.EqualTo((true, false)));
        Assert.That(Exchange.GetLevelList()[0].region, Is.EqualTo(Exchange.GetReginId()).And.Not.EqualTo(levels[0].region));
    }

    [Test]
    public void BoxesOfTheGreenHouseOpenStageByStage()
    {
        Start(reached: 20);
        // The stages ask for 10, 20, 30 and 40 points, so they end at 10, 30, 60 and 100. A score
        // of 30 has filled two of them, which opens boxes 0 and 1 and makes stage 3 the current
        // one.
        CDManager.Data<VezGreenhouseInfoTable>().VezGreenhouseInfo = [.. Enumerable.Range(1, 4).Select(stage => new VezGreenhouseInfo { id = stage, check = 10 * stage })];
        WeeklyEventStand.BeginGreenHouse(score: 30);
        Assert.That((GreenHouse.GetStageWithScore(30), string.Join(' ', GreenHouse.GetAvailableGiftBoxList(30)), GreenHouse.CheckIsNeedNotice()), Is.EqualTo((3, "0 1", true)));
        GreenHouse.AddGreenHouseTreasureChestId(0);
        GreenHouse.AddGreenHouseTreasureChestId(1);
        Assert.That(GreenHouse.CheckIsNeedNotice(), Is.False);
        PropManager.AddProp(101909, 73, false);
        // The tuple is worked out from left to right: 30 and 73 make 103, then the check finds the
        // score too high and cuts it to 100, the sum of all stages, which the last read sees.
        Assert.That((GreenHouse.GetTotalScore(), GreenHouse.CheckGreenHouseScoreHasLimit(), GreenHouse.GetTotalScore()), Is.EqualTo((103, true, 100)));
    }
}
