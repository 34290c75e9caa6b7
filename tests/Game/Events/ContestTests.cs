/*
 * Plays the ranked contests in a headless game, from the notice on the map to the paid prize. Come
 * starts the clock inside a contest's next run, SignUpOnNotice joins it, a bot wins a level for
 * points, and IsPaidOnce then passes the end and restarts the game several times to see that the
 * prize comes once. The other tests look at the hub button, at three contests joined together and
 * at the signs inside a level. Calendar rows, injected faults and the web service are shared
 * static state, so the order in which they are set matters.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Events;

/// <summary>Ranked events as a player lives them, with the shipped calendar.</summary>
public class ContestTests : ServiceTest
{
    /// <summary>
    /// Looked up at each use, because ComeBack restarts the game in the middle of a test and the
    /// events are then made anew.
    /// </summary>
    static GoldenHatActivity Hat => GoldenHatActivity.Instance;
    static RainbowRushActivity Rush => RainbowRushActivity.Instance;

    static CalendarRun Next(string row) => Calendar.Row(row)!.Next(Clock.DeviceUtc);

    /// <summary>On the map, some hours after a run has begun.</summary>
    CalendarRun Come(string row, int reached, int city = 1)
    {
        // Needed before the start, because Next reads the row to find the time at which the game
        // shall begin. It is called again after the start, so that the map is entered with the
        // shipped rows whatever the start has set.
        Calendar.UseShipped();
        var run = Next(row);
        Run = Headless.Start(utc: run.Start.AddHours(4));
        Calendar.UseShipped();
        PlayerStand.EnterMap(Run, "en", reached, city);
        return run;
    }

    void TapWhenThere(string place)
    {
        Run.Until(() => World.Find(place) is { ShownInTree: true } && UiInput.Enabled, 20, place);
        // The place is worked out after this pause, so a button that was still sliding in is
        // tapped where it has come to rest.
        Run.Seconds(0.6);
        Run.Tap(Headless.PlaceOf(place));
    }

    /// <summary>Signs up on the notice, where the player is asked for his name first.</summary>
    void SignUpOnNotice(string board)
    {
        TapWhenThere("Normal/ContinueBtn");
        Run.Until(() => IsOpen("ModifyNameDialog") && UiInput.Enabled, 20, "the name dialog");
        Run.Seconds(1);
        Run.Type("Mia");
        Run.Tap("ModifyNameDialog/BG/EnterBtn");
        Run.Until(() => !IsOpen("ModifyNameDialog"), 20, "the name");
        // The first press only led to the name dialog; the sign-up itself needs this second one.
        TapWhenThere("Normal/ContinueBtn");
        Await(() => IsOpen(board), "the board");
        Run.Seconds(3);
    }

    /// <summary>Offers, the season and the event map that come first are closed.</summary>
    void Await(Func<bool> test, string what)
    {
        for (var seconds = 0; !test(); seconds++)
        {
            Assert.That(seconds, Is.LessThan(30), $"{what}; open are {string.Join(' ', UIManager.WinDic.Where(panel => panel.Value.IsOpened).Select(panel => panel.Key))}");
            // ToArray takes the list before any panel is told to go back, so closing one cannot
            // disturb the enumeration.
            foreach (var offer in UIManager.WinDic.Values.Where(panel => panel.IsOpened && (panel.Name == "NoticeGiftDialog" || panel.Name.StartsWith("BattlePass") || panel.Name.StartsWith("ActivityMap_"))).ToArray())
                offer.OnBackKey();
            Run.Seconds(1);
        }
    }

    /// <summary>After a kill, on a day whose gift has been taken.</summary>
    void ComeBack(TimeSpan later)
    {
        // The stamp lies as far ahead as the absence will last, so the daily gift counts as taken
        // on the return. It must be saved before the kill, or the restarted game would not know of
        // it.
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime() + later);
        PlayerRuntimeData.Save();
        Run.Seconds(1);
        KillAndComeBack(later);
    }

    [Test]
    public void TheGoldenHatIsLivedFromNoticeToReward()
    {
        var run = Come("GoldenHat", reached: 25);
        SignUpOnNotice("ScoreRankDialog");
        Assert.That((Hat.EActivityStatus, World.First<RankBoard>()!.Rows.Count), Is.EqualTo((EventActivityStatus.IsAcitve, 30)));
        Run.Tap("ScoreRankDialog/BG/BackRight/CloseBtn");
        Run.Seconds(2);

        Assert.That(new Traveller(Run, null, [], 1).GoToKitchen());
        new LevelBot(Run, 1, 1).Play(300);
        Run.Until(() => IsOpen("GoldenHatGetScoreAnimPanel"), 20, "the points");
        TapWhenThere("GoldenHatGetScoreAnimPanel/ContinueTxt");
        Run.Until(() => IsOpen("GameWinPanel"), 20, "the win panel");
        // One won level is one first win and brings 100 points, which must be booked by the time
        // the win panel shows.
        Assert.That((Hat.GetSelfScore(), Hat.GetActivityFirstWinCount()), Is.EqualTo((100, 1)));

        IsPaidOnce(Hat, run);
        Assert.That(Hat.RankedGroup, Is.Empty);
    }

    [Test]
    public void RainbowRushIsLivedFromNoticeToReward()
    {
        var run = Come("RainbowRush", reached: 31);
        SignUpOnNotice("RainbowRushDialog");
        Assert.That((Rush.EActivityStatus, World.First<RankBoard>()!.Rows.Count), Is.EqualTo((EventActivityStatus.IsAcitve, 30)));
        Run.Tap("RainbowRushDialog/BG/CloseButton");
        Run.Seconds(2);

        Assert.That(new Traveller(Run, null, [], 1).GoToKitchen());
        // Held from before the win, so that the points the level itself collected can be compared
        // with the contest's score afterwards. Positive keeps 0 against 0 from passing.
        var level = GameLogicManager.InScene!;
        new LevelBot(Run, 1, 1).Play(300);
        Run.Until(() => IsOpen("GameWinPanel"), 20, "the win panel");
        Assert.That(Rush.GetSelfScore(), Is.EqualTo(level.rainbowRushScore).And.Positive);
        IsPaidOnce(Rush, run);
    }

    [Test]
    public void TheButtonOfRainbowRushFollowsTheEventWhileThePlayerStaysOnTheMap()
    {
        var run = Come("RainbowRush", reached: 31);
        SignUpOnNotice("RainbowRushDialog");
        Run.Tap("RainbowRushDialog/BG/CloseButton");
        Run.Seconds(2);
        // The same button object is asked throughout, so the test fails if the hub does not bring
        // it up to date in place. A minute after the end it shows the settlement; an hour later
        // the result is ready and the other text takes over.
        var button = ActivityPanelNew.OnMap!.ButtonOf(HubEntries.RainbowRush);
        Assert.That(button.Child("Rank/RankText")!.Get<Label>()!.Text, Is.EqualTo($"{Rush.SelfRank}").And.Not.EqualTo("0"));
        Later(run.End.AddMinutes(1) - Clock.DeviceUtc);
        Assert.That((Rush.EActivityStatus, button.Child("Settlement")!.Shown), Is.EqualTo((EventActivityStatus.IsPending, true)));
        Later(TimeSpan.FromHours(1));
        Run.Until(() => Rush.EActivityStatus == EventActivityStatus.IsCanGetReward, 10, "the result");
        Assert.That((button.Child("Settlement")!.Shown, button.Child("RemainTxt2")!.Shown), Is.EqualTo((false, true)));

        void Later(TimeSpan time)
        {
            // Travel only moves the time; the hub is refreshed by hand, because the player does
            // not enter the map again.
            Run.Travel(time);
            ActivityPanelNew.OnMap!.RefreshInfo();
        }
    }

    [Test]
    public void ThreeSignUpsAtOnceBringThreeHeartsAndOneBoard()
    {
        // The shipped rows must be in force first, since Sends is copied from them. The new rows
        // last 4 days and come every 4 days, so all three contests run at the same time and the
        // first row's start serves for them all.
        Calendar.UseShipped();
        // By the calendar they never meet.
        List<CalendarRow> rows = [.. new[] { "GoldenHat", "Tournament", "RainbowRush" }.Select(static name => new CalendarRow { Name = name, Every = 4, Days = 4, Sends = Calendar.Row(name)!.Sends })];
        Run = Headless.Start(utc: rows[0].Next(Clock.DeviceUtc).Start.AddHours(4));
        Calendar.Rows = rows;
        PlayerStand.EnterMap(Run, "en", reached: 20, city: 4);
        // With a name already chosen, the single OK can sign up for all three without the name
        // dialog in between.
        PlayerRuntimeData.PlayerLocalName("Mia", false);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        Run.Until(() => IsOpen("ActivityNotificationPanel"), 20, "the notices");
        Assert.That(World.First<ActivityNotificationPanel>()!.NoticeList, Has.Count.EqualTo(3));
        // The first endless heart brings a lesson; the board comes after it.
        BeginnerGuideManager.GivesLessons = true;
        TapWhenThere("ActivityNotificationPanel/BG/OKBtn");
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 10, "the lesson on hearts");
        Pupil.GoTo(Run, steps: 2);
        Run.Until(() => IsOpen("RainbowRushDialog"), 10, "the board");
        BeginnerGuideManager.GivesLessons = false;
        Assert.That((Rush.EActivityStatus, Hat.EActivityStatus, TournamentActivity.Instance.EActivityStatus),
            Is.EqualTo((EventActivityStatus.IsAcitve, EventActivityStatus.IsAcitve, EventActivityStatus.IsAcitve)));
        // Three grants of 15 minutes add up to 2700 seconds; the minute of tolerance covers what
        // runs off during the lesson.
        Assert.That(Global.SuperHeartTime, Is.EqualTo(3 * 15 * 60).Within(60), "seconds of endless hearts");
        ActivityNotificationManager.Instance.CheckNeedShowNoticePanel();
        Assert.That(ActivityNotificationManager.Instance.ActivityNoticeDic, Is.Empty, "told once");

        // Each answer refreshes the hub, where the results of all of them are due.
        var (find, asked) = (Web.FindService!, 0);
        // Counts the addresses with UserData in them and passes each request on unchanged, so the
        // game still gets its answers.
        Web.FindService = address =>
        {
            asked += address.Contains("UserData") ? 1 : 0;
            return find(address);
        };
        try
        {
            Run.Seconds(2);
            Run.Tap("RainbowRushDialog/BG/CloseButton");
            Run.Seconds(1);
            // The game began 4 hours into a run of 4 days, so 4.2 days more lead past the end of
            // all three.
            Run.Travel(TimeSpan.FromDays(4.2));
            Run.Until(() => asked > 0, 10, "the question for results");
            Run.Frames(12);
        }
        finally
        {
            // The service is static and would go on counting in later tests if an assert or a wait
            // failed above.
            Web.FindService = find;
        }
        // If each answer set off new questions, the count would go on growing during the 12
        // frames; the upper bound catches that.
        Assert.That(asked, Is.InRange(2, 6), "requests for results");
    }

    /// <summary>The best of the group gets the first prize, however often the server misses that it was claimed.</summary>
    void IsPaidOnce<T>(EventActivityBaseManager<T> contest, CalendarRun run) where T : class, new()
    {
        Calendar.Rows = [run.Row];   // the next contest may begin when this one ends
        // Nobody else plays so well.
        contest.TempSelfScore = 100_000;
        contest.UpdateUserEventScore();
        Run.Seconds(1);
        // The claim is answered with errors at first, so the 60 diamonds must neither wait for the
        // server's word nor be paid again when the claim is repeated.
        Faults.Set("GrantEventUserRewards", NetFault.Error, times: 4);
        ComeBack(run.End.AddHours(1) - Clock.DeviceUtc);
        Await(() => World.First<EventGetRewardPanel>() is not null, "the result");
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Seconds(2);
        Run.Tap(Screen.Size / 2);
        Run.Seconds(1);
        // The parameter still points to the event from before the restart, so the status is read
        // through Now. The diamonds were counted with the result already open, so the 60 come from
        // the tap.
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Now().EActivityStatus), Is.EqualTo((60, EventActivityStatus.IsJustShow)));
        Assert.That(World.First<RankBoard>()!.Own!.Box.Get<Image>()!.Sprite!.Name, Does.EndWith("box-1-open"));
        // Two more returns, two hours apart, must bring neither the panel nor diamonds beyond the
        // first 60.
        for (var again = 0; again < 2; again++)
        {
            ComeBack(TimeSpan.FromHours(2));
            Run.Seconds(8);
            Assert.That((World.First<EventGetRewardPanel>(), PlayerRuntimeData.PlayerDiamons() - diamonds), Is.EqualTo(((EventGetRewardPanel?)null, 60)));
        }
        ComeBack(TimeSpan.FromDays(2));
        Run.Seconds(3);
        Assert.That(Now().EActivityStatus, Is.EqualTo(EventActivityStatus.None));

        // Each start makes the events anew.
        static EventActivityBaseManager<T> Now() => (EventActivityBaseManager<T>)(object)EventActivityBaseManager<T>.Instance;
    }

    /// <summary>
    /// The two signs follow different rules: the hat's shows in the normal and the event map level
    /// but not in the challenge or stock exchange level, while the wheel counts the three levels of
    /// world 1 and not the one of world 73.
    /// </summary>
    [TestCase(LevelType.LT_Normal, 1, true, true)]
    [TestCase(LevelType.LT_Challenge, 1, false, true)]
    [TestCase(LevelType.LT_StockExchanege, 1, false, true)]
    [TestCase(LevelType.LT_ActivityMap, 73, true, false)]
    public void TheSignsOfHatAndWheelStandOnlyInLevelsThatCount(LevelType kind, int world, bool hat, bool wheel)
    {
        PlayerStand.Start(Run, reached: 25);
        Dev.Level.Enter(Run, 10010041);
        JackpotLuckyWheelManager.CurrentEndtimeTicks = DateText.Seconds(Global.GetServerTimeUtc().AddDays(1));
        Hat.EActivityStatus = EventActivityStatus.IsAcitve;
        EventMapStand.Begin(2);
        (PlayerRuntimeData.PlayerSelectedWorld, GameModeBase.LevelInfo!.levelType) = (world, (int)kind);
        var level = GameLogicManager.InScene!;
        // Called by hand, because the level was entered before its kind, the world and the events
        // were set.
        level.InitAdditionalActivity();
        Run.Seconds(1);
        Assert.That(IsOpen("GoldenHatLevelBeginRemindPanel"), Is.EqualTo(hat));

        var wins = JackpotLuckyWheelManager.GetHavenSequenWinTimes();
        level.CheckActivityScore(true);
        UIManager.OpenPanel("GameWinPanel");
        Run.Seconds(5);
        Assert.That((JackpotLuckyWheelManager.GetHavenSequenWinTimes() - wins, World.First<LuckyWheelHintIconCtrl>() is not null), Is.EqualTo((wheel ? 1 : 0, wheel)));
    }
}
