/*
 * Times the globe in a real window: first the jump from a city map to it, then two rounds of
 * turning by a pushed finger, then the jump to another map. Jump, Turn and the waiting loop
 * advance the game only through Draw, one frame at a time, so the order in Measure is also the
 * order of game time. The figures are yielded after all of the work, when the global switch for
 * still pictures is off again.
 */
using System.Diagnostics;
using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>What the globe costs while it is turned, and how long the way over it from one map to the next takes.</summary>
sealed class GlobeFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int Stroke = 60;      // frames
    const int MostFrames = 1800;

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        using var run = Headless.Start();
        Screen.FitsStillPictures = true;
        PlayerStand.Start(run);
        PlayerStand.Travel(city: 2, level: 8);
        Jump(window, Game.CommonDefine.Common.GetCitySceneName(2));

        var toGlobe = Jump(window, Game.CommonDefine.Common.GameWorldMapName);
        var globe = World.First<TheEarthCtrl>()!;
        // Strokes pushed before the globe takes touches would measure a globe at rest. The wait
        // ends after 1800 frames at the latest, which is 30 seconds of game time.
        for (var frame = 0; frame < MostFrames && !globe.CanTouch; frame++)
            Draw(window);
        var usual = Turn(window);
        Camera.Main.HalfHeight = WorldCameraManager.Instance!.CameraScaleMinSize;
        var near = Turn(window);
        PlayerRuntimeData.PlayerSelectedWorld = 1;
        var toMap = Jump(window, PlayerStand.Map);
        Screen.FitsStillPictures = false;

        yield return new Figure("globe turned at 1920 x 1080, software OpenGL, 95 of 100 frames", usual, "ms", 16.7);
        yield return new Figure("the same, from nearest", near, "ms", 16.7);
        yield return new Figure("from a map to the globe", toGlobe, "ms", 800);
        yield return new Figure("from the globe to another map", toMap, "ms", 800);
    }

    static double Draw(BenchWindow window) => window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 1).Seen;

    // Until the scene's second frame is seen. No frame is shorter than the screen allows.
    static double Jump(BenchWindow window, string scene)
    {
        var began = Stopwatch.GetTimestamp();
        Global.JumpSceneAsync(scene, true);
        var spent = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        // Only frames that end with the wanted scene active count towards the two, so the frames
        // spent on leaving the old scene add to the time but not to the count.
        for (int frame = 0, there = 0; frame < MostFrames && there < 2; frame++)
        {
            // A frame drawn in 5 ms counts as 16.7, one of 40 ms as 40.
            spent += Math.Max(Frame * 1000, Draw(window));
            there += Scenes.Active.Name == scene ? 1 : 0;
        }
        return spent;
    }

    /// <summary>
    /// Four strokes of 60 frames, each from x = 500 to 500 + 59 * 20 = 1680, give 240 costs.
    /// Sorted, the one at index 240 * 95 / 100 = 228 is returned, so the 11 dearest frames are left
    /// out.
    /// </summary>
    static double Turn(BenchWindow window)
    {
        List<double> costs = [];
        for (var frame = 0; frame < 4 * Stroke; frame++)
        {
            var step = frame % Stroke;
            var kind = step == 0 ? InputKind.TouchDown : step == Stroke - 1 ? InputKind.TouchUp : InputKind.TouchMove;
            Input.Push(new InputEvent(kind) { Point = new Vector2(500 + step * 20, 500) });
            costs.Add(Draw(window));
        }
        return costs.Order().ElementAt(costs.Count * 95 / 100);
    }
}
