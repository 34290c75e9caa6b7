/*
 * Times two moments of a won level in a headless game: the frame that fills and opens the win
 * panel, and the frames in which coins fly. OpenPanel goes through a whole level entry each time,
 * so its first call is kept apart from the cheapest of four later ones. FlyCoins needs the
 * player's panel open, because it takes the target of the coins from there.
 */
using System.Diagnostics;
using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>What the end of a won level costs without drawing: its panel, and coins on their way to the counter.</summary>
sealed class WinFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int GoldLevel = 10010091;
    const int Coins = 40;

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var run = Headless.Start();
        PlayerStand.Start(run, "en", 9);
        var first = OpenPanel(run);
        var later = Enumerable.Range(0, 4).Min(_ => OpenPanel(run));
        yield return new Figure("win panel, filled and opened the first time", first, "ms", 16);
        yield return new Figure("win panel, filled and opened in later levels", later, "ms", 16);

        run.Seconds(5);
        UIManager.OpenPanel("PlayerInfoPanel");
        yield return new Figure($"{Coins} flying coins, engine and logic of a frame", Enumerable.Range(0, 5).Min(_ => FlyCoins(run)), "ms", 2);
    }

    // With the rest of its frame: first frames, clips, layout.
    static double OpenPanel(Headless run)
    {
        // Leaves the level of the call before, so that each opening follows a fresh entry.
        Scenes.Replace("CityStand");
        run.Seconds(0.5);
        Level.Enter(run, GoldLevel);
        run.Seconds(5);
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        var began = Stopwatch.GetTimestamp();
        UIManager.GetPanelByName<GameWinPanel>("GameWinPanel")!.FillInfo(2480, 140, 5, 320, 1, 0, false, 2, false, -1, 0);
        UIManager.OpenPanel("GameWinPanel");
        Loop.Frame(Frame);
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    static double FlyCoins(Headless run)
    {
        var counter = World.First<PlayerInfoPanel>()!.GetTargetTransform()![0];
        for (var coin = 0; coin < Coins; coin++)
            AnimationHelp.ShowFlyItemAnim(RewardType.Gold, 0, counter, new Vector3(coin * 0.3f - 4, -4, 0), 0.7f, 0, 1, false, false);
        // The frame in which the coins first appear is run before the clock starts and does not
        // count.
        run.Frames(1);
        var began = Stopwatch.GetTimestamp();
        run.Frames(40);
        // The mean of 40 frames; the caller keeps the lowest mean of five volleys.
        var each = Stopwatch.GetElapsedTime(began).TotalMilliseconds / 40;
        // Time for the coins to be gone before the next volley starts.
        run.Seconds(2);
        return each;
    }
}
