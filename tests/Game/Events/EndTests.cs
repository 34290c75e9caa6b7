/*
 * Checks that what a player has won but not fetched is still paid after the event's time is over.
 * Two tables describe the cases: features, whose late gifts come in a RewardsPanel that names
 * their origin, and contests, which pay on their own boards. Each row is crossed with the ways in
 * which the end can pass. A case wins something, notes the purse, lets PassEnd cross the end, and
 * uses Arrive to look at all that opens by itself and to compare the purse with what is shown. The
 * last test keeps the features table in step with the game's own lists.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ChristmasSign;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.StockExchange;
using Tobrellan.Game.VezGreenHouse;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;
using Action = System.Action;

namespace Tobrellan.Tests.Game.Events;

/// <summary>Something was won and not fetched, and then its time was over: it is paid once, shown once, and the player reads what for.</summary>
public class EndTests : MapTest
{
    const string Rewards = "RewardsPanel", DaysGift = "DailyRewardPanel";

    /// <param name="Win">On the map: the player wins something and leaves it there.</param>
    /// <param name="End">When its time is over, by the server's clock.</param>
    /// <param name="Board">Where he could fetch it.</param>
    /// <param name="Next">For those whose board stays open until all is fetched: the next one begins.</param>
    sealed record Feature(Owed Owes, Action<EndTests> Win, Func<DateTime> End, string Board, Action? Next = null);

    /// <summary>
    /// The keys serve as case names and are looked up again by the long absence. End is a function
    /// because several dates exist only after Win has begun the event, so it must be called after
    /// Win.
    /// </summary>
    static readonly Dictionary<string, Feature> features = new()
    {
        ["daily tasks"] = new(DailyTaskManager.Owes, static _ =>
        {
            // The ids go into the save data first and Load takes them up from there; only then can
            // the 500 dishes count towards these three tasks.
            PlayerRuntimeData.SaveDataRef!.DailyTasks = new() { Ids = [181, 351, 191] };
            DailyTaskManager.Instance.Load();
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_OfferDish, 500);
        }, static () => Midnight, "DailyTaskDialog"),
        ["wins of a day"] = new(LocalActivityManager.Owes, static test =>
        {
            var goals = PlayerRuntimeData.sLocalActMag;
            // An id of 0 means that the day's goal has not been set up yet, and progress given to
            // it would be lost.
            test.Run.Until(() => goals.GetActivityIDFromType(ELocalActType.ELAT_DayAct) != 0, 10, "the day's goal");
            goals.UpdateActivityProgress(goals.GetActivityIDFromType(ELocalActType.ELAT_DayAct), 10, true);
        }, static () => Midnight, "ActivityDayDialog"),
        ["guild's pot"] = new(GuildPot.Owes, static test =>
        {
            GuildStand.Join(test.Run);
            // Twenty minutes before midnight leaves room for the news, the map and the wait for
            // the dot before the day is over.
            test.Run.Travel(Midnight.AddMinutes(-20) - Now);
            PlayerStand.HearTheNews();
            test.EnterMap();
            test.Run.Until(static () => RedPointEventUtil.CheckNoticState(Tobrellan.Game.RedPoint.ERedPointEventType.ERPET_GuildBtn) && GuildPot.HasGift, 10, "a dot for the pot");
        }, static () => Midnight, "GuildMainPanel"),
        ["gift of the day"] = new(DailyRewardPanel.Owes, static test =>
        {
            // A last login one day back makes today's gift due, and entering the map then opens
            // it. The gift is left lying there.
            PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(-1));
            PlayerRuntimeData.Save();
            test.EnterMap();
            test.Run.Until(static () => IsOpen(DaysGift), 20, "the gift");
        }, static () => Midnight, DaysGift),
        ["burger tower"] = new(DuvedeDevivDataMgr.Entry.Owes!, static _ => WeeklyEventStand.BeginBurger(score: 6), static () => Date(PlayerRuntimeData.GetDuvedeDevivDataInfo()!.EndTime), "DuvedeDevivPanel"),
        ["greenhouse"] = new(GreenHouseManager.Entry.Owes!, static _ => WeeklyEventStand.BeginGreenHouse(score: 9), static () => Date(PlayerRuntimeData.GetGreenHouseEndDate()), "VezGreenHousePanel"),
        ["cooking challenge"] = new(RestaurantChallengeActivity.Entry.Owes!, static _ => WeeklyEventStand.BeginChallenge(14, progress: 100), static () => Date(PlayerRuntimeData.GetLocalChallengeEndTime()), "RestaurantChallengePanel"),
        ["stock exchange"] = new(StockExchangeManager.Entry.Owes!, static _ => WeeklyEventStand.BeginStockExchange(results: new('w', 19)), static () => Date(PlayerRuntimeData.GetStockExchangeEndDate()), "StockExchangePanel"),
        ["land"] = new(FestivalActivityData.Entry.Owes!, static _ =>
        {
            StreetStand.Begin(0);
            StreetStand.Win(10);   // a chest stands there
        }, static () => FestivalActivityData.Instance.GetFestivalEndTime(), ""),
        ["street"] = new(FestivalActivityData.Entry.Owes!, static _ =>
        {
            StreetStand.Begin(6);
            StreetStand.Win(5);
            FestivalActivityData.Instance.SetActivityPurchaseVip(FestivalActivityData.Instance.GetActivityRestaurantIdByIndex(0));
        }, static () => FestivalActivityData.Instance.GetFestivalEndTime(), ""),
        ["festival's tasks"] = new(FestivalActivityTaskData.Entry.Owes!, static _ =>
        {
            var tasks = ActivityTaskManager.Instance;
            HallStand.BeginFestival(0, 12);
            tasks.Load();
            // Clears what Load brought in, so that the one task added next is the only one that
            // can owe something.
            tasks.ClearData();
            tasks.AddActivityTaskDatas(new(10003, 1, 0));
            tasks.Save();
        }, static () => Midnight, "ChristmasTaskPanel"),
        ["season"] = new(BattlePassActivity.Entry.Owes!, static test =>
        {
            SeasonStand.Begin(104);
            // The season sets itself up over some frames; points and the golden pass must wait for
            // that.
            test.Run.Until(static () => BattlePassActivity.Instance.isInited, 5, "the season");
            SeasonStand.Win(40);
            BattlePassActivity.Instance.BuyBattlePassGolden();
        }, static () => BattlePassActivity.Instance.endTime, "BattlePassDialogEvent_104"),
        ["anniversary"] = new(Anniversary2ndLogicManager.Entry.Owes!, static _ =>
        {
            Anniversary2ndLogicManager.Begin();
            // 55 pieces are enough for all four gifts. The board keeps offering them after the
            // end, so the late gift falls due only when Next starts a new anniversary of 21 days.
            Anniversary2ndLogicManager.Instance.AddAnniversaryPuzzlesNums(55);
        }, static () => Date(PlayerRuntimeData.GetAnniversaryEndTime()), "Anniversary2ndPanel", static () => Anniversary2ndLogicManager.Instance.InitAnniversaryInfo(
            $$"""{"startTime": "{{DateText.Write(Now)}}", "endTime": "{{DateText.Write(Now.AddDays(21))}}"}""")),
        ["lucky wheel"] = new(JackpotLuckyWheelManager.Entry.Owes!, static _ => JackpotLuckyWheelManager.Begin(wins: 3),
            static () => new((long)JackpotLuckyWheelManager.CurrentEndtimeTicks * TimeSpan.TicksPerSecond), "LuckyWheelIntroducePanel"),
        ["growth package"] = new(GrowthPackageDataMgr.Entry.Owes!, static _ =>
        {
            var package = GrowthPackageDataMgr.Instance;
            package.ResetData();
            package.PurchaseBasicReward();
            package.ChangeDayAndReceivedTest(9);
            package.ReceiveDailyReword(10);
        }, static () => Midnight, "GrowthPackagePanel"),
        ["golden hat's boxes"] = new(GoldenHatActivity.Entry.Owes!, static _ =>
        {
            const int Hat = (int)ActivityEventType.goldenhat;
            DmEventsDataFile.Instance.AddEvents(new()
            {
                EventTypeId = Hat, EventSerialNum = 1, EndTime = HatsEnd, ResultTime = HatsEnd, UserEventsGroup = [], LevelPlayedCountDic = [],
                StageHeartRewardsInfo = new() { stageFirstWin = [2, 5], stageHeartRewards = [new() { ["100402"] = 300 }, new() { ["100401"] = 5 }] },
            });
            // Four first wins lie between the marks 2 and 5 set above, so the first stage is
            // reached and the second is not.
            DmEventsDataFile.Instance.SetActivityFirstWinCount(Hat, 4);
        }, static () => DateTime.UnixEpoch.AddSeconds(HatsEnd), "BackpackPanel"),
        ["jigsaw"] = new(PuzzleActivityManager.Entry.Owes!, static _ =>
        {
            PuzzleStand.Begin();
            PuzzleStand.Finish(5);
        }, static () => Date(PlayerRuntimeData.GetPuzzleActivityEndDate()), "PuzzleActivityPanel", static () => PuzzleStand.Begin("Christmas")),
        ["advent calendar"] = new(ChristmasSignMgr.Entry.Owes!, static _ =>
        {
            // The board waits for its gifts here too, so Next sets up a new calendar whose signing
            // starts a day from now.
            ChristmasSignMgr.Begin(day: 5);
            ChristmasSignMgr.BuyChristmasSignTicket(0);
        }, static () => ChristmasSignMgr.EventEnd!.Value, "ChristmasSignPanel", static () => ChristmasSignMgr.SetConfig(
            $$"""{"startDate": "{{DateText.Write(Now)}}", "signstartDate": "{{DateText.Write(Now.AddDays(1))}}", "endTime": "{{DateText.Write(Now.AddDays(30))}}"}""")),
    };

    /// <summary>
    /// PassEnd switches on these words. The last one is handled by its default branch, so a new way
    /// without a case of its own would silently run as a closed game.
    /// </summary>
    static readonly string[] ways = ["on the map", "in a level", "under its open board", "asleep", "while the game is closed"];

    /// <summary>
    /// Each feature meets each way, so one new row in the table brings five cases.
    /// </summary>
    static IEnumerable<TestCaseData> Ends => from feature in features.Keys from way in ways select new TestCaseData(feature, way).SetArgDisplayNames(feature, way);

    /// <summary>
    /// Seconds since 1970 now lie between 2^30 and 2^31, where neighbouring floats are 128 apart,
    /// so this end can miss midnight by up to 64 seconds. The feature's End reads the same number,
    /// and so the test waits for the moment that the file holds. It is worked out from today's
    /// date: Win and End must run on the same day.
    /// </summary>
    static float HatsEnd => MathF.Ceiling((float)(Now.Date.AddDays(2) - DateTime.UnixEpoch).TotalSeconds / 128) * 128;   // the file's numbers are that coarse
    static DateTime Now => Global.GetServerTimeUtc();
    /// <summary>
    /// Moves on with the clock. Once midnight has passed it names the next one, so callers keep the
    /// value before they travel.
    /// </summary>
    static DateTime Midnight => Now.Date.AddDays(1);
    /// <summary>
    /// Throws if the date is missing or unreadable, which stops a case whose Win did not begin the
    /// event.
    /// </summary>
    static DateTime Date(string? text) => DateText.Read(text)!.Value;

    [TestCaseSource(nameof(Ends))]
    public void WhatWasWonIsPaidAndShownOnce(string name, string way)
    {
        var feature = features[name];
        PlayerStand.EnterMap(Run, "en", 25);
        feature.Win(this);
        Run.Frames(2);
        // Taken after the win, so that what the game handed out at once is not mistaken for a late
        // gift.
        var before = Purse();
        var end = feature.End();
        // The stamp reaches one day past the end, beyond the seven hours that PassEnd may add. For
        // the daily gift itself it would mark as taken the very thing that is owed.
        if (name != "gift of the day")
            PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime() + (end.AddDays(1) - Now));   // no other gift comes between
        PassEnd(way, end, feature.Board, ref before);
        if (feature.Next is { } next)
        {
            // Clears away the old board, and what Arrive returns is dropped: the words are checked
            // only after the next event has begun.
            Arrive(before);   // its board may open by itself
            next();
            EnterMap();
        }

        var shown = Arrive(before);
        // Equality, not containment: a second origin in the same panel would fail too.
        Assert.That(shown, Is.EqualTo(Words.Of(feature.Owes.From)));
        EnterMap();
        Assert.That(Arrive(before), Is.Null, "shown again");
    }

    [Test]
    public void ALongAbsenceLosesNothingOfADozenFeatures()
    {
        // The guild's pot is won first, and its Win moves the clock close to midnight, so the
        // others are won after that jump. The street is not in the list: it shares its Owes with
        // the land and would give the same words.
        string[] won =
        [
            "guild's pot", "daily tasks", "wins of a day", "burger tower", "greenhouse", "cooking challenge",
            "stock exchange", "land", "season", "lucky wheel", "growth package", "golden hat's boxes",
        ];
        PlayerStand.EnterMap(Run, "en", 25);
        foreach (var name in won)
            features[name].Win(this);
        Run.Frames(2);
        var before = Purse();
        // One day more than the 40 days away, so the daily gift stays out of the count.
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(41));   // no other gift comes between
        Run.Seconds(1);
        KillAndComeBack(TimeSpan.FromDays(40));
        var shown = Arrive(before)?.Split(["   ·   ", "\n"], StringSplitOptions.None);
        // The order is free, but each origin must appear exactly once. If nothing is shown, Arrive
        // gives null and the assert fails.
        Assert.That(shown, Is.EquivalentTo(won.Select(static name => Words.Of(features[name].Owes.From))));
    }

    // Contests pay on their own boards, which open by themselves. What is forgotten there comes by mail when the next one begins.

    /// <param name="Keys">A city and a level with enough of them.</param>
    sealed record Contest(string Button, (int City, int Level) Keys, string Board, int Diamonds);

    /// <summary>
    /// The keys are also the names of calendar rows. Diamonds is the exact prize for the best of
    /// the group; 0 for the guild tournament means that any positive sum will do.
    /// </summary>
    static readonly Dictionary<string, Contest> contests = new()
    {
        ["GoldenHat"] = new(HubEntries.GoldenHat, (1, 25), "ScoreRankDialog", 60),
        ["RainbowRush"] = new(HubEntries.RainbowRush, (1, 35), "RainbowRushDialog", 60),
        ["Tournament"] = new(HubEntries.Tournament, (4, 20), "StageClearEventDialog", 100),
        ["FruitRun"] = new(HubEntries.FruitRun, (1, 40), "FruitRunPanel", 50),
        ["GuildTournament"] = new(HubEntries.GuildTournament, (1, 25), "GuildMainPanel", 0),
    };

    static IEnumerable<TestCaseData> Results => from contest in contests.Keys from way in ways select new TestCaseData(contest, way).SetArgDisplayNames(contest, way);

    [TestCaseSource(nameof(Results))]
    public void AContestPaysOnItsBoardOnce(string name, string way)
    {
        var contest = contests[name];
        Calendar.UseShipped();
        var run = Calendar.Row(name)!.Next(Clock.DeviceUtc);
        Run = Headless.Start(utc: run.Start.AddHours(4));
        // Only this contest stays in the calendar, so no other one can open a board or pay
        // diamonds in between.
        Calendar.Rows = [run.Row];
        PlayerStand.EnterMap(Run, "en", contest.Keys.Level, contest.Keys.City);
        WinContest(name);
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime() + (run.End.AddDays(2) - Now));
        PlayerRuntimeData.Save();
        var before = Purse();
        PassEnd(way, run.End, contest.Board, ref before);
        Run.Travel(TimeSpan.FromHours(1));
        EnterMap();
        // Read after the map is entered but before the prize is fetched, so both asserts measure
        // from the same point.
        var diamonds = Owned((int)EProp.EP_PropDiamonds);
        FetchPrize(name);
        var paid = Owned((int)EProp.EP_PropDiamonds) - diamonds;
        Assert.That(paid, contest.Diamonds > 0 ? Is.EqualTo(contest.Diamonds) : Is.Positive);
        EnterMap();
        // Closes all that still opens by itself, so that a second payment on a board or as a late
        // gift would show in the diamonds.
        Arrive(Purse());
        Assert.That(Owned((int)EProp.EP_PropDiamonds) - diamonds, Is.EqualTo(paid), "paid again");
    }

    // Nobody else plays so well.
    void WinContest(string name)
    {
        const int score = 100_000;
        if (name == "GuildTournament")
        {
            GuildTournamentStand.Play(Run);
            GuildTournamentStand.WinPoints(score);
        }
        else if (name == "FruitRun")
        {
            PlayerRuntimeData.PlayerLocalName("Mia", false);
            PlayerRuntimeData.SetNotDefaultNameTag(true);
            var race = FruitRunActivity.Instance;
            // With the introduction marked as seen, the press on the icon leads straight to the
            // choice of a character.
            race.isShowedIntroductionPanel = true;
            race.ActivityUIIconBtnOnClick();
            Run.Until(() => IsOpen("FruitRunPanel") && UiInput.Enabled, 20, "the choice");
            Run.Seconds(1);
            Run.Tap("FruitRunPanel/BG/SelectPlayerPanel/Bg/Players/4");
            Run.Tap("FruitRunPanel/BG/SelectPlayerPanel/Bg/ComformButton");
            Run.Until(() => race.GetPlayerCount() == 7 && race.IsHaveCharacterId(), 20, "the sign-up");
            Run.Seconds(4);
            Run.Tap("FruitRunPanel/BG/CloseButton");
            race.AddSelfScore(score);
        }
        else
        {
            ContestStand.Join(Run);
            // All three are tried, but only the contest that the calendar runs is active; the
            // others return at once.
            Win(GoldenHatActivity.Instance);
            Win(RainbowRushActivity.Instance);
            Win(TournamentActivity.Instance);
        }
        Run.Seconds(2);

        static void Win<T>(EventActivityBaseManager<T> contest) where T : class, new()
        {
            if (contest.EActivityStatus != EventActivityStatus.IsAcitve)
                return;
            contest.TempSelfScore = score;
            // The score is written to the event file as well as to the running contest, and then
            // UpdateUserEventScore is called to report it.
            DmEventsDataFile.Instance.SetEventsSelfScore((int)contest.eventType, score, contest.CurrentEventSerilaNum);
            contest.UpdateUserEventScore();
        }
    }

    void FetchPrize(string name)
    {
        if (name == "FruitRun")
        {
            var race = FruitRunActivity.Instance;
            // The icon leads to the podium only when the result is there, so the status is awaited
            // before the press.
            Run.Until(() => race.GetActivityStatus() == FruitRunActivityStatus.IsCanGetReward, 20, "the result");
            race.ActivityUIIconBtnOnClick();
            Run.Until(() => IsOpen("FruitRunPanel") && UiInput.Enabled, 20, "the podium");
            Run.Seconds(3);
            Run.Tap("FruitRunPanel/BG/ResultPanel/Result/ClaimButton");
            Run.Seconds(1);
            return;
        }
        SceneObject? Result() => name == "GuildTournament" ? World.Find("GuildTournamentReward/Window") : World.First<EventGetRewardPanel>()?.Object;
        // Looks once a second, for 40 seconds at most, and clears what lies on top. The contest's
        // own board is left open, since the result may come over it; a rewards panel is tapped
        // away instead of escaped.
        for (var seconds = 0; Result() is null; seconds++)
        {
            Assert.That(seconds, Is.LessThan(40), "no result opens by itself");
            if (IsOpen(Rewards))
                RewardsStand.TapAway(Run);
            else if (MultiPanelCtrl.Instance.TopPanel is { } top && top.Name != contests[name].Board)
                Run.Key(Key.Escape);
            Run.Seconds(1);
        }
        Run.Seconds(2);
        Run.Tap(Screen.Size / 2);
        Run.Seconds(2);
    }

    /// <summary>
    /// The purse comes by reference because one way has to take it anew. Whichever way is taken,
    /// the player is back on the map afterwards with the end behind him.
    /// </summary>
    void PassEnd(string way, DateTime end, string board, ref Dictionary<int, int> before)
    {
        switch (way)
        {
            case "on the map":
                LiveThrough(end);
                EnterMap();
                break;
            case "in a level":
                MapStand.Cook(Run, 12);
                LiveThrough(end);
                // The level is finished only after the end has passed, so the gift must wait until
                // the player returns to the map.
                GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverWin);
                Run.Frames(2);
                MapStand.Return(Run);
                break;
            case "under its open board":
                // An empty name stands for the street, which is entered instead of opened as a
                // panel. A board that Win has already brought up, like the daily gift, is not
                // opened twice.
                if (board == "")
                    StreetStand.Enter(Run);
                else if (!IsOpen(board))
                    UIManager.OpenPanel(board);
                Run.Seconds(8);
                before = Purse();   // some boards hand out by themselves
                LiveThrough(end);
                EnterMap();
                break;
            case "asleep":
                // The clock jumps over the end in one step, seven hours past it, so the game never
                // sees the moment itself.
                Run.Travel(end.AddHours(7) - Now);
                EnterMap();
                break;
            default:
                Run.Seconds(1);
                KillAndComeBack(end.AddHours(7) - Now);
                break;
        }
    }

    void LiveThrough(DateTime end)
    {
        // Jumps to two seconds before the end and then plays for eight, so the end passes while
        // the game is running.
        Run.Travel(end.AddSeconds(-2) - Now);
        Run.Seconds(8);
    }

    /// <summary>
    /// A snapshot by item id. Arrive looks up the shown items in it, so an item that is not in the
    /// booster table would throw there.
    /// </summary>
    static Dictionary<int, int> Purse() => CDManager.Data<BoosterInfoTable>().BoosterInfo.ToDictionary(static item => item.id, static item => Owned(item.id));

    /// <summary>Looks at all that opens by itself. What the late gifts say, or null; the player has them just once.</summary>
    string? Arrive(Dictionary<int, int> before)
    {
        string? words = null;
        // Five seconds in a row without a panel end the watch, and each panel starts that count
        // again. Sixty seconds in all is the limit, so a panel that ignores Escape fails by name.
        for (var (quiet, seconds) = (0, 0); quiet < 5; seconds++)
        {
            Assert.That(seconds, Is.LessThan(60), $"{MultiPanelCtrl.Instance.TopPanel?.Name} does not close");
            Run.Seconds(1);
            if (MultiPanelCtrl.Instance.TopPanel is not { } top)
            {
                quiet++;
                continue;
            }
            quiet = 0;
            // Only late gifts carry a text of origins; other rewards fall through and are closed
            // like the rest.
            if (top is RewardsPanel gifts && gifts.Origins.Text != "")
            {
                // What is shown must match what was added: with 100 owned before and 300 shown,
                // 400 must be there now. The snapshot is not renewed here, so a second payment of
                // the same item would fail.
                Assert.That(gifts.propIds.ConvertAll(item => (item, Owned(item) - before[item])), Is.EqualTo(gifts.propIds.Zip(gifts.propCount)));
                words = gifts.Origins.Text;
                RewardsStand.TapAway(Run);
                continue;
            }
            // A daily gift not yet handed out will raise the purse by itself. Its items are added
            // to the caller's snapshot beforehand, so they do not count as late gifts, in later
            // calls either.
            if (top is DailyRewardPanel { HaveGiven: false } today)
                foreach (var item in today.BonusItems)
                    before[item.itemId] += item.param;
            Run.Key(Key.Escape);
        }
        return words;
    }

    [Test]
    public void EveryFeatureWithATimeStandsInTheTable()
    {
        // They sell something, or pay at once.
        string[] nothingWaits =
        [
            HubEntries.YachtDecoShop, HubEntries.WinDouble, HubEntries.FlipCard, HubEntries.WatchAds,
            HubEntries.FortuneWheel, HubEntries.GuildGifts, HubEntries.FirstCharge, HubEntries.DoubleDiamonds, HubEntries.CityExchange,
            HubEntries.MysteryShop, HubEntries.RemoveAds, HubEntries.MixGift, HubEntries.PiggyBank,
        ];
        // Compares in both directions. Each late gift the game knows needs a row in features, and
        // each hub entry with a time left needs an Owes, a place among the contests or a place in
        // the list above. A failure prints the names that are missing.
        var rows = features.Values.Select(static row => row.Owes).ToHashSet();
        Assert.That(LateGifts.All.Except(rows).Select(static owed => owed.From), Is.Empty);
        Assert.That(HubEntries.Everything.Where(entry => entry.SecondsLeft is not null && entry.Owes is null && !nothingWaits.Contains(entry.Button) && !contests.Values.Any(contest => contest.Button == entry.Button)).Select(static entry => entry.Button), Is.Empty);
    }
}
