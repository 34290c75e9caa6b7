/*
 * Plays whole levels on a headless game and checks what a player keeps when the game stops without
 * being told. Restart, which also runs before each test, carries the data files as bytes into a
 * new run and loads the player from them; Win lets a bot play a level up to the prize panel.
 * Results sit in static game state, so a value to compare across a restart is copied into a local
 * first.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Tests.Game.Level;

/// <summary>Whole levels, played by taps alone, and what is left of them after the game was killed.</summary>
public class LevelTests : LevelTest
{
    Headless run = null!;

    [SetUp]
    public void Begin() => Restart();

    [TearDown]
    public void End() => run.Dispose();

    // The game is not told that it ends: only what it has written by now is kept.
    void Restart()
    {
        // ToDictionary reads the bytes at once, so they are in memory before the new run starts;
        // relative paths let them be put back under whatever folder Files.Data names afterwards.
        var files = Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).ToDictionary(path => Path.GetRelativePath(Files.Data, path), File.ReadAllBytes);
        run = Headless.Start();
        foreach (var (path, bytes) in files)
            Files.Write(path, bytes);
        Files.UseFolder(Files.Data);
        ShareTables();
        PlayerRuntimeData.Load(false);
    }

    void Win(int level)
    {
        Dev.Level.Enter(run, level);
        new LevelBot(run, 1, 0.9f).Play();
        Assert.That(GameModeBase.GameWin);
        run.Until(() => World.First<GameWinPanel>() is not null, 5, "the prizes");
        run.Seconds(1);
    }

    [Test]
    public void AWinIsStillThereAfterARestart()
    {
        var purse = PlayerRuntimeData.PlayerGolds();
        Win(Bakery);
        var gold = PlayerRuntimeData.PlayerGolds();
        // A purse below zero counts as empty: going from -1 to 50 is a gain of 50, not 51.
        Assert.That(gold - Math.Max(purse, 0), Is.GreaterThanOrEqualTo(PlayerLevelData.CurEarnGolds).And.Positive);

        Restart();
        Assert.That((PlayerRuntimeData.GetCityLevelStatus(1, 1), PlayerRuntimeData.PlayerGolds(), PlayerRuntimeData.GetScore()), Is.EqualTo((2, gold, 1)));
        Assert.That(PlayerStatistics.Instance.GetMissionData(Bakery), Is.Not.Null);
    }

    [Test]
    public void HardWinsMakeLevelsHarderForGood()
    {
        // The order of the pairs counts: the second level starts from the files that the first win
        // left, so 0.37 follows on the stored 0.31.
        foreach (var (level, point) in new[] { (10010013, 0.31f), (10010023, 0.37f) })
        {
            Win(level);
            Restart();
            Assert.That(DynamicDifficulty.Instance.ControlPoint, Is.EqualTo(point).Within(0.0001f));
        }
    }

    /// <summary>Too little gold is pointed out first; too few dishes are not.</summary>
    [Test]
    public void WhoDoesNothingIsOfferedToGoOn([Values] bool forGold)
    {
        Dev.Level.Enter(run, Bakery);
        GameModeBase.DemandGold = forGold ? 10 : 0;
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSWaitFinish, 900, "the end");
        run.Seconds(0.5);
        // With 10 gold still demanded the reason panel comes first and the offer has to wait; with
        // a demand of 0 the offer is already there after half a second.
        Assert.That((World.First<GameFailReasonPanel>() is not null, WaitFinishPanel.IsWork), Is.EqualTo((forGold, !forGold)));
        run.Until(() => WaitFinishPanel.IsWork, 10, "the offer to go on");
        run.Seconds(1);
        LevelBot.Answer(run);
        run.Until(() => World.First<GameFailPanel>() is not null, 10, "the end of the level");
        Assert.That((GameModeBase.GameWin, PlayerLevelData.CurProductCount), Is.EqualTo((false, 0)));

        Restart();
        var past = PlayerStatistics.Instance.GetMissionData(Bakery)!;
        Assert.That((past.MissionFailedCount, past.ComboPerDishMax, past.ComboPerDishMin), Is.EqualTo((1, 0f, 0f)));
    }

    [Test]
    public void APauseHoldsTheGuests()
    {
        Dev.Level.Enter(run, Bakery);
        run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenu), 30, "a guest who orders");
        run.Seconds(1);
        var guest = Guests.CurOnSeatCustomer[0];
        var (patience, played) = (guest.Satisfaction, PlayerLevelData.IntervalTime);
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(30);
        Assert.That((guest.Satisfaction, PlayerLevelData.IntervalTime), Is.EqualTo((patience, played)));
        Kitchen.GameLogicPauseClick(false);
        run.Seconds(1);
        // One second must cost some patience, but no more than 5, so the 30 paused seconds are not
        // charged late either.
        Assert.That(guest.Satisfaction, Is.InRange(patience - 5, patience - 0.001f));
    }
}
