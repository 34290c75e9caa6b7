/*
 * Tests which picture covers which, across canvases, sprites and visuals that draw themselves.
 * Layer counts first, then order, then depth, where a smaller z is nearer. Inside one canvas the
 * sequence of the children decides instead, unless a child has a Canvas with OwnSorting. Further
 * tests move a sprite between parents without a visible change, let a visual fail in the middle of
 * drawing, and count the memory that steady frames take.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public class DrawOrderTests : PictureTest
{
    const string Red = "#ff0000", Green = "#00ff00", Blue = "#0000ff";

    sealed class Square : SceneVisual
    {
        protected override void Draw(SKCanvas canvas, float alpha)
        {
            using var paint = new SKPaint { Color = Color.Parse(Blue).ToSkia() };
            canvas.DrawRect(-1, -1, 2, 2, paint);
        }
    }

    [Test]
    public void CanvasesAndRigsInterleaveByOrder()
    {
        var low = NewCanvas("low");
        var high = NewCanvas("high");
        PutImage("wide", high.Object, Red, 0, 0, 100, 100);
        PutImage("back", low.Object, Green, 0, 0, 400, 400);
        var rig = new SceneObject("rig").Add<Square>();
        (low.Order, rig.Order, high.Order) = (100, 163, 171);

        var shot = Draw();
        // Half widths in world units are 0.5 for red, 1 for the square and 2 for green, so each
        // point meets one more layer from the top: 0.8 is past red, 1.5 past the square too.
        Assert.That((shot.At(0, 0), shot.At(0.8f, 0), shot.At(1.5f, 0)), Is.EqualTo((Red, Blue, Green)));

        rig.Order = 172;
        Assert.That(Draw().At(0, 0), Is.EqualTo(Blue));
        rig.Order = 99;
        Assert.That(Draw().At(0.8f, 0), Is.EqualTo(Green));
    }

    /// <summary>
    /// In the first three cases the depth is equal or speaks for the other picture, so the win must
    /// come from layer or order.
    /// </summary>
    [TestCase("DmProductLayer", 0, 0f, "DmCustomerLayer", 16777215, 0f, TestName = "layer before order")]
    [TestCase("Default", 0, 5f, "DmBackgroundLayer", 9, -5f, TestName = "the usual layer lies over the background")]
    [TestCase("Default", 2, 5f, "Default", 1, -5f, TestName = "order before depth")]
    [TestCase("Default", 1, -0.01f, "Default", 1, 0f, TestName = "nearer covers farther")]
    public void TheFirstCoversTheSecond(string layer, int order, float z, string otherLayer, int otherOrder, float otherZ)
    {
        var top = Put("top", Block(100, 100, Red), 0, 0, z);
        var under = Put("under", Block(100, 100, Green), 0, 0, otherZ);
        (top.Layer, top.Order, under.Layer, under.Order) = (layer, order, otherLayer, otherOrder);
        Assert.That(Draw().At(0, 0), Is.EqualTo(Red));
    }

    [Test]
    public void DepthInsideACanvasChangesNothing()
    {
        var canvas = NewCanvas();
        var first = PutImage("first", canvas.Object, Red, 0, 0, 100, 100);
        PutImage("second", canvas.Object, Green, 0, 0, 100, 100);
        first.Object.LocalPosition = new Vector3(0, 0, -500);
        // At -500 the first is nearer, yet the later child still covers it.
        Assert.That(Draw().At(0, 0), Is.EqualTo(Green));

        // With sorting of its own the image leaves the sequence of the children, and its z counts
        // against the big canvas.
        first.Object.Add<Canvas>().OwnSorting = true;
        Assert.That(Draw().At(0, 0), Is.EqualTo(Red));

        first.Object.LocalPosition = new Vector3(0, 0, 500);
        Assert.That(Draw().At(0, 0), Is.EqualTo(Green), "farther than the big canvas");
    }

    [Test]
    public void AnIconKeepsItsPlaceFromTheSceneToTheHud()
    {
        // The half turn about y mirrors the icon, and tilt and scale come on top, so keeping its
        // place takes more than moving its position.
        var customer = new SceneObject("customer") { LocalPosition = new Vector3(-3, 1, 0), LocalAngles = new Vector3(0, 180, 10), LocalScale = new Vector3(1.2f) };
        var canvas = NewCanvas();
        var hud = new SceneObject("hud", canvas.Object);
        hud.Add<Box>().Offset = new Vector2(300, 200);
        var icon = Put("icon", Block(128, 64, Red, Green, Blue), 0.5f, 0.5f, parent: customer);

        var before = Draw();
        icon.Object.SetParent(hud, keepWorld: true);
        var after = Draw();
        // Two empty shots would be the same too, so the icon must first be seen.
        Assert.That(before.At(-3.55f, 1.5f), Is.Not.EqualTo(Nothing));
        Assert.That(after.Same(before));

        // Without keepWorld the local values that suited the hud are now read under the customer,
        // and the icon lands elsewhere.
        icon.Object.SetParent(customer);
        Assert.That(Draw().Same(before), Is.False);
    }

    sealed class Torn : SceneVisual
    {
        protected override void Draw(SKCanvas canvas, float alpha)
        {
            canvas.Save();
            // The empty clip is never restored here. If it outlived the exception, nothing drawn
            // later on the same canvas would show.
            canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException("torn");
        }
    }

    [Test]
    public void APictureThatFailsLeavesTheOthersAlone()
    {
        ExpectLog("torn");
        new SceneObject("torn").Add<Torn>();
        Put("whole", Block(100, 100, Red), 0, 0);
        Draw();
        Assert.That(Draw().At(0, 0), Is.EqualTo(Red));
    }

    [Test]
    public void SteadyFramesAllocateNothing()
    {
        var canvas = NewCanvas();
        var image = PutImage("image", canvas.Object, Red, 0, 0, 300, 100);
        (image.Sprite, image.Mode, image.Fill) = (Block(60, 60, Green), ImageMode.Filled, 0.7f);
        PutImage("clipped", image.Object, Blue, 0, 0, 50, 500);
        image.Object.Add<ClipBox>();
        canvas.Object.Add<Fader>().Alpha = 0.5f;
        for (var i = 0; i < 50; i++)
            Put("sprite", Block(10, 10, Blue), i * 0.1f, 1).Object.LocalAngles = new Vector3(0, 0, i);

        // Bitmap and canvas are made once, outside the loop, so that the count holds what the
        // frames themselves allocate.
        using var bitmap = new SKBitmap(273, 153);
        using var paper = new SKCanvas(bitmap);
        paper.Scale(0.1f);
        var moving = image.Object;
        var before = 0L;
        for (var frame = 0; frame < 700; frame++)
        {
            // The first 100 frames fill caches and are not counted, which leaves 600 that must
            // allocate nothing.
            if (frame == 100)
                before = GC.GetAllocatedBytesForCurrentThread();
            // The positions repeat every 50 frames, so each has come up twice before counting
            // starts, yet the scene never rests.
            moving.LocalPosition = new Vector3(frame % 50, 0, 0);
            Loop.Frame(1 / 60.0, paper);
        }
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
