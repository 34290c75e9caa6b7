/*
 * Holds the started routines and resumes the due ones in three passes: fixed step, frame and frame
 * end. Ended routines stay listed until Resume removes them with no pass running, so that indexes
 * stay valid during a pass.
 */
namespace Tobrellan.Engine;

/// <summary>Resumes routines in the order of their start.</summary>
static class Routines
{
    static readonly List<Routine> all = [];
    static int depth;
    static bool hasEnded;

    /// <summary>How many frames were drawn to their end.</summary>
    public static long FrameEnds { get; private set; }

    public static void Start(Routine routine)
    {
        // Listed before its first stretch, so that a Stop by owner or name made in there finds it.
        all.Add(routine);
        routine.GoOn();
        hasEnded |= routine.HasEnded;
    }

    public static void RunFrame()
    {
        Resume(WaitKind.Frame);
        Next.RunFrame();
    }

    public static void RunStep() => Resume(WaitKind.Step);

    public static void RunFrameEnd()
    {
        // Counted before resuming: a wait begun at count 4 is due at 5, one begun during that pass
        // at 6.
        FrameEnds++;
        Resume(WaitKind.FrameEnd);
    }

    public static void Stop(Component owner, string? name = null)
    {
        for (var i = 0; i < all.Count; i++)
        {
            var routine = all[i];
            if (ReferenceEquals(routine.Owner, owner) && (name is null || routine.Name == name))
                routine.Stop();
        }
        hasEnded = true;
    }

    public static void Stop(Routine routine)
    {
        routine.Stop();
        hasEnded = true;
    }

    public static void Reset()
    {
        all.Clear();
        Next.Reset();
        depth = 0;
        FrameEnds = 0;
    }

    static void Resume(WaitKind phase)
    {
        depth++;
        // Routines started during the pass lie beyond this count; Start runs their first stretch.
        var count = all.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = all[i];
            var kind = routine.WaitsFor;
            var isMine = phase == WaitKind.Frame ? kind is not (WaitKind.Step or WaitKind.FrameEnd) : kind == phase;
            if (isMine && !routine.HasEnded && routine.IsDue())
                GoOn(routine);
            hasEnded |= routine.HasEnded;
        }
        depth--;
        if (hasEnded && depth == 0)
        {
            hasEnded = false;
            all.RemoveAll(static routine => routine.HasEnded);
        }
    }

    // Whoever waits for a routine goes on in the frame in which that one ends.
    static void GoOn(Routine routine)
    {
        routine.GoOn();
        if (!routine.HasEnded)
            return;
        // Searches the whole list, since a waiter may stand before the ended routine and have had
        // its turn. One that began to wait in this frame is not due until the next.
        for (var i = 0; i < all.Count; i++)
        {
            if (!all[i].HasEnded && all[i].WaitsOn(routine) && all[i].IsDue())
                GoOn(all[i]);
        }
    }
}
