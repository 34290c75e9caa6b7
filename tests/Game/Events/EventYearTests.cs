/*
 * Takes the game through eighteen months of the calendar's first lane, visiting each event map 30
 * hours after its start. Each visit first checks that nothing is left from the one before, then
 * wins a level, a pass, gems, a lesson and shop goods, and looks a day later whether level and
 * pass are still there. The marks of one visit are therefore what the next must find cleared, and
 * the order of steps in the loop matters. Wait alternates between a game that was closed and one
 * left running, so both ways of noticing a new event are covered.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The event maps and festivals of a year and a half, as the calendar brings them.</summary>
public class EventYearTests : MapTest
{
    const int Gems = 101905, Lesson = 2683;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    static GeneralMapExchangeShopDataCtr Shop => GeneralMapExchangeShopDataCtr.Instance;

    /// <summary>
    /// Looked up anew at each use, because the restaurants change with the festival.
    /// </summary>
    static int First => Festival.GetActivityRestaurantIdByIndex(0);

    /// <summary>By turns the game is ended for the time between, or left running.</summary>
    void Wait(DateTime until, bool isLeftRunning)
    {
        if (!isLeftRunning)
        {
            KillAndComeBack(until - Clock.DeviceUtc);
            return;
        }
        // The running game needs a moment to notice the new time before the map is entered again.
        Run.Travel(until - Clock.DeviceUtc);
        Run.Seconds(2);
        EnterMap();
    }

    [Test]
    public void EveryMapComesRoundAndKeepsWhatWasWonUntilTheNext()
    {
        Calendar.UseShipped();
        Calendar.Rows = Calendar.Rows.FindAll(static row => row.Lane == 1);
        PlayerStand.EnterMap(Run, "en", 35);
        var (seen, last) = (new HashSet<int>(), Clock.DeviceUtc.AddMonths(18));
        for (var visits = 0; Clock.DeviceUtc < last; visits++)
        {
            // Each row names its own next run, and the earliest start among them is visited.
            var next = Calendar.Rows.ConvertAll(static row => row.Next(Clock.DeviceUtc)).MinBy(static run => run.Start)!;
            Wait(next.Start.AddHours(30), isLeftRunning: visits % 2 == 1);
            // The end is awaited and not the id, since it tells this run from an earlier one of
            // the same festival.
            Run.Until(() => Festival.GetFestivalEndTime() == next.End, 20, $"{next.Row.Name} of {next.Start:d}");
            Assert.That((Festival.GetFestivalID(), Festival.CheckActiveIsNormalTime()), Is.EqualTo(((int)next.Turn!, true)));
            seen.Add(Festival.GetFestivalID());

            var city = Festival.GetFestivalMapCityType();
            Global.JumpActivitySceneAsync(city, isAdditive: false);
            Run.Until(() => Festival.GetActivityMapID() == city && !Global.IsJumpingScene, 30, "the event map");
            Run.Seconds(1);
            // Only a street is asked whether its first restaurant is closed. For other festivals
            // the && gives false, which is also the expected value.
            Assert.That((Festival.GetActivityRestaurantPassedMaxLevel(city, First), Festival.GetActivityVipState(First), FestivalActivityData.IsStreet(Festival.GetFestivalID()) && Festival.CheckActivityRestaurantClose(First)),
                Is.EqualTo((0, false, false)), $"festival {Festival.GetFestivalID()}");
            if (FestivalActivityData.IsStreet(Festival.GetFestivalID()))
                Assert.That(Owned(Gems), Is.Zero, "gems of the street before");
            Assert.That((PlayerRuntimeData.IsOptionalBegginerGuideFinished(Lesson), Shop.CanWatchAd(), Shop.GetShopInfo().Keys.Sum(id => Shop.GetExchangeItemInfo(id)!.TotalCount)),
                Is.EqualTo((false, true, 0)), "lessons and shop of the event map before");
            // From here the visit leaves its marks: every one of them must be gone when the next
            // event map comes.
            PlayerRuntimeData.SaveOptionalBeginnerGuide(Lesson, 1, false);
            Shop.SetLotteryShopLeftTime();
            foreach (var goods in Shop.GetShopInfo().Keys)
                Shop.GetRewardByID(goods);
            PropManager.AddProp(Gems, 50, true);
            Festival.UpdateActivityRestaurantPassLevel(city, 1, First);
            Festival.SetActivityPurchaseVip(First);
            Run.Seconds(0.1);
            KillAndComeBack(TimeSpan.FromDays(1));
            Run.Seconds(2);
            Assert.That((Festival.GetActivityRestaurantPassedMaxLevel(city, First), Festival.GetActivityVipState(First)), Is.EqualTo((1, true)), "the next day");
        }
        // The set counts a returning festival once, so this demands that each id from 0 to 16 came
        // up at least once.
        Assert.That(seen.Order(), Is.EqualTo(Enumerable.Range(0, 17)));
    }
}
