/*
 * Checks tweens, which change an object's place, size or angle over time, and lines, which chain
 * tweens. A test builds them through calls such as MoveTo, steps frames and compares values and
 * logged frame numbers; at the usual 60 frames a second, 0.1 s is six frames. Kill, Pause and
 * Restart act between frames, some callbacks act in the middle of one. Destroying a target or
 * killing a link's owner reaches the tweens that depend on it. The last tests cover the ease
 * curves and memory use.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Time;

public class TweenTests : EngineTest
{
    readonly List<string> log = [];

    [SetUp]
    public void Forget() => log.Clear();

    static SceneObject New(string name = "icon") => new(name);

    void Note(string text) => log.Add($"{text} {Clock.Frame}");

    [Test]
    public void ScaleStepsMeetEachSizeOnTime()
    {
        var panel = New("panel");
        Tweens.Steps(panel, () => Note("done"), (1.05f, .2f), (0.9f, .1f), (1.02f, .08f), (1f, .07f));
        var seen = new List<float>();
        // The frames of 0.01 s match the step times: 20, 10, 8 and 7 frames for .2, .1, .08 and
        // .07 s, 45 in all. The sizes are compared without tolerance, so a step must land exactly
        // on its value before the next begins.
        foreach (var frames in new[] { 20, 10, 8, 7 })
        {
            Frames(frames, 0.01);
            seen.Add(panel.LocalScale.X);
        }
        Assert.That(seen, Is.EqualTo(new[] { 1.05f, 0.9f, 1.02f, 1f }));
        Assert.That(log, Is.EqualTo(new[] { "done 45" }));
    }

    [Test]
    public void KillJumpsToTheEndOrStaysInPlace()
    {
        var (first, second, endless) = (New(), New(), New());
        var end = new Vector3(10, 0, 0);
        first.MoveTo(end, 1).OnDone(() => Note("first"));
        second.MoveTo(end, 1).OnDone(() => Note("second"));
        endless.MoveTo(end, 1).Ease(Ease.Linear).Loops().OnDone(() => Note("endless"));
        Frames(30);
        // With complete set, a tween jumps to its end and tells OnDone; without it, the object
        // stays where it is and nothing is told. The default ease has covered 0.75 of the way at
        // half time, hence 7.5 for the second. A tween that loops for ever has no end to jump to,
        // so it stays at 5 and keeps silent even with complete.
        Tweens.Kill(first, complete: true);
        Tweens.Kill(second);
        Tweens.Kill(endless, complete: true);
        Frames(60);
        Assert.That(first.Position, Is.EqualTo(end));
        Assert.That(second.Position.X, Is.EqualTo(7.5f).Within(0.01f));
        Assert.That(endless.Position.X, Is.EqualTo(5f).Within(0.01f));
        Assert.That(log, Is.EqualTo(new[] { "first 30" }));
        Assert.That(Tweens.IsOn(first), Is.False);
    }

    [Test]
    public void ADestroyedTargetEndsItsTweensSilentlyAndCancelsTheWait()
    {
        var icon = New();
        async Task Fly()
        {
            try
            {
                // Awaiting a tween whose target is destroyed throws OperationCanceledException in
                // the next frame, here frame 6, and OnDone is not told. Code after such an await
                // must not count on being reached.
                await icon.MoveTo(Vector3.One, 1).OnDone(() => Note("done"));
                Note("never");
            }
            catch (OperationCanceledException)
            {
                Note("cancelled");
            }
        }
        Next.Go(Fly());
        Frames(5);
        icon.Destroy();
        Frames(60);
        Assert.That(log, Is.EqualTo(new[] { "cancelled 6" }));
    }

    [Test]
    public void TheStartValueIsReadWhenTheDelayIsOver()
    {
        var icon = New();
        icon.MoveLocalXTo(10, 1).Ease(Ease.Linear).Delay(0.5);
        // Set after the tween was made but within its delay, so 4 and not 0 is the start. The
        // delay takes 30 frames; 30 more are half of the second, halfway from 4 to 10, which is 7.
        // Y keeps its 3 because the tween touches X only.
        icon.LocalPosition = new Vector3(4, 3, 0);
        Frames(30);
        Assert.That(icon.LocalPosition, Is.EqualTo(new Vector3(4, 3, 0)));
        Frames(30);
        Assert.That(icon.LocalPosition.X, Is.EqualTo(7).Within(0.001f));
    }

    [Test]
    public void TurnsAddUpAndShortWaysStayShort()
    {
        var wheel = New();
        wheel.TurnBy(-720, 1);
        // Both turns run at once on one wheel and must add up: -720 + 90 = -630, which is the same
        // angle as 90.
        wheel.TurnBy(90, 1);
        var hand = New();
        hand.LocalAngles = new Vector3(0, 0, 350);
        // TurnTo takes the short way over 360: from 350 to 20 is 30 degrees forward, so half time
        // gives 365, read as 5. The long way back would give 185.
        hand.TurnTo(20, 1).Ease(Ease.Linear);
        Frames(30);
        Assert.That(hand.LocalAngles.Z, Is.EqualTo(5).Within(0.01f));
        Frames(30);
        Assert.That(wheel.LocalAngles.Z, Is.EqualTo(90).Within(0.01f));
        Assert.That(hand.LocalAngles.Z, Is.EqualTo(20).Within(0.001f));
    }

    [Test]
    public void LoopsGoBackAndForthAndTellEachEnd()
    {
        var icon = New();
        // There and back count as two loops, so four loops of 30 frames end at frame 120 with the
        // size at 1 again. OnLoop sees the size already at the end of its loop, and the last
        // OnLoop comes before OnDone.
        icon.ScaleTo(2, 0.5).Loops(4, backAndForth: true).OnLoop(() => Note($"{icon.LocalScale.X:0.0}")).OnDone(() => Note("done"));
        Frames(130);
        Assert.That(icon.LocalScale.X, Is.EqualTo(1));
        Assert.That(log, Is.EqualTo(new[] { "2.0 30", "1.0 60", "2.0 90", "1.0 120", "done 120" }));
    }

    [Test]
    public void PausedTweensGoOnWhereTheyWere()
    {
        var icon = New();
        var fall = icon.MoveLocalYTo(-10, 1).Ease(Ease.Linear).Id("fall");
        Frames(30);
        Tweens.Pause("fall");
        Frames(30);
        fall.Play();
        // A second Play must not double the pace: 30 frames before the pause and 15 after it make
        // 0.75 of the way, -7.5.
        fall.Play();
        Frames(15);
        Assert.That(icon.LocalPosition.Y, Is.EqualTo(-7.5f).Within(0.01f));
        // Restart puts the object at the new start at once, before any frame runs. From -20 to
        // -10, 30 frames then reach -15.
        fall.Restart(from: -20f);
        Assert.That(icon.LocalPosition.Y, Is.EqualTo(-20));
        Frames(30);
        Assert.That(icon.LocalPosition.Y, Is.EqualTo(-15).Within(0.01f));
    }

    [Test]
    public void RealTimeRunsOnWhenTheGameStands()
    {
        var (game, real) = (New(), New());
        game.MoveXTo(1, 0.5);
        real.MoveXTo(1, 0.5).RealTime();
        Clock.Scale = 0;
        Frames(40);
        Assert.That((game.Position.X, real.Position.X), Is.EqualTo((0f, 1f)));
    }

    [Test]
    public void ALineRunsItsLinksInTurnAndTogether()
    {
        var (icon, star) = (New(), New("star"));
        // Then starts where the line ends so far, With starts together with the link before it,
        // and At counts from the start of the line. So the move ends at frame 6, the growth at 12,
        // the wait at 18 and the way back at 24, while the star flies from frame 3 to 6. The
        // second round adds 24 to each number, and the line's own OnDone comes once, after both
        // rounds.
        Tweens.Line()
            .Then(icon.MoveXTo(1, 0.1).OnDone(() => Note("moved")))
            .With(icon.ScaleTo(2, 0.2).OnDone(() => Note("grown")))
            .Wait(0.1)
            .Do(() => Note("call"))
            .Then(icon.MoveXTo(0, 0.1).OnDone(() => Note("back")))
            .At(0.05, star.MoveXTo(5, 0.05).OnDone(() => Note("star")))
            .Loops(2).OnDone(() => Note("done"));
        Frames(60);
        Assert.That(log, Is.EqualTo(new[]
        {
            "moved 6", "star 6", "grown 12", "call 18", "back 24",
            "moved 30", "star 30", "grown 36", "call 42", "back 48", "done 48",
        }));
    }

    [Test]
    public void KillingTheOwnerEndsAWholeLine()
    {
        var (icon, star) = (New(), New("star"));
        Line Build() => Tweens.Line().Then(icon.MoveXTo(1, 0.1)).Then(star.MoveXTo(5, 0.1)).Do(() => Note("call"));
        Build().OnDone(() => Note("never"));
        Frames(3);
        // One link's owner is enough to end the line: the star's link has not begun, so the star
        // stays at 0, and neither the call nor OnDone comes.
        Tweens.Kill(icon);
        Frames(30);
        Assert.That((star.Position.X, log.Count), Is.EqualTo((0f, 0)));
        Build().OnDone(() => Note("done"));
        Frames(3);
        // Completing runs the rest of the line on the spot, in order: both objects reach their
        // ends, then the call and OnDone note the same frame, 33 + 3 = 36.
        Tweens.Kill(icon, complete: true);
        Assert.That((icon.Position.X, star.Position.X), Is.EqualTo((1f, 5f)));
        Assert.That(log, Is.EqualTo(new[] { "call 36", "done 36" }));
    }

    [Test]
    public void PathsStartAtTheObjectAndKeepAnEvenSpeed()
    {
        var coin = New();
        coin.LocalPosition = new Vector3(-1, 0, 0);
        coin.FollowPath([new(0, 4, 0), new(1, 4.5f, 0), new(6, 0, 0)], 1).Ease(Ease.Linear);
        var (last, shortest, longest) = (coin.Position, float.MaxValue, 0f);
        // Frame 1 only gives the place to measure from. The 58 frames of the loop are compared
        // with each other, and the sixtieth must land exactly on the last point.
        Frames(1);
        last = coin.Position;
        for (var i = 0; i < 58; i++)
        {
            Frames(1);
            var step = Vector3.Distance(last, coin.Position);
            (last, shortest, longest) = (coin.Position, Math.Min(shortest, step), Math.Max(longest, step));
        }
        Assert.That(longest / shortest, Is.LessThan(1.1f));
        Frames(1);
        Assert.That(coin.Position, Is.EqualTo(new Vector3(6, 0, 0)));
    }

    [Test]
    public void CallbacksMayKillAndStartAnything()
    {
        var (icon, other) = (New(), New("other"));
        icon.MoveXTo(1, 0.1).OnDone(() =>
        {
            // Runs inside a callback in frame 6 and kills the other tween and the pending call.
            // The tween started right after it is not touched and ends in frame 12, where its
            // callback destroys its own target.
            Tweens.KillAll();
            icon.MoveXTo(2, 0.1).OnDone(() =>
            {
                icon.Destroy();
                Note("gone");
            });
        });
        other.MoveXTo(1, 0.2).OnDone(() => Note("never"));
        Tweens.Call(0.15, () => Note("never"));
        Frames(30);
        Assert.That(log, Is.EqualTo(new[] { "gone 12" }));
    }

    [Test]
    public void ATweenThatThrowsEndsAlone()
    {
        var icon = New();
        Tweens.Value(0f, 1f, 1, _ => throw new InvalidOperationException("no such picture"));
        icon.MoveXTo(1, 0.1);
        Frames(10);
        ExpectLog("no such picture");
        Assert.That(icon.Position.X, Is.EqualTo(1));
    }

    /// <summary>
    /// The shares follow from the usual formulas: OutQuad gives 1 - 0.5² = 0.75, InOutCubic 4 ·
    /// 0.25³ = 0.0625, InExpo 2⁻⁵ = 0.03125. Back and elastic curves leave the range from 0 to 1,
    /// so a value must not be clamped.
    /// </summary>
    [TestCase(Ease.OutQuad, 0.5f, 0.75f)]
    [TestCase(Ease.InOutCubic, 0.25f, 0.0625f)]
    [TestCase(Ease.OutBack, 0.5f, 1.0877f)]
    [TestCase(Ease.InOutBack, 0.25f, -0.0997f)]
    [TestCase(Ease.OutElastic, 0.1f, 1.25f)]
    [TestCase(Ease.OutBounce, 0.5f, 0.7656f)]
    [TestCase(Ease.InExpo, 0.5f, 0.03125f)]
    public void EasesFollowTheirCurves(Ease ease, float time, float share) =>
        Assert.That(Eases.At(ease, time), Is.EqualTo(share).Within(0.0005f));

    [Test]
    public void SteadyTweensAllocateNothing()
    {
        var icon = New();
        icon.MoveTo(Vector3.One, 100).Loops(0, backAndForth: true);
        icon.ScaleTo(2, 0.5).Loops(0, backAndForth: true);
        icon.TurnBy(360, 3).Loops();
        icon.ShakePlace(Vector3.One, 100);
        var cook = icon.Add<Cook>();
        cook.Run(cook.Stir());
        cook.Every(0.1, 0.1, "Ring");
        // Lets first-time costs, such as compiling methods and growing lists, fall before the
        // count starts. The counter covers this thread only, the one that steps the frames.
        Frames(120);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(600);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    class Cook : Component
    {
        public IEnumerator<Wait> Stir()
        {
            while (true)
                yield return Wait.Seconds(0.05);
        }

        /// <summary>
        /// Empty, so that the measured cost is that of calling a method by its name.
        /// </summary>
        public void Ring() { }
    }
}
