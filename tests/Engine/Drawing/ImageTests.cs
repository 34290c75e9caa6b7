/*
 * Tests how an Image fills its box in each mode, and how Fader, ClipBox and ClipShape act on what
 * hangs below them. HangUpAnImage gives each test an image of 400 by 200, which spans -2 to 2 and
 * -1 to 1 in the world, with a striped sprite. The tests change that image, add neighbours and
 * read points chosen close to the expected edges.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public class ImageTests : PictureTest
{
    const string Red = "#ff0000", Green = "#00ff00", Blue = "#0000ff";

    Image image = null!;

    [SetUp]
    public void HangUpAnImage()
    {
        // White, so that the sprite keeps its own colours.
        image = PutImage("image", NewCanvas().Object, "#ffffff", 0, 0, 400, 200);
        // Red, green and blue stripes of 20 pixels each.
        image.Sprite = SpriteOf(Block(60, 60, Red, Green, Blue).Page.Image, new Border(20, 0, 20, 0));
    }

    [TestCase(ImageMode.Simple, Red, Green, Blue, TestName = "simple: thirds")]
    [TestCase(ImageMode.Sliced, Green, Green, Green, TestName = "sliced: the border keeps its 20 units")]
    public void StripesStretch(ImageMode mode, string left, string middle, string right)
    {
        image.Mode = mode;
        var shot = Draw(1);
        // In thirds a stripe is 133 wide, so red reaches -0.67. Sliced, red ends after 20 units at
        // -1.8, and -1.5 is already green.
        Assert.That((shot.At(-1.5f, 0), shot.At(0, 0), shot.At(1.5f, 0)), Is.EqualTo((left, middle, right)));
        Assert.That((shot.At(-1.95f, 0.9f), shot.At(1.95f, -0.9f), shot.At(2.05f, 0)), Is.EqualTo((Red, Blue, Nothing)));
    }

    [Test]
    public void TilesKeepTheirSize()
    {
        image.Sprite = Block(60, 60, Red, Green, Blue);
        image.Mode = ImageMode.Tiled;
        var shot = Draw(1);
        // Counted from the left edge these points lie at 10, 30, 70 and 390. Modulo 60 that is 10,
        // 30, 10 and 30: red, green, red, green.
        Assert.That((shot.At(-1.9f, 0), shot.At(-1.7f, 0), shot.At(-1.3f, 0), shot.At(1.9f, 0.95f)), Is.EqualTo((Red, Green, Red, Green)));
    }

    /// <summary>
    /// Clockwise from 0 starts at the top and fills the right upper quarter. A start of 90 moves
    /// that to the right lower quarter, where the point at -0.1 lies too.
    /// </summary>
    [TestCase(FillWay.Right, 0, "xx...")]
    [TestCase(FillWay.Up, 0, ".xx..")]
    [TestCase(FillWay.Clockwise, 0, "...x.")]
    [TestCase(FillWay.Counterclockwise, 0, "x....")]
    [TestCase(FillWay.Clockwise, 90, "..x.x")]
    public void AQuarterIsFilled(FillWay way, float start, string corners)
    {
        (image.Sprite, image.Mode, image.FillWay, image.FillStart, image.Fill) = (null, ImageMode.Filled, way, start, 0.25f);
        image.Tint = Color.Parse(Red);
        var shot = Draw();
        // Left upper, left lower, right lower, right upper corner, and the middle of the right edge.
        Vector2[] points = [new(-1.4f, 0.9f), new(-1.4f, -0.9f), new(1.4f, -0.9f), new(1.4f, 0.9f), new(1.9f, -0.1f)];
        var seen = string.Concat(points.Select(point => shot.At(point.X, point.Y) == Red ? 'x' : '.'));
        Assert.That(seen, Is.EqualTo(corners));
    }

    [Test]
    public void TrimmedEdgesStayClear()
    {
        var page = Block(40, 40, Green).Page;
        image.Mode = ImageMode.Simple;
        // The page holds only the right upper quarter of an 80 by 80 picture. Stretched to the
        // box, that quarter covers 0 to 2 and 0 to 1; the rest must stay clear, not be filled by
        // stretching.
        image.Sprite = new Sprite
        {
            Name = "trimmed",
            Size = new Vector2(80),
            Frame = new SKRect(40, 0, 80, 40),
            Source = new SKRect(0, 0, 40, 40),
            Page = page,
        };
        var shot = Draw();
        Assert.That((shot.At(1, 0.5f), shot.At(-1, 0.5f), shot.At(1, -0.5f)), Is.EqualTo((Green, Nothing, Nothing)));
        image.NativeSize();
        // The native size is the untrimmed 80, not the 40 of the page.
        Assert.That(image.Box.Size, Is.EqualTo(new Vector2(80)));
    }

    [Test]
    public void FadersFadeWhatLiesInTheOrderOfTheirCanvasButNoSprites()
    {
        image.Sprite = null;
        image.Tint = Color.Parse(Red);
        var fader = image.Object.Parent!.Add<Fader>();
        fader.Alpha = 0.5f;
        var sprite = Put("sprite", Block(100, 100, Blue), 0, 300, parent: image.Object.Parent);
        // Makes up for the canvas scale of 0.01, so the sprite is one world unit wide.
        sprite.Object.LocalScale = new Vector3(100);
        // The carrier image is as white as the background. What shows at -4 is one particle that
        // neither moves nor dies during the test.
        var star = PutImage("star", image.Object.Parent!, Nothing, 0, -400, 10, 10).Object.Add<Particles>();
        (star.Rate, star.Burst, star.Loop, star.Speed, star.Size, star.Lifetime, star.Tint) = (0, 1, false, 0, 200, 100, Color.Parse(Green));
        Frames(100);
        var shot = Draw();
        // Half of red over white gives 7f or 80, depending on rounding; the sprite keeps its full
        // blue.
        Assert.That((shot.At(0, 0), shot.At(0, 3)), Is.EqualTo(("#ff7f7f", Blue)).Or.EqualTo(("#ff8080", Blue)));
        Assert.That(shot.At(0, -4), Is.Not.EqualTo(Nothing));
        fader.Alpha = 0;
        shot = Draw();
        Assert.That((shot.At(0, 0), shot.At(0, -4)), Is.EqualTo((Nothing, Nothing)));
    }

    [Test]
    public void ClipsCutAllBelowButOwnCanvases()
    {
        image.Object.Add<ClipBox>();
        var wide = PutImage("wide", image.Object, Green, 0, 0, 1000, 100);
        var sprite = Put("sprite", Block(100, 100, Blue), 200, 0, parent: image.Object);
        sprite.Object.LocalScale = new Vector3(100);
        (sprite.Layer, image.Sprite) = ("DmUILayer", null);

        var shot = Draw();
        // The box ends at 2. The green would reach 5 and the sprite 2.5, and both are cut there,
        // the sprite even though it is on another layer.
        Assert.That((shot.At(1, 0), shot.At(1.9f, 0), shot.At(2.1f, 0), shot.At(4, 0)), Is.EqualTo((Green, Blue, Nothing, Nothing)));

        wide.Object.Add<Canvas>().OwnSorting = true;
        Assert.That(Draw().At(4, 0), Is.EqualTo(Green));
    }

    [Test]
    public void AShapeCutsByItsPicture()
    {
        image.Sprite = Block(40, 20, "#00000000", Red);
        image.Mode = ImageMode.Simple;
        // Neither being switched off nor a clear tint may keep the picture from cutting.
        image.Enabled = false;
        image.Tint = Color.Clear;
        image.Object.Add<ClipShape>();
        PutImage("wide", image.Object, Green, 0, 0, 1000, 100);
        // Lies over the clear half, so it would vanish if the cut reached beyond its own canvas.
        PutImage("after", NewCanvas("after").Object, Blue, -100, 0, 50, 50);
        var shot = Draw();
        Assert.That((shot.At(-1.5f, 0), shot.At(-1, 0), shot.At(1, 0), shot.At(3, 0)), Is.EqualTo((Nothing, Blue, Green, Nothing)));
    }
}
