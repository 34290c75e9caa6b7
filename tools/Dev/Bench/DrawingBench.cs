/*
 * Measures drawing in an OpenGL window and prints two numbers: the time of a kitchen frame, then
 * how many times longer the engine takes to submit sprites than bare Skia calls do. Run sets up
 * the window and returns 1 if there is no OpenGL. Each measurement starts a headless game of its
 * own, and both draw on the canvas that Canvas prepares for each frame.
 */
using System.Globalization;
using SDL;
using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Desktop;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Dev;

/// <summary>Draws in a real window and prints one number a line, for <see cref="DrawingFigures"/>.</summary>
static unsafe class DrawingBench
{
    public const string Verb = "measure-drawing";

    const int Width = 1920, Height = 1080, Sprites = 2000;

    public static int Run(Arguments arguments)
    {
        Bakery.EnsureReady();
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        var window = SDL_CreateWindow("bench", Width, Height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_BORDERLESS);
        using var picture = GlPicture.TryCreate(window, out var reason);
        if (picture == null)
        {
            Console.WriteLine($"no OpenGL: {reason}");
            return 1;
        }

        Screen.FitsStillPictures = true;
        // The numbers carry no names, so their order is all that tells a reader which is which.
        Print(Kitchen(picture));
        Print(SubmittingAgainstBareCalls(picture));
        return 0;
    }

    /// <summary>
    /// A decimal point whatever the machine's language, so that the line can be parsed anywhere.
    /// </summary>
    static void Print(double value) => Console.WriteLine(value.ToString(CultureInfo.InvariantCulture));

    static double Kitchen(GlPicture picture)
    {
        using var run = Headless.Start();
        BenchScenes.Kitchen();
        // Sixty frames go by untimed, so that what happens only at the start stays out of the
        // result.
        for (var frame = 0; frame < 60; frame++)
            Draw(picture);
        // Draw includes Show, so unlike in the comparison below, showing the frame is part of this
        // time.
        return Timing.Of(() => Draw(picture), calls: 5, rounds: 30);
    }

    static void Draw(GlPicture picture)
    {
        Loop.Frame(1 / 60.0, Canvas(picture));
        picture.Show();
    }

    // Both loops only hand the sprites over; what the driver does with them later is the same.
    static double SubmittingAgainstBareCalls(GlPicture picture)
    {
        using var run = Headless.Start();
        BenchScenes.Dishes(Sprites);
        run.Frames(2);
        var sprites = new List<SceneSprite>();
        World.All(sprites);

        // Each side keeps its quickest of 30 rounds. The two take turns within a round, so a slow
        // spell of the machine is likely to hit both.
        var (engine, bare) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < 30; round++)
        {
            // Canvas is called inside the timed part on both sides, so its cost is in both. Show
            // stays outside, to keep the handing over apart from the presenting.
            engine = Math.Min(engine, Timing.Of(() => Loop.Frame(1 / 60.0, Canvas(picture)), calls: 1, rounds: 1));
            picture.Show();
            bare = Math.Min(bare, Timing.Of(() => DrawBare(Canvas(picture), sprites), calls: 1, rounds: 1));
            picture.Show();
        }
        // 1 would mean no overhead at all; 3 ms against 2 ms gives 1.5.
        return engine / bare;
    }

    static void DrawBare(SKCanvas canvas, List<SceneSprite> sprites)
    {
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        using var paint = new SKPaint();
        foreach (var one in sprites)
        {
            // Every sprite in the list must have its picture, as a null one would throw here.
            var sprite = one.Sprite!;
            var place = one.Object.LocalPosition;
            // The size is reckoned with a fixed 0.6 and only the place is read from the object,
            // which keeps the bare side down to little more than the calls themselves.
            var size = sprite.Size * 0.6f;
            // DrawImage wants the upper left corner in canvas units, while the object has its
            // middle in world units with y upwards. An object at 0, 0 ends up centred on the
            // screen.
            var left = Screen.Width / 2 + place.X * Screen.PerUnit - size.X / 2;
            var top = Screen.Height / 2 - place.Y * Screen.PerUnit - size.Y / 2;
            canvas.DrawImage(sprite.Page.Image, sprite.Source, SKRect.Create(left, top, size.X, size.Y), smooth, paint);
        }
    }

    static SKCanvas Canvas(GlPicture picture)
    {
        var canvas = picture.Begin(Width, Height);
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        // Comes after the reset, which would wipe it out. From here on Screen.Height units fill
        // the 1080 pixels.
        canvas.Scale(Height / Screen.Height);
        return canvas;
    }
}
