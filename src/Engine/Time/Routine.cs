/*
 * Drives one iterator from wait to wait. GoOn runs it to its next yield and turns the yielded Wait
 * into a mark in due; IsDue later checks whether that wait is over. Routines asks IsDue and then
 * calls GoOn. Once ended by return, exception or Stop, it does not go on again.
 */
namespace Tobrellan.Engine;

/// <summary>A routine on its way; the handle to stop it or to wait for it.</summary>
public sealed class Routine : IEnding
{
    internal readonly Component Owner;
    internal readonly string? Name;
    readonly IEnumerator<Wait> stretches;
    Wait wait;
    /// <summary>
    /// A time for timed waits, the step time for Step, a count of frame ends for FrameEnd.
    /// </summary>
    double due;
    long waitsSince;
    bool running;

    internal Routine(Component owner, IEnumerator<Wait> stretches, string? name) => (Owner, this.stretches, Name) = (owner, stretches, name);

    /// <summary>It ran to its end, was stopped or has thrown.</summary>
    public bool HasEnded { get; private set; }

    internal WaitKind WaitsFor => wait.Kind;

    /// <summary>Ends it for good. One that stops itself still runs on to its next wait.</summary>
    internal void Stop()
    {
        if (HasEnded)
            return;
        HasEnded = true;
        // While MoveNext is running, the cleaning up is left to GoOn, which does it once the
        // stretch returns.
        if (!running)
            CleanUp();
    }

    internal void GoOn()
    {
        if (running || HasEnded)
            return;
        running = true;
        var more = false;
        try
        {
            more = stretches.MoveNext();
        }
        catch (Exception error)
        {
            Guard.Report(error, $"{Owner} in its routine {Name}");
        }
        running = false;

        // An exception leaves more false and so ends the routine too. A wait yielded after Stop is
        // dropped.
        if (HasEnded || !more)
        {
            HasEnded = true;
            CleanUp();
            return;
        }
        wait = stretches.Current;
        waitsSince = Clock.Frame;
        due = wait.Kind switch
        {
            WaitKind.RealSeconds => Clock.RealNow + wait.Length,
            WaitKind.Step => Clock.StepNow,
            WaitKind.FrameEnd => Routines.FrameEnds,
            _ => Clock.GameNow + wait.Length,
        };
    }

    /// <summary>
    /// Step compares step times, so a frame with several steps can resume a routine several times.
    /// Kinds other than Step and FrameEnd need a later frame, even Seconds(0).
    /// </summary>
    internal bool IsDue() => wait.Kind switch
    {
        WaitKind.Step => Clock.StepNow > due,
        WaitKind.FrameEnd => Routines.FrameEnds > due,
        _ => Clock.Frame > waitsSince && IsOver(),
    };

    internal bool WaitsOn(Routine other) => ReferenceEquals(wait.On, other);

    bool IsOver() => wait.Kind switch
    {
        WaitKind.Seconds => Clock.GameNow + Clock.Tolerance >= due,
        WaitKind.RealSeconds => Clock.RealNow + Clock.Tolerance >= due,
        WaitKind.Test => Passes((Func<bool>)wait.On!),
        WaitKind.Thing => ((IEnding)wait.On!).HasEnded,
        WaitKind.Task => ((Task)wait.On!).IsCompleted,
        _ => true,
    };

    bool Passes(Func<bool> test)
    {
        try
        {
            return test();
        }
        catch (Exception error)
        {
            Guard.Report(error, $"{Owner} in its routine {Name}");
            // Without this the test would be asked again, and could throw again, in the next
            // frame.
            Stop();
            return false;
        }
    }

    // Leaves the routine's using and finally blocks.
    void CleanUp()
    {
        try
        {
            stretches.Dispose();
        }
        catch (Exception error)
        {
            Guard.Report(error, $"{Owner} in its routine {Name}");
        }
    }
}
