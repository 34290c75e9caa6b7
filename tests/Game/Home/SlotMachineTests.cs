/*
 * Tests the slot machine aboard and the jukebox, which has reels of its own. WalkUp sets free
 * pulls, gold and diamonds before it opens the panel, so the machine starts from known balances.
 * Payment is tested by taps and a kill in mid-spin, while the odds and the reels are tested by
 * calling the machine directly. The jukebox test boards by itself and works through another
 * dialog.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.GameNotifications;

namespace Tobrellan.Tests.Game.Home;

public sealed class SlotMachineTests : YachtTest
{
    const string Panel = "SlotMachineDialog", Pull = Panel + "/BG/slot_machine_dashboard_bg/tapBtn";

    static SlotMachineDialog Machine => UIManager.GetPanelByName<SlotMachineDialog>(Panel)!;
    static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    void WalkUp(int free, int yachtGold = 0, int diamonds = 50)
    {
        Board(() => 3);
        Prefs.Set("EGNT_EGNT_FirstOpenSlotMachine", 1);
        SlotMachineDialog.FreeTimes = free;
        PlayerRuntimeData.YachtGolds(yachtGold, EExpendTargetType.Undefined, false);
        PlayerRuntimeData.PlayerDiamons(diamonds, false, EExpendTargetType.Undefined, 0, 0);
        UIManager.OpenPanel(Panel);
        Run.Seconds(0.7);
    }

    /// <summary>
    /// A free pull leaves the 100 gold alone and wins 10 diamonds, 50 + 10 = 60. Without one, the
    /// 100 gold is spent for the same win. With 99 gold nothing is taken and no diamonds come,
    /// though the reels must still turn.
    /// </summary>
    [TestCase(1, 100, 100, 60)]
    [TestCase(0, 100, 0, 60)]
    [TestCase(0, 99, 99, 50)]
    public void APullIsPaidOnceAndSavedBeforeTheReelsStop(int free, int yachtGold, int goldAfter, int diamondsAfter)
    {
        HouseAds.SoldOut = true;
        WalkUp(free, yachtGold);
        Run.Tap(Pull);
        // The second pull and Esc arrive while the reels turn: neither may start or pay for
        // another pull, nor close the panel.
        Run.Tap(Panel + "/BG/pullrod");
        Run.Key(Key.Escape);
        Assert.That(Machine.mWorking && Machine.IsOpened);

        // Killed in mid-spin, so the balances read afterwards come from what was saved at the
        // pull.
        KillAndComeBack();
        Assert.That((SlotMachineDialog.FreeTimes, PlayerRuntimeData.YachtGolds(), Diamonds), Is.EqualTo((0, goldAfter, diamondsAfter)), "the first pull wins 10 diamonds");
    }

    /// <summary>
    /// A free pull goes before gold, so (1, 100) is free. At (0, 100) gold pays, and at (0, 99) the
    /// gold falls short of a pull, which makes the next one free again.
    /// </summary>
    [TestCase(1, 100, true)]
    [TestCase(0, 100, false)]
    [TestCase(0, 99, true, Description = "for a video")]
    public void FreeIsWrittenOnItsButtonOnlyWhileTheNextPullIs(int free, int yachtGold, bool isFree)
    {
        WalkUp(free, yachtGold);
        Assert.That(SlotMachineDialog.NextPullIsFree, Is.EqualTo(isFree));
    }

    [TestCase(true, 0, true)]
    [TestCase(true, 3, false, Description = "he has them still")]
    [TestCase(false, 0, false)]
    public void WhoAskedForItIsToldOnceThatFreePullsAreBack(bool hasAsked, int left, bool isTold)
    {
        Board(() => 3);
        if (hasAsked)
            Global.NotificationManager!.AddNotificationByIndex((int)GameNotificationType.GNT_SlotMachine);
        SlotMachineDialog.FreeTimes = left;
        // Dating the last reset to yesterday makes UpdateCrossDay see a new day without moving the
        // clock.
        PlayerRuntimeData.PlayerResettingTime(DateText.Write(Global.GetLocalTime().Date.AddDays(-1)));
        PlayerRuntimeData.UpdateCrossDay();
        Run.Seconds(2.5);
        Assert.That(Banner() is not null, Is.EqualTo(isTold));
        Run.Seconds(7);
        Assert.That(Banner(), Is.Null);

        // The banner may carry its plain name or the one with the clone suffix, so both are tried.
        static SceneObject? Banner() => World.Find("ReminderBanner") ?? World.Find("ReminderBanner(Clone)");
    }

    [Test]
    public void NobodyLosesMoreThanTenInARowAndFreePullsWinNoDiamonds()
    {
        WalkUp(free: 1);
        Machine.IsFree = true;
        var draws = Enumerable.Range(0, 10_000).Select(_ => Machine.CalcReward()).ToList();
        // Writes a miss as x and a win as a space, then splits at the spaces: -1, -1, 4, -1
        // becomes "xx x", whose longest run is 2. Over 10,000 draws the longest must be 9 or 10,
        // so the limit has to hold and also be nearly reached.
        var misses = string.Concat(draws.Select(draw => draw < 0 ? 'x' : ' ')).Split(' ');
        Assert.That(misses.Max(run => run.Length), Is.InRange(9, 10));
        // With IsFree set, exactly these six prizes must turn up; a missing one fails as much as
        // an extra one.
        Assert.That(draws.Where(draw => draw >= 0).Distinct(), Is.EquivalentTo(new[] { 0, 1, 4, 5, 6, 8 }));
    }

    [Test]
    public void TheReelsShowWhatWasDrawnAndTheYachtIsFreeAfterwards()
    {
        // Enough for the fifty pulls below at 100 gold each.
        WalkUp(free: 0, yachtGold: 5000);
        for (var pull = 0; pull < 50; pull++)
        {
            Machine.PullBefore();
            Run.Until(() => !Machine.mWorking, 10, "the reels");
            Assert.That(Machine.Reels.Select(reel => reel.Symbol), Is.EqualTo(Machine.mTurnIdx));
            // A win shows one symbol throughout. A miss has two different symbols when ItemCount
            // is 50, and otherwise three.
            Assert.That(Machine.mTurnIdx.Distinct().Count(), Is.EqualTo(Machine.mIsReward ? 1 : Machine.ItemCount == 50 ? 2 : 3));
            if (Machine.mIsReward)
                Run.Key(Key.Escape);
            Run.Seconds(0.6);
        }
        Run.Tap(Panel + "/BG/ExitBtn");
        Run.Seconds(1.5);
        AssertAllIsFree();
    }

    [Test]
    public void AVideoBringsThreePullsOnceInFourHours()
    {
        WalkUp(free: 0);
        Run.Tap(Pull);
        Run.Seconds(AdScreen.Seconds + 1);
        Assert.That((SlotMachineDialog.FreeTimes, Machine.Count.Text), Is.EqualTo((3, "Free (3/3)")));
        // Four hours are 14,400 seconds; the lower bound allows for the time that has run since
        // the video.
        Assert.That(SlotMachineDialog.AdvSeconds, Is.InRange(14300, 14400));
    }

    [Test]
    public void TheJukeboxPlaysThreeSongsADayAndPaysWhatItShows()
    {
        const int jukebox = JukeboxStage.Jukebox;
        Board(() => 60);
        Assert.That(YachtItemManager.Instance.OnTouchYachtItem(jukebox) && IsOpen("HomeItemDialog"));
        Run.Seconds(1);
        var machine = World.First<HomeItemSlotMachineDialog>()!;
        for (var song = 0; song < 4; song++)
        {
            // The second tap comes while the song runs. If it used up another one, the later
            // rounds would find none left and IsRunning would be false too early.
            Run.Tap("HomeItemDialog/BG/UseBtn");
            Run.Tap("HomeItemDialog/BG/UseBtn");
            Assert.That(machine.IsRunning, Is.EqualTo(song < YachtItemManager.UsesADay));
            Run.Until(() => !machine.IsRunning, 10, "the reels");
        }

        // The reels are set by hand to get known results: two alike (2, 1, 2) pay 2 to 5 diamonds,
        // and three of symbol 3 pay three of prop 100101.
        var before = (Diamonds, PropManager.GetPropCount(100101));
        (machine.RandomItems[0], machine.RandomItems[1], machine.RandomItems[2]) = (2, 1, 2);
        machine.GetResult();
        Assert.That(Diamonds - before.Diamonds, Is.InRange(2, 5));
        machine.RandomItems.AsSpan().Fill(3);
        machine.GetResult();
        Assert.That(PropManager.GetPropCount(100101) - before.Item2, Is.EqualTo(3));

        Run.Tap("HomeItemDialog/BG/LeaveBtn");
        Run.Seconds(1);
        YachtStand.Enter(Run);
        YachtItemManager.Instance.OnTouchYachtItem(jukebox);
        Assert.That(YachtItemManager.Instance.GetYachtItemUsableCount(jukebox), Is.Zero, "a second visit brings no more songs");
    }
}
