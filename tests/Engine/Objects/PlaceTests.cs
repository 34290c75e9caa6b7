/*
 * Checks how scene objects and boxes turn local values into world places and back. The tests build
 * a parent and a child, change one value and compare those that depend on it through the parent.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Objects;

public class PlaceTests : EngineTest
{
    /// <summary>
    /// X folds to within 90 either side of zero, so 100 becomes 80 with the other two turned by
    /// 180; the results then read from 0 to 360, as -30 gives 330.
    /// </summary>
    [TestCase(0, 0, 30, 0, 0, 30)]
    [TestCase(100, 0, 0, 80, 180, 180)]
    [TestCase(0, 180, -90, 0, 180, 270)]
    [TestCase(-30, 20, 400, 330, 20, 40)]
    public void AnglesReadBackFolded(float x, float y, float z, float backX, float backY, float backZ)
    {
        var card = new SceneObject("card") { LocalAngles = new Vector3(x, y, z) };
        Assert.That((card.LocalAngles - new Vector3(backX, backY, backZ)).Length(), Is.LessThan(0.01f));
    }

    [Test]
    public void KeepingTheWorldPlaceMovesNothingOnScreen()
    {
        var from = new SceneObject("from") { LocalPosition = new Vector3(3, 1, 0), LocalScale = new Vector3(2) };
        var to = new SceneObject("to") { LocalPosition = new Vector3(-5, 2, 0), LocalAngles = new Vector3(0, 0, 90), LocalScale = new Vector3(0.01f) };
        var coin = new SceneObject("coin", from) { LocalPosition = new Vector3(1, 1, 0) };
        var place = coin.Position;
        // The coin stands at (5, 3) with scale 2; under a parent of scale 0.01 its local scale has
        // to become 200.
        coin.SetParent(to, keepWorld: true);
        Assert.That((coin.Position - place).Length(), Is.LessThan(0.001f));
        Assert.That(coin.Scale.X, Is.EqualTo(2).Within(0.001f));
        coin.SetParent(from);
        Assert.That(coin.Position, Is.Not.EqualTo(place));
    }

    [Test]
    public void BoxesFollowTheirAnchors()
    {
        var screen = new SceneObject("screen").Add<Box>();
        screen.Size = new Vector2(1000, 500);
        var bar = new SceneObject("bar", screen.Object).Add<Box>();
        (bar.AnchorLow, bar.AnchorHigh, bar.Pivot) = (new Vector2(0, 1), new Vector2(1, 1), new Vector2(0.5f, 1));
        (bar.Extra, bar.Offset) = (new Vector2(-40, 80), new Vector2(0, -10));
        // Width is 1000 - 40; height is just the extra 80, since both anchors lie on the top edge.
        Assert.That(bar.Size, Is.EqualTo(new Vector2(960, 80)));
        Assert.That(bar.Object.LocalPosition.Y, Is.EqualTo(240));
        screen.Size = new Vector2(1000, 700);
        Assert.That(bar.Object.LocalPosition.Y, Is.EqualTo(340));
        Assert.That((bar.Left, bar.Right, bar.Top), Is.EqualTo((20f, 20f, 10f)));
        bar.Left = 100;
        Assert.That((bar.Width, bar.Right), Is.EqualTo((880f, 20f)));
        bar.Object.LocalPosition = new Vector3(0, 0, 0);
        // Placing the object by hand writes back into the offset: 0 - 350.
        Assert.That(bar.Offset.Y, Is.EqualTo(-350));
    }

    [Test]
    public void WorldPointsComeBackThroughAFlatParent()
    {
        var dialog = new SceneObject("dialog") { LocalPosition = new Vector3(4, 0, 0), LocalScale = new Vector3(2, 2, 0) };
        // The parent's depth scale is 0 and cannot be divided out, so just X and Y are compared:
        // (6 - 4) / 2 and 2 / 2.
        var point = dialog.FromWorldPoint(new Vector3(6, 2, 9));
        Assert.That((point.X, point.Y), Is.EqualTo((1f, 1f)));
    }
}
