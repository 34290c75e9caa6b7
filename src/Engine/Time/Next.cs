using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

/// <summary>What asynchronous game code awaits: frames and game time. A cancelled wait ends its task silently.</summary>
public static class Next
{
    readonly record struct Waiter(Action GoOn, double Due, long Since, CancellationToken Life);

    static readonly List<Waiter> waiting = [];

    public static Awaited Frame(CancellationToken life = default) => new(0, life);

    /// <summary>Game time.</summary>
    public static Awaited Seconds(double seconds, CancellationToken life = default) => new(seconds, life);

    /// <summary>Lets a task run by itself: what it throws goes to the log.</summary>
    public static async void Go(Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
            // Its component is gone.
        }
        catch (Exception error)
        {
            Guard.Report(error, "A task nobody awaits");
        }
    }

    internal static void RunFrame()
    {
        var count = waiting.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var waiter = waiting[i];
            if (waiter.Life.IsCancellationRequested || waiter.Since < Clock.Frame && waiter.Due <= Clock.GameNow + Clock.Tolerance)
                Guard.Run(waiter.GoOn);
            else
                waiting[kept++] = waiter;
        }
        waiting.RemoveRange(kept, count - kept);
    }

    internal static void Reset() => waiting.Clear();

    /// <summary>An awaited moment.</summary>
    public readonly struct Awaited(double seconds, CancellationToken life) : INotifyCompletion
    {
        public Awaited GetAwaiter() => this;

        public bool IsCompleted => life.IsCancellationRequested;

        public void GetResult() => life.ThrowIfCancellationRequested();

        public void OnCompleted(Action goOn) => waiting.Add(new Waiter(goOn, Clock.GameNow + seconds, Clock.Frame, life));
    }
}
