/*
 * Checks how routines, iterators that yield Wait values, move through frames and how they end. A
 * test starts them with Run on a Cook, steps frames and compares the notes, which carry the frame
 * number of the moment. Run executes a routine at once up to its first yield; after that the frame
 * loop resumes it when its wait is over. The tests also end routines early, through StopAll,
 * hiding or an exception, and check what goes on beside them.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Time;

public class RoutineTests : EngineTest
{
    readonly List<string> log = [];

    class Cook : Component;

    [SetUp]
    public void Forget() => log.Clear();

    static Cook NewCook(string name = "cook") => new SceneObject(name).Add<Cook>();

    void Note(string text) => log.Add($"{text} {Clock.Frame}");

    [Test]
    public void PlacesThatRegisterInOneFrameLoadOneByOne()
    {
        // A loads inside the call, B a frame later. An emptied list costs a frame of its own, then C follows.
        var lists = new List<List<string>> { new() { "B", "A" }, new() { "C" } };
        IEnumerator<Wait> LoadItems()
        {
            while (lists.Count > 0)
            {
                while (lists[0].Count > 0)
                {
                    // Takes from the end of the list, so A comes before B and removing it shifts
                    // no other item.
                    Note(lists[0][^1]);
                    lists[0].RemoveAt(lists[0].Count - 1);
                    yield return Wait.Frame;
                }
                lists.RemoveAt(0);
                yield return Wait.Frame;
            }
        }

        Frames(1);
        NewCook().Run(LoadItems());
        Assert.That(log, Is.EqualTo(new[] { "A 1" }));
        Frames(6);
        Assert.That(log, Is.EqualTo(new[] { "A 1", "B 2", "C 4" }));
    }

    [Test]
    public void ARoutineThatStopsAllRunsOnToItsNextWait()
    {
        var cook = NewCook();
        var waiter = NewCook("waiter");
        var leftBlock = false;
        IEnumerator<Wait> Stir(string name, bool stops)
        {
            try
            {
                yield return Wait.Seconds(0.1);
                // The stop comes before the note on purpose: "first" still notes frame 6 because
                // it runs on to its next yield, and only there it ends. "second" is due in the
                // same frame but is already stopped. The waiter's routine belongs to another
                // component and goes on.
                if (stops)
                    cook.StopAll();
                Note(name);
                yield return Wait.Frame;
                Note(name + " again");
            }
            finally
            {
                leftBlock = true;
            }
        }

        cook.Run(Stir("first", true));
        cook.Run(Stir("second", false));
        waiter.Run(Stir("waiter", false));
        Frames(20);
        Assert.That(log, Is.EqualTo(new[] { "first 6", "waiter 6", "waiter again 7" }));
        Assert.That(leftBlock, Is.True);
    }

    [Test]
    public void HidingEndsRoutinesButNotDelayedCalls()
    {
        var cook = NewCook();
        IEnumerator<Wait> Stir()
        {
            yield return Wait.Frame;
            Note("stirred");
        }
        cook.Run(Stir());
        cook.After(0.1, () => Note("rang"));
        cook.Object.Shown = false;
        // A hidden object refuses to run a routine and logs that instead. Showing it again revives
        // neither this one nor the one ended by hiding, while the delayed call still rings after
        // six frames.
        cook.Run(Stir());
        ExpectLog("is hidden and cannot run");
        cook.Object.Shown = true;
        Frames(10);
        Assert.That(log, Is.EqualTo(new[] { "rang 6" }));
    }

    [Test]
    public void EachWaitEndsWhenItsThingDoes()
    {
        var cook = NewCook();
        var done = false;
        var load = new TaskCompletionSource();
        IEnumerator<Wait> Child()
        {
            yield return Wait.Seconds(0.05);
            Note("child");
        }
        // The child ends in frame 3 and its parent goes on in that same frame. done is set after
        // frame 5 and seen in 6; the task is finished after frame 6 and noticed in 7. FrameEnd
        // still belongs to frame 7, Step comes in 8. The real wait starts there and takes 30
        // frames to 38, although Clock.Scale is 0 from frame 9 on.
        IEnumerator<Wait> All()
        {
            yield return Wait.For(cook.Run(Child()));
            Note("after child");
            yield return Wait.Until(() => done);
            Note("test");
            yield return Wait.For(load.Task);
            Note("task");
            yield return Wait.FrameEnd;
            Note("end of frame");
            yield return Wait.Step;
            Note("step");
            yield return Wait.RealSeconds(0.5);
            Note("real");
        }
        cook.Run(All());
        Frames(5);
        done = true;
        Frames(1);
        load.SetResult();
        Frames(3);
        Clock.Scale = 0;
        Frames(40);
        Assert.That(log, Is.EqualTo(new[] { "child 3", "after child 3", "test 6", "task 7", "end of frame 7", "step 8", "real 38" }));
    }

    [Test]
    public void AThrowingRoutineEndsAlone()
    {
        var cook = NewCook();
        IEnumerator<Wait> Burn()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("the pan burns");
        }
        IEnumerator<Wait> Serve()
        {
            yield return Wait.Frame;
            Note("served");
        }
        var burning = cook.Run(Burn());
        cook.Run(Serve());
        Frames(1);
        ExpectLog("the pan burns");
        // The throw has ended its own routine, while Serve, resumed in the same frame, has made
        // its one note.
        Assert.That((burning.HasEnded, log.Count), Is.EqualTo((true, 1)));
    }
}
