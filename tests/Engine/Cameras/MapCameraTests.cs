/*
 * Drives a MapCamera by its target, by fingers and by SizeTo, and checks where the view ends up.
 * SetUp hangs it beside the main Camera, so Camera.Main.ToWorld tells which spot of the world lies
 * under a screen point. The camera's four signals write into heard, which shows both that they
 * came and in which order. Input and movement take effect in Frames, while CenterNow acts at once.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine.Inputs;

namespace Tobrellan.Tests.Engine.Cameras;

public class MapCameraTests : EngineTest
{
    MapCamera map = null!;
    readonly List<string> heard = [];

    [SetUp]
    public void HangUpTheCamera()
    {
        // NUnit by default uses one fixture object for all its tests, so words heard in an earlier
        // test would still be in the list.
        heard.Clear();
        var place = new SceneObject("Main Camera") { Tag = Camera.MainTag };
        place.Add<Camera>();
        map = place.Add<MapCamera>();
        map.PanBegan.Add(() => heard.Add("pan"));
        map.PanEnded.Add(() => heard.Add("panned"));
        map.ZoomBegan.Add(() => heard.Add("zoom"));
        map.ZoomEnded.Add(() => heard.Add("zoomed"));
    }

    Vector2 Place => new(map.Object.Position.X, map.Object.Position.Y);

    [Test]
    public void FollowsItsTargetAndWhatCarriesIt()
    {
        map.Target.Position = new Vector3(4, 2, 0);
        Frames(1);
        // One frame brings the camera part of the way, neither standing still nor jumping to 4.
        Assert.That(Place.X, Is.InRange(0.1f, 2f));
        Frames(120);
        Assert.That((Place - new Vector2(4, 2)).Length(), Is.LessThan(0.01f));

        var ship = new SceneObject("ship") { LocalPosition = new Vector3(-3, 0, 0) };
        map.Target.SetParent(ship);
        map.Target.LocalPosition = Vector3.Zero;
        map.CenterNow();
        // The target now sits on the ship, so its place in the world is the ship's, -3, though its
        // local position is zero.
        Assert.That(Place, Is.EqualTo(new Vector2(-3, 0)));
    }

    [Test]
    public void AFingerKeepsWhatItHolds()
    {
        var held = Camera.Main.ToWorld(new Vector2(1000, 700));
        Hand.Down(1000, 700);
        Frames(1);
        for (var x = 1000; x <= 1400; x += 100)
        {
            Hand.Move(x, 700);
            Frames(1);
        }
        // The spot first touched at 1000 must now lie under 1400. For that the camera goes left as
        // the finger goes right, hence the negative x below.
        Assert.That((Camera.Main.ToWorld(new Vector2(1400, 700)) - held).Length(), Is.LessThan(0.01f));
        Hand.Up(1400, 700);
        Frames(60);
        Assert.That(Place.X, Is.LessThan(-4), "it runs on a little");
        Assert.That(heard, Is.EqualTo(new[] { "pan", "panned" }));

        map.PanAllowed = false;
        var rest = Place;
        Hand.Down(1000, 700);
        Frames(1);
        Hand.Move(1400, 700);
        Frames(1);
        Assert.That((Place - rest).Length(), Is.LessThan(0.01f));
    }

    [Test]
    public void ThePinchKeepsItsMiddleAndTheLimits()
    {
        var middle = Camera.Main.ToWorld(new Vector2(1200, 700));
        Hand.Down(1100, 700);
        Hand.Down(1300, 700, 1);
        Frames(2);
        Hand.Move(1000, 700);
        Hand.Move(1400, 700, 1);
        Frames(1);
        // The fingers go from 200 to 400 apart, which halves the size. Their middle stays at 1200,
        // so the spot beneath it must stay too.
        Assert.That(map.Size, Is.EqualTo(3.84f).Within(0.001f));
        Assert.That((Camera.Main.ToWorld(new Vector2(1200, 700)) - middle).Length(), Is.LessThan(0.01f));
        // Now 1300 apart, which asks for a size below the limit and gets MinSize.
        Hand.Move(100, 700);
        Frames(1);
        Assert.That(map.Size, Is.EqualTo(map.MinSize));
        Hand.Up(100, 700);
        Frames(2);
        // Lifting one finger ends the zoom, and the finger that remains does not begin a pan.
        Assert.That(heard, Is.EqualTo(new[] { "zoom", "zoomed" }));
    }

    [Test]
    public void OnlyTheLastZoomReportsItsEnd()
    {
        map.SizeTo(10, 1, size => heard.Add($"first {size}"));
        Frames(30);
        // Begun halfway through the first zoom, this one replaces it, and the first callback is
        // never called. Half a second is 30 frames, so 29 must pass in silence.
        map.SizeTo(5.5f, 0.5f, size => heard.Add($"second {size}"));
        Frames(29);
        Assert.That(heard, Is.Empty);
        Frames(1);
        Assert.That((map.Size, heard.Single()), Is.EqualTo((5.5f, "second 5.5")));
    }

    [Test]
    public void TheViewStaysOnTheMap()
    {
        // Left, bottom, width and height, so the right edge is at 20 and the top at 10. A target
        // far outside leaves the edges of the view exactly on them.
        map.Edges = new Area(-20, -10, 40, 20);
        map.Target.Position = new Vector3(100, 100, 0);
        map.CenterNow();
        Assert.That((Place.X + Camera.Main.HalfWidth, Place.Y + Camera.Main.HalfHeight), Is.EqualTo((20f, 10f)));
    }
}
