/*
 * Drives the panels of the weekly events on the map with taps, keys and waits, and checks what the
 * player is paid, charged, shown and taught. Each test enters the map with level 25 reached, lays
 * down an event's state with WeeklyEventStand, opens a panel and then compares saved data or what
 * is on the screen. Where something must happen only once, the game is killed in the middle and
 * started again. Tests of lessons first make the guide forget the lessons that they want to see,
 * and start it anew before the panel opens.
 */
using System.Numerics;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.VezGreenHouse;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Weekly;

public class WeeklyPanelTests : MapTest
{
    const int BedsideLamp = 7001006;

    static int Purse => PlayerRuntimeData.PlayerDiamons();

    void Enter() => PlayerStand.EnterMap(Run, "en", 25);

    void WaitForGift() => Run.Until(() => UIManager.CheckPanelOpeningByName("RewardsPanel"), 60, "a gift");

    void Open(string panel)
    {
        // Closed first, so that the panel runs through its opening again even if it already stands
        // open; the second between lets the closing end.
        UIManager.ClosePanel(panel);
        Run.Seconds(1);
        UIManager.OpenPanel(panel);
    }

    /// <summary>
    /// Five chests wait between the 14 points already shown and the score of 20. Each round kills
    /// the game while the gift is still on the screen, so a chest has to be in the received list
    /// before the player taps anything, and the next opening has to go on with the chest after it.
    /// </summary>
    [Test]
    public void AChestOfTheBurgerIsPaidOnceWhateverHappens()
    {
        Enter();
        var diamonds = Purse;
        WeeklyEventStand.BeginBurger(score: 20, shown: 14);
        for (var chest = 1; chest <= 5; chest++)
        {
            Open("DuvedeDevivPanel");
            WaitForGift();
            KillAndComeBack();
            Assert.That(PlayerRuntimeData.GetDuvedeDevivDataInfo()!.ReceivedList, Has.Count.EqualTo(chest));
        }
        // The sum over all five rounds: 25 diamonds and one piece of the item. A chest paid again
        // after a restart would raise it.
        Assert.That((Purse - diamonds, PropManager.GetPropCount(103491)), Is.EqualTo((25, 1)));
        // With no chest left, the sixth opening shows the end instead. The tap on it sets the
        // score back to zero and must not pay anything more.
        Open("DuvedeDevivPanel");
        Run.Until(() => Shows("Tutorial/TutorialPanel4"), 5, "the end");
        Run.Tap("Tutorial/TutorialPanel4");
        Run.Seconds(4);
        Assert.That((DuvedeDevivDataMgr.Instance.TotalScore, DuvedeDevivDataMgr.Instance.CheckIsNeedNotice(), Purse - diamonds), Is.EqualTo((0, false, 25)));
    }

    /// <summary>
    /// The panel for another run is opened while the event is on, and only then does time move.
    /// With 0 hours the button costs 45 diamonds; after 48 hours the same button, still on the
    /// screen, must take nothing.
    /// </summary>
    [TestCase(0, 45)]
    [TestCase(48, 0)]
    public void TheStockExchangeSellsNoRunAfterItsEnd(int hours, int price)
    {
        Enter();
        WeeklyEventStand.BeginStockExchange(16, "wwl");
        Open("StockExchangePanel");
        Run.Seconds(7);
        World.First<StockExchangePanel>()!.StockExchangeRePlayPanel.Open();
        Run.Seconds(1);
        var before = Purse;
        Run.Travel(TimeSpan.FromHours(hours));
        Run.Tap("RePlayPanel/Plate/PayBtn");
        Run.Seconds(1);
        Assert.That(before - Purse, Is.EqualTo(price));
    }

    [Test]
    public void TheBurgersRulesComeOnceNoChestWaits()
    {
        Enter();
        // The optional lessons are kept in a list of their own, so it is cleared apart from the
        // rest. The forced Init comes last, so that the guide starts from these changes.
        Pupil.KnowAllBut(0);
        PlayerRuntimeData.GetFinishedOptionTutorialIDs()!.Clear();
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);
        WeeklyEventStand.BeginBurger(score: 3, shown: 0);
        UIManager.OpenPanel("DuvedeDevivPanel");
        // A score of 3 with nothing shown yet leaves one chest waiting. The wait ends with
        // whichever comes first, the lesson or the chest, and the next assertion tells which it
        // was.
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening || UIManager.CheckPanelOpeningByName("RewardsPanel"), 20, "the chest");
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.False);
        TapAwayRewards("RewardsPanel");
        // A second rewards panel may follow the first, and the lessons wait until it is gone as
        // well.
        if (UIManager.CheckPanelOpeningByName("RewardsPanel"))
            TapAwayRewards("RewardsPanel");
        // Two lessons come in turn. The one about the chest's contents must be answered before the
        // rules, lesson 2818, can open.
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 10, "what the chest held");
        Pupil.AwaitStep(Run);
        Pupil.Answer(Run);
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == 2818, 10, "the rules");
        Assert.That(PlayerRuntimeData.GetDuvedeDevivDataInfo()!.ReceivedList, Has.Count.EqualTo(1));
    }

    /// <summary>
    /// The whole plant is played through twice, with four gifts each time. Flowers are owned once
    /// and not twice, and the lamp has gained 3 looks over both rounds together, not 3 in each.
    /// </summary>
    [Test]
    public void TheGreenHouseGivesItsLampsOnce()
    {
        Enter();
        var looks = CDManager.Data<YachtDecoInfoTable>().GetHomeItemSkinCount(BedsideLamp);
        for (var plant = 0; plant < 2; plant++)
        {
            WeeklyEventStand.BeginGreenHouse(score: 25, shown: 25);
            Open("VezGreenHousePanel");
            for (var gift = 0; gift < 4; gift++)
            {
                WaitForGift();
                RewardsStand.TapAway(Run);
            }
            // The score falls back to zero when the plant is done. Waiting for it keeps the next
            // round from writing its state into one that is still ending.
            Run.Until(() => GreenHouseManager.Instance.GetTotalScore() == 0, 5, "a new plant");
        }
        Assert.That(GreenHouseManager.Instance.FlowerList.Keys.Select(PropManager.GetPropCount), Is.All.EqualTo(1));
        Assert.That(CDManager.Data<YachtDecoInfoTable>().GetHomeItemSkinCount(BedsideLamp), Is.EqualTo(looks + 3));
    }

    [Test]
    public void ACheckpointIsPlayedFromThePanelAndItsWheelOpensOnTheMap()
    {
        Enter();
        WeeklyEventStand.BeginChallenge(14, progress: 4);
        Open(RestaurantChallengeActivity.PANEL_NAME);
        Run.Seconds(2);
        Run.Tap("Buttons/PlayBtn");
        Run.Seconds(1.5);
        Run.Tap("Btns/Activity/PlayBtn");
        Run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 30, "the kitchen");
        // Progress counts the levels already won, so with 4 of them the panel leads to level 5 of
        // restaurant 14.
        Assert.That((GameModeBase.ShopType, GameModeBase.LevelInfo!.lvl), Is.EqualTo((14, 5)));
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverWin);
        Run.Until(() => Shows("GameWinPanel/BG/Buttons/Back") || Shows("Buttons/Back"), 20, "the way back");
        Run.Seconds(1);
        Run.Tap("Buttons/Back");
        Run.Until(() => Shows("TurntablePanel/StopBtn"), 40, "the wheel");
        // The win raises progress from 4 to 5, which is a checkpoint, and that is why the wheel
        // opens by itself on the way back.
        Assert.That((RestaurantChallengeActivity.Instance.Progress, PlayerRuntimeData.LevelInfo!.lvl > 0), Is.EqualTo((5, true)));
        // Closing the panel also has to end the challenge's mode, or the next ordinary level would
        // still count as one of its levels.
        UIManager.ClosePanel(RestaurantChallengeActivity.PANEL_NAME);
        Assert.That(PlayerRuntimeData.IsChallengeLevel, Is.False);
    }

    /// <summary>
    /// Progress 7 lies past the checkpoint at level 5, whose wheel has not been turned yet. The
    /// first spin is free and the second wants a video; the checkpoint's state counts them as 1 and
    /// 2.
    /// </summary>
    [Test]
    public void ACheckpointsWheelTurnsForNothingThenForAVideoAndIsGone()
    {
        Enter();
        WeeklyEventStand.BeginChallenge(14, progress: 7);
        Open(RestaurantChallengeActivity.PANEL_NAME);
        Run.Seconds(2);
        Run.Tap("Level5/LevelImg/Turntable");
        for (var spins = 1; spins <= 2; spins++)
        {
            if (spins == 2)
            {
                // The offer is there before it can be used, so the wait asks for a usable button
                // and not just for its presence.
                Run.Until(() => World.Find("TurntablePanel/WatchAdsBtn")?.Get<Button>()!.Usable == true, 15, "the offer");
                Run.Seconds(1);
                Run.Tap("TurntablePanel/WatchAdsBtn");
                // Two seconds more than the video lasts, so that its end has been dealt with
                // before the stop button is looked for.
                Run.Seconds(AdScreen.Seconds + 2);
            }
            Run.Until(() => Shows("TurntablePanel/StopBtn"), 5, "the button");
            Run.Key(Key.Escape);   // the spin is paid for
            Run.Seconds(1);
            Run.Tap("TurntablePanel/StopBtn");
            Assert.That(RestaurantChallengeActivity.Instance.GetCheckPointState(5), Is.EqualTo(spins));
        }
        // After the second spin the wheel closes by itself. Its button on the level and the red
        // point must be gone, since nothing is left to collect.
        Run.Until(() => Shows("MainPanel/Board") && !Shows("TurntablePanel"), 15, "the levels");
        Assert.That((Shows("Level5/LevelImg/Turntable"), RestaurantChallengeActivity.Instance.CheckRedPoint()), Is.EqualTo((false, false)));
        // Nothing is left to do at one, and the other lies ahead: neither is deaf.
        Run.Seconds(1);
        Run.Tap("Board/Level5");
        Assert.That((Shows("TurntablePanel"), Shows("GeneralPopText(Clone)")), Is.EqualTo((false, false)));
        Run.Tap("Board/Level10/LevelImg/Turntable");
        Assert.That((Shows("TurntablePanel"), Shows("GeneralPopText(Clone)")), Is.EqualTo((false, true)));
    }

    /// <summary>
    /// Both events are begun, so that either case finds its panel. Time moves on eight days while
    /// the panel is open, so the tap comes from a screen that was opened in time: it must bring up
    /// a text and no level.
    /// </summary>
    [TestCase("RestaurantChallengePanel", "Buttons/PlayBtn")]
    [TestCase("StockExchangePanel", "PlayBtn")]
    public void NothingIsPlayedForAnEventThatIsOver(string panel, string button)
    {
        Enter();
        WeeklyEventStand.BeginChallenge(14);
        WeeklyEventStand.BeginStockExchange();
        Open(panel);
        Run.Seconds(2);
        Run.Travel(TimeSpan.FromDays(8));
        Run.Seconds(0.5);
        Run.Tap($"{panel}/BG/MainPanel/{button}");
        Assert.That((Shows("LevelSelectInfo/View"), Shows("GeneralPopText(Clone)")), Is.EqualTo((false, true)));
    }

    [Test]
    public void NobodyLeavesWhileTheLockOfTheNextLevelOpens()
    {
        Enter();
        WeeklyEventStand.BeginChallenge(14, progress: 11);
        // Progress goes from 11 to 12 before the panel opens, so the opening shows the lock of
        // level 13 coming off.
        RestaurantChallengeActivity.Instance.SetProgress(true);
        Open(RestaurantChallengeActivity.PANEL_NAME);
        // The same key is pressed twice. While the lock is on the screen, Escape must leave the
        // panel open; once the lock is gone, it must close it.
        foreach (var isOpening in new[] { true, false })
        {
            Run.Until(() => Shows("Board/Lock") == isOpening, 10, "the lock");
            if (isOpening)
                Assert.That(Vector2.Distance(Headless.PlaceOf("Board/Lock/Parts"), Headless.PlaceOf("Board/Level13")), Is.LessThan(20));
            Run.Key(Key.Escape);
            Run.Seconds(0.5);
            Assert.That(IsOpen(RestaurantChallengeActivity.PANEL_NAME), Is.EqualTo(isOpening));
        }
    }

    [Test]
    public void AllThatTheChallengesShopSellsCanBeReached()
    {
        Enter();
        WeeklyEventStand.BeginChallenge(14, progress: 4);
        UIManager.OpenPanel("ActivityExchangeShop", new UIParam().SetSingParam("ShopID", 1));
        Run.Seconds(1.5);
        List<ExchangeShopItem> goods = [];
        World.All(goods);
        // Comparing with six times true checks two things at once: that there are six goods, and
        // that the button of each can be hit where it lies.
        Assert.That(goods.Select(static item => Traveller.CanBeHit(item.BtnGet.Object)), Is.EqualTo(Enumerable.Repeat(true, 6)));
    }

    [Test]
    public void VezMakesWayWhenWhatSheSpeaksOfComesIn()
    {
        const int wheelLesson = 4032;
        Enter();
        WeeklyEventStand.BeginChallenge(14, progress: 4);
        Pupil.KnowAllBut(0);
        // Only the lesson of the wheel is taken from the finished ones, so no other optional
        // lesson gets in its way. The win that follows raises progress from 4 to the checkpoint at
        // 5, where the wheel appears.
        PlayerRuntimeData.GetFinishedOptionTutorialIDs()!.Remove(wheelLesson);
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);
        RestaurantChallengeActivity.Instance.SetProgress(true);
        Open(RestaurantChallengeActivity.PANEL_NAME);
        Run.Until(() => BeginnerGuideManager.Instance is { CurrentID: wheelLesson, AwaitsPlayer: true }, 20, "the lesson of the wheel");
        Run.Seconds(1.5);
        var panel = World.First<BeginnerGuidePanel>()!;
        Assert.That(panel.IsLit(Headless.PlaceOf("TurntablePanel/StopBtn")));
        // The lit point must lie outside the box with the text, or the speech would cover the very
        // button that it speaks of.
        Assert.That(ScreenArea.Of(panel.TextBG.Object).Contains(panel.LitPoint.X, panel.LitPoint.Y), Is.False);
    }

    [Test]
    public void SharesAreDrawnAndSoldOnceWhateverHappens()
    {
        Enter();
        WeeklyEventStand.BeginStockExchange(results: "wwl");
        Open("StockExchangePanel");
        // Long enough for the drawing to have begun, so the kill interrupts it.
        Run.Seconds(1.6);
        KillAndComeBack();
        // Two wins at 200 each less a loss at 100 make 300. All three points must count as drawn
        // after the restart, with no result left over to be drawn again.
        Assert.That((PlayerRuntimeData.GetStockExchangeNowScore(), PlayerRuntimeData.GetExistingInflectionPointList()!.Count, WeeklyEventStand.StockResults), Is.EqualTo((300, 3, 0)));

        // A run of 19 wins sells by itself when the panel opens. The kill comes with the gift
        // still on the screen, and afterwards 80 diamonds have been paid once, the score is zero
        // and the event is at its end.
        WeeklyEventStand.BeginStockExchange(results: new string('w', 19));
        var diamonds = Purse;
        Open("StockExchangePanel");
        WaitForGift();
        KillAndComeBack();
        Assert.That((Purse - diamonds, PlayerRuntimeData.GetStockExchangeNowScore(), PlayerRuntimeData.GetStockExchangeActivityEnd()), Is.EqualTo((80, 0, true)));
    }

    /// <summary>
    /// All four events are begun in every case, so that only the panel's name decides which lesson
    /// runs. The burger is tried with a point already won as well, and its lesson has 4 steps
    /// either way.
    /// </summary>
    [TestCase("DuvedeDevivPanel", 0, 4)]
    [TestCase("DuvedeDevivPanel", 1, 4)]
    [TestCase("RestaurantChallengePanel", 0, 4)]
    [TestCase("VezGreenHousePanel", 0, 3)]
    [TestCase("StockExchangePanel", 0, 3)]
    public void TheFirstLessonLightsWhatItSpeaksOfAndLeadsToALevel(string panel, int score, int steps)
    {
        Enter();
        WeeklyEventStand.BeginBurger(score);
        WeeklyEventStand.BeginGreenHouse(score);
        WeeklyEventStand.BeginChallenge(14);
        WeeklyEventStand.BeginStockExchange();
        Pupil.KnowAllBut(0);
        PlayerRuntimeData.GetFinishedOptionTutorialIDs()!.Clear();
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);
        UIManager.OpenPanel(panel);
        for (var step = 1; step <= steps; step++)
        {
            Run.Until(static () => BeginnerGuideManager.IsTutorialOpening, 5, $"step {step}");
            Pupil.AwaitStep(Run);
            Run.Seconds(0.5);
            var hole = World.First<BeginnerGuidePanel>()!.BGMaskImg.Hole;
            // The hole in the dark mask has to show something real: wider than 100, with its
            // centre on the screen (MidY is measured from the middle, hence half the height), and
            // smaller than half of the screen's area.
            Assert.That((IsOpen(panel), hole.Width > 100, Math.Abs(hole.MidY) < Screen.Height / 2, hole.Width * hole.Height < Screen.Width * Screen.Height / 2),
                Is.EqualTo((true, true, true, true)), $"step {step} lights {hole}");
            Assert.That(VezesOnScreen(), Is.EqualTo(1));
            Pupil.Answer(Run);
        }
        Run.Until(() => IsOpen(LevelPanel) || Shows("LevelSelectInfo"), 10, "a level");
    }

    /// <summary>
    /// Counts only the rigs that can be seen: inside a window, shown with all that is above them,
    /// and not faded to nothing. A figure that is hidden but still loaded does not count.
    /// </summary>
    static int VezesOnScreen()
    {
        var rigs = new List<Rig>();
        World.All(rigs);
        return rigs.Count(static rig => rig.File.StartsWith(VezAnimCtrl.RigFile, StringComparison.Ordinal) && rig.Object.GetAbove<WinBase>() is not null
            && rig.Object.ShownInTree && rig.Alpha > 0);
    }

    static bool Shows(string path) => World.Find(path) is not null;
}
