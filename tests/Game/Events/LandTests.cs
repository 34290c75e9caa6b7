/*
 * Checks the festival lands: their level path, the pass with its extra rewards, the repeating
 * levels after the path, and what happens when a festival ends. Most tests set the scene in one
 * order: start the player, begin the festival, win levels, and only then enter the land, which
 * takes up the progress as it opens. Payments are checked by comparing holdings before and after,
 * often with the game killed in between. The later tests follow the calendar over days and check
 * that each announcement comes once.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The lands of the festivals with one restaurant: the path, the pass, and the levels that repeat.</summary>
public class LandTests : MapTest
{
    /// <summary>
    /// CandyLand is the number of a festival. Last is its last level before the repeating ones, so
    /// winning up to it leaves only those.
    /// </summary>
    const int CandyLand = 4, Last = 45;
    const string LevelButtons = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/";

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static ActivitySceneManager Land => ActivitySceneManager.instance!;
    /// <summary>
    /// The cast holds only in lands whose manager is a FestivalMapSceneManager, and only while such
    /// a land is open.
    /// </summary>
    static FestivalMapVipBubble Bubble => ((FestivalMapSceneManager)Land).MapVipBubble!;

    /// <summary>
    /// The levels are won before the land is entered, so it opens with the path already at that
    /// point.
    /// </summary>
    void Visit(int festival, int won = 0)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival);
        StreetStand.Win(won);
        StreetStand.Enter(Run);
    }

    [Test]
    public void EveryFestivalHasItsLand([Range(0, 4)] int festival)
    {
        Visit(festival);
        // Hidden buttons are left out of the count, so a land with more buttons than levels still
        // passes if the spare ones are hidden.
        Assert.That(Land.levelBtns.Values.Count(button => button.Object.Shown), Is.EqualTo(Festival.GetActivityRestaurantLevels(-1).Count));
        Assert.That(Land.levelBtns[1].IsSelectedLevel());
    }

    [Test]
    public void ALevelLeadsToItsKitchenAndBackToTheNextOne()
    {
        Visit(CandyLand);
        // Candy Land opens its level panel by itself, so the play button can be tapped without
        // touching the path first.
        Run.Tap(LevelButtons + "Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        Assert.That(Scenes.Active.Name, Is.EqualTo("GameScene705"));
        MapStand.Win(Run);
        Global.JumpToLastSelectCity(false);
        Run.Until(() => ActivitySceneManager.instance.Live() is not null && !Global.IsJumpingScene, 20, "the land");
        Run.Seconds(1.5);
        // Level 2 is chosen next, while the bubble of the pass hangs at level 1, the last one won.
        Assert.That((PlayerRuntimeData.PlayerSelectedLevel, IsOpen(LevelPanel), Bubble.Object.Parent), Is.EqualTo((2, true, Land.levelBtns[1].Object)));
    }

    [Test]
    public void ALevelOpensThoughTheCityWasAboutToShowSomething()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        StreetStand.Begin(0);
        // The dialog is asked for right before the city is left. If it still held its place in the
        // queue, the level panel would wait behind it and the tap below would open nothing.
        UIManager.OpenPanel("DailyTaskDialog");
        StreetStand.Enter(Run);
        Tap(Land.levelBtns[1].Object);
        Run.Until(() => IsOpen(LevelPanel), 3, "the level");
    }

    [TestCase(0, false)]
    [TestCase(CandyLand, true)]
    public void TheWinPanelOffersThePassOnlyWhereThereIsOne(int festival, bool isOffered)
    {
        Visit(festival);
        // Not each land opens the level by itself, so it is tapped only where the panel is
        // missing.
        if (!IsOpen(LevelPanel))
            Tap(Land.levelBtns[1].Object);
        Run.Seconds(1.5);
        Run.Tap(LevelButtons + "Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        MapStand.Win(Run);
        // The bubble is looked for only after the win panel has had time to open. Too early, its
        // absence would prove nothing.
        Run.Seconds(4);
        Assert.That((IsOpen("GameWinPanel"), World.First<ActivityMapGameWinVipBubble>() is not null), Is.EqualTo((true, isOffered)));
    }

    /// <summary>
    /// Notes how many of each item are owned at this moment. The items must be distinct, which the
    /// keys of a reward dictionary are.
    /// </summary>
    static Dictionary<int, int> Holdings(IEnumerable<int> items) => items.ToDictionary(item => item, Owned);

    [Test]
    public void WhatThePassPaysIsPaidOnceThoughTheGameDiesMeanwhile()
    {
        Visit(3, won: 5);
        Festival.SetActivityPurchaseVip(-1);
        // The pass was set behind the bubble's back, so it has to work out its rewards anew before
        // they are read.
        Bubble.Refresh();
        // A copy, because claiming can change the bubble's own dictionary, and the comparison
        // needs what it held before.
        var waiting = Bubble.RewardDict.ToDictionary();
        var before = Holdings(waiting.Keys);
        ((FestivalMapSceneManager)Land).OnClaimBtnClick();
        // A tenth of a second is too short for a show of gifts, so the items must be paid by the
        // press itself.
        Run.Seconds(0.1);
        // Without this, an empty set of rewards would equal an empty set of gains and the next
        // check would pass for nothing.
        Assert.That(waiting, Is.Not.Empty);
        Assert.That(waiting.Keys.ToDictionary(item => item, item => Owned(item) - before[item]), Is.EqualTo(waiting));
        KillAndComeBack();
        // After the restart nothing may be left to claim, or the same rewards would be paid twice.
        Assert.That(Festival.GetCanReceivedVipRewards(74, -1), Is.Empty);
    }

    // What was left in a bubble on the map went with the festival.
    [TestCase(1, 72)]
    [TestCase(2, 73)]
    [TestCase(3, 74)]
    [TestCase(CandyLand, 75)]
    public void APassPaysAtOnceForWhatWasWon(int festival, int land)
    {
        // The five levels are won before the pass is bought, so the purchase has something to pay
        // for.
        Visit(festival, won: 5);
        var waiting = Festival.GetCanReceivedVipRewards(land, -1);
        var before = Holdings(waiting.Keys);
        // Some lands have opened the panel of the pass on entering. It is then used as it stands,
        // and opened here only if missing.
        var panel = World.First<FestivalVipPanel>() ?? (FestivalVipPanel)UIManager.OpenPanel(Festival.GetVipPanelName(-1))!;
        // Reports a successful purchase straight to the panel, so no shop is involved.
        panel.OnBoughtResult(true, "", 0);
        Assert.That(waiting, Is.Not.Empty);
        Assert.That(waiting.Keys.ToDictionary(item => item, item => Owned(item) - before[item]), Is.EqualTo(waiting));
        // The avatar is checked only where the panel names one: an id of 0 or less passes by
        // itself.
        Assert.That((panel.avaterId <= 0 || Owned(panel.avaterId) == 1, panel.doneBtn.Shown, Festival.GetCanReceivedVipRewards(land, -1).Count), Is.EqualTo((true, true, 0)));
    }

    /// <summary>
    /// The reward must come whether or not another festival has begun meanwhile. For the yacht one
    /// day after the end is already enough.
    /// </summary>
    [TestCase(CandyLand, 75, 10, false)]
    [TestCase(CandyLand, 75, 10, true)]
    [TestCase(1, 72, 1, false, Description = "the shop on the yacht still takes roses")]
    public void WhatAPassStillHoldsIsPaidWhenItsFestivalIsOver(int festival, int land, int daysLater, bool hasTheNextBegun)
    {
        Visit(festival, won: 5);
        Festival.SetActivityPurchaseVip(-1);
        // Read while the festival still runs, as the measure for what must arrive after its end.
        var waiting = Festival.GetCanReceivedVipRewards(land, -1);
        var before = Holdings(waiting.Keys);
        Run.Travel(Festival.GetFestivalEndTime() - Clock.DeviceUtc + TimeSpan.FromDays(daysLater));
        // With festival 5 running, the payment must still go by the festival that is over.
        if (hasTheNextBegun)
            StreetStand.Begin(5);
        PlayerStand.HearTheNews();
        EnterMap();
        Run.Until(() => IsOpen("RewardsPanel"), 10, "the gifts");
        Assert.That(waiting, Is.Not.Empty);
        Assert.That(waiting.Keys.ToDictionary(item => item, item => Owned(item) - before[item]), Is.EqualTo(waiting));
    }

    [Test]
    public void SoIsTheGiftOfAFullCycle()
    {
        // This festival's path has 30 levels, so 40 wins are ten repeated ones: a full cycle whose
        // gift was not fetched.
        Visit(1, won: 40);
        Assert.That(Festival.GetActivityRepeatStepCount(-1), Is.EqualTo(10));
        Run.Travel(Festival.GetFestivalEndTime() - Clock.DeviceUtc + TimeSpan.FromDays(1));
        PlayerStand.HearTheNews();
        EnterMap();
        Run.Until(() => IsOpen("RewardsPanel"), 10, "the gift");
        // The counter returns to zero with the payment, so the same cycle cannot pay again.
        Assert.That(Festival.GetActivityRepeatStepCount(-1), Is.Zero);
    }

    [TestCase(CandyLand)]
    [TestCase(5)]
    public void WhoIsThereAtTheEndIsBroughtHomeAndToldWhy(int festival)
    {
        Visit(festival);
        // One second past the end, with the player still standing in the land.
        Run.Travel(Festival.GetFestivalEndTime() - Clock.DeviceUtc + TimeSpan.FromSeconds(1));
        PlayerStand.HearTheNews();
        Run.Until(static () => MainSceneManager.instance.Live() is not null && IsOpen("GeneralPopUpDialog"), 20, "the word at home");
        // The way home has already been taken, so the dialog offers only its confirmation.
        Assert.That(World.Find("GeneralPopUpDialog/BG/CancelBtn"), Is.Null, "there is nothing to decline");
    }

    [Test]
    public void OnABusyDayTheWordWaitsForTheNextVisit()
    {
        Visit(5);
        Run.Travel(Festival.GetFestivalEndTime() - Clock.DeviceUtc + TimeSpan.FromSeconds(1));
        PlayerStand.HearTheNews();
        Run.Until(static () => MainSceneManager.instance.Live()?.levelBtns.Count > 0, 20, "the city");
        // Empties the queue of panels before the word was shown. It must therefore be kept
        // elsewhere and come back after the restart.
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        Run.Seconds(1);
        KillAndComeBack();
        Run.Until(static () => IsOpen("GeneralPopUpDialog"), 20, "the word");
        Run.Seconds(1);
        Run.Tap("GeneralPopUpDialog/BG/EnterBtn");
        Run.Seconds(1);
        // Only the confirmed word counts as told, so another visit to the map must stay silent.
        EnterMap();
        Run.Seconds(5);
        Assert.That(IsOpen("GeneralPopUpDialog"), Is.False, "once");
    }

    [Test]
    public void ThePassIsOfferedOnceInARun()
    {
        // With two levels won the pass opens by itself on entering, and the level panel follows
        // once it is closed.
        Visit(CandyLand, won: 2);
        Assert.That(IsOpen("ActivityMap_4_VipPanel"));
        Run.Seconds(1);
        Run.Tap("UICanvas/Top/ActivityMap_4_VipPanel/BG/CloseBtn");
        Run.Seconds(2);
        Assert.That(IsOpen(LevelPanel), "the next level after the pass");
        Global.JumpToLastSelectCity(true);
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
        // A second visit in the same run goes straight to the level. Nothing is restarted here,
        // because the offer is limited by run.
        StreetStand.Enter(Run);
        Run.Seconds(1);
        Assert.That((IsOpen("ActivityMap_4_VipPanel"), IsOpen(LevelPanel)), Is.EqualTo((false, true)));
    }

    [Test]
    public void ThePassOpensAtTheNextReward()
    {
        // Twenty levels are won and the rewards of the first twelve are marked as received, so the
        // next reward is that of level 13.
        const int paid = 12;
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(CandyLand);
        StreetStand.Win(20);
        for (var level = 1; level <= paid; level++)
            Festival.SetActivityRestaurantReceivedVIPRewardLevel(75, level, -1);
        StreetStand.Enter(Run);
        Run.Seconds(1);
        var levels = World.First<CandyLandVipPanel>()!.levels;
        var seen = levels.Window.Position.X;
        // Moves the strip without animation to where it should already have been. If its position
        // does not change, it opened at the right place. Bubbles count from 0, so index 12 is
        // level 13.
        levels.Centre(paid, false);
        Assert.That((levels.Bubbles[paid].level, seen), Is.EqualTo((paid + 1, levels.Window.Position.X)));
    }

    [TestCase(2, 42, 0, TestName = "In the Wild West the chest comes before the side path")]
    [TestCase(4, 42, 43, TestName = "The side path comes before the levels that repeat")]
    public void AfterTheMainPath(int festival, int won, int offered)
    {
        PlayerStand.Start(Run, reached: 25);
        // Marks the pass as already offered, since its panel would otherwise come before the one
        // under test.
        CandyLandSceneManager.vipAutoShowed = WestworldSceneManager.vipAutoShowed = true;
        StreetStand.Begin(festival);
        StreetStand.Win(won);
        StreetStand.Enter(Run);
        // Festival 2 offers no level after 42, festival 4 offers 43. The panel of the repeating
        // levels stays closed in both.
        Assert.That((IsOpen(LevelPanel), IsOpen($"ActivityMap_{festival}_RepeatPanel")), Is.EqualTo((offered > 0, false)));
        if (offered > 0)
            Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(offered));
    }

    [Test]
    public void TenLevelsThatRepeatBringOneGiftAndTheNextCycle()
    {
        PlayerStand.Start(Run, reached: 25);
        CandyLandSceneManager.vipAutoShowed = true;
        StreetStand.Begin(CandyLand);
        StreetStand.Win(Last);
        var tiers = new List<int>();
        var levels = new HashSet<int>();
        // Ends after ten different levels. A level that came twice would fail the check on Add, so
        // the loop cannot run on without end.
        while (levels.Count < 10)
        {
            var level = Festival.GetRandomRepeatLevelLvl(75, -1);
            // The tier is read before the level is passed, because passing it moves the cycle one
            // step on.
            tiers.Add(Festival.GetRepeatLevelDiff(-1));
            Assert.That(levels.Add(level), $"{level} comes twice");
            Festival.UpdateActivityRestaurantPassLevel(75, level, 705);
        }
        // Ten steps in three tiers: three, three and four.
        Assert.That(tiers, Is.EqualTo(new[] { 1, 1, 1, 2, 2, 2, 3, 3, 3, 3 }));
        StreetStand.Enter(Run);
        Run.Seconds(6);
        int[] gifts = [100501, 100502, 101001, 100901, 101201];
        var before = gifts.Select(Worth).ToList();
        Run.Tap("UICanvas/Top/ActivityMap_4_RepeatPanel/BG/PlayBtn");
        Run.Seconds(0.1);
        var after = gifts.Select(Worth).ToList();
        // The gift is drawn from the five, so just one of them may have changed.
        Assert.That(after.Zip(before).Count(gift => gift.First != gift.Second), Is.EqualTo(1));
        KillAndComeBack();
        Assert.That((Festival.GetActivityRestaurantInfo(-1)!.RepeatGiftCount, Festival.GetActivityRepeatStepCount(-1)), Is.EqualTo((1, 0)));
        // The values after the restart must equal those right after the press: neither lost nor
        // given again.
        Assert.That(gifts.Select(Worth), Is.EqualTo(after), "the game died while the gift was shown");

        // A booster that runs for a time is measured by its end and not by a count, and -1 marks a
        // gift that is no such booster. The end is a fixed moment, so the time spent on the
        // restart does not alter it.
        static double Worth(int gift) => PropManager.GetInfinitePropBaseID(gift) is not -1 and var booster ? PropManager.GetInfinitePropEndTime(booster) : Owned(gift);
    }

    [Test]
    public void AfterTheGiftTheNextCycleIsPlayed()
    {
        PlayerStand.Start(Run, reached: 25);
        CandyLandSceneManager.vipAutoShowed = true;
        StreetStand.Begin(CandyLand);
        StreetStand.Win(Last);
        // Plays the ten repeating levels directly, which leaves a full cycle whose gift is ready
        // on entering.
        for (var step = 0; step < 10; step++)
            Festival.UpdateActivityRestaurantPassLevel(75, Festival.GetRandomRepeatLevelLvl(75, -1), 705);
        StreetStand.Enter(Run);
        var play = World.First<CandyLandRepeatPanel>()!.playBtn;
        Run.Until(() => play.Usable, 10);
        Tap(play.Object);
        TapAwayRewards("UICanvas/Top/RewardsPanel");   // opens the box
        TapAwayRewards("UICanvas/Top/RewardsPanel");
        // ShownInTree matters because the button can be shown itself while a parent is still
        // hidden.
        Run.Until(() => play is { Usable: true, Object.ShownInTree: true }, 10, "the next cycle");
        Tap(play.Object);
        Run.Until(() => IsOpen(LevelPanel), 10, "its first level");
    }

    [Test]
    public void WhoWasAwayAtTheEndIsSentHome()
    {
        // Unlike the tests above, this one delivers no news: the land must notice the end from the
        // clock alone.
        Visit(CandyLand);
        Run.Travel(Festival.GetFestivalEndTime() - Clock.DeviceUtc - TimeSpan.FromMinutes(1));
        Run.Seconds(2);
        Assert.That(Global.IsJumpingScene, Is.False, "a minute is left");
        // Two minutes from one minute before the end is one minute after it.
        Run.Travel(TimeSpan.FromMinutes(2));
        Run.Until(() => MainSceneManager.instance is not null && !Global.IsJumpingScene, 20, "the city");
    }

    /// <summary>
    /// Five hearts take two levels each. One level fills the first by half and reads 10%. Nine fill
    /// four hearts and half of the last, which reads 90%.
    /// </summary>
    [TestCase(0, 0, 0, "0%")]
    [TestCase(1, 0.5f, 0, "10%")]
    [TestCase(2, 1, 0, "20%")]
    [TestCase(9, 1, 0.5f, "90%")]
    public void TwoLevelsFillAHeart(int steps, float first, float last, string text)
    {
        PlayerStand.Start(Run, reached: 25);
        ValentineSceneManager.vipAutoShowed = true;
        StreetStand.Begin(1);
        // The path has 30 levels, and each win beyond it is a step of the cycle.
        StreetStand.Win(30 + steps);
        StreetStand.Enter(Run);
        Run.Seconds(2);
        var hearts = (ValentineRepeatManager)Land.RepeatManager!;
        Assert.That((hearts.targetSteps[0].Fill, hearts.targetSteps[4].Fill, hearts.targetText.Text), Is.EqualTo((first, last, text)));
    }

    // A street that ran before leaves four open ones behind.
    [TestCase(1), TestCase(4)]
    public void TheAnnouncementShowsTheLandsOneRestaurant(int open)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        StreetStand.Begin(CandyLand, open);
        var panel = (ActivityMapIntroducePanel)UIManager.OpenPanel(Festival.GetIntroducePanelName(), Festival.GetActivityMapFolderPath(), null, null)!;
        // The panel has places for several restaurants, and only those that are shown count. Just
        // one may remain, and it must have a picture.
        var houses = Enumerable.Range(0, panel.RestaurantContent.Count).Select(place => panel.RestaurantContent[place]).Where(static house => house.Shown);
        Assert.That(houses.Select(static house => house.Get<Image>()!.Sprite), Has.One.Items.And.None.Null);
    }

    [TestCase("Festival")]
    [TestCase("WinterFestival")]
    public void FestivalsComeByTheCalendar(string row)
    {
        Calendar.UseShipped();
        // The start is looked up for the row under test, but both festivals stay in the calendar.
        var next = Calendar.Row(row)!.Next(Clock.DeviceUtc);
        Calendar.Rows = [Calendar.Row("Festival")!, Calendar.Row("WinterFestival")!];
        Run.Travel(next.Start.AddHours(6) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 35);
        Run.Until(() => IsOpen(Festival.GetIntroducePanelName()), 20, "the announcement");
        Run.Seconds(1);
        Run.Tap($"UICanvas/Top/{Festival.GetIntroducePanelName()}/BG/PlayBtn");
        Run.Until(() => ActivitySceneManager.instance.Live() is not null && !Global.IsJumpingScene, 20, "the land");
        Assert.That(Festival.GetFestivalID(), Is.InRange(0, 4));
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(1));
        PlayerRuntimeData.Save();
        Run.Frames(1);
        // The first announcement has just been seen and pressed, so it counts as told, and a
        // second showing on a later day would break the uniqueness below.
        List<string> told = [Festival.GetIntroducePanelName()];
        for (var day = 1; day < 5; day++)
        {
            KillAndComeBack(TimeSpan.FromDays(1));
            // A set, because a panel can stand through several looks of the same day. Only a panel
            // that returns on another day appears twice in the list.
            HashSet<string> today = [];
            // Ten rounds of two seconds. Each looks after the first second and presses Escape
            // after the next, so that the panel behind can come forward.
            for (var seconds = 0; seconds < 20; seconds += 2)
            {
                Run.Seconds(1);
                today.UnionWith(new[] { told[0], "ActivityDecoYachtShopNoticePanel", "ActivityFlipCardPanel" }.Where(IsOpen));
                Run.Seconds(1);
                if (MultiPanelCtrl.Instance.GetPanelShowListCount() > 0)
                    Run.Key(Key.Escape);
            }
            told.AddRange(today);
        }
        Assert.That(told, Is.Unique, "once a festival");
        // Guards against a run in which nothing was announced after the first day, where the list
        // would be unique for no reason.
        Assert.That(told, Has.Count.GreaterThan(1));
    }

    /// <summary>
    /// The first list holds the days of the visits, the second those on which the panel must
    /// appear. Days 0, 7, 15 and 22 bring it, while days 1 and 8, each a day later, stay silent.
    /// Each row runs once with the game left open and once with a restart between visits.
    /// </summary>
    [TestCase("EventMap", "IntroducePanel", new[] { 0, 1, 7, 8, 15, 22 }, new[] { 0, 7, 15, 22 }, false)]
    [TestCase("EventMap", "IntroducePanel", new[] { 0, 1, 7, 8, 15, 22 }, new[] { 0, 7, 15, 22 }, true)]
    [TestCase("Festival", "ActivityDecoYachtShopNoticePanel", new[] { 0, 1, 12, 13 }, new[] { 0, 12 }, false)]
    [TestCase("Festival", "ActivityDecoYachtShopNoticePanel", new[] { 0, 1, 12, 13 }, new[] { 0, 12 }, true)]
    public void WhoPlaysAFestivalHearsOnceOfEachLaterRestaurantAndOfTheShopsLastDays(string row, string panel, int[] visits, int[] told, bool isLeftRunning)
    {
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row(row)!];
        var start = Calendar.Rows[0].Next(Clock.DeviceUtc).Start.AddHours(6);
        Run.Travel(start - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 35);
        // Thirty days ahead reaches past the last visit, which is on day 22.
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(30));
        HashSet<int> seen = [];
        foreach (var day in visits)
        {
            if (day > 0 && isLeftRunning)
            {
                // Counted from the fixed start and not from the last visit, so the seconds spent
                // playing do not add up: day 8 stays day 8.
                Run.Travel(start.AddDays(day) - Clock.DeviceUtc);
                Run.Seconds(2);
                EnterMap();
            }
            else if (day > 0)
            {
                KillAndComeBack(start.AddDays(day) - Clock.DeviceUtc);
            }
            for (var seconds = 0; seconds < 10; seconds++)
            {
                Run.Seconds(1);
                // Only the end of the name is compared, since the part before it differs from
                // festival to festival.
                if (MultiPanelCtrl.Instance.TopPanel?.Name.EndsWith(panel, StringComparison.Ordinal) == true)
                    seen.Add(day);
                // Escape is pressed only while input is accepted and a panel is open.
                if (UiInput.Enabled && MultiPanelCtrl.Instance.GetPanelShowListCount() > 0)
                    Run.Key(Key.Escape);
            }
            // One more level is won on each visit, so the player counts as taking part, and the
            // save carries this over the restart.
            StreetStand.Win(1);
            PlayerRuntimeData.Save();
            Run.Frames(1);
        }
        // Joined as text, such as "0 7 15 22", so that a failure shows at once which day is
        // missing or too many.
        Assert.That(string.Join(' ', seen), Is.EqualTo(string.Join(' ', told)));
    }
}
