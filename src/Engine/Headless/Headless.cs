using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// A game without a window: the same frames and the same input, driven by hand. Real panels, tweens and clips run;
/// only drawing is left out until somebody takes a picture.
/// </summary>
public sealed class Headless : IDisposable
{
    /// <summary>The device's clock when a run starts, unless it says otherwise.</summary>
    public static DateTime FirstDay { get; set; } = new(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);

    readonly double frame;
    readonly Action next;

    Headless(int fps, Action? nextFrame)
    {
        frame = 1.0 / fps;
        next = nextFrame ?? (() => Loop.Frame(frame));
    }

    /// <summary>
    /// Starts engine and game afresh, with a new player. Where a window draws the frames, it passes what waits for the next one.
    /// </summary>
    public static Headless Start(int seed = 1, int fps = 60, DateTime? utc = null, Action? nextFrame = null)
    {
        EngineState.Reset();
        Statics.Reset();
        Rand.Seed(seed);
        var began = utc ?? FirstDay;
        Clock.SetDevice(() => began.AddSeconds(Clock.RealNow), TimeSpan.Zero);
        return new Headless(fps, nextFrame);
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            next();
    }

    public void Seconds(double seconds) => Frames((int)Math.Round(seconds / frame));

    /// <summary>So much time passes between two frames: for the device's date and for the game's own.</summary>
    public void Travel(TimeSpan span)
    {
        Clock.RealNow += span.TotalSeconds;
        Clock.RealStepNow += span.TotalSeconds;
        next();
    }

    /// <summary>Runs until the test holds. Gives up after so many seconds of game time.</summary>
    public void Until(Func<bool> test, double limit = 60, string what = "what was waited for")
    {
        for (var left = limit / frame; !test(); left--)
        {
            if (left <= 0)
                throw new TimeoutException($"{what} did not happen within {limit} s");
            next();
        }
    }

    /// <summary>A finger at the object's place on the screen: what covers it takes the tap.</summary>
    public void Tap(string path) => Tap(PlaceOf(path));

    public void Tap(float x, float y) => Tap(new Vector2(x, y));

    public void Tap(Vector2 point)
    {
        Touch(InputKind.TouchDown, point);
        Touch(InputKind.TouchUp, point);
    }

    public void Drag(string from, string to, double seconds = 0.3) => Drag(PlaceOf(from), PlaceOf(to), seconds);

    public void Drag(Vector2 from, Vector2 to, double seconds = 0.3)
    {
        Touch(InputKind.TouchDown, from);
        var steps = Math.Max(1, (int)Math.Round(seconds / frame));
        for (var step = 1; step <= steps; step++)
            Touch(InputKind.TouchMove, Vector2.Lerp(from, to, step / (float)steps));
        Touch(InputKind.TouchUp, to);
    }

    public void Key(Key key)
    {
        Input.Push(new InputEvent(InputKind.KeyDown) { Key = key });
        Frames(1);
        Input.Push(new InputEvent(InputKind.KeyUp) { Key = key });
        Frames(1);
    }

    public void Type(string text)
    {
        Input.Push(new InputEvent(InputKind.Text) { Text = text });
        Frames(1);
    }

    public void Turn(float notches)
    {
        Input.Push(new InputEvent(InputKind.Wheel) { Notches = notches });
        Frames(1);
    }

    /// <summary>Draws what the player would see now. Nothing moves on.</summary>
    public SKBitmap Picture(float scale = 1)
    {
        var picture = new SKBitmap((int)(Screen.Width * scale), (int)(Screen.Height * scale), SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Black);
        canvas.Scale(scale);
        Engine.Picture.Draw(canvas);
        return picture;
    }

    public void Shot(string path, float scale = 1)
    {
        using var picture = Picture(scale);
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    public void Dispose()
    {
        Loop.Quit();
        Clock.SetDevice(null);
    }

    /// <summary>Where on the screen the middle of a shown object is.</summary>
    public static Vector2 PlaceOf(string path) =>
        World.Find(path) is { } thing ? PlaceOf(thing) : throw new InvalidOperationException($"nothing shown is called \"{path}\"");

    public static Vector2 PlaceOf(SceneObject thing)
    {
        var seen = thing.GetBelow<Sorted>();
        var camera = ScreenArea.CameraOf(thing);
        if (thing.Box is not null || seen is null)
            return camera.ToScreen(thing.Box is { } box ? Middle(box) : thing.Position);

        seen.Settle();
        var area = seen.Matrix.MapRect(seen.Bounds);
        return camera.ToScreen(new Vector3(area.MidX, -area.MidY, 0) / Screen.PerUnit);
    }

    static Vector3 Middle(Box box)
    {
        var corners = box.Corners();
        return (corners.LowLeft + corners.HighRight) / 2;
    }

    void Touch(InputKind kind, Vector2 point)
    {
        Input.Push(new InputEvent(kind) { Point = point });
        Frames(1);
    }
}
