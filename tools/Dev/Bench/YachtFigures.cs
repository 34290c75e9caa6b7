/*
 * Boards a furnished yacht from the map and then drags the view across it at three zoom levels,
 * drawing each frame in a window. The headless run supplies the game, while Draw advances it by
 * one frame and returns what that frame cost. The order matters: Board leads into the yacht scene
 * in which each Tour then moves the camera.
 */
using System.Diagnostics;
using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>The way from the map to a furnished floor of the yacht, and what a frame costs while a finger drags it.</summary>
sealed class YachtFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const float NearSize = 5.5f, FarSize = 8.96f, WholeShip = 27;

    // Through all rooms and back
    static readonly Vector2[] strokes = [new(-1700, 0), new(-1700, 0), new(0, 700), new(1700, 0), new(0, -700), new(0, -700), new(1700, 0), new(0, 700)];

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        using var run = Headless.Start();
        Screen.FitsStillPictures = true;
        PlayerStand.EnterMap(run, "en", 40);
        YachtStand.Furnish(int.MaxValue);
        PlayerStand.HearTheNews();
        run.Seconds(3);
        window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 20);

        // Read before boarding, so that the second figure counts only the writes that happen on
        // the way.
        var writes = PlayerRuntimeData.TimesWritten;
        yield return new Figure("map to a furnished floor of the yacht", Board(window), "ms", 1000);
        yield return new Figure("the same, writes of the save", PlayerRuntimeData.TimesWritten - writes, "", 1);
        yield return new Figure("yacht dragged at 1920 x 1080, 95 of 100 frames", Tour(window, NearSize), "ms", 16.7);
        yield return new Figure("the same, zoomed out", Tour(window, FarSize), "ms", 16.7);
        yield return new Figure("the same, all of the ship in view", Tour(window, WholeShip), "ms", 16.7);
        Screen.FitsStillPictures = false;
    }

    // Until the floor's first picture; then the camera's show runs out.
    static double Board(BenchWindow window)
    {
        var began = Stopwatch.GetTimestamp();
        Global.JumpSceneToHome(1);
        // Gives up waiting after 600 frames, ten seconds of game time. The frame drawn behind the
        // loop belongs to the measured time, the 120 after it do not.
        for (var frame = 0; frame < 600 && HomeSceneManager.instance is null; frame++)
            Draw(window);
        Draw(window);
        var time = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        for (var frame = 0; frame < 120; frame++)
            Draw(window);
        return time;
    }

    static double Draw(BenchWindow window) => window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 1).Seen;

    static double Tour(BenchWindow window, float size)
    {
        // Only WholeShip is larger than FarSize, so that tour looks at room 0 and the two nearer
        // ones at room 1.
        YachtStand.Look(room: size > FarSize ? 0 : 1);
        CameraHandle.Instance!.UpdateScreenSize(size, 0);
        var costs = MapFigures.Tour(strokes, () => Draw(window));
        // Sorted upwards, 200 frames give index 190, so 190 of them were no slower than the
        // result. A few single hitches therefore do not show.
        return costs.Order().ElementAt(costs.Count * 95 / 100);
    }
}
