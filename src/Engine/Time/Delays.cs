/*
 * Keeps delayed calls sorted by due time and makes the due ones once a frame. Add and Cancel
 * change the list, also from inside a running call. RunFrame takes calls from its front, and Call
 * puts repeating ones back in. The objects of finished and cancelled calls go to a stack for later
 * use.
 */
namespace Tobrellan.Engine;

/// <summary>Calls that wait for their time, in the order in which they are due.</summary>
static class Delays
{
    sealed class Delay
    {
        public Component Owner = null!;
        public Action? Action;
        public string? Operation;
        public double Due;
        public double Period;       // below 0: once
        /// <summary>
        /// A call does not run in the frame with this number, even when it is due.
        /// </summary>
        public long Since;
    }

    static readonly List<Delay> waiting = [];
    static readonly Stack<Delay> spares = [];

    public static void Add(Component owner, Action? action, string? operation, double seconds, double period)
    {
        var delay = spares.Count > 0 ? spares.Pop() : new Delay();
        (delay.Owner, delay.Action, delay.Operation) = (owner, action, operation);
        (delay.Due, delay.Period, delay.Since) = (Clock.GameNow + Math.Max(0, seconds), period, Clock.Frame);
        Insert(delay);
    }

    /// <summary>Drops the owner's calls of this action or name; with neither, all of them.</summary>
    public static void Cancel(Component owner, Action? action = null, string? operation = null)
    {
        for (var i = waiting.Count - 1; i >= 0; i--)
        {
            var delay = waiting[i];
            if (!ReferenceEquals(delay.Owner, owner) || action is not null && delay.Action != action || operation is not null && delay.Operation != operation)
                continue;
            waiting.RemoveAt(i);
            GiveBack(delay);
        }
    }

    public static void RunFrame()
    {
        var i = 0;
        while (i < waiting.Count && waiting[i].Due <= Clock.GameNow + Clock.Tolerance)
        {
            var delay = waiting[i];
            if (delay.Since == Clock.Frame)
            {
                i++;        // came in this frame, for the next one
                continue;
            }
            waiting.RemoveAt(i);
            Call(delay);
            // The call may have added or cancelled others, so the search starts over.
            i = 0;
        }
    }

    public static void Reset() => waiting.Clear();

    static void Call(Delay delay)
    {
        // Copied out first, since GiveBack empties the object and the call itself may take it
        // again through Add.
        var (owner, action, operation) = (delay.Owner, delay.Action, delay.Operation);
        if (delay.Period < 0)
        {
            GiveBack(delay);
        }
        else
        {
            // In again before the call, so that the call can cancel it.
            delay.Due += delay.Period;
            // Due grows from its old value, so a long frame catches up: due at 0.02 with period
            // 0.02, a frame from 0 to 0.1 makes five calls. A period near 0 would never get past
            // now, so it waits for the next frame.
            if (delay.Period < Clock.Tolerance)
                delay.Since = Clock.Frame;
            Insert(delay);
        }

        try
        {
            if (action is not null)
                action();
            else
                Operations.Call(owner, operation!);
        }
        catch (Exception error)
        {
            Guard.Report(error, owner);
        }
    }

    /// <summary>
    /// Goes in behind equal times, so calls with the same Due run in the order of their adding.
    /// </summary>
    static void Insert(Delay delay)
    {
        var place = waiting.Count;
        while (place > 0 && waiting[place - 1].Due > delay.Due)
            place--;
        waiting.Insert(place, delay);
    }

    static void GiveBack(Delay delay)
    {
        delay.Owner = null!;
        delay.Action = null;
        spares.Push(delay);
    }
}
