/*
 * Drags the map with pushed touch events and collects a cost for each frame. Tour is the common
 * path: it pushes one event, calls the function it was given, and stores what that returns, be it
 * milliseconds drawn, bytes allocated or milliseconds of logic. LosAngeles runs several tours in
 * one scene, where each depends on what the earlier ones have already brought into view; Crowded
 * opens a fresh window and run for each city and makes a single tour.
 */
using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>What the map costs while a finger drags it across the city, into parts that have not been seen yet.</summary>
sealed class MapFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int Stroke = 45;      // frames

    // Twice to the east, north, twice to the west, and home
    static readonly Vector2[] strokes = [new(-1700, 0), new(-1700, 0), new(0, 700), new(0, 700), new(1700, 0), new(1700, 0), new(0, -700), new(0, -700)];

    // Those with the most houses and trees in view
    static readonly int[] crowded = [2, 6, 9, 16];

    /// <summary>
    /// Both halves are lazy, so LosAngeles runs to its end and gives up its window and run before
    /// the first crowded city opens its own. It also has to come first because it alone calls the
    /// bakery.
    /// </summary>
    public IEnumerable<Figure> Measure() => LosAngeles().Concat(crowded.Select(Crowded));

    static Figure Crowded(int city)
    {
        using var window = new BenchWindow();
        using var run = Headless.Start();
        Screen.FitsStillPictures = true;
        PlayerStand.Start(run);
        PlayerStand.Travel(city, level: 25);
        var map = Game.CommonDefine.Common.GetCitySceneName(city);
        Global.JumpSceneAsync(map, false);
        // Ten seconds of game time pass undrawn into the result, so that loading and opening do
        // not count as dragging.
        for (var frame = 0; frame < 600; frame++)
            Draw(window);
        var frames = Tour(() => Draw(window));
        Screen.FitsStillPictures = false;
        // A tour has 8 strokes of 46 frames, 368 costs. Index 368 * 95 / 100 = 349 leaves the 18
        // dearest out.
        return new Figure($"{map} dragged over new ground, 95 of 100 frames", frames.Order().ElementAt(frames.Count * 95 / 100), "ms", 16.7);
    }

    static IEnumerable<Figure> LosAngeles()
    {
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        using var run = Headless.Start();
        Screen.FitsStillPictures = true;
        PlayerStand.Start(run, reached: 90);
        Global.JumpSceneAsync(PlayerStand.Map, false);
        // Goes on while there is no scene manager or it has no level buttons yet, for 600 frames
        // at most.
        for (var frame = 0; frame < 600 && MainSceneManager.instance?.levelBtns.Count is null or 0; frame++)
            Draw(window);
        CameraHandle.Instance!.MoveToLevel(2, 0);
        for (var frame = 0; frame < 120; frame++)
            Draw(window);

        // Only the first tour meets new ground; the second takes the same way over ground already
        // seen. Swapping or dropping one changes what the figures mean.
        var first = Tour(() => Draw(window));
        var again = Tour(() => Draw(window));
        CameraHandle.Instance.UpdateMaxScreenSize(0);
        // The wider view shows new things again, so this tour's costs are thrown away and the next
        // one is kept.
        Tour(() => Draw(window));
        var afar = Tour(() => Draw(window));
        Screen.FitsStillPictures = false;
        yield return new Figure("map dragged at 1920 x 1080, software OpenGL", Middle(again), "ms", 16);
        yield return new Figure("the same, all of the city in view", Middle(afar), "ms", 16);
        yield return new Figure("the same, slowest frame over new ground", first.Max(), "ms", 33);

        using var small = SKSurface.Create(new SKImageInfo(64, 36));
        // The whole screen is scaled into 64 x 36 pixels, by 1/30 at a width of 1920. The drawing
        // code still runs in full while few pixels are filled.
        small.Canvas.Scale(64 / Screen.Width);
        // A tour for warming up: what is allocated on first use of this canvas stays out of the
        // figure.
        Tour(() => Allocated(small.Canvas));
        yield return new Figure("map dragged, allocated in a usual frame", Middle(Tour(() => Allocated(small.Canvas))), "bytes", 0);
        yield return new Figure("map dragged, engine and logic of a frame", Middle(Tour(Logic)), "ms", 1.5);
    }

    static double Draw(BenchWindow window) => window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 1).Seen;

    /// <summary>
    /// Tour pushes the touch event and stores the cost outside this span, so their own allocations
    /// are not counted.
    /// </summary>
    static double Allocated(SKCanvas canvas)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Loop.Frame(Frame, canvas);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    static double Logic()
    {
        var began = Stopwatch.GetTimestamp();
        Loop.Frame(Frame);
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    /// <summary>
    /// With an even count this is the upper of the two middle values: index 184 of 368.
    /// </summary>
    static double Middle(List<double> frames) => frames.Order().ElementAt(frames.Count / 2);

    public static List<double> Tour(Func<double> frame) => Tour(strokes, frame);

    /// <summary>What each frame costs while a finger drags the scene to and fro.</summary>
    public static List<double> Tour(Vector2[] strokes, Func<double> frame)
    {
        var costs = new List<double>();
        foreach (var way in strokes)
        {
            for (var step = 0; step <= Stroke; step++)
            {
                var kind = step == 0 ? InputKind.TouchDown : step == Stroke ? InputKind.TouchUp : InputKind.TouchMove;
                // The finger passes through the middle of the screen halfway. For a way of (-1700,
                // 0) it goes from 850 right of the centre at step 0 to 850 left of it at step 45,
                // which stays on a screen 1920 wide.
                Input.Push(new InputEvent(kind) { Point = Screen.Size / 2 + way * ((float)step / Stroke - 0.5f) });
                costs.Add(frame());
            }
        }
        return costs;
    }
}
