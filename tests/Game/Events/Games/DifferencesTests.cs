/*
 * Tests the game of finding differences between two pictures: its picture data, when it falls due,
 * how it is won, lost, helped along and paid. Enter reports wins to MiniGameManager until a game
 * is due, and OpenGame then goes through the invitation to the pictures, so Enter has to come
 * first. The tests act by taps and read the outcome from the panel's widgets, from DFinderManager
 * and from the player's diamonds. Several kill the game midway to see what is stored and what
 * starts afresh.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Games;

public class DifferencesTests : MapTest
{
    const string Preview = "DFinderPreviewPanel", Play = "DFinderPanel";

    static MiniGameManager Games => MiniGameManager.Instance;

    /// <summary>
    /// Ten reported wins make a game due, while nine leave the type at None, so a test that wants
    /// the state just before passes 9.
    /// </summary>
    void Enter(int wins = 10)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        for (var i = 0; i < wins; i++)
            Games.CheckMiniGame();
    }

    /// <summary>
    /// Needs a game that is due, since otherwise the level panel opens instead of the invitation.
    /// Each tap waits for UiInput.Enabled, as a panel can be open before it takes input.
    /// </summary>
    void OpenGame()
    {
        UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
        Run.Until(() => IsOpen(Preview) && UiInput.Enabled, 5, "the invitation");
        Run.Tap($"{Preview}/BG/BtnPlay");
        Run.Until(() => IsOpen(Play) && UiInput.Enabled, 5, "the pictures");
        Run.Seconds(1);
    }

    [Test]
    public void EveryPairDiffersInItsAreasAlone()
    {
        PlayerStand.Start(Run);
        foreach (var row in CDManager.Data<FindDiffInfoTable>().FindDiffInfo)
        {
            var pair = PicturePair.Draw(row.Id, row.DiffAmount);
            Assert.That(pair.Areas, Has.Count.EqualTo(row.DiffAmount), $"pair {row.Id}");
            // Compares each area with the others of its pair; an overlap would let one tap fall
            // into two differences, and its row id would land in the list and fail the check.
            Assert.That(from one in pair.Areas from other in pair.Areas where one != other && one.IntersectsWith(other) select row.Id, Is.Empty);
            // The picture's own frame, centred on x = 0 and running from y = 0 up to its height.
            var seen = SKRect.Create(-PicturePair.Width / 2, 0, PicturePair.Width, PicturePair.Height);
            // The pieces found on one side and not on the other, taken both ways, are what a
            // player could see as different.
            foreach (var piece in pair.Left.Except(pair.Right).Concat(pair.Right.Except(pair.Left)))
            {
                // Place is the middle of a piece, so half the size is taken off to get the corner.
                // What sticks out of the frame is cut away next, because nobody sees it.
                var part = SKRect.Create(piece.Place.X - piece.Size.X / 2, piece.Place.Y - piece.Size.Y / 2, piece.Size.X, piece.Size.Y);
                part.Intersect(seen);
                // One single area must hold the whole visible part; the 0.1 on each side allows
                // for rounding of the floats.
                Assert.That(pair.Areas.Exists(area => SKRect.Inflate(area, 0.1f, 0.1f).Contains(part)), $"pair {row.Id}: {piece.Sprite}");
            }
        }
    }

    [Test]
    public void TheTenthWinBringsAGameUntilItIsSkipped()
    {
        Enter(wins: 9);
        Assert.That((Games.MiniGameType, PlayerRuntimeData.GetMiniGameLevelCount()), Is.EqualTo((MiniGameType.None, 9)));
        Games.CheckMiniGame();
        UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
        Run.Until(() => IsOpen(Preview) && UiInput.Enabled, 5, "the invitation");
        // The id is read while the game is due, because skipping sets it back to 0.
        var pictures = DFinderManager.Instance.NowFinderId;
        Run.Tap($"{Preview}/BG/CloseBtn");
        Run.Seconds(1);
        // Closing the invitation neither opens the level nor uses up the game; it stays due and is
        // offered again below.
        Assert.That((IsOpen(LevelPanel), Games.MiniGameType), Is.EqualTo((false, MiniGameType.D_Finder)));

        UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
        Run.Until(() => IsOpen(Preview) && UiInput.Enabled, 5, "the invitation again");
        Run.Tap($"{Preview}/BG/BtnSkip");
        Run.Seconds(1);
        Assert.That((Games.MiniGameType, DFinderManager.Instance.NowFinderId), Is.EqualTo((MiniGameType.None, 0)));
        // A skipped pair counts as played, just as a finished one would.
        Assert.That(DFinderManager.Instance.PlayedFinderIds, Is.EqualTo(new[] { pictures }));
        UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
        Run.Until(() => IsOpen(LevelPanel), 5, "the level");
    }

    [Test]
    public void TheLastFindInTheLastMomentWinsAndIsPaidOnce()
    {
        Enter();
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        OpenGame();
        var game = DFinderManager.Instance.Pictures!;
        // One difference is left over, so the win hangs on the find made in the last second.
        DifferencesStage.Find(Run, game.DiffAmount - 1);
        Run.Until(() => World.First<DfinderPanel>()!.TimeText.Text == CommonDefineTime(1), 300, "the last second");
        // Part of the last second passes too, which brings the find close to the moment when the
        // time runs out.
        Run.Seconds(0.6);
        DifferencesStage.Find(Run, 1);
        var won = game.FindDiffReward.Single(static part => part.ItemId == 100401).ItemCount;
        Run.Seconds(6);
        // The title of the win screen must exist and the failure window must not: the late find
        // beats the clock. The prize is already paid here, before the win screen is tapped away.
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, World.Find("WinScreen/Title") is null, World.Find($"{Play}/BG/Fail") is null), Is.EqualTo((won, false, true)));
        // Restarting with the win screen still open must neither pay again nor bring the finished
        // game back.
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Games.MiniGameType), Is.EqualTo((won, MiniGameType.None)));
        Assert.That(DFinderManager.Instance.GetRandomNowFinderId(), Is.Not.EqualTo(game.Id));
    }

    /// <summary>
    /// Uses the game's own formatter, so the text compared with the clock has the same form in
    /// whatever way seconds are written.
    /// </summary>
    static string CommonDefineTime(int seconds) => Tobrellan.Game.CommonDefine.Common.GetFormatTimeFromSecond(seconds);

    static DfinderPanel Panel => World.First<DfinderPanel>()!;

    /// <summary>
    /// Counts the hearts in the scene that still have energy, and so checks what the player sees
    /// rather than a stored number.
    /// </summary>
    static int Hearts => Panel.HeartBase.Count is var count ? Enumerable.Range(0, count).Count(place => Panel.HeartBase[place].Get<DFinderEnergyItem>()!.IsHaveEnergy) : 0;

    static double SecondsLeft
    {
        get
        {
            // Splitting at the letters turns "2m05s" into 2 and 05, which gives 125 seconds.
            var parts = Panel.TimeText.Text.Split('m', 's');
            return int.Parse(parts[0]) * 60 + int.Parse(parts[1]);
        }
    }

    void Miss()
    {
        Run.Until(() => UiInput.Enabled, 5, "the last tap");
        // The spot is measured from the root of the left picture and has to lie outside the
        // differences, or the tap would be a find and cost no heart.
        Run.Tap(Headless.PlaceOf(Panel.FinderLeftRoot) - new Vector2(0, 396));
        Run.Seconds(0.6);
    }

    void Watch(string button)
    {
        TapWhenItCan(button);
        Run.Until(() => AdScreen.IsPlaying, 5, "a video");
        // The video is watched to its end, which is what earns the reward; breaking it off is
        // tried separately with AdScreen.Skip.
        Run.Until(() => !AdScreen.IsPlaying, 60, "its end");
        Run.Seconds(1);
    }

    [Test]
    public void LostHeartsCanBeWonBackByOneVideo()
    {
        Enter();
        OpenGame();
        var hearts = Hearts;
        for (var miss = 1; miss <= hearts; miss++)
        {
            Miss();
            Assert.That(Hearts, Is.EqualTo(hearts - miss));
        }
        // Read before the question appears, as the base for the 30 seconds that the video adds.
        var left = SecondsLeft;
        Run.Until(() => UiInput.Enabled && Panel.FailTipsPanel.Shown, 5, "the question");
        // Losing the last heart has its own title, 202038, where time that is up shows 202037.
        // Nothing was found, hence 0 of the total.
        Assert.That((Panel.FailTitle.Text, Panel.FailProgressText.Text), Is.EqualTo((LanguageManager.Instance.GetText(202038), $"0/{DFinderManager.Instance.Pictures!.DiffAmount}")));
        TapWhenItCan($"{Play}/BG/Fail/AdsBtn");
        Run.Until(() => AdScreen.IsPlaying, 5, "a video");
        Run.Seconds(1);
        AdScreen.Skip();   // a skipped one changes nothing
        Run.Seconds(1);
        Watch($"{Play}/BG/Fail/AdsBtn");
        // The video gives one heart and 30 seconds, but not more than the limit: with 100 left and
        // a limit of 120 the clock shows 120. Three seconds of slack cover the time that runs
        // while the test waits.
        Assert.That((Hearts, SecondsLeft), Is.EqualTo((1, Math.Min(left + 30, DFinderManager.Instance.Pictures!.LimitTime))).Using<double>((one, other) => Math.Abs(one - other) <= 3));
        // This takes the one heart won back. The second loss closes the game without offering a
        // video, yet the game remains due.
        Miss();
        Run.Until(() => !IsOpen(Play), 8, "the end, without another question");
        Assert.That(Games.MiniGameType, Is.EqualTo(MiniGameType.D_Finder));
        OpenGame();
        Assert.That((Hearts, DFinderManager.Instance.AeraList.Count), Is.EqualTo((hearts, 0)), "it begins anew");
    }

    [Test]
    public void TimeThatIsUpIsToldAndLeavingKeepsTheGameDue()
    {
        Enter();
        OpenGame();
        // The 300 seconds have to exceed the time limit of the pair, as nothing else ends the game
        // here.
        Run.Until(() => Panel.FailTipsPanel.Shown, 300, "the end of the time");
        Assert.That(Panel.FailTitle.Text, Is.EqualTo(LanguageManager.Instance.GetText(202037)));
        TapWhenItCan($"{Play}/BG/Fail/ExitBtn");
        Run.Seconds(1);
        // Leaving after a loss closes the pictures but does not use up the game.
        Assert.That((IsOpen(Play), Games.MiniGameType), Is.EqualTo((false, MiniGameType.D_Finder)));
    }

    [Test]
    public void HintsAreFreeThenCostAVideoThenDiamondsAndAtLastLeadToTheShop()
    {
        const string Hint = $"{Play}/BG/PromptBtn";
        Enter();
        OpenGame();
        var game = DFinderManager.Instance.Pictures!;
        // Finds the area whose hint is showing and taps it, which clears the hint. Without this
        // the next press of the button would do nothing, as one hint is shown at a time.
        void UseIt()
        {
            var hinted = new List<FindAera>();
            World.All(hinted);
            Run.Until(() => UiInput.Enabled, 5, "the hint");
            Run.Tap(Headless.PlaceOf(hinted.First(static area => area.ImageTips.Object.Shown).Object));
            Run.Seconds(1.2);
        }
        for (var free = game.FreeTipsAmount; free > 0; free--)
        {
            // The counter must still match after the double tap of the round before, which proves
            // that the second tap cost nothing.
            Assert.That(Panel.PromptText.Text, Is.EqualTo($"x{free}"));
            TapWhenItCan(Hint);
            TapWhenItCan(Hint);   // one is shown: nothing more
            UseIt();
        }
        // With the free hints gone, the button shows the sign of the video in place of the number,
        // and no price in diamonds yet.
        Assert.That((Panel.PromptText.Object.Shown, Panel.PromptAds.Shown, Panel.PromptDiamond.Shown), Is.EqualTo((false, true, false)));
        var left = SecondsLeft;
        Watch(Hint);
        Assert.That(left - SecondsLeft, Is.LessThan(4), "the clock stood still");
        UseIt();
        HouseAds.SoldOut = true;
        Run.Seconds(1);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        TapWhenItCan(Hint);
        Run.Seconds(0.5);
        // With the house videos sold out a hint costs 5 diamonds, unless a rewarded video is still
        // ready, in which case nothing is taken.
        Assert.That(diamonds - PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoFindDiff) ? 0 : 5));
        UseIt();
        // The call adds a difference, so this brings the balance to exactly 4, one short of the
        // price: from 120 it adds -116.
        PlayerRuntimeData.PlayerDiamons(4 - PlayerRuntimeData.PlayerDiamons(), true, EExpendTargetType.Undefined, 0, 0);
        // A difference must still be unfound, or there would be nothing left to hint at and the
        // shop would not open.
        Assert.That(DFinderManager.Instance.AeraList, Has.Count.LessThan(game.DiffAmount));
        left = SecondsLeft;
        TapWhenItCan(Hint);
        Run.Until(() => IsOpen("ShopPanel"), 5, "the shop");
        Run.Seconds(5);
        Run.Key(Key.Escape);
        Run.Until(() => !IsOpen("ShopPanel"), 5, "the game");
        // Five seconds went by in the shop, so a loss of less than 3 shows that the clock was
        // held. Three more seconds in the game must then be counted.
        Assert.That(left - SecondsLeft, Is.LessThan(3), "the clock stood still");
        Run.Seconds(3);
        Assert.That(left - SecondsLeft, Is.GreaterThan(2), "and runs on");
    }

    [Test]
    public void AGameFromTheTenthWinToTheNext()
    {
        // The tenth win is left to a real level, so that the invitation has to come by the
        // ordinary way back to the map.
        Enter(wins: 9);
        MapStand.Cook(Run, 25);
        MapStand.Win(Run);
        MapStand.Return(Run);
        Run.Until(() => IsOpen(Preview) && UiInput.Enabled, 20, "the invitation in place of the next level");
        var pictures = DFinderManager.Instance.NowFinderId;
        TapWhenItCan($"{Preview}/BG/BtnPlay");
        Run.Until(() => IsOpen(Play) && UiInput.Enabled, 5, "the pictures");
        Run.Seconds(1);
        // Two finds are made so that the restart has progress to lose.
        DifferencesStage.Find(Run, 2);
        KillAndComeBack();
        Run.Seconds(3);
        // The invitation may already have opened by itself after the restart; asking for it again
        // is needed only if it has not.
        if (!IsOpen(Preview))
            UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
        Run.Until(() => IsOpen(Preview) && UiInput.Enabled, 5, "the same invitation");
        TapWhenItCan($"{Preview}/BG/BtnPlay");
        Run.Until(() => IsOpen(Play) && UiInput.Enabled, 5, "the pictures");
        Run.Seconds(1);
        // The same pair comes back, but with no finds: the choice of pictures is stored and the
        // progress is not.
        Assert.That((DFinderManager.Instance.NowFinderId, DFinderManager.Instance.AeraList.Count), Is.EqualTo((pictures, 0)));
        var before = PlayerRuntimeData.PlayerDiamons();
        var prize = DFinderManager.Instance.Pictures!.FindDiffReward.Single(static part => part.ItemId == 100401).ItemCount;
        // The largest number means all the differences that remain, whatever the pair holds.
        DifferencesStage.Find(Run, int.MaxValue);
        TapWhenItCan($"{Play}/BG/WinScreen");
        Run.Until(() => !IsOpen(Play), 10, "the map");
        Assert.That(PlayerRuntimeData.PlayerDiamons() - before, Is.EqualTo(prize));
        for (var win = 0; win < 10; win++)
            Games.CheckMiniGame();
        OpenGame();
        // The next ten wins must bring a pair other than the one just finished.
        Assert.That(DFinderManager.Instance.NowFinderId, Is.Not.EqualTo(pictures));
    }

    [Test]
    public void BothPicturesShowTheSamePart()
    {
        Enter();
        OpenGame();
        var items = new List<DFinderItem>();
        World.All(items);
        var (one, other) = (items[0].TouchManager.Object, items[1].TouchManager.Object);
        var place = Headless.PlaceOf(items[0].Object);
        // At scale 1 the picture fills its frame, so a drag must leave it where it is.
        Run.Drag(place, place + new Vector2(300, 0));
        Assert.That(one.LocalPosition, Is.EqualTo(Vector3.Zero), "not zoomed");
        Run.Turn(4);
        Run.Seconds(1);
        // The drag is long enough to run into the edge, so the place reached is the limit itself.
        Run.Drag(place, place + new Vector2(900, 0));
        Assert.That((one.LocalScale.X, one.LocalPosition), Is.EqualTo((other.LocalScale.X, other.LocalPosition)));
        // The limit grows with the zoom, 625 for each whole step above 1: at scale 1.4 it is 250.
        // The second condition rules out a pass in which nothing was zoomed at all, since scale 1
        // and place 0 also satisfy the formula.
        Assert.That((one.LocalScale.X, one.LocalPosition.X), Is.EqualTo((one.LocalScale.X, (one.LocalScale.X - 1) * 625)).And.Not.EqualTo((1f, 0f)));
        // Turning back further than it was turned in shows that the scale stops at 1 and that both
        // pictures return to the middle.
        Run.Turn(-8);
        Run.Seconds(2);
        Assert.That((one.LocalScale, one.LocalPosition, other.LocalPosition), Is.EqualTo((Vector3.One, Vector3.Zero, Vector3.Zero)));
    }
}
