using System.Runtime.ExceptionServices;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Works through jobs on all cores, in their order; what a running game waits for goes first.</summary>
sealed class Shift(Kitchen kitchen, Job[] jobs, Work work, Action<Job> finish, bool paints = true)
{
    // A process has to warm up first: for fewer pictures a thread of the baker is quicker.
    const int WorthPainter = 100;

    // For a painter, and for the packs that the baker makes meanwhile.
    const long MemoryForOne = 400L << 20;

    /// <summary>What nobody has taken yet of a job, and how much is not done. Null: there is nothing to paint for it.</summary>
    sealed class Ticket(Job job, IReadOnlyList<Errand> errands)
    {
        public readonly Job Job = job;
        public readonly Queue<Errand?> Waiting = new(errands.DefaultIfEmpty<Errand?>(null));
        public int Open = Math.Max(1, errands.Count);
        public readonly int Steps = errands.Sum(errand => errand.Steps) + 1;
    }

    readonly List<Ticket> tickets = [.. jobs.Select(job => new Ticket(job, paints ? job.Errands() : []))];
    Exception? problem;

    public void Run()
    {
        if (tickets.Count == 0)
            return;
        kitchen.Packages.Fetch();
        var steps = tickets.Sum(ticket => ticket.Steps);
        work.Expect(steps);
        var painters = Math.Min(kitchen.Options.Painters, (steps - tickets.Count) / WorthPainter);
        Thread[] threads = [.. Enumerable.Range(0, HowMany()).Select(i => new Thread(() => WorkOn(hasPainter: i < painters)) { Priority = ThreadPriority.BelowNormal })];
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();
        if (problem is not null)
            ExceptionDispatchInfo.Throw(problem);
    }

    int HowMany()
    {
        var memory = GC.GetGCMemoryInfo();
        return (int)Math.Clamp((memory.TotalAvailableMemoryBytes - memory.MemoryLoadBytes) / MemoryForOne, 1, Math.Max(1, kitchen.Options.Painters));
    }

    void WorkOn(bool hasPainter)
    {
        using var painter = hasPainter ? new PaintProcess(kitchen) : null;
        try
        {
            while (problem is null && Take() is var (ticket, errand))
            {
                kitchen.Packages.ThrowIfMissing();
                if (errand is not null)
                    Paint(errand, painter);
                work.Done(errand?.Steps ?? 0, ticket.Job.Name);
                if (Interlocked.Decrement(ref ticket.Open) > 0)
                    continue;
                finish(ticket.Job);
                work.Done(1, ticket.Job.Name);
            }
        }
        catch (Exception first)
        {
            problem ??= first;
        }
    }

    void Paint(Errand errand, PaintProcess? painter)
    {
        if (errand.NeedsPackages)
            kitchen.Packages.File("");
        if (painter is null || !painter.Paint(errand))
            kitchen.Painter.Paint(errand);
    }

    (Ticket, Errand?)? Take()
    {
        var wanted = WantedPacks.Read(kitchen.Options.Packs);
        lock (tickets)
        {
            var urgent = wanted.Select(name => tickets.Find(ticket => ticket.Job.Name == name)).OfType<Ticket>();
            if (urgent.Concat(tickets).FirstOrDefault() is not { } next)
                return null;
            if (next.Waiting.Count == 1)
                tickets.Remove(next);
            return (next, next.Waiting.Dequeue());
        }
    }
}
