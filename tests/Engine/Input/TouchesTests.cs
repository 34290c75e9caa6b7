/*
 * Checks how pushed input events turn into touches and a pointer, frame by frame. Hand queues the
 * events, and the next frames make them visible in Touches and Pointer. Fast input is spread over
 * several frames so that no beginning or end is lost, and the wheel is played as two touches
 * moving apart.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

public class TouchesTests : EngineTest
{
    [Test]
    public void ATapWithinOneFrameIsSeenWhole()
    {
        Hand.Down(100, 200);
        Hand.Move(120, 200);
        Hand.Up(130, 200);
        Hand.Down(500, 500);
        var phases = new List<(TouchPhase, float)>();
        for (var frame = 0; frame < 4; frame++)
        {
            Frames(1);
            foreach (var touch in Touches.All)
                phases.Add((touch.Phase, touch.Position.X));
        }
        // All four events are queued before the first frame. Down and up get a frame each, while
        // the move to 120 gets none of its own. The next touch begins only after the first has
        // ended.
        Assert.That(phases, Is.EqualTo(new[] { (TouchPhase.Began, 100f), (TouchPhase.Ended, 130f), (TouchPhase.Began, 500f), (TouchPhase.Still, 500f) }));
    }

    [Test]
    public void ThePointerFollowsTheMouse()
    {
        Hand.Move(100, 100);
        Frames(1);
        Hand.Move(140, 100);
        Frames(1);
        // The mouse moved by 40, which gives an axis of 2. Moving alone holds nothing down.
        Assert.That((Pointer.Position.X, Pointer.Axis.X, Pointer.Held), Is.EqualTo((140f, 2f, false)));
        Hand.Down(140, 100);
        Frames(1);
        Assert.That((Pointer.WentDown, Pointer.Held, Pointer.Axis.X), Is.EqualTo((true, true, 0f)));
        Hand.Up(140, 100);
        Frames(1);
        Assert.That((Pointer.WentDown, Pointer.WentUp, Pointer.Held), Is.EqualTo((false, true, false)));
        Frames(1);
        Assert.That(Pointer.WentUp, Is.False);
    }

    [Test]
    public void OneTouchAtATimeWhenMultiIsOff()
    {
        Touches.Multi = false;
        Hand.Down(100, 100, finger: 1);
        Hand.Down(200, 100, finger: 2);
        Hand.Wheel(3);
        Frames(1);
        Assert.That(Touches.All, Has.Count.EqualTo(1));
        Hand.Up(100, 100, finger: 1);
        // The second finger is still down, yet it must not take over when the first one leaves.
        Frames(20);
        Assert.That(Touches.All, Is.Empty);
    }

    [Test]
    public void TheWheelPinches()
    {
        Hand.Move(1000, 700);
        Hand.Wheel(1);
        var distances = new List<float>();
        for (var frame = 0; frame < 30; frame++)
        {
            Frames(1);
            if (Touches.All.Count == 2)
                distances.Add(Vector2.Distance(Touches.All[0].Position, Touches.All[1].Position));
        }
        // One notch widens the gap by 60 in steps of 20, then the touches rest before they go.
        Assert.That(distances[..5], Is.EqualTo(new[] { 400f, 420, 440, 460, 460 }));
        Assert.That(distances, Has.Count.InRange(12, 14));
        Assert.That(Pointer.WentDown || Pointer.Held, Is.False);
    }
}
