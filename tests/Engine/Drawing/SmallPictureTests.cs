/*
 * Checks that shrunken pictures mix their colours, and that turning on Screen.FitsStillPictures
 * changes nothing a player can see. Each test puts a picture in the scene with helpers of the base
 * class, draws it, and reads colours back at points given in world units. A hundred picture pixels
 * make one unit, so a block 1000 wide reaches 5 units to either side of its middle. The switch is
 * static and outlives a test, so the teardown turns it off.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public class SmallPictureTests : PictureTest
{
    [TearDown]
    public void LeaveTheWindow() => Screen.FitsStillPictures = false;

    // Thin stripes would show one of their colours, or flicker, if single pixels were picked.
    [TestCase(0.3f)]
    [TestCase(0.1f)]
    public void ShrunkenStripesMix(float scale)
    {
        var stripes = Enumerable.Range(0, 256).Select(i => i % 2 == 0 ? "#000000" : "#ffffff").ToArray();
        var sprite = Put("stripes", Block(256, 256, stripes), 0, 0);
        sprite.Object.LocalScale = new Vector3(scale);
        Assert.That(Draw(1).At(0.02f, 0.02f), Is.EqualTo("#808080").Or.EqualTo("#7f7f7f"));
    }

    [Test]
    public void AFittedPictureFollowsAZoom()
    {
        var ground = Put("ground", Block(1000, 800, "#ff0000", "#00ff00"), 0, 0);
        Screen.FitsStillPictures = true;
        foreach (var zoom in (float[])[1.5f, 1.1f, 1.8f])
        {
            ground.Object.LocalScale = new Vector3(zoom);
            for (var i = 0; i < 30; i++)
            {
                var picture = Draw();
                // The last point lies just inside the right edge, which is at 5 * zoom. Going from
                // 1.1 to 1.8 it is at 8.64, where a copy still sized for 1.1 would end at 5.5.
                Assert.That((picture.At(-0.3f, 0), picture.At(0.3f, 0), picture.At(4.8f * zoom, 0)), Is.EqualTo(("#ff0000", "#00ff00", "#00ff00")));
            }
        }
    }

    [Test]
    public void AFittedPictureLooksLikeTheOriginal()
    {
        var wall = Put("wall", Block(1000, 800, "#ff0000", "#00ff00", "#0000ff"), 1, 0);
        var before = Draw();
        Screen.FitsStillPictures = true;
        // The copy is made beside the game. Whenever it comes, nothing may change.
        for (var i = 0; i < 20; i++)
            Draw();
        var after = Draw();
        foreach (var x in (float[])[-4.1f, -3.9f, -1, 1, 3, 5.9f, 6.1f])
            Assert.That(after.At(x, 1), Is.EqualTo(before.At(x, 1)), $"at {x}");
        wall.Object.LocalPosition = new Vector3(3, 0, 0);
        Assert.That((Draw().At(-3, 0), Draw().At(7, 0)), Is.EqualTo((Nothing, "#0000ff")));
    }
}
