/*
 * Tests that a scene behind a dense veil is shown as a still picture while
 * Screen.FitsStillPictures is on, and that certain changes renew it. A red city lies behind the
 * veil and a blue panel in front. The city is then tinted green, which alone must not show; once
 * the veil, the things behind it or the camera change, green must appear within one frame.
 */
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public sealed class BehindTests : PictureTest
{
    const string Red = "#ff0000", Blue = "#0000ff", Green = "#00ff00";

    sealed class Veil : Graphic
    {
        public bool IsDense = true;

        protected override bool IsVeil => IsDense;
    }

    /// <summary>
    /// The switch is static and would otherwise stay on for the tests that follow.
    /// </summary>
    [TearDown]
    public void DrawAllAnew() => Screen.FitsStillPictures = false;

    [TestCase("the veil thins")]
    [TestCase("something comes behind it")]
    [TestCase("the camera moves")]
    public void BehindADenseVeilAllStandsStillUntil(string change)
    {
        Screen.FitsStillPictures = true;
        using var window = SKSurface.Create(new SKImageInfo((int)Screen.Width, (int)Screen.Height));
        var canvas = NewCanvas();
        var city = PutImage("city", canvas.Object, Red, 0, 0, 4000, 3000);
        var veil = new SceneObject("veil", canvas.Object).Add<Veil>();
        veil.Box.Size = Screen.Size;
        var panel = PutImage("panel", canvas.Object, "#ffffff", 700, 0, 1200, 1400);
        panel.Sprite = Block(4, 4, Blue);
        // A second's worth of frames lets the still picture come about before the city changes.
        Draw(frames: 60);
        city.Tint = Color.Parse(Green);
        // Column 300 lies beside the panel and column 2000 on it.
        Assert.That(Draw(frames: 1), Is.EqualTo((Red, Blue)));
        panel.Enabled = false;
        Assert.That(Draw(frames: 1), Is.EqualTo((Red, Red)), "what the panel hid belongs to the picture too");

        veil.IsDense = change != "the veil thins";
        if (change == "something comes behind it")
            PutImage("gull", city.Object, Blue, 0, 0, 10, 10);
        if (change == "the camera moves")
            Camera.Main.Object.LocalPosition += new System.Numerics.Vector3(0.1f, 0, 0);
        Assert.That(Draw(frames: 1), Is.EqualTo((Green, Green)));

        (string Left, string Right) Draw(int frames)
        {
            for (var frame = 0; frame < frames; frame++)
            {
                // Wiping each frame makes sure that the red seen later was drawn again and is not
                // left over.
                window.Canvas.Clear(SKColors.White);
                Loop.Frame(1 / 60.0, window.Canvas);
            }
            using var pixels = window.PeekPixels();
            return (At(pixels, 300), At(pixels, 2000));
        }

        // The pattern matches every value and only gives the pixel a name, so the empty string is
        // never returned.
        static string At(SKPixmap pixels, int x) => pixels.GetPixelColor(x, 500) is var color ? $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}" : "";
    }
}
