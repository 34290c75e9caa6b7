/*
 * Plays the anniversary event through its manager, which holds pieces, gifts and wheel wins, and
 * through the panels that a player touches. The tests put a player in place, call Begin and then
 * add pieces or wins directly. Added pieces are at first only counted; RefershPuzzleNumGetNewNum
 * turns them into seen ones, from which the gift boxes follow. Tests that kill the game compare
 * diamonds before and after, to show that a prize is paid once.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

public class AnniversaryTests : MapTest
{
    static Anniversary2ndLogicManager Jubilee => Anniversary2ndLogicManager.Instance;

    static int Pieces => Jubilee.GetAnniversaryExistingID()!.Count;

    // As the end of a won level does it
    static bool Win()
    {
        // The dry count is cleared only if the piece was really added; a refused piece returns
        // false without being counted as a miss.
        if (Jubilee.CheckAddAnniversaryPuzzlesNum())
            return Jubilee.AddAnniversaryPuzzlesNum() && Jubilee.ClearInvalidCount();
        Jubilee.AddInvalidCount();
        return false;
    }

    /// <summary>
    /// The longest wait over 60 rounds must equal the figure, not just stay under it: with 6 pieces
    /// owned a win may miss once but not twice in a row, and at least one round must show that
    /// miss. With none owned the first win pays in each round.
    /// </summary>
    [TestCase(0, 0)]
    [TestCase(6, 1)]
    [TestCase(13, 2)]
    [TestCase(24, 3)]
    [TestCase(39, 4)]
    public void DrySpellsStayShort(int owned, int mostDryWins)
    {
        PlayerStand.Start(Run, reached: 25);
        var longest = 0;
        for (var round = 0; round < 60; round++)
        {
            Anniversary2ndLogicManager.Begin();
            Jubilee.AddAnniversaryPuzzlesNums(owned);
            var dry = 0;
            while (!Win())
                dry++;
            longest = Math.Max(longest, dry);
        }
        Assert.That(longest, Is.EqualTo(mostDryWins));
    }

    /// <summary>
    /// The cases pin the steps from both sides: 13 pieces give nothing and 14 the first gift, 27
    /// still one and 28 two, 54 three and 55 the fourth.
    /// </summary>
    [TestCase(13, 0)]
    [TestCase(14, 1)]
    [TestCase(27, 1)]
    [TestCase(28, 2)]
    [TestCase(42, 3)]
    [TestCase(54, 3)]
    [TestCase(55, 4)]
    public void GiftsCountThePiecesThatWereSeen(int pieces, int gifts)
    {
        PlayerStand.Start(Run, reached: 25);
        Anniversary2ndLogicManager.Begin();
        Jubilee.AddAnniversaryPuzzlesNums(pieces);
        Assert.That((Jubilee.GetAvailableGiftBoxList()!.Count, Jubilee.CheckCanClaim()), Is.EqualTo((0, gifts > 0)), "the button's dot does not wait for the pieces to land");
        Jubilee.RefershPuzzleNumGetNewNum();
        Assert.That((Pieces, Jubilee.GetAvailableGiftBoxList()!.Count), Is.EqualTo((pieces, gifts)));
    }

    [TestCase(3, 1)]
    [TestCase(4, 4)]
    public void AFewPiecesLandInTurnAndManyFlyTogether(int pieces, int atOnce)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Anniversary2ndLogicManager.Begin();
        Jubilee.AddAnniversaryPuzzlesNums(pieces);
        UIManager.OpenPanel("Anniversary2ndPanel");
        var board = World.First<Anniversary2ndPanel>()!.Flyer.Parent!;
        // The "or" belongs to the name pattern, so a child must be shown under either name to
        // count.
        int Flying() => Enumerable.Range(0, board.Count).Count(i => board[i].Shown && board[i].Name is "Flyer" or Anniversary2ndPanel.FlyingPiece);
        var most = 0;
        // Sampled at each frame, since coarser steps could miss the peak; after six seconds none
        // may be left in the air.
        for (var end = Clock.Now + 6; Clock.Now < end; Run.Frames(1))
            most = Math.Max(most, Flying());
        Assert.That((most, Flying()), Is.EqualTo((atOnce, 0)));
    }

    [Test]
    public void AGiftIsPaidOnceWhenTheGameDiesBeforeItShows()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Anniversary2ndLogicManager.Begin();
        Jubilee.AddAnniversaryPuzzlesNums(14);
        Jubilee.RefershPuzzleNumGetNewNum();
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        UIManager.OpenPanel("Anniversary2ndPanel");
        Run.Seconds(2);
        Run.Tap("Gifts/Gift0");
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Jubilee.CheckCanClaim()), Is.EqualTo((20, false)));
    }

    [Test]
    public void AfterItsEndTheBoardComesUntilItsGiftsAreTaken()
    {
        const string Board = "Anniversary2ndPanel";
        PlayerStand.EnterMap(Run, "en", 25);
        Anniversary2ndLogicManager.Begin();
        Jubilee.AddAnniversaryPuzzlesNums(55);
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(31));   // no other gift comes before
        Run.Seconds(0.1);
        KillAndComeBack(TimeSpan.FromDays(30));
        Run.Until(() => IsOpen(Board), 20, "the board");
        Run.Until(() => Jubilee.CheckIsPlayedEnding() && !World.First<Anniversary2ndPanel>()!.TouchBlock, 40, "the feast");
        foreach (var gift in Enumerable.Range(0, 4))
        {
            TapWhenItCan($"Gifts/Gift{gift}", 40);
            RewardsStand.TapAway(Run);
        }
        UIManager.ClosePanel(Board);
        Run.Seconds(1);
        Assert.That((Jubilee.GetReceivedGiftBoxList(), ActivityPanelNew.OnMap!.ButtonOf(HubEntries.Anniversary).Shown), Is.EqualTo((new[] { 0, 1, 2, 3 }, false)));
        EnterMap();
        Run.Seconds(5);
        Assert.That(IsOpen(Board), Is.False);
    }

    [Test]
    public void TheWheelPaysBeforeItTurnsAndCountsWinsAnew()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Anniversary2ndLogicManager.Begin();
        for (var win = 0; win < 7; win++)
        {
            // With 0 to 4 wins counted the wheel stays shut, and with five it can open. Opening
            // its panel further down must shut it again, though seven were counted.
            Assert.That(Jubilee.CheckTurnTableCanOpen(), Is.EqualTo(win >= 5));
            Jubilee.AddVectorCount();
        }
        // A single entry in the list makes the draw certain: 5 of item 100401, which the last
        // assert sees as 5 diamonds.
        CDManager.Data<PuzzleRewardInfoTable>().AdsRewardDic[1] = [new() { itemId = 100401, num = 5, wt = 1 }];
        UIManager.OpenPanel("Anniversary2ndTurntable");
        Run.Seconds(1);
        Assert.That(Jubilee.CheckTurnTableCanOpen(), Is.False);
        var wheel = World.First<Anniversary2ndTurntablePanel>()!;
        wheel.OnRewardedAdCompleted();
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        wheel.OnStopBtnClick();
        // The second press must add nothing and the kill a tenth of a second later must lose
        // nothing: the difference is 5, not 10 or 0.
        wheel.OnStopBtnClick();
        Run.Seconds(0.1);
        KillAndComeBack();
        Assert.That(PlayerRuntimeData.PlayerDiamons() - diamonds, Is.EqualTo(5));
    }
}
