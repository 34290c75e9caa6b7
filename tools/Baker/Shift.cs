using System.Runtime.ExceptionServices;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Works through jobs on all cores, in their order; what a running game waits for goes first.</summary>
sealed class Shift(Kitchen kitchen, Job[] jobs, Work work, Action<Job> finish)
{
    /// <summary>A job's parts that nobody has taken yet, and how many are not done.</summary>
    sealed class Ticket(Job job, IReadOnlyList<Action> parts)
    {
        public readonly Job Job = job;
        public readonly Queue<Action> Waiting = new(parts.DefaultIfEmpty(() => { }));
        public int Open = Math.Max(1, parts.Count);
    }

    readonly List<Ticket> tickets = [.. jobs.Select(job => new Ticket(job, job.Parts()))];
    Exception? problem;

    public void Run()
    {
        if (tickets.Count == 0)
            return;
        kitchen.Packages.Fetch();
        work.Expect(tickets.Sum(ticket => ticket.Open + 1));
        Thread[] threads = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => new Thread(WorkOn) { Priority = ThreadPriority.BelowNormal })];
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();
        if (problem is not null)
            ExceptionDispatchInfo.Throw(problem);
    }

    void WorkOn()
    {
        try
        {
            while (problem is null && Take() is var (ticket, part))
            {
                kitchen.Packages.ThrowIfMissing();
                part();
                work.Done(1, ticket.Job.Name);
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

    (Ticket, Action)? Take()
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
