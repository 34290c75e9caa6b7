/*
 * Wins levels and checks that the prizes shown on GameWinPanel agree with those in the save. Most
 * of the tests enter a level, set its earnings and settle it through Win, then watch the gold
 * count, leave for the map or kill the game. Others fill the panel directly, to try many timings
 * or amounts without a settlement. The save is credited at the win, so the numbers on screen run
 * after it and have to catch up.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>The prizes of a won level: how they are counted, doubled and taken.</summary>
public class WinTests : ResultTest
{
    const string Back = "Buttons/Back", Double = "Buttons/Video";
    const int DoubleGold = 100201;
    const int ComboLevel = 10020271;

    /// <summary>
    /// Throws when the gold is not on screen, which is why WatchGold looks for it first.
    /// </summary>
    static int Shown => int.Parse(Text("reward_2/count"));

    /// <summary>100 gold for dishes, 20 for combos, 10 in tips, and 3 diamonds.</summary>
    void Win(int difficulty = 0)
    {
        (GameModeBase.LevelInfo!.rewards!.diamond, GameModeBase.LevelInfo.diff) = (3, difficulty);
        (PlayerLevelData.CurEarnGolds, PlayerLevelData.CurComboGolds, PlayerLevelData.CurTip) = (100, 20, 10);
        // The earnings have to be set before this call, which pays them out: 100 + 20 + 10 makes
        // the 130 gold that the tests expect.
        Kitchen.Settlement(ECheckResult.ECR_CustomerOverWin);
        Run.Frames(1);
        Assert.That(IsSeen("GameWinPanel"));
    }

    /// <summary>Every number that the gold shows, frame by frame.</summary>
    List<int> WatchGold(double seconds)
    {
        var seen = new List<int>();
        for (var end = Clock.Now + seconds; Clock.Now < end; Run.Frames(1))
        {
            // The gold grows in from nothing, so frames in which it is missing or has no size are
            // left out.
            if (World.Find("reward_2") is { LocalScale.X: > 0 })
                seen.Add(Shown);
        }
        // Equal neighbours are allowed, since the number rests between its steps.
        Assert.That(seen, Is.Ordered, "the gold never counts down");
        return seen;
    }

    void Leave()
    {
        // The button comes some time after the panel; the 0.3 seconds let it settle before the
        // tap.
        Run.Until(() => IsSeen(Back), 10, "the way back");
        Run.Seconds(0.3);
        Run.Tap(Back);
    }

    void AssertCountersRunUpToTheSave(int goldBefore)
    {
        // The save already holds the prizes, but the top bar must begin at the old gold and run up
        // to the new sum while the coins fly. The scene may not change before both counters are
        // done.
        Run.Until(() => IsSeen("GoldsTxt"), 3, "the top bar");
        Assert.That(Text("GoldsTxt"), Is.EqualTo($"{goldBefore}"), "before the coins arrive");
        Run.Until(() => Text("GoldsTxt") == $"{Gold}" && Text("DiamonsTxt") == $"{Diamonds}", 4, "the counters");
        Assert.That(Global.IsJumpingScene, Is.False, "they are seen to the end");
        WaitForMap();
    }

    [Test]
    public void GoldTakesInCombosAndTipsAndTheCountersEndOnTheSave()
    {
        Enter(GoldLevel);
        var (gold, diamonds) = (Gold, Diamonds);
        Win();
        Assert.That(IsSeen(Back), Is.False);
        // The count rests on each sum in turn: 100 for dishes, 120 with the combos, 130 with the
        // tips.
        Assert.That(WatchGold(6), Is.SupersetOf([0, 100, 120, 130]));
        Assert.That((Shown, Text("combocount"), Text("tipscount"), Text("reward_1/count")), Is.EqualTo((130, "+20", "+10", "3")));
        Leave();
        AssertCountersRunUpToTheSave(gold);
        Assert.That((Gold - gold, Diamonds - diamonds), Is.EqualTo((130, 3)));
    }

    /// <summary>
    /// Each step of difficulty adds one diamond to the 3 of the level, so 2 pays 5. The check
    /// follows a single frame after the settlement, so the prizes are credited before they are
    /// counted on screen.
    /// </summary>
    [TestCase(0, 3)]
    [TestCase(1, 4)]
    [TestCase(2, 5)]
    public void AHarderLevelPaysMoreDiamondsAndEveryWinGivesItsHeartBack(int difficulty, int pay)
    {
        Enter(GoldLevel);
        var (hearts, diamonds) = (PlayerRuntimeData.PlayerEnergy(), Diamonds);
        Win(difficulty);
        Assert.That((PlayerRuntimeData.PlayerEnergy() - hearts, Diamonds - diamonds), Is.EqualTo((1, pay)));
    }

    [Test]
    public void TheWinIsInTheFileWhenItsPanelOpens()
    {
        Enter(GoldLevel);
        var (gold, diamonds, stars) = (Gold, Diamonds, PlayerRuntimeData.PlayerGetTotalStars());
        Win();
        KillAndStartAgain();
        Assert.That((Gold - gold, Diamonds - diamonds, PlayerRuntimeData.PlayerGetTotalStars() - stars), Is.EqualTo((130, 3, 1)));
    }

    [Test]
    public void ClosingTheGameWhileTheLastGuestsLeaveKeepsTheWin()
    {
        Enter(GoldLevel);
        var stars = PlayerRuntimeData.PlayerGetTotalStars();
        // A waiting guest has to leave first, which delays the panel. This gives the moment after
        // the win is decided and before it is shown.
        Run.Until(() => World.First<Customer>() is { MyStatus: ECustomerStatus.CS_Waiting }, 20, "a waiting guest");
        Kitchen.Settlement(ECheckResult.ECR_TimeOverWin);
        Run.Frames(2);
        Assert.That(IsSeen("GameWinPanel"), Is.False);
        // Unlike a kill, this lets the game close in its own way before the files are carried
        // over.
        Loop.Quit();
        KillAndStartAgain();
        Assert.That((PlayerRuntimeData.PlayerGetTotalStars() - stars, PlayerRuntimeData.PlayerEnergy()), Is.EqualTo((1, 5)));
    }

    [Test]
    public void TheGiftForARestaurantsLastStarOutlastsAKillBeforeItsPoster()
    {
        Enter(10010103);
        var diamonds = Diamonds;
        Win();
        KillAndStartAgain();
        // 3 diamonds come from the level and 5 from the gift for the last star.
        Assert.That(Diamonds - diamonds, Is.EqualTo(3 + 5));
        Run.Until(() => PropManager.IsUseSuperHeart, 70, "the unlimited energy");
    }

    [Test]
    public void DoubledGoldRestsOnItsHalfFirst()
    {
        Enter(GoldLevel, DoubleGold);
        Win();
        var seen = WatchGold(9);
        // The booster's doubling is shown as a step: the gold stops at 50, goes on to 100 and then
        // takes in 30 for combos and tips, which are not doubled. At least 21 frames must show the
        // half.
        Assert.That(seen.Count(number => number == 50), Is.GreaterThan(20), "frames on the half");
        Assert.That(seen, Is.SupersetOf([100, 130]));
        Assert.That((IsSeen("reward_2/DB"), IsSeen(Back), IsSeen(Double)), Is.EqualTo((true, true, false)));
    }

    // One level, won again and again: a tap may come at any moment.
    [TestCase(GoldLevel, false, 130)]
    [TestCase(GoldLevel, true, 130)]
    [TestCase(ComboLevel, false, 20)]
    public void ATapHurriesAndTheSumIsRightWheneverItComes(int level, bool isDoubled, int sum)
    {
        Enter(level);
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        double unhurried = 0;
        // 99 lies beyond the end of the count, so the first round runs unhurried and sets the time
        // for the others. It has to stay first.
        foreach (var tapAt in new[] { 99, 0.1, 0.5, 0.9, 1.2, 1.5, 1.9, 2.3, 2.8, 3.3, 3.8 })
        {
            var panel = UIManager.GetPanelByName<GameWinPanel>("GameWinPanel")!;
            // A sum of 20 leaves out dishes and tips, so the combos are all that is counted.
            panel.FillInfo(sum == 20 ? 0 : 100, sum == 20 ? 0 : 10, 3, 20, 0, 1, isDoubled, 0, false, -1, 0);
            UIManager.OpenPanel("GameWinPanel");
            var began = Clock.Now;
            Run.Until(() => IsSeen(Back) || Clock.Now >= began + tapAt, 10, "the way back");
            TapAnywhere();
            Run.Until(() => IsSeen(Back), 10, $"the way back after a tap at {tapAt}");
            if (unhurried == 0)
                unhurried = Clock.Now - began;
            // A tap at 0.1 must cut the wait below 60 percent of the unhurried time. Later taps
            // have less left to save and must just not make it longer.
            Assert.That(Clock.Now - began, Is.LessThan(tapAt < 0.2 ? unhurried * 0.6 : unhurried + 0.2), $"tap at {tapAt}");
            Run.Seconds(5);
            Assert.That((Shown, Text("reward_1/count"), Text("reward_4/count")), Is.EqualTo((sum, "3", "1")), $"tap at {tapAt}");
            // The panel is removed, so that the next round starts from a new one.
            panel.Object.Destroy();
            Run.Seconds(0.5);
        }
    }

    // What it opens would be torn away with the kitchen.
    [Test]
    public void NoCounterLeadsAwayWhileThePrizesArrive()
    {
        Enter(GoldLevel);
        Win();
        Run.Seconds(4);
        Leave();
        Run.Until(static () => World.First<PlayerInfoPanel>()?.TicketBtn is { Object.ShownInTree: true }, 3, "the top bar");
        // Up to ten taps, 0.2 seconds apart, cover the flight of the prizes until the scene jumps.
        for (var tap = 0; tap < 10 && !Global.IsJumpingScene; tap++)
        {
            Run.Tap(Headless.PlaceOf(World.First<PlayerInfoPanel>()!.TicketBtn!.Object));
            Run.Seconds(0.2);
            Assert.That(IsSeen("DianosMesDialog"), Is.False);
        }
        WaitForMap();
    }

    [Test]
    public void WhoLeavesWhileItCountsSeesTheSumAtOnceAndMayTapOn()
    {
        Enter(GoldLevel);
        Win();
        Leave();
        // Leaving cuts the count short: the full 130 must be there from the first frame after the
        // tap.
        Assert.That(WatchGold(1), Is.All.EqualTo(130));
        Run.Until(() => !IsSeen("GameWin/bg"), 3, "the end of the flight");
        TapAnywhere();
        Assert.That(Global.IsJumpingScene);
        WaitForMap();
    }

    /// <summary>
    /// The video doubles the whole 130, combos and tips included, which makes 260. Otherwise the
    /// button stays usable, and no time is noted for the last doubling.
    /// </summary>
    [TestCase(Video.Watched, 260)]
    [TestCase(Video.ClosedEarly, 130)]
    [TestCase(Video.Failed, 130)]
    public void OnlyAWatchedVideoDoublesTheGoldAndUsesUpTheOffer(Video video, int won)
    {
        Enter(GoldLevel);
        var gold = Gold;
        Win();
        Run.Until(() => IsSeen(Double), 5, "the offer");
        Run.Seconds(0.3);
        Play(video, Double);
        Run.Seconds(4);
        Assert.That((Shown, Gold - gold), Is.EqualTo((won, won)));
        Assert.That(World.Find(Double)?.Get<Button>()!.Usable, video == Video.Watched ? Is.Null : Is.True);
        Assert.That(PlayerRuntimeData.GetDoubWinPanelAdsTickes() > 0, Is.EqualTo(video == Video.Watched));
        Leave();
        AssertCountersRunUpToTheSave(gold);
    }

    [Test]
    public void AVideoPaysAlsoWhenThePanelHasGone()
    {
        Enter(GoldLevel);
        var gold = Gold;
        Win();
        Run.Seconds(3);
        Run.Tap(Double);
        // The panel goes while the video is still running, so the second 130 must not depend on
        // it. The restart then shows that they were saved.
        World.First<GameWinPanel>()!.Object.Destroy();
        Run.Seconds(AdScreen.Seconds + 0.2);
        KillAndStartAgain();
        Assert.That(Gold - gold, Is.EqualTo(260));
    }

    /// <summary>
    /// Four hours are 14,400 seconds. 14,390 stays short of that even with the 3 seconds the test
    /// runs, and 14,401 is just past it. In the first row the level is too early, however long ago
    /// the last doubling was.
    /// </summary>
    [TestCase(10010061, 99_999, false)]
    [TestCase(10010071, 14_390, false)]
    [TestCase(10010071, 14_401, true)]
    public void DoublingIsOfferedAfterFiveLevelsAndEveryFourHours(int level, int secondsAgo, bool isOffered)
    {
        Enter(level);
        PlayerRuntimeData.SetDoubWinPanelAdsTickes(Global.GetLocalTime().AddSeconds(-secondsAgo).Ticks);
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        UIManager.GetPanelByName<GameWinPanel>("GameWinPanel")!.FillInfo(100, 0, 0, 0, 0, 0, false, 0, false, -1, 0);
        UIManager.OpenPanel("GameWinPanel");
        Run.Seconds(3);
        Assert.That(IsSeen(Double), Is.EqualTo(isOffered));
    }

    /// <summary>
    /// Reaching 150 of 100 gives 99, and merely meeting the goal gives 60 to 75. A goal of 0 also
    /// gives 99, so it must not end in a division by zero.
    /// </summary>
    [TestCase(100, 150, 50, 99, 99)]
    [TestCase(100, 125, 50, 79, 80)]
    [TestCase(100, 100, 40, 60, 75)]
    [TestCase(0, 0, 40, 99, 99)]
    public void TheShareOfBeatenPlayersGrowsWithTheResult(int goal, int reached, int failureRate, int least, int most) =>
        Assert.That(GameWinPanel.BeatenPercent(goal, reached, failureRate), Is.InRange(least, most));

    /// <summary>
    /// Of the 10 diamonds 3 are the bonus. At star 2 the count rests at 10 - 3 = 7 before it ends
    /// on 10; at star 1 it goes straight to 10.
    /// </summary>
    [TestCase(1, "10")]
    [TestCase(2, "7 10")]
    public void TheBonusOfAHardLevelIsAddedLast(int star, string stops)
    {
        Enter(GoldLevel - 1 + star);
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        UIManager.GetPanelByName<GameWinPanel>("GameWinPanel")!.FillInfo(0, 0, 10, 0, 0, 0, false, 3, false, -1, 0);
        UIManager.OpenPanel("GameWinPanel");
        Run.Seconds(1);
        var frames = new List<string>();
        for (var frame = 0; frame < 240; frame++, Run.Frames(1))
            frames.Add(Text("reward_1/count"));
        // A number shown for more than 30 of the 240 frames counts as a stop, which drops those
        // that merely flash by. The groups keep the order in which the numbers first appeared.
        Assert.That(string.Join(' ', frames.GroupBy(number => number).Where(same => same.Count() > 30).Select(same => same.Key)), Is.EqualTo(stops));
    }
}
