/*
 * Checks what a camera sees: when a component is told that it came into view or left it, and how
 * two cameras with their own place and depth share one picture. Both tests rely on a default view
 * that reaches about 13.65 units to either side, with 100 screen units to a world unit. The second
 * test moves and widens one camera while the canvas of the other must stay, then removes the
 * first.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public class ViewTests : PictureTest
{
    sealed class Walker : Component
    {
        public readonly List<bool> Heard = [];

        public override void OnInView(bool inView) => Heard.Add(inView);
    }

    [Test]
    public void AWalkerHearsWhenItIsSeenAlsoUndrawn()
    {
        var walker = new SceneObject("walker") { LocalPosition = new Vector3(-20, 0, 0) }.Add<Walker>();
        Put("body", Block(100, 100, "#ff0000"), 0, 0, parent: walker.Object);
        for (var x = -20; x <= 20; x += 2)
        {
            walker.Object.LocalPosition = new Vector3(x, 0, 0);
            Frames(1);
            // The body is one unit wide. At -16 its right edge is at -15.5, still outside; at -14
            // it is at -13.5 and in view. At 16 it has left again, which is the second call.
            Assert.That(walker.Heard.Count, Is.EqualTo(x < -14 ? 0 : x < 15 ? 1 : 2), $"at {x}");
        }
        Assert.That(walker.Heard, Is.EqualTo(new[] { true, false }));
    }

    [Test]
    public void TheMapPansWhileItsCanvasStays()
    {
        var main = new SceneObject("Main Camera") { Tag = Camera.MainTag }.Add<Camera>();
        var still = new SceneObject("UI Camera") { Tag = "UICamera", LocalPosition = new Vector3(100, 0, 0) }.Add<Camera>();
        still.Depth = 1;
        var hud = NewCanvas();
        hud.Object.LocalPosition = new Vector3(100, 0, 0);
        hud.Camera = still;
        PutImage("button", hud.Object, "#ff0000", 300, 0, 100, 100);
        Put("city", Block(100, 100, "#0000ff"), 3, 0);
        var shot = Draw();
        Assert.That(shot.At(3, 0), Is.EqualTo("#ff0000"), "the camera with the higher depth draws later");
        var empty = new SceneObject("bar", hud.Object).Add<Box>();
        (empty.Offset, empty.Size) = (new Vector2(300, 0), new Vector2(100, 100));
        Assert.That(ScreenArea.Of(empty.Object).MidX, Is.EqualTo((Screen.Width / 2) + 300).Within(1), "a bar that is still empty");

        main.Object.LocalPosition = new Vector3(5, 1, -10);
        main.HalfHeight = 15.36f;
        shot = Draw();
        Assert.That((shot.At(3, 0), shot.At(-1, -0.5f)), Is.EqualTo(("#ff0000", "#0000ff")));

        var city = new Vector3(3, 0, 0);
        // Twice the usual half height leaves 50 screen units to a world unit. The city is 2 left
        // of and 1 below the camera, hence 100 and 50 off the middle.
        Assert.That(main.ToScreen(city), Is.EqualTo(new Vector2(Screen.Width / 2 - 100, Screen.Height / 2 - 50)));
        Assert.That((main.ToWorld(main.ToScreen(city)) - city).Length(), Is.LessThan(0.001f));
        // The same screen point, 100 left of the middle, is one unit left of the unzoomed camera
        // at 100.
        Assert.That(still.ToWorld(main.ToScreen(city)).X, Is.EqualTo(99).Within(0.001f));
        Assert.That((Camera.Main, Camera.All[^1]), Is.EqualTo((main, still)));

        main.Object.Destroy();
        Assert.That(Camera.Main, Is.Not.SameAs(main), "gone at once");
        Assert.That(Camera.Main, Is.Not.SameAs(still));
    }
}
