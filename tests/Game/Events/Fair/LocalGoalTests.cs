/*
 * Covers the gifts for a day's wins, the boosters lent by a winning streak and the chests of a
 * city. Most tests add progress directly through the activity manager and play no level; panels
 * are opened where the player would see or tap something. Several move the clock on by whole days,
 * because progress starts over with the day while gifts already won must still be paid. Such
 * payment is checked twice, as gold in the purse and as a RewardsPanel on the next arrival at the
 * map.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The wins of a day, the winning streak, and the explorer's chests.</summary>
public class LocalGoalTests : MapTest
{
    static LocalActivityManager Goals => PlayerRuntimeData.sLocalActMag;
    static ExplorerChestDataMgr Chests => ExplorerChestDataMgr.Instance;

    void Win(int times)
    {
        // The goal has no id until it is set up for the day, so this waits for one other than 0
        // before adding wins to it.
        Run.Until(() => Goals.GetActivityIDFromType(ELAT_DayAct) != 0, 10, "the day's goal");
        for (var win = 0; win < times; win++)
            Goals.UpdateActivityProgress(Goals.GetActivityIDFromType(ELAT_DayAct), 1, true);
    }

    [Test]
    public void TheGiftsOfADayComeOnceAndAnewTheNextDay()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        // Five wins are enough for the middle gift but not for the hard one, which is refused
        // below.
        Win(5);
        Assert.That(DayActivityPanel.ClaimDayReward(ELocalDayActReward.ELDAR_Mid), Is.Not.Empty);
        Assert.That(DayActivityPanel.ClaimDayReward(ELocalDayActReward.ELDAR_Mid), Is.Empty, "twice");
        Assert.That(DayActivityPanel.ClaimDayReward(ELocalDayActReward.ELDAR_Diff), Is.Empty, "not yet won");
        Run.Frames(1);
        KillAndComeBack();
        Assert.That((Goals.GetProgress(ELAT_DayAct), Goals.GetIncentive(ELAT_DayAct)), Is.EqualTo((5, 16)));

        // Exactly a week later it is the same weekday.
        KillAndComeBack(TimeSpan.FromDays(7));
        // The weekday alone cannot tell the two days apart. Had last week's 5 been kept, the
        // progress would now be 7, and the easy gift is new as well.
        Win(2);
        Assert.That((Goals.GetProgress(ELAT_DayAct), DayActivityPanel.ClaimDayReward(ELocalDayActReward.ELDAR_Easy).Count), Is.EqualTo((2, 1)));
    }

    [TestCase(false)]
    [TestCase(true, Description = "the game was closed")]
    public void GiftsThatMidnightOvertakesArePaid(bool wasAway)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Win(5);
        // The middle gift is fetched and the easy one, earned by two wins, is left for midnight to
        // pay.
        DayActivityPanel.ClaimDayReward(ELocalDayActReward.ELDAR_Mid);
        UIManager.OpenPanel("ActivityDayDialog");
        Run.Seconds(1);
        // Counted after the middle gift, so the 150 gold below are those of the easy one alone.
        var gold = PlayerRuntimeData.PlayerGolds();
        if (wasAway)
            KillAndComeBack(TimeSpan.FromDays(1));
        else
            Run.Travel(TimeSpan.FromDays(1));
        Run.Until(() => Goals.GetProgress(ELAT_DayAct) == 0, 15, "the new day");
        Assert.That(PlayerRuntimeData.PlayerGolds() - gold, Is.EqualTo(150));
        Run.Frames(2);
        // What follows needs the dialog opened before midnight, which does not outlive a killed
        // game.
        if (wasAway)
            return;
        // The open dialog has to follow the change of day by itself.
        Assert.That(World.First<DayActivityPanel>()!.Wins.Text, Is.EqualTo("0/10"));
        PlayerStand.HearTheNews();
        EnterMap();
        Run.Until(() => IsOpen("RewardsPanel"), 10, "what was paid");
    }

    [Test]
    public void WhatFoundNoTimeToBeSeenIsShownWithTheNextArrivalAndNoMore()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Win(2);
        Run.Travel(TimeSpan.FromDays(1));
        Run.Until(() => Goals.GetProgress(ELAT_DayAct) == 0, 15, "the new day");
        PlayerStand.HearTheNews();
        EnterMap();
        // Drops the panels that wait to open, so the payment stays unseen and the next arrival has
        // to bring it again.
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        EnterMap();
        Run.Until(() => IsOpen("RewardsPanel"), 10, "what was paid");
        RewardsStand.TapAway(Run);
        Run.Seconds(1);
        EnterMap();
        // Long enough for a panel to open by itself: once seen, the payment must not return.
        Run.Seconds(4);
        Assert.That(IsOpen("RewardsPanel"), Is.False);
    }

    [Test]
    public void ADotOnTheMapTellsOfAGiftThatWaits()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var seen = new List<bool>();
        // One win earns nothing, the second earns the easy gift and fetching it takes the dot
        // away, hence false, true, false.
        foreach (var change in new Action[] { () => Win(1), () => Win(1), () => DayActivityPanel.ClaimDayReward(ELocalDayActReward.ELDAR_Easy) })
        {
            change();
            Run.Seconds(1.1);
            seen.Add(ActivityPanelNew.OnMap!.actBtns[LocalActivityManager.activityDayRewardID].Get<LocalActivityItem>()!.Dot.Shown);
        }
        Assert.That(seen, Is.EqualTo(new[] { false, true, false }));
    }

    [Test]
    public void AStreakLendsBoostersAndALossTakesItAStepBack()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Run.Seconds(7);
        // A win before the streak has been started leaves it at 0.
        Goals.RaiseStreak();
        Assert.That(Goals.GetUninterruptActivityProgress(), Is.Zero, "nobody has begun one");
        Goals.ActionActivity(ELAT_Uninterrupt);
        for (var win = 0; win < 6; win++)
            Goals.RaiseStreak();
        Goals.InitTmpPackage();
        // Starting the streak gives 1 and six wins make it 7. One booster 100301 is lent, so the
        // second use fails, though the package still lists it afterwards.
        Assert.That((Goals.GetUninterruptActivityProgress(), Goals.UseItemAtTmpPackage(100301), Goals.UseItemAtTmpPackage(100301)), Is.EqualTo((7, true, false)));
        Assert.That((Goals.IsHaveItemInTmpPackage(100301), Goals.IsHaveItemInLevelTmpPackage(100105)), Is.EqualTo((true, true)));

        // A loss. If it took the streak to 0, the nine wins below would end at 9; one step back
        // gives 6, and they run into the top at 10.
        Goals.UpdateActivityProgress(Goals.GetActivityIDFromType(ELAT_Uninterrupt), -1, true);
        for (var win = 0; win < 9; win++)
            Goals.RaiseStreak();
        Goals.InitTmpPackage();
        Assert.That((Goals.GetUninterruptActivityProgress(), Goals.IsHaveItemInLevelTmpPackage(100303)), Is.EqualTo((10, true)), "the last step lends too");
    }

    [Test]
    public void ATicketOpensTheChestsOfItsCityOnce()
    {
        PlayerStand.EnterMap(Run, "en", 30, city: 2);
        Assert.That((Chests.ShouldDisplayEnterBtn(true), Chests.CheckIsNeedNotice()), Is.EqualTo((true, true)), "full, though without a ticket");
        Assert.That(Chests.SetCurrentCityBoxState(21), Is.False, "no ticket");

        UIManager.OpenPanel(ExplorerChestDataMgr.ExplorerPanelName);
        Run.Seconds(1.5);
        Run.Tap("MainPanel/Ticket/BuyBtn");
        StoreStand.Answer(Run);
        StoreStand.ReadReceipt(Run);
        // Counted after the receipt, so that only what the chest holds is compared.
        var (gold, last) = (PlayerRuntimeData.PlayerGolds(), PlayerRuntimeData.PlayerDiamons());
        Run.Tap("Content/Chest21/Full/ClaimBtn");
        Run.Seconds(0.1);
        Assert.That((PlayerRuntimeData.PlayerGolds() - gold, PlayerRuntimeData.PlayerDiamons() - last), Is.EqualTo((900, 80)));
        // The second claim is refused, and chest 21 stands in the list once, under the city
        // entered above.
        Assert.That((Chests.SetCurrentCityBoxState(21), PlayerRuntimeData.GetExplorerChestsDataInfo()!.Data![2].ClaimedList), Is.EqualTo((false, new[] { 21 })));
    }
}
