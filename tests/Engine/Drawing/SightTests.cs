/*
 * Tests that skipping hidden or clear parts never changes the picture, and that a fully covered
 * sprite is really skipped. The first test looks through small holes, the second counts how often
 * a covered page is read, and the third takes away a panel's cover in four ways after it has
 * hidden a map.
 */
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

/// <summary>Leaving out hidden and clear parts must not show.</summary>
public sealed class SightTests : PictureTest
{
    const string Red = "#ff0000", Blue = "#0000ff";

    [Test]
    public void WhatLiesBelowShowsThroughTheSmallestHoleAndASpeckInTheClearIsDrawn()
    {
        using var wall = new SKBitmap(1600, 1000);
        wall.Erase(SKColors.Blue);
        // Pixel (300, 200) is the middle of this hole and lies at (-5, 3) in the world, since the
        // wall's middle is (800, 500).
        wall.Erase(SKColors.Transparent, SKRectI.Create(297, 197, 6, 6));
        wall.Erase(SKColors.Transparent, SKRectI.Create(900, 100, 600, 800));
        // A blue speck in the middle of the clear field, seen at (4, -2).
        wall.Erase(SKColors.Blue, SKRectI.Create(1197, 697, 6, 6));
        Put("sea", Block(4, 4, Red), 0, 0).Object.LocalScale = new(1000);
        Put("wall", SpriteOf(SKImage.FromBitmap(wall)), 0, 0);

        var shot = Draw();
        string[] seen = [shot.At(-5, 3), shot.At(-5, 2), shot.At(4, 0), shot.At(4, -2), shot.At(-8.05f, 0), shot.At(-7.95f, 0)];
        // The last two points lie on either side of the wall's left edge at -8.
        Assert.That(seen, Is.EqualTo(new[] { Red, Blue, Red, Blue, Red, Blue }));
    }

    [TestCase(1002, 0, Description = "the squares of a ground lie over each other")]
    [TestCase(996, 1, Description = "a gap is left between them")]
    public void WhatLiesBelowTheSeamsOfAGroundIsNotEvenRead(int side, int reads)
    {
        var below = new Watched();
        var carpet = new Sprite { Name = "carpet", Size = new(900), Source = SKRect.Create(4, 4), Frame = SKRect.Create(900, 900), Page = below };
        Put("carpet", carpet, 0, 0);
        // No single square covers the carpet; it takes all four. At 1002 each reaches 0.01 past
        // the middle lines, at 996 it stops 0.02 short of them.
        foreach (var (x, y) in new[] { (-5, -5), (5, -5), (-5, 5), (5, 5) })
        {
            var ground = Put("ground", Block(4, 4, Blue), x, y);
            ground.Object.LocalScale = new(side / 4f);
            ground.Order = 1;
        }

        Assert.That(Draw().At(1, 1), Is.EqualTo(Blue));
        // A skipped sprite must not even have its page's image asked for.
        Assert.That(below.Reads, reads == 0 ? Is.Zero : Is.Positive);
    }

    [TestCase("faded")]
    [TestCase("tinted")]
    [TestCase("cut")]
    [TestCase("off")]
    public void ASolidPanelHidesNothingOnceItIs(string state)
    {
        var canvas = NewCanvas();
        PutImage("map", canvas.Object, Red, 0, 0, 3000, 2000);
        var frame = PutImage("frame", canvas.Object, "#00000000", 0, 0, 100, 100).Object;
        var panel = PutImage("panel", frame, "#ffffff", 0, 0, 3000, 2000);
        panel.Sprite = Block(4, 4, Blue);
        // This first frame lets the panel hide the map, so the change below has to undo that.
        Assert.That(Draw().At(5, 5), Is.EqualTo(Blue));

        if (state == "faded")
            frame.Add<Fader>().Alpha = 0.001f;
        if (state == "tinted")
            panel.Alpha = 0.001f;
        // The frame is 100 by 100, so the cut panel ends at 0.5, far from the point at 5.
        if (state == "cut")
            frame.Add<ClipBox>();
        panel.Enabled = state != "off";
        // An alpha of 0.001 is less than half a colour step, so even the faded panel leaves pure
        // red.
        Assert.That(Draw().At(5, 5), Is.EqualTo(Red));
    }

    sealed class Watched : SpritePage
    {
        /// <summary>
        /// 4 by 4 pixels of 4 bytes each make the 64.
        /// </summary>
        readonly SKImage image = SKImage.FromPixelCopy(new SKImageInfo(4, 4, SKColorType.Rgba8888, SKAlphaType.Premul), new byte[64]);

        public int Reads { get; private set; }

        public override SKImage Image
        {
            get
            {
                Reads++;
                return image;
            }
        }
    }
}
