/*
 * Checks the headless run that plays the game without a window: taps by path or point, a clock
 * with a chosen start, pictures, and scripts. Each test starts a run, hangs up bells that count
 * their clicks where it needs them, and then drives the frames through the run. The run is
 * disposed at the end of the test, before the log check of the base class.
 */
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class HeadlessTests : EngineTest
{
    class Bell : Component, IClick
    {
        public int Rings;

        public void OnClick(PointerData data) => Rings++;
    }

    static Bell HangBell(string name, float x)
    {
        var bell = new SceneObject(name) { LocalPosition = new(x, 1, 0) };
        bell.Add<HitShape>();
        return bell.Add<Bell>();
    }

    [Test]
    public void ATapAtAPathReachesWhatThePlayerSeesThere()
    {
        using var run = Headless.Start();
        var bell = HangBell("Bell", 3);
        run.Frames(1);
        run.Tap("Bell");
        Assert.That(bell.Rings, Is.EqualTo(1));

        var cover = HangBell("Cover", 3);
        cover.Object.LocalPosition = new(3, 1, -1);
        run.Frames(1);
        // The path only gives the point to tap. The cover is at the same x and y but nearer, so it
        // gets this tap and the bell stays at one.
        run.Tap("Bell");
        Assert.That((bell.Rings, cover.Rings), Is.EqualTo((1, 1)));
    }

    [Test]
    public void ARunHasItsOwnDayAndEndsItsWaiting()
    {
        using var run = Headless.Start(utc: new DateTime(2030, 2, 1, 0, 0, 0, DateTimeKind.Utc));
        run.Seconds(90);
        Assert.That(Clock.DeviceUtc, Is.EqualTo(new DateTime(2030, 2, 1, 0, 1, 30)).Within(TimeSpan.FromMilliseconds(1)));
        Assert.Throws<TimeoutException>(() => run.Until(() => false, limit: 1));
    }

    [Test]
    public void APictureShowsTheSceneWithoutMovingIt()
    {
        using var run = Headless.Start();
        run.Frames(2);
        var frames = Clock.Frame;
        using var picture = run.Picture(0.1f);
        Assert.That((picture.Width, picture.Height), Is.EqualTo((273, 153)));
        Assert.That(picture.GetPixel(5, 5), Is.EqualTo(SKColors.Black));
        Assert.That(Clock.Frame, Is.EqualTo(frames));
    }

    [Test]
    public void AScriptDoesWhatItsLinesSay()
    {
        using var run = Headless.Start();
        var bell = HangBell("Bell", 3);
        Script.Play(run, "# ring twice\nwait 0.5\ntap Bell; tap 1665.5 868");
        Assert.That(bell.Rings, Is.EqualTo(2));
        // The point in the script is the bell's own: 300 right of and 100 above the middle at
        // 1365.5, 768. Each tap takes two frames, so two of them add 4 / 60 to the half second of
        // waiting.
        Assert.That(Clock.Now, Is.EqualTo(0.5 + 4 / 60.0).Within(1e-6));
    }

    [TestCase("sing", "there is no \"sing\"")]
    [TestCase("wait long", "say wait SECONDS")]
    [TestCase("tap Nowhere", "nothing shown is called \"Nowhere\"")]
    public void AWrongLineIsNamed(string script, string problem)
    {
        using var run = Headless.Start();
        Assert.That(() => Script.Play(run, script), Throws.Exception.With.Message.Contain(problem));
    }
}
