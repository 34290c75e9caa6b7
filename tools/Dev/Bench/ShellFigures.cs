using System.Diagnostics;
using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>How long a player waits between the title, the map and a kitchen, and what a panel costs that has been open before.</summary>
sealed class ShellFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const float Scale = 0.25f;
    const string City = "City1_LosAngeles", Kitchen = "GameScene1";

    static readonly string[] panels = ["QuitGamePanel", "GeneralPopUpDialog", "CommonSmallDialog", "NetOffLineDialog", "DianosMesDialog", "SettingPanel"];

    readonly SKSurface surface = SKSurface.Create(new SKImageInfo((int)(Screen.Width * Scale), (int)(Screen.Height * Scale)));
    bool isDrawn = true;
    long last;
    double slowest;

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var run = Headless.Start(nextFrame: Next);
        var start = Wait(run, GameStart.Run, () => Global.GameInitialized);
        yield return new Figure("first picture to the play button", start, "ms", 5000);
        run.Seconds(1.5);
        PlayerRuntimeData.LastEnterMaxLevel(1, 1);

        // The ship's first arrival plays on the map itself and is not waited for.
        var map = Wait(run, () => run.Tap("LocalLoginBtn/LocalLoginBtn"), () => Scenes.Active.Name == City);
        run.Seconds(10);
        yield return new Figure("title to playable map", map, "ms", 2000);

        var (toKitchen, toCity) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < 3; round++)
        {
            toKitchen = Math.Min(toKitchen, Jump(run, Kitchen));
            toCity = Math.Min(toCity, Jump(run, City));
        }
        yield return new Figure("map to the first picture of a kitchen", toKitchen, "ms", 800);
        yield return new Figure("kitchen to the first picture of the map", toCity, "ms", 800);

        // A graphics card draws beside the game; here the processor would.
        isDrawn = false;
        foreach (var panel in panels)
            yield return new Figure($"slowest frame while {panel} opens again", SlowestFrame(run, panel), "ms", 16);
    }

    double Jump(Headless run, string scene)
    {
        var time = Wait(run, () => Global.JumpSceneAsync(scene, true), () => Scenes.Active.Name == scene);
        run.Seconds(1);
        return time;
    }

    static double Wait(Headless run, Action begin, Func<bool> end)
    {
        var began = Stopwatch.GetTimestamp();
        begin();
        run.Until(end, 30);
        run.Frames(1);
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    // The quietest of several openings: other programs cost frames too.
    double SlowestFrame(Headless run, string panel)
    {
        var quietest = double.MaxValue;
        for (var round = 0; round < 5; round++)
        {
            slowest = 0;
            var began = Stopwatch.GetTimestamp();
            UIManager.OpenPanel(panel);
            slowest = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            run.Seconds(0.6);
            if (round > 0)
                quietest = Math.Min(quietest, slowest);
            UIManager.ClosePanel(panel);
            run.Seconds(0.6);
        }
        return quietest;
    }

    // As fast as a screen shows them, because scenes and pictures are read on other cores meanwhile.
    void Next()
    {
        var began = Stopwatch.GetTimestamp();
        var passed = last == 0 ? Frame : Math.Min(Stopwatch.GetElapsedTime(last, began).TotalSeconds, 0.1);
        last = began;
        surface.Canvas.ResetMatrix();
        surface.Canvas.Scale(Scale);
        Loop.Frame(passed, isDrawn ? surface.Canvas : null);
        var cost = Stopwatch.GetElapsedTime(began);
        slowest = Math.Max(slowest, cost.TotalMilliseconds);
        if (Frame - cost.TotalSeconds is > 0 and var rest)
            Thread.Sleep(TimeSpan.FromSeconds(rest));
    }
}
