/*
 * Takes a player through a guild tournament, its reward and the gift packs by moving the clock,
 * breaking requests and restarting the game. Begin picks a tournament run from the calendar,
 * stores it in cup, joins a guild twelve hours before its start and fetches the state; later
 * moments are reckoned from cup.Start and cup.End. After a jump in time a test usually calls
 * Fetch, since the manager learns the server's view only by asking. Play and WinAndComeBack build
 * on these steps. The gift pack tests that need no tournament enter the map directly and pay
 * through StoreStand.
 */
using System.Text;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Services;
using Phase = Tobrellan.Game.GuildTournamentSystem.ActivityStatus;

namespace Tobrellan.Tests.Game.Guild;

public class GuildTournamentTests : ServiceTest
{
    const string Reward = "GuildTournamentReward", Claims = ApiCalls.ClaimTeamTournamentUserRewards;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    /// <summary>
    /// Set by Begin, so Begin has to run before Play or any other use of the tournament's times.
    /// </summary>
    CalendarRun cup = null!;

    /// <summary>The player has joined a guild half a day before the tournament.</summary>
    void Begin(string? scoreType = null)
    {
        Calendar.UseShipped();
        PlayerStand.Start(Run, reached: 25);
        // Searching from a day ahead leaves room for the arrival twelve hours before the start.
        cup = Calendar.Row("GuildTournament")!.Next(Clock.DeviceUtc.AddDays(1));
        // Steps through the following runs until one scores in the wanted way; null takes the
        // first. The type must be one that the calendar really brings, as only a match ends the
        // loop.
        while (scoreType is not null && cup.Turn!.ToString() != scoreType)
            cup = cup.Row.Run(cup.Number + 1);
        GoTo(cup.Start.AddHours(-12));
        GuildTournamentStand.JoinGuild(Run);
        Fetch();
    }

    /// <summary>
    /// Takes an absolute moment and travels the difference: with the clock at 10:00, a target of
    /// 15:00 is a jump of five hours.
    /// </summary>
    void GoTo(DateTime utc) => Run.Travel(utc - Clock.DeviceUtc);

    /// <summary>
    /// Asks for the state and lets two seconds pass for the answer, so callers may read the manager
    /// straight afterwards.
    /// </summary>
    void Fetch()
    {
        Tournament.ServerLineDataAcquisition(false);
        Run.Seconds(2);
    }

    /// <summary>
    /// Fetches before scoring, so that the player takes part in the running tournament when the
    /// points come in; the last wait gives their upload time.
    /// </summary>
    void Play(int points)
    {
        GoTo(cup.Start.AddHours(5));
        Fetch();
        GuildTournamentStand.WinPoints(points);
        Run.Seconds(2);
    }

    /// <summary>
    /// Drops the panels queued to open by themselves, then waits for a free map. Tests that expect
    /// such a panel, like those using WinAndComeBack, must not come this way.
    /// </summary>
    void ComeToMap()
    {
        PlayerStand.HearTheNews();
        EnterMap();
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        Run.Until(() => MapIsFree, 20, "a quiet map");
    }

    static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    [TestCase(true)]
    [TestCase(false)]
    public void EachPhaseBeginsAtItsSecond(bool takesPart)
    {
        Begin();
        PhaseTurns(cup.Start, Phase.Herald, Phase.Active);
        // This fetch during the active phase is what makes the player a participant. Without it
        // the end leads to None instead of Clear, and no reward follows.
        if (takesPart)
            Fetch();
        PhaseTurns(cup.End, Phase.Active, takesPart ? Phase.Clear : Phase.None);
        if (!takesPart)
            return;
        // Rewards come 640 seconds after the end, not at the end itself.
        PhaseTurns(cup.End.AddSeconds(640), Phase.Clear, Phase.Reward);
        Fetch();
        // Claiming is what moves Reward on to Show; the clock alone does not do it here.
        Tournament.ServerPlayerRewardUpload(false, null);
        Run.Seconds(1);
        Assert.That(Tournament.ActivityStatus, Is.EqualTo(Phase.Show));
        // The end of Show is stored in Unix seconds, hence the count from the epoch.
        PhaseTurns(DateTime.UnixEpoch.AddSeconds(PlayerRuntimeData.GetGuildTournamentActivityShowTimestamp()), Phase.Show, Phase.None);
        GoTo(cup.Start.AddDays(21));
        Fetch();
        Assert.That((Tournament.ActivityStatus, PlayerRuntimeData.GetGuildTournamentActivityID()), Is.EqualTo((Phase.Active, cup.Number + 1)), "the next one is found without a new start");

        // Samples half a second before the moment and a tenth after it. For 12:00:00 that is
        // 11:59:59.5 and 12:00:00.1, so a phase that turns a second early or late fails.
        void PhaseTurns(DateTime at, Phase before, Phase after)
        {
            GoTo(at.AddSeconds(-0.5));
            var last = Tournament.ActivityStatus;
            GoTo(at.AddSeconds(0.1));
            Assert.That((last, Tournament.ActivityStatus), Is.EqualTo((before, after)));
        }
    }

    [Test]
    public void PointsThatDidNotArriveAreSentAgainAsTheWholeTotal()
    {
        Begin();
        // Set before Play, because Play itself causes the upload that has to fail.
        Faults.Set(ApiCalls.UpdateTeamTournamentUserScore, NetFault.Error, times: 1);
        Play(14);
        // Unsent points, own total, and the score in the guild's player list. After the failure 14
        // wait and the list still says 0; three more points make 17 everywhere and empty the
        // cache, so the 14 were not lost.
        Assert.That(Points(), Is.EqualTo((14, 14, 0)));
        GuildTournamentStand.WinPoints(3);
        Run.Seconds(2);
        Assert.That(Points(), Is.EqualTo((0, 17, 17)));

        (int, int, int) Points() => (PlayerRuntimeData.GetGuildTournamentPlayerCacheScore(), PlayerRuntimeData.GetGuildTournamentPlayerActivityScore(),
            Tournament.DataPlayer.PlayerAttributeList.Find(static player => player.UID == Me)!.TournamentScore);
    }

    [Test]
    public void DishesServedOfflineShowOnceAndTravelWithTheNextJump()
    {
        // Needs a run that scores dishes, since the count of dishes served is compared with the
        // points below.
        Begin("DISH");
        GoTo(cup.Start.AddHours(5));
        Fetch();
        ComeToMap();
        new Traveller(Run, null, []).GoToKitchen();
        // Offline before the level starts, so the points can only be stored.
        Platform.Reach = Reach.None;
        new LevelBot(Run, 1, 1).Play();
        Run.Seconds(5);
        var dishes = GameLogicManager.InScene!.offerDishNum;
        Assert.That((GameModeBase.GameWin, dishes > 3), Is.EqualTo((true, true)));
        Assert.That(Points(), Is.EqualTo((dishes, dishes)));

        // Evaluated from left to right, each call entering the map anew: the first visit shows the
        // gain once, the second not at all.
        Assert.That((TimesShown(), TimesShown()), Is.EqualTo((1, 0)), "on the map, and when he comes again");
        Platform.Reach = Reach.Local;
        using var traffic = new Traffic(ApiCalls.UpdateTeamTournamentUserScore);
        // Refuses only the first upload. The points must stay cached after it, and the next entry
        // to the map sends them again.
        Faults.Set(ApiCalls.UpdateTeamTournamentUserScore, NetFault.Error, times: 1);
        EnterMap();
        Run.Seconds(3);
        Assert.That((traffic.Sent.Count, Points()), Is.EqualTo((1, (dishes, dishes))), "refused");
        EnterMap();
        Run.Seconds(3);
        Assert.That((traffic.Sent.Count, Points()), Is.EqualTo((2, (0, dishes))));
        // The repeated request carries the total, so a retry cannot add the dishes twice.
        Assert.That(Encoding.UTF8.GetString(traffic.Sent[^1].Body!), Does.Contain($"\"newScore\":{dishes}"));

        static (int, int) Points() => (PlayerRuntimeData.GetGuildTournamentPlayerCacheScore(), PlayerRuntimeData.GetGuildTournamentPlayerActivityScore());

        // Watches the map for 600 frames, ten seconds at 60 a second, and counts appearances
        // rather than frames: a label visible from frame 20 to 80 counts once, and one that
        // vanishes and returns counts twice.
        int TimesShown()
        {
            EnterMap();
            var (times, isShown) = (0, false);
            for (var frame = 0; frame < 600; frame++)
            {
                Run.Frames(1);
                var labels = new List<Label>();
                ActivityPanelNew.OnMap?.Object.AllBelow(labels);
                var isThere = labels.Exists(label => label.Text == $"+{dishes}" && label.Object.ShownInTree);
                times += isThere && !isShown ? 1 : 0;
                isShown = isThere;
            }
            return times;
        }
    }

    [Test]
    public void TheOwnGuildClimbsOnceToItsNewPlace()
    {
        Begin();
        GoTo(cup.Start.AddHours(30));
        Fetch();
        ComeToMap();
        // Places count from 1 here, while Visit and PanelLastRank count from 0, so place 5 is
        // index 4. This first visit only records where the guild was last seen.
        Reach(5);
        Visit(lastPlace: 4);
        Assert.That(Tournament.DataGuild.PanelLastRank, Is.EqualTo(4));

        Reach(2);
        var (seconds, way) = Visit(lastPlace: 4);
        // The climb may differ from 0.6 seconds by less than 0.05, which is 34 to 38 frames; the
        // rank must match exactly.
        Assert.That((seconds, Tournament.DataGuild.PanelLastRank), Is.EqualTo((0.6, 1)).Using<(double, int)>(static (a, b) => Math.Abs(a.Item1 - b.Item1) < 0.05 && a.Item2 == b.Item2));
        Assert.That(way, Is.GreaterThan(0), "the list goes along");
        Assert.That(Visit(lastPlace: 1), Is.EqualTo((0.0, 0f)), "at the next visit nothing moves");

        // Gives the own guild one point more than the rival now holding that place among the
        // others. With rivals at 90, 70 and 50 and 40 of its own, place 2 needs 70 + 1 - 40 = 31
        // points; the resulting 71 lies between 90 and 70.
        void Reach(int place)
        {
            var guilds = Tournament.DataGuild.GuildList;
            var own = guilds.Find(static guild => guild.GID == PlayerRuntimeData.GetGuildID())!;
            var rivals = guilds.Where(guild => guild != own).Select(static guild => guild.TournamentScore).OrderDescending().ToList();
            GuildTournamentStand.WinPoints(rivals[place - 1] + 1 - own.TournamentScore);
            Run.Seconds(2);
        }

        // Seconds that the own row climbs, and how far the list scrolls meanwhile
        (double Seconds, float Way) Visit(int lastPlace)
        {
            GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament);
            // The own row exists only once the board has been filled, so everything below waits
            // for it.
            Run.Until(static () => World.First<GuildTournamentPage>()?.activeList.Own is not null, 10, "the board");
            var list = World.First<GuildTournamentPage>()!.activeList;
            var row = list.Own!.Get<GuildTournamentPageGuild>()!.moveWindowTra;
            Run.Frames(2);
            // Before it climbs, the row must stand on the slot of the place last seen, not on its
            // new one.
            Assert.That(row.Position.Y, Is.EqualTo(list.Rows[lastPlace].Position.Y).Within(0.01), "where the player last saw it");
            var (frames, from, before) = (0, list.Scroll.Position.Y, row.LocalPosition.Y);
            // Counts the frames in which the row moved against its parent. The local position is
            // used so that the scrolling of the list does not count as climbing.
            for (var frame = 0; frame < 480; frame++)
            {
                Run.Frames(1);
                frames += row.LocalPosition.Y == before ? 0 : 1;
                before = row.LocalPosition.Y;
            }
            var way = list.Scroll.Position.Y - from;
            // Closed again so that the next visit opens the panel anew and starts from the stored
            // rank.
            UIManager.ClosePanel("GuildMainPanel");
            Run.Seconds(2);
            return (frames / 60.0, way);
        }
    }

    /// <summary>The tournament is over, and the map opens the reward.</summary>
    void WinAndComeBack()
    {
        // So many points secure the first place, whose prize the callers look up. An hour after
        // the end is well past the 640 seconds that Clear lasts. The queue of waiting panels stays
        // untouched, because the reward must open by itself.
        Begin();
        Play(100_000);
        GoTo(cup.End.AddHours(1));
        PlayerStand.HearTheNews();
        EnterMap();
        Run.Until(() => World.Find(Reward) is not null, 20, "the reward, by itself");
    }

    [Test]
    public void AChestOpensOnlyWhenTheServerAgreesAndPaysOnce()
    {
        WinAndComeBack();
        var before = Diamonds;
        // One refusal: the first tap has to leave the diamonds and the Reward phase as they were,
        // so that the second can still claim.
        Faults.Set(Claims, NetFault.Error, times: 1);
        Run.Seconds(2);
        Run.Tap(Reward + "/Window");
        Run.Until(() => UIManager.CheckPanelOpeningByName("NetOffLineDialog"), 5, "the bad news");
        Assert.That((Diamonds, Tournament.ActivityStatus), Is.EqualTo((before, Phase.Reward)));
        UIManager.ClosePanel("NetOffLineDialog");
        Run.Seconds(1);

        var prize = Tournament.DataGuild.RewardDict[1].Find(static reward => reward.ID == 100401).Count;
        Run.Tap(Reward + "/Window");
        Run.Until(() => Tournament.ActivityStatus == Phase.Show, 5, "the claim");
        // Read as soon as the phase turns, without waiting for any animation: the prize is booked
        // with the claim, and a game that dies during the show loses nothing.
        Assert.That(Diamonds, Is.EqualTo(before + prize), "before anything is shown");
        KillAndComeBack();
        Run.Seconds(5);
        // After the restart the prize is neither paid again nor offered again, and the gift offer
        // has almost a whole day left (86,400 seconds).
        Assert.That((Diamonds, World.Find(Reward), GuildGiftManager.Instance.SecondsLeft > 86_000), Is.EqualTo((before + prize, (SceneObject?)null, true)));
    }

    /// <summary>
    /// A slow answer still pays. With no answer or an unreadable one nothing is paid and the reward
    /// stays open to claim. When the answer is lost nothing is paid and nothing waits. In no case
    /// is there both a payment and a waiting reward.
    /// </summary>
    [TestCase(NetFault.Slow, true, false)]
    [TestCase(NetFault.Silent, false, true)]
    [TestCase(NetFault.Nonsense, false, true)]
    [TestCase(NetFault.AnswerLost, false, false)]
    public void AChestPaysOnceOrNotAtAllThoughTheGameDies(NetFault fault, bool isPaid, bool waits)
    {
        WinAndComeBack();
        Run.Seconds(2);
        var (before, prize) = (Diamonds, Tournament.DataGuild.RewardDict[1].Find(static reward => reward.ID == 100401).Count);
        Faults.Set(Claims, fault, times: 1);
        Run.Tap(Reward + "/Window");
        // The restart may come only when the claim has ended one way or the other, so this waits
        // for the dialog to go and the loading to stop.
        Run.Until(() => !IsOpen("BusynessDialog") && Tournament.DataPlayerReward.Status is not DataLoadingStatus.Loading, 60, "an end");
        KillAndComeBack();
        // The phase after a restart is judged from fresh server data.
        Fetch();
        Assert.That((Diamonds - before, Tournament.ActivityStatus == Phase.Reward), Is.EqualTo((isPaid ? prize : 0, waits)));
    }

    [Test]
    public void TheGiftPacksOpenFromTheResult()
    {
        WinAndComeBack();
        Run.Seconds(2);
        var result = World.First<GuildTournamentReward>()!;
        // Taps the result forward step by step and stops as soon as the league's button takes
        // taps; the limit of 20 keeps a stuck result from looping forever.
        for (var tap = 0; tap < 20 && !result.leagueButtonCan.TakesTaps; tap++)
        {
            Run.Tap(Reward + "/Window");
            Run.Seconds(1);
        }
        Tap(result.leagueGuildGiftBtn.Object);
        Run.Seconds(3);
        Tap(World.First<GuildGiftPanel>()!.purchaseBtn.Object);
        StoreStand.Answer(Run);
        // A counted purchase proves that the tap reached the gift panel and not something above
        // it.
        Assert.That(PlayerRuntimeData.GetGuildGiftActivityPurchaseAmount(), Is.EqualTo(1), "it lies over the guild's panel");
    }

    [Test]
    public void TheNextTournamentWaitsUntilTheRewardIsTaken()
    {
        Begin();
        Play(20);
        GoTo(cup.Start.AddDays(20.5));
        Fetch();
        // Though 20.5 days have passed, the manager keeps the old run with its open reward and
        // marks the new one as postponed.
        Assert.That((PlayerRuntimeData.GetGuildTournamentActivityID(), Tournament.ActivityStatus, Tournament.DataActivity.PostponeNewActivity), Is.EqualTo((cup.Number, Phase.Reward, true)));
        // Once the claim is made, the visit to the map and the guild panel below brings the next
        // run in, with the score back at 0.
        Tournament.ServerPlayerRewardUpload(false, null);
        Run.Seconds(1);
        ComeToMap();
        GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament);
        Run.Seconds(3);
        UIManager.ClosePanel("GuildMainPanel");
        Run.Seconds(2);
        Assert.That((PlayerRuntimeData.GetGuildTournamentActivityID(), PlayerRuntimeData.GetGuildTournamentPlayerActivityScore()), Is.EqualTo((cup.Number + 1, 0)));
    }

    [Test]
    public void ARewardThatNobodyTookComesAsOneLetter()
    {
        Begin();
        Play(100_000);
        GoTo(cup.Start.AddDays(42.5));
        Fetch();
        // A second start of the manager's data after the fetch, which must not bring a second
        // letter.
        Tournament.ManagerDataInit();
        Run.Seconds(2);
        var letters = Get<GetMailListResult>((done, failed) => ServerApi.GetMailList(new() { userId = Me }, done, failed)).mails!.FindAll(static mail => mail.Params?.Contains("guildtournament") == true);
        // Comparing with a list of one element checks number and content together: a single letter
        // holding the prize of the first place.
        Assert.That(letters.Select(static letter => letter.rewards!["100401"]), Is.EqualTo(new[] { GuildLists.Shipped.Tournament.Rewards[0]["100401"] }));
    }

    [Test]
    public void TheFirstVisitIsExplained()
    {
        Begin();
        Play(1);
        ComeToMap();
        GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament);
        Run.Seconds(3);
        PlayerRuntimeData.SaveOptionalBeginnerGuide(2477, 1, false);   // the map has led here
        // Lessons are switched on only now, with the page already open, so the Setup message is
        // needed to make the page look for them again.
        BeginnerGuideManager.GivesLessons = true;
        MessageManager.Instance.DispatchMessage(GuildTournamentPage.Messages, "Setup");
        var steps = new List<int>();
        for (var step = 0; step < 3; step++)
        {
            Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 10, $"lesson {step}");
            steps.Add(Pupil.AwaitStep(Run));
            Pupil.Answer(Run);
        }
        // The first lesson depends on what the tournament counts, so a run for victories expects
        // 2569, 2479, 2481.
        var aims = new Dictionary<ActivityAim, int> { [ActivityAim.Victory] = 2569, [ActivityAim.Plate] = 2570, [ActivityAim.Customer] = 2571 };
        Assert.That(steps, Is.EqualTo(new[] { aims[Tournament.ActivityAim], 2479, 2481 }));
        Run.Until(() => World.Find("GuildTournamentIntroduce/Content/Rank") is not null, 5, "the introduction");
        Assert.That(PlayerRuntimeData.GetGuildTournamentActivityTutorialStatus(), Is.EqualTo(2));
        Run.Seconds(1);
        Run.Tap("GuildTournamentIntroduce/BG");
        Run.Seconds(1.5);
        Run.Tap("GuildTournamentIntroduce/BG");
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 5, "the last word");
        // Being shown the board counts as having seen the place, though no climb was played.
        Assert.That(Tournament.DataGuild.PanelLastRank, Is.EqualTo(World.First<GuildTournamentPage>()!.activeList.SelfIndex), "the next visit climbs from here");
    }

    // Leagues by the row before which their plank stands
    [TestCase(3, 10, "0:4 3:3 7:2")]
    [TestCase(3, 2, "0:4 2:3 7:2")]
    [TestCase(3, 0, "0:3 7:2")]
    [TestCase(7, 10, "0:7 7:6")]
    [TestCase(1, 10, "0:2 3:1")]
    public void PlanksDivideTheResult(int league, int withPoints, string planks)
    {
        // With ten guilds, places 0 to 2 rise, 3 to 6 stay and 7 to 9 fall.
        var group = new GuildTournamentGuildsServer { CurrentLevelUpIndex = 3, CurrentLevelDownIndex = 7 };
        // Scores fall by one per place and stop at 0. With 2 points to start from they are 2, 1,
        // 0, 0 and so on, so only two guilds rise and the middle plank moves up to row 2; with 0
        // nobody rises.
        group.GuildList = [.. Enumerable.Range(0, 10).Select(place => new GuildTournamentGuildAttribute { TournamentScore = Math.Max(0, withPoints - place) })];
        // League 7 has no plank for rising and league 1 none for falling, so their texts have two
        // parts.
        Assert.That(string.Join(' ', GuildTournamentPage.Planks(group, league).Select(static plank => $"{plank.Place}:{plank.League}")), Is.EqualTo(planks));
    }

    [TestCase("GuildGiftButtonPanel/BG/Repurchase_Button", true)]
    [TestCase("GuildGiftButtonPanel/BG/Exit_Button", false)]
    public void WhoGotAGiftMayGiveOneBack(string button, bool isAsked)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        AnimationHelp.ShowRewardsPanelAnim([100401], [10], null, null);
        UIManager.OpenPanel("GuildGiftButtonPanel");
        Run.Seconds(3);
        Run.Tap(button);
        Run.Seconds(4);
        // The mode is null when no gift panel exists, so one comparison covers both the offer to
        // give back and the plain exit.
        Assert.That((World.Find("GuildGiftButtonPanel"), World.Find("RewardsPanel"), World.First<GuildGiftPanel>()?.mode), Is.EqualTo(((SceneObject?)null, (SceneObject?)null, isAsked ? GuildGiftMode.Repurchase : (GuildGiftMode?)null)));
    }

    [Test]
    public void ABoughtPackIsInTheBagAtOnceAndTheOthersHearOfIt()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        GuildTournamentStand.JoinGuild(Run);
        GuildGiftManager.Try();
        Run.Seconds(1);
        var before = Diamonds;
        // Each pack brings 600 diamonds, so the gain must be 600, 1200 and 1800. It is read before
        // the receipt is opened, since the goods may not depend on that.
        for (var bought = 1; bought <= 3; bought++)
        {
            Run.Tap(HubEntries.GuildGifts);
            Run.Seconds(2);
            Run.Tap("GuildGiftPanel/BG/Purchase/Purchase_Button");
            StoreStand.Answer(Run);
            Assert.That((Diamonds, PlayerRuntimeData.GetGuildGiftActivityPurchaseAmount()), Is.EqualTo((before + (600 * bought), bought)));
            UIManager.ClosePanel("GuildGiftPanel");
            StoreStand.ReadReceipt(Run);
            Run.Seconds(2);
        }
        // Three packs are the limit: the entry on the map disappears after the third.
        Assert.That(ActivityPanelNew.OnMap!.ButtonOf(HubEntries.GuildGifts).Shown, Is.False);
        var news = Get<GetMessagesResult>((done, failed) => ServerApi.GetMessages(new() { teamId = PlayerRuntimeData.GetGuildID(), userId = Me }, done, failed)).messages!;
        // One message for each purchase must have reached the guild's chat under the player's own
        // id.
        Assert.That(news.Count(static message => message.fromUserId == Me && message.content!.Contains("EVENT_GUILD_GIFT")), Is.EqualTo(3));
    }

    [Test]
    public void EscHurriesWhatAGiftPackBroughtToTheTopBar()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        GuildTournamentStand.JoinGuild(Run);
        GuildGiftManager.Try();
        Run.Seconds(1);
        Run.Tap(HubEntries.GuildGifts);
        Run.Seconds(2);
        Run.Tap("GuildGiftPanel/BG/Purchase/Purchase_Button");
        StoreStand.Answer(Run);
        StoreStand.ReadReceipt(Run);
        // Presses Escape until the panel is gone, at most eight times, so the test does not depend
        // on how many steps the show has.
        for (var press = 0; press < 8 && IsOpen("GuildGiftPanel"); press++)
        {
            Run.Key(Key.Escape);
            Run.Seconds(1.2);
        }
        Run.Seconds(3);
        // The top bar groups digits with commas, which are removed before comparing. It must have
        // caught up with the real amount although the show was cut short.
        Assert.That((IsOpen("GuildGiftPanel"), World.First<PlayerInfoPanel>()!.DiamonsTxt!.Text.Replace(",", "")), Is.EqualTo((false, $"{Diamonds}")));
    }
}
