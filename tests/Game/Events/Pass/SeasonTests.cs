/*
 * Plays the season pass and the mini pass through the map's own buttons and panels, from the
 * notice to the last box. Most tests call Begin, which enters the map and waits for the pass, then
 * win points with ReachStage or SeasonStand.Win, open the screen, tap, and check what the player
 * has. BuyTicket stops at the receipt, so a test can either read it or kill the game over it. The
 * clock is moved to cross the start or the end of a season, and restarts show what was saved. The
 * waits matter, since a tap needs its panel to be there.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Pass;

/// <summary>The season pass in the real game.</summary>
public class SeasonTests : MapTest
{
    /// <summary>
    /// These numbers choose the season to begin. 104 is also written into the panel name
    /// BattlePassWinDoublePanel_104 in the tests on double points, so both must change together.
    /// </summary>
    const int MiniPass = 102, Season = 104;
    const string Rewards = "RewardsPanel";

    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static int Diamonds => PlayerRuntimeData.PlayerDiamons();
    /// <summary>
    /// Looked up anew on each use, and only valid while the dialog exists: before Open there may be
    /// nothing to find.
    /// </summary>
    static PassScreen Screen => UIManager.GetExistencePanelByName<PassScreen>(Pass.GetBattlePassDialogName())!;
    static int LastStage => Pass.GetSeasonRewardInfoMaxLevel();

    void Begin(int season)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        SeasonStand.Begin(season);
        // Both conditions are needed: an initialised pass may still be showing another season than
        // the one just begun.
        Run.Until(() => Pass.isInited && PlayerRuntimeData.GetBattlePassDataEventType() == season, 5, "the season");
        Run.Seconds(0.5);
    }

    void Open()
    {
        UIManager.OpenPanel(Pass.GetBattlePassDialogName());
        Run.Seconds(1);
    }

    void Press(string button, double wait = 1)
    {
        Run.Tap(button);
        Run.Seconds(wait);
    }

    void CloseRewards()
    {
        // Gifts can come as several panels in a row, so it taps until neither kind is open. Eight
        // taps are the limit, which keeps a stuck panel from looping forever; it is not reported
        // here, and a later step will fail instead.
        for (var taps = 0; taps < 8 && (IsOpen(Rewards) || IsOpen("SpecialRewardsPanel")); taps++)
        {
            // The pause comes before the tap, giving each panel time to accept it.
            Run.Seconds(1.6);
            Run.Tap(1365, 1400);
        }
        Run.Seconds(1);
    }

    void BuyTicket(string tag)
    {
        Press(tag);
        // Waits only 0.2 seconds, since the store is answered next. The receipt stays for the
        // caller to deal with.
        Press("Offer/BuyBtn", 0.2);
        StoreStand.Answer(Run);
    }

    static int ReachStage(int stage)
    {
        // A stage's score counts from the start of the season, so only the difference is won: with
        // 5 points and a stage at 20, that is 15. The stage must lie ahead, or the difference is
        // zero or negative.
        var missing = Pass.GetSeasonRewardInfoByID(stage)!.score - Pass.GetSumScore();
        SeasonStand.Win(missing);
        return missing;
    }

    [Test]
    public void TheHeartsThatTicketsMakeRoomForAreOnTheirWay()
    {
        Begin(Season);
        PlayerRuntimeData.PlayerEnergy(5, force: true);
        // Two days would be ample to refill hearts if they were counted from here. The test
        // expects them not to be.
        PlayerRuntimeData.SaveDataRef!.LastExitTime = DateText.Write(Global.GetLocalTime().AddDays(-2));   // when the last one came
        PlayerRuntimeData.BuyBattlePassGoldenTicks();
        PlayerRuntimeData.BuyBattlePassSilverTicks();
        Run.Seconds(3);
        PlayerRuntimeData.InitLiveTime();   // as after a pause
        // Still five hearts, but renewal has begun: the tickets raised the limit, and the new room
        // fills from now on.
        Assert.That((PlayerRuntimeData.PlayerEnergy(), PlayerRuntimeData.IsStartRenewEnergy), Is.EqualTo((5, true)));
        // The countdown is nearly whole, as only some three seconds have been run since the
        // tickets; an older starting point would leave another number.
        Assert.That(Global.CurrPowerRevTime, Is.InRange(1790, 1800));
    }

    [TestCase(Season)]
    [TestCase(MiniPass)]
    public void EveryBoosterThatItGivesHasAButtonInTheLevels(int season)
    {
        Begin(season);
        var boosters = CDManager.Data<BoosterInfoTable>();
        // Collects the items of every stage from 0 to the last, on all four tracks. A track
        // without a reward at some stage adds nothing.
        var given = Enumerable.Range(0, LastStage + 1).Select(id => Pass.GetSeasonRewardInfoByID(id)!)
            .SelectMany(stage => new[] { stage.freeReward, stage.goldenPremiumReward, stage.silverPremiumReward, stage.ticketReward })
            .SelectMany(reward => reward?.rewards ?? []).Select(item => item.id).ToList();
        // Makes sure that rewards were found at all, as the next check would also pass on an empty
        // list.
        Assert.That(given, Has.Member((int)EProp.EP_PropSnack));
        Assert.That(given.Where(prop => boosters.GetType(prop) == (int)EItemType.IT_UsableGameScene && boosters.GetDisType(prop) == 0), Is.Empty);
    }

    [TestCase(Season)]
    [TestCase(MiniPass)]
    public void TheLessonEndsWithTheFirstGiftHoweverFarThePlayerIs(int season)
    {
        Begin(season);
        // Stage 9 is far from the first gift, so the lesson has to find its way back to stage 0.
        ReachStage(9);
        // Switched on only now, after the map has been entered and the points won, so that the
        // lesson awaited is the one of the pass.
        BeginnerGuideManager.GivesLessons = true;
        UIManager.OpenPanel(Pass.GetBattlePassDialogName());
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 10, "the lesson");
        Pupil.GoTo(Run, steps: 4);
        Assert.That(Pass.IsTaken(0, PassTrack.Free), Is.True);
        Assert.That(PlayerRuntimeData.IsOptionalBegginerGuideFinished(4380), "no hint to a button that was found");
    }

    [Test]
    public void TheLessonOnTheTicketLeadsToItHoweverMuchWasWonSince()
    {
        Begin(MiniPass);
        // Saves guide 4386 at step 1 as unfinished, so that opening the pass takes up the lesson
        // on the ticket rather than the tour.
        PlayerRuntimeData.SaveOptionalBeginnerGuide(4386, 1, false);   // the tour was the last visit's
        ReachStage(4);
        BeginnerGuideManager.GivesLessons = true;
        UIManager.OpenPanel(Pass.GetBattlePassDialogName());
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 10, "the lesson");
        Run.Seconds(2);
        Pupil.GoTo(Run, steps: 2);
        Run.Seconds(1);
        Assert.That(IsOpen(Pass.GetPurchaseDialogName()), Is.True);
    }

    [Test]
    public void OnAStreetDoublePointsLeadToItsNextLevel()
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(5);
        StreetStand.Enter(Run);
        // Entering the street leaves the level panel open. It is closed here, so that finding it
        // open at the end proves that the button led to it.
        Press("LevelSelectPanel/BG/LevelSelectInfo/LevelSelectExitBtn");
        SeasonStand.Begin(Season);
        Run.Until(() => Pass.isInited, 5, "the season");
        Run.Seconds(0.5);
        Assert.That(World.Find("FestivalActivityPanelNew/LeftPanel/Viewport/Content/BattlePassBtn"), Is.Not.Null, "the way to the season");
        PlayerRuntimeData.CheckActiveWinDouble();
        // The panel is refreshed by hand so that it takes up the double points before their button
        // is pressed.
        World.First<FestivalActivityPanelNew>()!.RefreshInfo();
        Run.Seconds(0.5);
        Press("FestivalActivityPanelNew/LeftPanel/Viewport/Content/BattlePassWinDoubleBtn");
        Press("BattlePassWinDoublePanel_104/BG/ContinueBtn", 2);
        Assert.That(IsOpen("LevelSelectPanel"), Is.True);
    }

    [TestCase(true, 12, 12)]
    [TestCase(true, 3, 25)]
    [TestCase(false, 12, 25)]
    public void InACityDoublePointsLeadToTheLostLevelOrTheNext(bool hasLost, int selected, int opened)
    {
        Begin(Season);
        PlayerRuntimeData.CheckActiveWinDouble();
        // Only level 12 is given this status. Selected after a loss, it opens again; level 3 after
        // a loss, or level 12 without one, leads to 25, the level reached on entering the map.
        PlayerRuntimeData.PlayerLevelInfo(12, (int)Tobrellan.Game.CommonDefine.Common.ELevelStatus.LS_Passed1, IsForce: true);
        PlayerRuntimeData.PlayerSelectedLevel = selected;
        UIManager.OpenPanel(Pass.GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", hasLost));
        Run.Seconds(1.5);
        Press("BattlePassWinDoublePanel_104/BG/ContinueBtn", 3);
        Assert.That((IsOpen("LevelSelectPanel"), PlayerRuntimeData.PlayerSelectedLevel), Is.EqualTo((true, opened)));
    }

    [Test]
    public void ASeasonIsLivedThroughFromItsNoticeToItsEnd()
    {
        Calendar.UseShipped();
        // Only these two rows are kept, so no other event of the calendar can put its panels in
        // the way.
        Calendar.Rows = [Calendar.Row("Season")!, Calendar.Row("MiniPass")!];
        var run = Calendar.Row("Season")!.Next(Clock.DeviceUtc);
        // Six hours before the start is early enough for the notice but too early for the button.
        // The eight hours travelled later end two hours into the season.
        Run.Travel(run.Start.AddHours(-6) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 25);
        Run.Until(() => IsOpen("BattlePassNoticeDialog"), 10, "the notice");
        Run.Seconds(1);
        Press("BattlePassNoticeDialog/BG/ContinueBtn");
        Assert.That(ActivityPanelNew.OnMap!.ButtonOf(HubEntries.BattlePass).Shown, Is.False, "not begun yet");

        Run.Travel(TimeSpan.FromHours(8));
        EnterMap();
        Run.Until(() => IsOpen(Pass.GetBattlePassDialogName()), 10, "the pass with its first gift");
        Run.Seconds(2);
        Press("Stage0/Free");
        Assert.That(Pass.IsTaken(0, PassTrack.Free), Is.True);
        CloseRewards();
        Press("Above/CloseBtn");

        var before = Diamonds;
        ReachStage(5);
        // The long wait lets the screen finish opening the stages up to 5 before the ticket is
        // tapped.
        Press(HubEntries.BattlePass, 14);
        BuyTicket("RewardTagGolden");
        StoreStand.ReadReceipt(Run);
        CloseRewards();
        Run.Until(() => IsOpen("SpecialRewardsPanel"), 30, "the first golden gift");
        CloseRewards();
        // The ticket alone brings 40 diamonds and raises the limit to 8 hearts, as the test with
        // the restart also expects. The other 60 have come by the time the golden gift is closed.
        Assert.That((Diamonds - before, MostHearts), Is.EqualTo((40 + 60, 8)));

        Run.Travel(run.End - Clock.DeviceUtc + TimeSpan.FromHours(1));
        EnterMap();
        Run.Seconds(3);
        Assert.That((Pass.IsMiniPass(), MostHearts), Is.EqualTo((true, 5)), "the mini pass is announced, and the ticket has ended");
    }

    /// <summary>Seasons came every five weeks once, whatever the time of the year.</summary>
    [TestCase("2026-12-28", 104)]
    [TestCase("2027-03-15", 109, Description = "the same season, which ends later now")]
    [TestCase("2028-03-01", 109, Description = "another one runs now")]
    public void WhoIsInTheMiddleOfASeasonWhenTheCalendarChangesEndsIt(string day, int season)
    {
        // Must come before Calendar.Use, which puts the old rows in place of the shipped ones.
        var shipped = Shipped();
        Calendar.Use("""
            [{ "name": "Season", "every": 5, "day": "Tuesday", "days": 27, "turns": [110, 104, 105, 109, 107, 108, 106, 103, 111, 112],
               "sends": [{ "channel": "Key", "name": "SeasonEvent", "payload": { "eventId": "{turn}" } }] }]
            """);
        Run.Travel(DateTime.Parse(day + "T12:00Z").ToUniversalTime() - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 25);
        Run.Until(() => Pass.isInited, 10, "the season");
        ReachStage(5);
        Pass.BuyBattlePassGolden();
        // Everything that must survive the change of calendar: the season, its end, the points,
        // the ticket and the pet at stage 20. The pet is compared because it would differ if
        // another season's rewards were taken.
        var before = (Pass.localEventId, Pass.endTime, Pass.GetSumScore(), Pass.Owns(PassTrack.Golden), Pet());
        Assert.That(before.localEventId, Is.EqualTo(season));
        // Saved explicitly and given a moment, so that the kill below finds this state stored.
        PlayerRuntimeData.Save();
        Run.Seconds(0.1);

        Calendar.Rows = shipped;
        // Started twice, because the first start under the new calendar may itself save something
        // that only the second would read.
        for (var start = 0; start < 2; start++)
        {
            KillAndComeBack(TimeSpan.FromHours(1));
            Run.Seconds(5);
            Assert.That((Pass.localEventId, Pass.endTime, Pass.GetSumScore(), Pass.Owns(PassTrack.Golden), Pet()), Is.EqualTo(before));
        }

        // Eight days past the old end the player must be let go: another season number, and points
        // back at zero.
        KillAndComeBack(before.endTime.AddDays(8) - Clock.DeviceUtc);
        Run.Until(() => Pass.isInited && Pass.CheckIfNotTimeOut(), 10, "the next one");
        Assert.That((Pass.localEventId == season, Pass.GetSumScore()), Is.EqualTo((false, 0)));

        static int Pet() => Pass.GetSeasonRewardInfoByID(20)!.goldenPremiumReward!.rewards![0].id;
    }

    static List<CalendarRow> Shipped()
    {
        Calendar.UseShipped();
        // FindAll builds a new list, so the result can be kept while other rows are in use and put
        // back later.
        return Calendar.Rows.FindAll(static row => row.Lane == 2);
    }

    static int MostHearts => Tobrellan.Game.CommonDefine.Common.GetPlayerMaxEnergy();

    [Test]
    public void HardAndNewLevelsBringMore()
    {
        Begin(Season);
        var levels = CDManager.Data<LevelInfoTable>();
        var (easy, hard) = (levels.LevelInfo.First(level => level.diff == 0).id, levels.LevelInfo.First(level => level.diff == 1).id);
        // A hard level that is still new brings 4 points and an easy one 2. Once the hard one has
        // been begun it brings 3, so being new is worth one point there.
        Assert.That((Pass.GetBattlePassWinScore(hard, 0), Pass.GetBattlePassWinScore(easy, 0)), Is.EqualTo((4, 2)));
        Pass.CheckUpdateBattlePassFirstWinList(hard);   // begun, and lost
        Assert.That(Pass.GetBattlePassWinScore(hard, 0), Is.EqualTo(3));

        SeasonStand.Win(7);
        // The map's button shows points won since it was last looked at, and needs the refresh to
        // take up the 7.
        ActivityPanelNew.OnMap!.RefreshInfo();
        Run.Seconds(1.2);
        Assert.That(World.Find($"{HubEntries.BattlePass}/Toy/SpaNode")!.GetBelow<GetScoreAnimation>()!.scoreText.Text, Is.EqualTo("+7"));
    }

    [Test]
    public void AWonLevelBringsItsPoints()
    {
        Begin(Season);
        // The result of Enter is checked, so a level that cannot be entered fails here and not
        // later as missing points.
        Assert.That(Dev.Level.Enter(Run, 10010051), Is.True);
        Run.Seconds(2);
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverWin);
        Run.Until(() => IsOpen("GameWinPanel"), 20, "the win");
        Run.Seconds(1.6);
        Assert.That((Pass.GetSumScore(), Pass.localAddScore), Is.EqualTo((2, 2)));
    }

    [Test]
    public void SeveralStagesOpenInOneGo()
    {
        Begin(Season);
        ReachStage(2);
        // Marks the points of stage 2 as seen. The screen then has the way from 2 to 5 to show,
        // which is the case tested.
        Pass.UpdateLastSumScore();
        ReachStage(5);
        Open();
        Run.Seconds(12);
        // The list moves 331 for each stage, so stage 5 lies at four times that, -1324. Scrolling
        // must be free again after the animation, and the next stage is 6.
        Assert.That((Screen.Content.Offset.X, Screen.ScrollComp.Enabled, Screen.NextLevel.Text), Is.EqualTo((-331f * 4, true, "6")));
        Press("Above/CloseBtn");
        Assert.That(MapIsFree, Is.True);
    }

    [Test]
    public void ATicketIsThereWhenTheGameDiesOverItsReceipt()
    {
        Begin(Season);
        Open();
        var before = Diamonds;
        BuyTicket("RewardTagGolden");
        // The receipt has not been read, yet the ticket, its diamonds and the hearts must already
        // be saved.
        KillAndComeBack();
        Run.Seconds(1);
        Assert.That((Pass.Owns(PassTrack.Golden), Pass.Owns(PassTrack.Silver), MostHearts, Diamonds - before), Is.EqualTo((true, false, 8, 40)));
        // The silver ticket must add to the golden one and not replace it.
        Pass.BuyBattlePassSilver();
        Assert.That(Pass.Owns(PassTrack.Silver) && Pass.Owns(PassTrack.Golden), Is.True);
    }

    [Test]
    public void NoTicketIsSoldOnceTheSeasonHasEnded()
    {
        Begin(Season);
        Open();
        Press("RewardTagGolden");
        // The offer is already open when time passes the end by one second, so the refusal has to
        // come from the button and not from a hidden offer.
        Run.Travel(Pass.endTime - Global.GetServerTimeUtc() + TimeSpan.FromSeconds(1));
        Press("Offer/BuyBtn");
        Assert.That((World.First<StoreSheet>(), PurchaseManager.IsBuying), Is.EqualTo(((StoreSheet?)null, false)));
    }

    [Test]
    public void AMiniPassKeepsItsTicketAndPaysOnce()
    {
        Begin(MiniPass);
        ReachStage(3);
        Open();
        Run.Seconds(12);
        BuyTicket("GoldTicket");
        StoreStand.ReadReceipt(Run);
        CloseRewards();
        Run.Until(() => IsOpen("SpecialRewardsPanel"), 30, "the first gift");
        CloseRewards();
        // Stage 0 is missing here because its gift came by itself after the purchase.
        foreach (var stage in new[] { 1, 2, 3 })
        {
            Press($"Stage{stage}/Ticket");
            CloseRewards();
        }
        KillAndComeBack();
        Run.Seconds(1);
        var gold = PlayerRuntimeData.PlayerGolds();
        // Stages 0 to 3 are taken and stage 4 was not reached, which makes 4 of the 5 asked for.
        Assert.That((Pass.Owns(PassTrack.Plain), Enumerable.Range(0, 5).Count(stage => Pass.IsTaken(stage, PassTrack.Plain))), Is.EqualTo((true, 4)));
        Open();
        Press("Stage3/Ticket");
        // A second tap on a taken gift only shows the tip; gold was read after the restart and
        // must not move.
        Assert.That((IsOpen(Rewards), Screen.Tip.Object.Shown, PlayerRuntimeData.PlayerGolds()), Is.EqualTo((false, true, gold)));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void TheLastBoxGivesAllOnceAndThenOneThingEachTime(bool isClaimedAfterTheEnd)
    {
        Begin(Season);
        Pass.BuyBattlePassGolden();
        ReachStage(LastStage - 1);
        // These points go beyond the last ordinary stage into the box. With the 200 won later it
        // would hold more than 100, and it must stop there.
        SeasonStand.Win(30);
        Open();
        Run.Seconds(14);
        SeasonStand.Win(200);
        Assert.That(Pass.GetBattlePassFinalBoxScore(), Is.EqualTo(100), "full is full");
        Press("Above/CloseBtn");
        Open();
        Run.Seconds(2);
        var before = Diamonds;
        if (isClaimedAfterTheEnd)
            Run.Travel(Pass.endTime - Global.GetServerTimeUtc() + TimeSpan.FromSeconds(1));
        // Checked after only 0.1 seconds and with the rewards still open: the diamonds are paid on
        // the tap, not when the panel is closed. This must hold just after the season's end too.
        Press("Box/ClaimBtn", 0.1);
        Assert.That(Diamonds - before, Is.EqualTo(120));
        if (isClaimedAfterTheEnd)
            return;
        KillAndComeBack();
        Run.Seconds(1);
        // The claim survives a kill, the box starts again from zero, and from now on it offers the
        // free reward of the last stage.
        Assert.That((Pass.GetBattlePassFinalBoxScore(), Pass.IsTaken(LastStage, PassTrack.Golden)), Is.EqualTo((0, true)));
        Assert.That(Pass.GetFinalRewardList(), Is.SameAs(Pass.GetSeasonRewardInfoByID(LastStage)!.freeReward!.rewards));
    }

    [Test]
    public void APetIsMetOnTheYachtAndAPortraitIsOfferedAtOnce()
    {
        Begin(Season);
        Pass.BuyBattlePassGolden();
        ReachStage(20);
        // The points are marked as seen, so the screen has no stages left to animate before the
        // tap on stage 20.
        Pass.UpdateLastSumScore();
        Open();
        Run.Seconds(2);
        Press("Stage20/Golden");
        CloseRewards();
        // A pet takes the player away from the map at once, so the test must enter the map again,
        // where the pass opens by itself.
        Run.Until(() => Scenes.Active.Name.StartsWith("Home", StringComparison.Ordinal), 20, "the yacht");

        EnterMap();
        Run.Until(() => IsOpen(Pass.GetBattlePassDialogName()), 10, "the pass with its other gifts");
        Run.Seconds(2);
        // Scrolls to stage 5 by the same reckoning as above, four steps of 331, so that its gift
        // can be tapped.
        Screen.Content.Offset = new(-331 * 4, Screen.Content.Offset.Y);
        Run.Seconds(0.2);
        Press("Stage5/Golden");
        CloseRewards();
        Run.Until(() => IsOpen("NewAvatarNoticeDialog"), 10, "the new portrait");
    }

    [TestCase(39, true)]
    [TestCase(40, false)]
    public void WhoLosesWithFewDiamondsWinsDoubleForFourHours(int diamonds, bool helps)
    {
        Begin(Season);
        // Adds the difference, which is negative if the player has more, so that exactly 39 or 40
        // diamonds are left on either side of the limit.
        PropManager.AddProp(EProp.EP_PropDiamonds, diamonds - Diamonds, false);
        // The whole division picks items 100300 to 100399. Any of them left in the bag could keep
        // the offer from coming.
        PlayerRuntimeData.SaveDataRef!.PropInfos!.PropInfoNodes!.RemoveAll(prop => prop.ID / 100 == 1003);   // no help for a lost level
        Pass.CheckWinDouble();
        Assert.That(PlayerRuntimeData.CheckWinDoubleState(), Is.EqualTo(helps));
        if (!helps)
            return;
        // The double points last four hours, so 4.1 is just past their end. The check is made
        // again because it must not renew them yet; after seven more days it may.
        Run.Travel(TimeSpan.FromHours(4.1));
        Pass.CheckWinDouble();
        Assert.That(PlayerRuntimeData.CheckWinDoubleState(), Is.False, "not again so soon");
        Run.Travel(TimeSpan.FromDays(7));
        Pass.CheckWinDouble();
        Assert.That(PlayerRuntimeData.CheckWinDoubleState(), Is.True);
    }
}
