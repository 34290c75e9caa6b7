/*
 * Tests how a ScrollBox moves its content by finger, by wheel and by code. OpenList builds a fresh
 * list before each test. The tests then play a pointer through Hand, run frames so that the engine
 * takes the input in, and compare Content.Offset with the way the finger went. Position.Y tells
 * the same in another measure: 1 at the top of the list, 0 at its end. Drag leaves the finger
 * down, so a test that wants a release calls Hand.Up itself.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine.Inputs;

namespace Tobrellan.Tests.Engine.Controls;

public class ScrollBoxTests : CanvasTest
{
    ScrollBox list = null!;
    int clicks;

    // A window of 400 by 400 over rows of 400 by 1400: 1000 are hidden.
    [SetUp]
    public void OpenList()
    {
        clicks = 0;
        var window = AddImage("list", UiCanvas, 400, 400);
        list = window.Object.Add<ScrollBox>();
        // Sideways is shut, so letting go 20 to the side must leave Offset.X at zero.
        list.Horizontal = false;
        var content = AddImage("Content", window.Object, 400, 1400);
        content.Object.Add<Button>().Click.Add(() => clicks++);
        // Anchors and pivot at the upper edge make offset 0 the first rows and offset 1000 the
        // last.
        list.Content = content.Box;
        (list.Content.AnchorLow, list.Content.AnchorHigh, list.Content.Pivot) = (new(0.5f, 1), new(0.5f, 1), new(0.5f, 1));
        Frames(1);
    }

    [Test]
    public void TheContentFollowsTheFingerAndNothingClicks()
    {
        Assert.That(list.Position.Y, Is.EqualTo(1));
        // Ways count from where the finger came down, not from each other, so the last one, 210,
        // is the whole offset. The press lands on the content's Button, and the drag must take the
        // click away from it.
        Drag(0, 10, 110, 210);
        Assert.That(list.Content.Offset.Y, Is.EqualTo(210).Within(0.01f));
        Hand.Up(X + 20, Y + 210);
        Frames(1);
        Assert.That(clicks, Is.Zero);
        Assert.That(list.Content.Offset.X, Is.Zero);
    }

    // Rows go on in the direction of the flick, slow down and stop within the list.
    [Test]
    public void AFlickGlidesOn()
    {
        Drag(0, 20, 40, 60, 80);
        Hand.Up(X, Y + 80);
        // The finger ran 20 a frame and left at 80, so more than 100 after three frames can only
        // come from gliding.
        Frames(3);
        var soon = list.Content.Offset.Y;
        Frames(300);
        var rest = list.Content.Offset.Y;
        Assert.That(soon, Is.GreaterThan(100));
        Assert.That(rest, Is.GreaterThan(soon + 100));
        Frames(1);
        Assert.That(list.Content.Offset.Y, Is.EqualTo(rest));
    }

    [Test]
    public void AFingerHeldStillBeforeItLeavesDoesNotFlick()
    {
        Drag(0, 100, 200);
        Frames(20);
        Hand.Up(X, Y + 200);
        Frames(60);
        Assert.That(list.Content.Offset.Y, Is.EqualTo(200).Within(1));
    }

    [Test]
    public void PastTheEdgeItFollowsAtHalfSpeedAndSpringsBack()
    {
        var told = new List<float>();
        list.Moved.Add(position => told.Add(position.Y));
        Drag(0, -40, -640);
        // Half of -640. The position goes past 1 as well: 1 + 320 / 1000 = 1.32.
        Assert.That(list.Content.Offset.Y, Is.EqualTo(-320).Within(0.01f));
        Assert.That(list.Position.Y, Is.EqualTo(1.32f).Within(0.001f));
        // Holding still lets the speed of the drag die, so after the release only the spring moves
        // the list.
        Frames(20);
        Hand.Up(X, Y - 640);
        Frames(4);
        var count = told.Count;
        Assert.That(list.Content.Offset.Y, Is.InRange(-300, -10), "on its way");
        // Taken again on the way back it does not jump.
        var caught = list.Content.Offset.Y;
        Hand.Down(X, Y);
        Frames(1);
        Hand.Move(X, Y + 20);
        Frames(1);
        // The list is still past its edge, so 20 of the finger give 10, counted from where it was
        // caught.
        Assert.That(list.Content.Offset.Y, Is.EqualTo(caught + 10).Within(0.01f));
        Hand.Up(X, Y + 20);
        Frames(90);
        Assert.That(list.Content.Offset.Y, Is.Zero.Within(0.01f));
        Assert.That(told, Has.Count.GreaterThan(count), "also while it springs back");
        Assert.That(told[^1], Is.EqualTo(1).Within(0.001f));
    }

    [TestCase(0.5f, 500)]
    [TestCase(0, 1000)]
    [TestCase(1.2f, -200)]
    public void CodePlacesItAlsoWhileItIsSwitchedOff(float position, float offset)
    {
        list.Enabled = false;
        // The offset is (1 - position) * 1000: 0.5 gives 500, and 1.2 gives -200, which is not
        // pulled back to the edge.
        list.Position = new Vector2(0, position);
        Assert.That(list.Content.Offset.Y, Is.EqualTo(offset).Within(0.01f));
        Assert.That(list.Position.Y, Is.EqualTo(position).Within(0.0001f));
        Drag(0, 100);
        Assert.That(list.Content.Offset.Y, Is.EqualTo(offset).Within(0.01f), "no drag either");
    }

    [Test]
    public void DirectionsAreReadAtEveryDrag()
    {
        list.Vertical = false;
        Drag(0, 100);
        Assert.That(list.Content.Offset.Y, Is.Zero);
        list.Vertical = true;
        Hand.Move(X, Y + 150);
        Frames(1);
        // The first 100 were made while the direction was shut and are not made up for: 150 - 100
        // = 50.
        Assert.That(list.Content.Offset.Y, Is.EqualTo(50).Within(0.01f));
    }

    [Test]
    public void TheWheelScrollsTheListUnderIt()
    {
        Hand.Move(X, Y);
        Frames(1);
        Hand.Wheel(-2);
        Frames(1);
        Assert.That(Touches.All, Is.Empty);
        Frames(60);
        // Two notches give 240, so one is 120. Five back would be 600, more than the 240 there
        // are, and must end at 0.
        Assert.That(list.Content.Offset.Y, Is.EqualTo(240).Within(0.01f));
        Hand.Wheel(5);
        Frames(60);
        Assert.That(list.Content.Offset.Y, Is.Zero.Within(0.01f), "it ends at the edge");
        Hand.Move(X + 600, Y);
        Hand.Wheel(1);
        Frames(1);
        Assert.That(Touches.All, Has.Count.EqualTo(2), "beside the list it pinches");
    }

    [Test]
    public void ARestingListCostsNoMemory()
    {
        Hand.Move(X, Y);
        // The first frames may still allocate; counting starts once the list has settled.
        Frames(30);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    // Down in the middle, then up and down by these ways, one a frame.
    static void Drag(params int[] ways)
    {
        Hand.Down(X, Y);
        Frames(1);
        foreach (var way in ways)
        {
            Hand.Move(X, Y + way);
            Frames(1);
        }
    }
}
