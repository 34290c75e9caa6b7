using Tobrellan.Desktop;

namespace Tobrellan.Tests.Desktop;

public class FramePacerTests
{
    /// <summary>Plays ten seconds on a display and returns when each frame began and how long it said it was.</summary>
    static List<(double At, double Length)> Play(double hertz, bool waits, double workMilliseconds)
    {
        var pacer = new FramePacer();
        var wakeUps = new Random(1);
        var frames = new List<(double, double)>();
        double now = 1e9;
        pacer.Begin((long)now, hertz is > 58 and < 62);
        while (now < 11e9)
        {
            now += pacer.WaitFor((long)now) + wakeUps.Next(100_000);
            frames.Add((now / 1e9 - 1, pacer.Start((long)now)));
            now += workMilliseconds * 1e6;
            if (waits)
                now = Math.Ceiling(now * hertz / 1e9) * 1e9 / hertz;
        }
        return frames;
    }

    [TestCase(59.94, true, 3, 59.94)]
    [TestCase(60, true, 12, 60)]
    [TestCase(60, false, 3, 60, Description = "the driver promises to wait and does not")]
    [TestCase(144, true, 3, 60)]
    [TestCase(75, false, 3, 60)]
    [TestCase(144, false, 25, 40, Description = "too much work for 60")]
    public void EveryDisplayGetsSixtyEvenFrames(double hertz, bool waits, double workMilliseconds, double expected)
    {
        var frames = Play(hertz, waits, workMilliseconds);
        var settled = frames.Where(f => f.At > 2).ToList();

        Assert.That(settled.Count / 8.0, Is.EqualTo(expected).Within(0.5));
        Assert.That(frames.Sum(f => f.Length), Is.EqualTo(10).Within(0.05), "no time is lost or invented");
        var lengths = settled.Select(f => f.Length * 60 / (60 / expected)).ToList();
        Assert.That(lengths, Is.All.EqualTo(1).Within(0.02), "motion is even");
    }

    [Test]
    public void TimeWithoutFramesBelongsToNone()
    {
        var pacer = new FramePacer();
        pacer.Begin(0, false);
        pacer.Start(0);
        pacer.Resume(90_000_000_000);
        Assert.That(pacer.Start(90_000_000_000), Is.EqualTo(1 / 60.0).Within(1e-6));
    }
}
