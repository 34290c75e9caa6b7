/*
 * Checks that Letterbox turns window pixels into view units, and that a WindowPlace written as
 * text reads back equal.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Desktop;

namespace Tobrellan.Tests.Desktop;

public class WindowTests
{
    /// <summary>
    /// Window pixels count down from the top while the view counts up, so y 0 lands near 1534; the
    /// middle of a window, such as 500 of 1000, lands on 1365.5.
    /// </summary>
    [TestCase(1280, 720, 0, 0, 3, 1534.4f)]
    [TestCase(1000, 1536, 500, 768, 1365.5f, 768, Description = "bars above and below")]
    [TestCase(4000, 768, 2000, 0, 1365.5f, 1534.4f, Description = "bars left and right")]
    public void ThePointerMeetsWhatIsDrawnBelowIt(int width, int height, float x, float y, float viewX, float viewY) =>
        Assert.That(Vector2.Distance(Letterbox.Of(width, height).ToView(x, y), new(viewX, viewY)), Is.LessThan(0.1f));

    [TestCase(1280, 720)]
    [TestCase(1920, 1080)]
    [TestCase(3840, 2160)]
    public void AUsualWindowHasNoBars(int width, int height) =>
        Assert.That(Letterbox.Of(width, height).Seen, Is.EqualTo(new SKRectI(0, 0, width, height)));

    [Test]
    public void ThePlaceOfTheWindowIsReadBackOrForgotten()
    {
        var place = new WindowPlace(-1200, 40, 1280, 720, true, false);
        Assert.That(WindowPlace.Parse(place.ToString()), Is.EqualTo(place));
        // Too few numbers, or six words that are no numbers, give null and not an exception.
        Assert.That(WindowPlace.Parse("-1200 40 12"), Is.Null);
        Assert.That(WindowPlace.Parse("a b c d e f"), Is.Null);
    }
}
