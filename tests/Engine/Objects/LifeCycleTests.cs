/*
 * Checks when components are created, shown, run, hidden and destroyed, and what the world can
 * find meanwhile. The test components write their callbacks into the shared static list calls, and
 * a test builds a small object tree, runs frames and compares the list with the expected order.
 * Forget empties the list before each test, so that leftovers cannot count in the next one.
 */
using System.Numerics;
using Tobrellan.Engine;
using Order = Tobrellan.Engine.OrderAttribute;

namespace Tobrellan.Tests.Engine.Objects;

public class LifeCycleTests : EngineTest
{
    /// <summary>
    /// Static because the nested components hold no reference to the running test.
    /// </summary>
    static readonly List<string> calls = [];

    class Teller : Component
    {
        public override void OnCreate() => calls.Add($"create {Name}");
        public override void OnShow() => calls.Add($"show {Name}");
        public override void OnHide() => calls.Add($"hide {Name}");
        public override void OnFirstFrame() => calls.Add($"first {Name}");
        public override void OnFrame() => calls.Add($"frame {Name}");
        public override void OnDestroy() => calls.Add($"destroy {Name}");
    }

    /// <summary>
    /// Lower numbers run earlier, and creation and first frame are ordered apart from each other.
    /// </summary>
    [Order(Create = -1, FirstFrame = 1)]
    class CreatesFirst : Teller;

    [Order(Create = 1, FirstFrame = -1)]
    class StartsFirst : Teller;

    class Thrower : Component
    {
        public override void OnFrame() => throw new InvalidOperationException("burnt");
    }

    [SetUp]
    public void Forget() => calls.Clear();

    [Test]
    public void AddingUnderAShownParentCreatesAndShowsInsideTheCall()
    {
        var top = new SceneObject("top");
        new SceneObject("cup", top).Add<Teller>();
        Assert.That(calls, Is.EqualTo(new[] { "create cup", "show cup" }));
        Frames(1);
        Assert.That(calls[2..], Is.EqualTo(new[] { "first cup", "frame cup" }));
    }

    [Test]
    public void UnderAHiddenParentAllWaitsForTheFirstShowing()
    {
        var top = new SceneObject("top") { Shown = false };
        new SceneObject("cup", top).Add<Teller>();
        Frames(2);
        Assert.That(calls, Is.Empty);
        top.Shown = true;
        // Hiding and showing again must not create a second time.
        top.Shown = false;
        top.Shown = true;
        Assert.That(calls, Is.EqualTo(new[] { "create cup", "show cup", "hide cup", "show cup" }));
    }

    [Test]
    public void CreationAndFirstFramesFollowTheirOwnOrders()
    {
        var top = new SceneObject("top") { Shown = false };
        // b is added first, so creating a before b must come from the Create numbers, -1 against
        // 1.
        new SceneObject("b", top).Add<StartsFirst>();
        new SceneObject("a", top).Add<CreatesFirst>();
        top.Shown = true;
        Frames(1);
        Assert.That(calls.Where(c => c.StartsWith("create")), Is.EqualTo(new[] { "create a", "create b" }));
        Assert.That(calls.Where(c => c.StartsWith("first")), Is.EqualTo(new[] { "first b", "first a" }));
    }

    [Test]
    public void DestructionCountsAtOnceAndIsToldAtTheEndOfTheFrame()
    {
        var top = new SceneObject("top");
        var cup = new SceneObject("cup", top) { LocalPosition = new Vector3(2, 3, 0) };
        cup.Add<Teller>();
        cup.Destroy();
        // The variable still holds the object; the engine's == counts a destroyed one as null,
        // whereas "is null" below tests the reference itself.
        Assert.That(cup == null, Is.True);
        Assert.That(top.Count, Is.Zero);
        Assert.That(World.Find("cup") is null, Is.True);
        Assert.That(calls, Has.None.StartsWith("hide"));
        Frames(1);
        Assert.That(calls[2..], Is.EqualTo(new[] { "hide cup", "destroy cup" }));
        // Moving a destroyed object must neither throw nor have an effect: Y stays 3, and the name
        // can still be read.
        cup!.LocalPosition = Vector3.Zero;
        Assert.That((cup.Name, cup.Position.Y), Is.EqualTo(("cup", 3f)));
    }

    [Test]
    public void WorldSeesOnlyWhatIsShownAndChildSeesAll()
    {
        var room = new SceneObject("room");
        var guest = new SceneObject("guest", room) { Tag = "Customer" };
        Assert.That(World.Tagged("Customer") == guest, Is.True);
        guest.Shown = false;
        Assert.That(World.Tagged("Customer") is null, Is.True);
        Assert.That(World.Find("room/guest") is null, Is.True);
        // Child finds the guest although it is hidden, and puts up with the slash at the end.
        Assert.That(room.Child("guest/") == guest, Is.True);
    }

    [Test]
    public void AStallRunsFiveStepsAndOnlyTheRealClockKeepsIt()
    {
        var steps = 0;
        new SceneObject("counter").Add<StepCounter>().Count = () => steps++;
        // Lets the counter start, so that its first steps are not counted below.
        Frames(2, 0.02);
        steps = 0;
        var (now, real) = (Clock.Now, Clock.RealNow);
        Frames(1, 5);
        // Five steps of 0.02 make the 0.1 seconds that Now gains from a frame of 5 seconds;
        // RealNow gains all 5.
        Assert.That(steps, Is.EqualTo(5));
        Assert.That(Clock.Now - now, Is.EqualTo(0.1).Within(1e-6));
        Assert.That(Clock.RealNow - real, Is.EqualTo(5).Within(1e-6));
    }

    class StepCounter : Component
    {
        public Action Count = null!;
        public override void OnStep() => Count();
    }

    [Test]
    public void WhatOneThrowsDoesNotStopTheNext()
    {
        new SceneObject("a").Add<Thrower>();
        new SceneObject("b").Add<Teller>();
        Frames(1);
        ExpectLog("burnt");
        Assert.That(calls, Does.Contain("frame b"));
    }
}
