/*
 * Checks particle emitters and the slowing Drift by running frames and comparing their state, a
 * drawn bitmap or the game's random numbers. Stop and Play on an emitter also reach the one below
 * it, and an emitter counts as Playing until its live particles are gone.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Rigs;

public class ParticleTests : EngineTest
{
    [Test]
    public void LiveOnesFadeOutAfterTheStop()
    {
        var top = new SceneObject("fire").Add<Particles>();
        var below = new SceneObject("smoke", top.Object).Add<Particles>();
        (top.Lifetime, below.Lifetime) = (0.5f, 1);
        Frames(30);
        top.Stop();
        // 20 frames are a third of a second, less than either lifetime, so both still have live
        // particles; 50 more outlast the longer one of 1 second.
        Frames(20);
        Assert.That((top.Playing, below.Playing), Is.EqualTo((true, true)));
        Frames(50);
        Assert.That((top.Playing, below.Playing), Is.EqualTo((false, false)));
        below.Auto = false;
        top.Play();
        Assert.That(below.Playing, Is.True);
    }

    [Test]
    public void LooksDoNotTouchTheGamesChance()
    {
        Rand.Seed(7);
        // The number that seed 7 gives first; it must come again below, so particles and shake may
        // not draw from Rand.
        var first = Rand.Int(0, 1000000);
        Rand.Seed(7);
        var stars = new SceneObject("stars").Add<Particles>();
        (stars.Burst, stars.Size) = (new Between(5, 50), new Between(1, 9));
        stars.Object.ShakePlace(Vector3.One, 1);
        Frames(20);
        Assert.That(Rand.Int(0, 1000000), Is.EqualTo(first));
    }

    [Test]
    public void TheyAreSeenWhereTheObjectStands()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var dots = new SceneObject("dots") { LocalPosition = new Vector3(3, 2, 0) }.Add<Particles>();
        (dots.Rate, dots.Burst, dots.Speed, dots.Lifetime, dots.Size) = (0, 20, 0, 10, 60);
        using var bitmap = new SKBitmap((int)Screen.Width, (int)Screen.Height);
        using var canvas = new SKCanvas(bitmap);
        Frames(100);
        Loop.Frame(1 / 60.0, canvas);
        // A unit is 100 pixels and bitmap rows count downwards, so (3, 2) lies 300 right of and
        // 200 above the middle.
        var (x, y) = ((int)Screen.Width / 2 + 300, (int)Screen.Height / 2 - 200);
        Assert.That(bitmap.GetPixel(x, y).Alpha, Is.GreaterThan(200));
        Assert.That(bitmap.GetPixel(x + 100, y).Alpha, Is.Zero);
        Assert.That(camera == null, Is.False);
    }

    [Test]
    public void ADriftComesToRest()
    {
        var balloon = new SceneObject("balloon").Add<Drift>();
        balloon.Damping = 2;
        balloon.Push(new Vector2(100, 0));
        Frames(60);
        var after = balloon.Object.Position.X;
        Frames(600);
        // At damping 2 the way still to go shrinks by e^-2 in one second: 1 - 0.135 = 0.865.
        Assert.That(after, Is.EqualTo(0.86f).Within(0.02f));
        Assert.That(balloon.Object.Position.X, Is.EqualTo(1).Within(0.05f));
    }
}
