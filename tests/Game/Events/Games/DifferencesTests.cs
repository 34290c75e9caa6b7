using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Games;

public class DifferencesTests : MapTest
{
    const string Preview = "DFinderPreviewPanel", Play = "DFinderPanel";

    static MiniGameManager Games => MiniGameManager.Instance;

    void Enter(int wins = 10)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        for (var i = 0; i < wins; i++)
            Games.CheckMiniGame();
    }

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
            Assert.That(from one in pair.Areas from other in pair.Areas where one != other && one.IntersectsWith(other) select row.Id, Is.Empty);
            var seen = SKRect.Create(-PicturePair.Width / 2, 0, PicturePair.Width, PicturePair.Height);
            foreach (var piece in pair.Left.Except(pair.Right).Concat(pair.Right.Except(pair.Left)))
            {
                var part = SKRect.Create(piece.Place.X - piece.Size.X / 2, piece.Place.Y - piece.Size.Y / 2, piece.Size.X, piece.Size.Y);
                part.Intersect(seen);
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
        var pictures = DFinderManager.Instance.NowFinderId;
        Run.Tap($"{Preview}/BG/CloseBtn");
        Run.Seconds(1);
        Assert.That((IsOpen(LevelPanel), Games.MiniGameType), Is.EqualTo((false, MiniGameType.D_Finder)));

        UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
        Run.Until(() => IsOpen(Preview) && UiInput.Enabled, 5, "the invitation again");
        Run.Tap($"{Preview}/BG/BtnSkip");
        Run.Seconds(1);
        Assert.That((Games.MiniGameType, DFinderManager.Instance.NowFinderId), Is.EqualTo((MiniGameType.None, 0)));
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
        DifferencesStage.Find(Run, game.DiffAmount - 1);
        Run.Until(() => World.First<DfinderPanel>()!.TimeText.Text == CommonDefineTime(1), 300, "the last second");
        Run.Seconds(0.6);
        DifferencesStage.Find(Run, 1);
        var won = game.FindDiffReward.Single(static part => part.ItemId == 100401).ItemCount;
        Run.Seconds(6);
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, World.Find("WinScreen/Title") is null, World.Find($"{Play}/BG/Fail") is null), Is.EqualTo((won, false, true)));
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Games.MiniGameType), Is.EqualTo((won, MiniGameType.None)));
        Assert.That(DFinderManager.Instance.GetRandomNowFinderId(), Is.Not.EqualTo(game.Id));
    }

    static string CommonDefineTime(int seconds) => Tobrellan.Game.CommonDefine.Common.GetFormatTimeFromSecond(seconds);

    [Test]
    public void BothPicturesShowTheSamePart()
    {
        Enter();
        OpenGame();
        var items = new List<DFinderItem>();
        World.All(items);
        var (one, other) = (items[0].TouchManager.Object, items[1].TouchManager.Object);
        var place = Headless.PlaceOf(items[0].Object);
        Run.Drag(place, place + new Vector2(300, 0));
        Assert.That(one.LocalPosition, Is.EqualTo(Vector3.Zero), "not zoomed");
        Run.Turn(4);
        Run.Seconds(1);
        Run.Drag(place, place + new Vector2(900, 0));
        Assert.That((one.LocalScale.X, one.LocalPosition), Is.EqualTo((other.LocalScale.X, other.LocalPosition)));
        Assert.That((one.LocalScale.X, one.LocalPosition.X), Is.EqualTo((one.LocalScale.X, (one.LocalScale.X - 1) * 625)).And.Not.EqualTo((1f, 0f)));
        Run.Turn(-8);
        Run.Seconds(2);
        Assert.That((one.LocalScale, one.LocalPosition, other.LocalPosition), Is.EqualTo((Vector3.One, Vector3.Zero, Vector3.Zero)));
    }
}
