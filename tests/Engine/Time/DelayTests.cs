/*
 * Checks when delayed calls, repeated calls and awaited waits come back, by stepping frames by
 * hand and comparing a log with exact frame numbers. A test schedules work on a component, steps
 * with Frames, then reads the static log that the components and local functions share. A plain
 * frame lasts 1/60 s, so half a second is frame 30. The later tests end a component's life early
 * or finish a task on another thread.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Time;

public class DelayTests : EngineTest
{
    static readonly List<string> log = [];

    class Panel : Component
    {
        protected virtual void Close() => log.Add($"panel {Clock.Frame}");
    }

    class StallPanel : Panel
    {
        protected override void Close() => log.Add($"shop {Clock.Frame}");
    }

    [SetUp]
    public void Forget() => log.Clear();

    [Test]
    public void CallsByNameReachOverridesAndComeInTheirOrder()
    {
        var panel = new SceneObject("shop").Add<StallPanel>();
        panel.After(1, "Close");
        panel.After(0.5, () => log.Add($"half {Clock.Frame}"));
        panel.After(0, () => log.Add($"next {Clock.Frame}"));
        panel.After(0.25, () => log.Add("never"));
        panel.After(0.25, "Close");
        panel.Cancel("Close");
        panel.After(1, "Close");
        // Wipes what was scheduled above, so only the three calls below may log. They are added
        // latest first, yet must come by due time: frames 1, 30 and 60.
        panel.CancelAll();
        panel.After(1, "Close");
        panel.After(0.5, () => log.Add($"half {Clock.Frame}"));
        panel.After(0, () => log.Add($"next {Clock.Frame}"));
        Frames(70);
        Assert.That(log, Is.EqualTo(new[] { "next 1", "half 30", "shop 60" }));
    }

    [Test]
    public void RepeatedCallsKeepTheirPaceAndCanCancelThemselves()
    {
        var panel = new SceneObject("clock").Add<Panel>();
        void Tick()
        {
            log.Add($"{Clock.Frame}");
            if (log.Count == 4)
                panel.Cancel(Tick);
        }
        // With frames of 0.05 s the first call falls in frame 2. Those due at 0.125 and 0.15 s
        // share frame 3, and 0.175 s falls in frame 4. That fourth call cancels, so the one due at
        // 0.2 s stays out of frame 4.
        panel.Every(0.1, 0.025, Tick);
        Frames(20, 0.05);
        Assert.That(log, Is.EqualTo(new[] { "2", "3", "3", "4" }));
    }

    [Test]
    public void DelayedCallsDieWithTheirComponent()
    {
        var panel = new SceneObject("shop").Add<Panel>();
        panel.After(0.1, "Close");
        panel.Object.Destroy();
        Frames(20);
        Assert.That(log, Is.Empty);
    }

    [Test]
    public void AwaitedTimeEndsWithTheLifeOfItsComponent()
    {
        var (stays, goes) = (new SceneObject("stays").Add<Panel>(), new SceneObject("goes").Add<Panel>());
        async Task Work(Panel panel)
        {
            await Next.Frame(panel.Life);
            log.Add($"{panel.Name} {Clock.Frame}");
            await Next.Seconds(0.1, panel.Life);
            log.Add($"{panel.Name} {Clock.Frame}");
            throw new InvalidOperationException("no more dough");
        }
        Component.Go(Work(stays));
        Component.Go(Work(goes));
        Frames(2);
        // Ends the 0.1 s wait of "goes", so its second note and its throw never come; "stays"
        // waits six frames from frame 1 and notes 7.
        goes.Destroy();
        Frames(20);
        ExpectLog("no more dough");
        Assert.That(log, Is.EqualTo(new[] { "stays 1", "goes 1", "stays 7" }));
    }

    [Test]
    public void TasksOfOtherThreadsComeBackToTheGame()
    {
        var panel = new SceneObject("web").Add<Panel>();
        var answer = new TaskCompletionSource();
        async Task Ask()
        {
            await Next.Frame(panel.Life);
            await answer.Task;
            log.Add($"{Environment.CurrentManagedThreadId}");
        }
        Component.Go(Ask());
        Frames(2);
        var sender = new Thread(answer.SetResult);
        sender.Start();
        // Join makes sure the result is set before the check, so the empty log proves that the
        // rest of Ask waits for the next frame.
        sender.Join();
        Assert.That(log, Is.Empty);
        Frames(1);
        Assert.That(log, Is.EqualTo(new[] { $"{Environment.CurrentManagedThreadId}" }));
    }
}
