/*
 * Measures drawing in two ways in one window. Submission draws the same 2,000 small pictures once
 * as scene sprites and once as plain canvas calls, and returns the ratio, so that the engine's
 * share shows whatever the machine's speed. Kitchen times a built scene in milliseconds. Each
 * starts its own Headless run, which is disposed before the other begins; if baking fails, there
 * are no figures at all.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>What drawing costs: many sprites against bare calls, and a full kitchen in software.</summary>
sealed class PictureFigures : IBenchFigure
{
    const int Sprites = 2000;

    public IEnumerable<Figure> Measure()
    {
        if (BakeVerb.Run(new Arguments([])) != 0)
            yield break;

        using var window = new BenchWindow();
        yield return new Figure("2,000 sprites, against bare calls", Submission(window), "times", 1.2);
        yield return new Figure("full kitchen at 1920 x 1080, software OpenGL", Kitchen(window), "ms", 13);
    }

    static double Submission(BenchWindow window)
    {
        using var run = Headless.Start();
        using var page = SKImage.Create(new SKImageInfo(512, 512));
        var picture = new Sprite
        {
            Name = "crumb",
            Size = new Vector2(24),
            Source = SKRect.Create(24, 24),
            Frame = SKRect.Create(24, 24),
            Page = new OnePage(page),
        };
        var places = new SKRect[Sprites];
        for (var i = 0; i < Sprites; i++)
        {
            // Scatters the places without chance, so each run draws the same picture: i = 100
            // gives 3700 % 2600 = 1100 and 5300 % 1400 = 1100.
            var point = new Vector2(i * 37 % 2600, i * 53 % 1400);
            places[i] = SKRect.Create(point.X, point.Y, 24, 24);
            var crumb = new SceneObject("crumb").Add<SceneSprite>();
            // Turns a pixel corner, y downwards, into the sprite's centre in scene units, 100
            // pixels each, y upwards from the middle of the screen. At 1920 x 1080 the corner (0,
            // 0) becomes (-9.48, 5.28).
            crumb.Object.LocalPosition = new Vector3((point.X + 12 - Screen.Width / 2) / 100, (Screen.Height / 2 - point.Y - 12) / 100, 0);
            crumb.Sprite = picture;
        }
        using var paint = new SKPaint();
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);

        void Bare(SKCanvas canvas)
        {
            foreach (var place in places)
                canvas.DrawImage(page, picture.Source, place, smooth, paint);
        }

        // The lowest of three ratios is kept, as a disturbance during the sprites' turn only
        // drives it up. A result of 1.2 means a fifth more than the bare calls.
        var ratio = double.MaxValue;
        for (var round = 0; round < 3; round++)
            ratio = Math.Min(ratio, window.Time(canvas => Loop.Frame(0, canvas)).Told / window.Time(Bare).Told);
        return ratio;
    }

    static double Kitchen(BenchWindow window)
    {
        using var run = Headless.Start();
        Screen.FitsStillPictures = true;
        BenchKitchen.Build(sprites: 250, labels: 40);
        // The first 30 frames are drawn but not counted, so first-time work stays out of the 120
        // that are.
        window.Time(canvas => Loop.Frame(1 / 60.0, canvas), frames: 30);
        var (_, seen) = window.Time(canvas => Loop.Frame(1 / 60.0, canvas), frames: 120);
        Screen.FitsStillPictures = false;
        return seen;
    }

    sealed class OnePage(SKImage image) : SpritePage
    {
        public override SKImage Image => image;
    }
}
