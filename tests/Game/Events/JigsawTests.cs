/*
 * Checks the jigsaw event: tasks win twelve pieces, full columns and rows open boxes, and the
 * whole picture brings final prizes. A piece is first finished, then waits, and is claimed last,
 * either through PuzzleActivityManager or by taps on the panel. PuzzleStand begins an event with
 * some pieces already claimed and finishes others, so an event must be begun before a piece is
 * finished. Several tests kill the game or travel past the end, because a prize must neither be
 * lost nor paid twice.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

public class JigsawTests : MapTest
{
    static PuzzleActivityManager Puzzle => PuzzleActivityManager.Instance;

    static List<int> Kinds => PlayerRuntimeData.GetPuzzleTasks()!.ConvertAll(task => task.CompleteType);

    /// <summary>
    /// The two props of the whole picture and the diamonds, read together so that one comparison
    /// shows a missing or a double payment.
    /// </summary>
    static (int, int, int) Prizes => (PropManager.GetPropCount(103492), PropManager.GetPropCount(104071), PlayerRuntimeData.PlayerDiamons());

    /// <summary>
    /// Closes a panel that may already be open and gives it a second to go, so that the next one is
    /// built from the present state.
    /// </summary>
    void Open()
    {
        UIManager.ClosePanel("PuzzleActivityPanel");
        Run.Seconds(1);
        UIManager.OpenPanel("PuzzleActivityPanel");
    }

    [Test]
    public void AnEventBeginsOnceHoweverOftenItIsSent()
    {
        PlayerStand.Start(Run, reached: 25);
        var sent = PuzzleStand.Event();
        // Minus two hours ago is two hours ahead, so this event is refused and the one sent next
        // can still begin.
        Puzzle.InitPuzzleActivityInfo(PuzzleStand.Event(hoursAgo: -2));
        Assert.That(Puzzle.CheckActivityIsActive(), Is.False, "before its time");
        Puzzle.InitPuzzleActivityInfo(sent);
        Assert.That(Kinds, Has.Count.EqualTo(12).And.Unique);
        PuzzleStand.Finish(5);
        Run.Travel(TimeSpan.FromDays(1));
        // The same event is sent again a day later, and piece 5 must still wait: a repeat must not
        // start the progress afresh.
        Puzzle.InitPuzzleActivityInfo(sent);
        Assert.That(Puzzle.CheckPuzzleIsWaitClaim(5));
        // With the day above this makes 6.9 days, still inside the event. Two hours more end it.
        Run.Travel(TimeSpan.FromDays(5.9));
        Assert.That(Puzzle.CheckActivityIsActive());
        Run.Travel(TimeSpan.FromHours(2));
        Assert.That(Puzzle.CheckActivityIsActive(), Is.False);
        // A new event drops what waited in the old one, and although 30 days are sent, only 7 are
        // granted.
        Puzzle.InitPuzzleActivityInfo(PuzzleStand.Event(days: 30));
        Assert.That((Puzzle.CheckPuzzleIsWaitClaim(5), Puzzle.GetActivityLeftTime().TotalDays), Is.EqualTo((false, 7.0)).Within(0.01));
    }

    [Test]
    public void MoreTipsThanWantedBringOnePiece()
    {
        PlayerStand.Start(Run, reached: 25);
        PuzzleStand.Begin();
        // Three reports of 9000 make 27,000, yet progress stops at 9000 and one piece waits, not
        // three.
        for (var report = 0; report < 3; report++)
            Puzzle.AddProgressByComplateType(PuzzleTaskType.EarnTips, 9000);
        var task = PlayerRuntimeData.GetPuzzleTaskItemByComplateType(PuzzleTaskType.EarnTips)!;
        Assert.That((task.CurrentProgress, PlayerRuntimeData.GetWaitClaimPuzzles()!.Count), Is.EqualTo((9000, 1)));
    }

    /// <summary>
    /// Four pieces make a row, so 1, 5, 9 is a column and 1 to 4 a row. The row boxes count from
    /// the other end: box 4 belongs to 9 to 12, box 6 to 1 to 4.
    /// </summary>
    [TestCase(0, new[] { 1, 5, 9 })]
    [TestCase(3, new[] { 4, 8, 12 })]
    [TestCase(4, new[] { 9, 10, 11, 12 })]
    [TestCase(6, new[] { 1, 2, 3, 4 })]
    public void AFullColumnOrRowOpensItsBox(int box, int[] pieces)
    {
        PlayerStand.Start(Run, reached: 25);
        // All pieces of the line but the first are already claimed, so no box may open yet. The
        // first is then finished and claimed, which fills the line.
        PuzzleStand.Begin("Ocean", pieces[1..]);
        Assert.That(PlayerRuntimeData.GetWaitClaimBoxs(), Is.Empty);
        PuzzleStand.Finish(pieces[0]);
        Puzzle.SetPuzzleIsClaimed(pieces[0]);
        Assert.That(PlayerRuntimeData.GetWaitClaimBoxs(), Is.EqualTo(new[] { box }));
    }

    [Test]
    public void WhatAPieceHidesIsKeptWhenTheGameDiesBeforeItShows()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        PuzzleStand.Begin();
        PuzzleStand.Finish(6);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Open();
        Run.Seconds(1.5);
        Run.Tap("Board/Front/Piece6");
        Run.Seconds(1.5);
        Run.Tap("TaskWindow/Plate/BtnClaim");
        // No time passes between the tap and the kill, so the 10 diamonds and the claim must be
        // stored by the tap itself and not after the piece has been shown.
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Puzzle.CheckPuzzleIsClaimed(6)), Is.EqualTo((10, true)));
    }

    [Test]
    public void TheWholePictureBringsItsPrizesOnce()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        PuzzleStand.Begin("West", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Open();
        // Four columns, three rows and the picture itself make eight gifts to tap away.
        for (var gift = 0; gift < 8; gift++)
            RewardsStand.TapAway(Run);
        Assert.That(Prizes, Is.EqualTo((1, 1, diamonds + 35)));
        KillAndComeBack();
        Open();
        // Leaves the reopened panel enough time to pay or show something a second time, if it
        // would.
        Run.Seconds(6);
        Assert.That((Prizes, UIManager.CheckPanelOpeningByName("RewardsPanel")), Is.EqualTo(((1, 1, diamonds + 35), false)));
    }

    /// <summary>
    /// Who already owns both pictures gets 100 diamonds as the only reward. Anyone else gets the
    /// two pictures and no diamonds. Either way one of each is owned afterwards.
    /// </summary>
    [TestCase(false, 0)]
    [TestCase(true, 100)]
    public void AWholePictureIsNeverWithoutItsPrize(bool isOwned, int diamonds)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        PuzzleStand.Begin("West", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12);
        // The boxes are claimed first, so that their diamonds are already in the sum read below
        // and only the final reward is left.
        for (var box = 0; box < Puzzle.BoxCount; box++)
            Puzzle.ClaimBox(box);
        foreach (var picture in isOwned ? new[] { 103492, 104071 } : [])
            PropManager.AddProp(picture, 1, false);
        Run.Travel(TimeSpan.FromDays(8));
        Assert.That(Puzzle.CheckActivityIsActive(), Is.False, "the panel was left open");
        var before = Prizes.Item3;
        // The two calls run from left to right, so the second one shows that a repeated claim
        // brings nothing.
        Assert.That((Puzzle.ClaimFinalRewards().Count, Puzzle.ClaimFinalRewards().Count), Is.EqualTo((isOwned ? 1 : 2, 0)));
        Assert.That(Prizes, Is.EqualTo((1, 1, before + diamonds)));
    }

    /// <summary>All pieces are won, and the last one is not fetched.</summary>
    void WinThePicture()
    {
        PlayerStand.Start(Run, reached: 25);
        // Piece 4 is left out here and only finished below, so it waits and the picture is not yet
        // whole.
        PuzzleStand.Begin("West", 1, 2, 3, 5, 6, 7, 8, 9, 10, 11, 12);
        PuzzleStand.Finish(4);
    }

    [Test]
    public void WhatWaitsAtTheEndCanStillBeTaken()
    {
        WinThePicture();
        Run.Travel(TimeSpan.FromDays(8));
        PlayerStand.EnterMap(Run, "en", 25);
        Run.Until(() => UIManager.CheckPanelOpeningByName("PuzzleActivityPanel"), 10, "the picture");
        Run.Seconds(1);
        // Without piece 4, three columns and two rows are full, which makes five boxes to tap
        // away.
        for (var gift = 0; gift < 5; gift++)
            RewardsStand.TapAway(Run);
        Run.Seconds(1);
        Run.Tap("Board/Front/Piece4");
        Run.Seconds(1.5);
        Run.Tap("TaskWindow/Plate/BtnClaim");
        // Piece 4 brings its own gift and fills the last column, the last row and the picture:
        // four gifts.
        for (var gift = 0; gift < 4; gift++)
            RewardsStand.TapAway(Run);
        Run.Key(Key.Escape);
        Run.Seconds(2);
        Assert.That((Prizes.Item1, Prizes.Item2, ActivityPanelNew.OnMap!.ButtonOf(HubEntries.Puzzle).Shown), Is.EqualTo((1, 1, false)));
    }

    [Test]
    public void TheNextPicturePaysWhatStillWaits()
    {
        WinThePicture();
        Run.Travel(TimeSpan.FromDays(56));
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        // Beginning the next picture pays out the old one at once, before any panel is opened, and
        // leaves no box waiting.
        PuzzleStand.Begin("Ocean");
        Assert.That((Prizes.Item1, Prizes.Item2, Prizes.Item3 - diamonds, PlayerRuntimeData.GetWaitClaimBoxs()!.Count), Is.EqualTo((1, 1, 35, 0)));
        PlayerStand.HearTheNews();
        EnterMap();
        // The payment was made earlier. The panel on the map only tells the player of it.
        Run.Until(() => IsOpen("RewardsPanel"), 10, "all that was paid");
    }

    [Test]
    public void TheCalendarBringsItToTheMap()
    {
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row("Puzzle")!];
        // Takes the last start within the coming year and goes one hour into it. With only this
        // row in the calendar, no other event comes between.
        Run.Travel(Calendar.Row("Puzzle")!.LatestStarted(Clock.DeviceUtc.AddYears(1))!.Start.AddHours(1) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 40);
        // The hub may not be there yet while the map loads, hence the question mark before its
        // button.
        Run.Until(() => ActivityPanelNew.OnMap?.ButtonOf(HubEntries.Puzzle).Shown == true, 10, "its button");
        Run.Travel(TimeSpan.FromDays(7));
        Run.Seconds(2);
        Assert.That(ActivityPanelNew.OnMap!.ButtonOf(HubEntries.Puzzle).Shown, Is.False);
    }
}
