using System.Runtime.ExceptionServices;
using Tobrellan.Baker.Sound;
using Tobrellan.Baker.Tables;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>How far the bake is: steps done of all in this stage.</summary>
public readonly record struct BakeProgress(int Done, int Total, string Doing);

/// <summary>Makes packs out of content. What did not change is not made again.</summary>
public static class Bakery
{
    static readonly IPlan[] plans = [new PicturePlan(), new TablePlan(), new TextPlan(), new FontPlan()];

    // Games that still run may read packs that the index no longer names.
    static readonly TimeSpan keptAfterUse = TimeSpan.FromMinutes(15);
    static readonly TimeSpan keptInCache = TimeSpan.FromDays(30);

    /// <summary>
    /// Bakes everything that is out of date; first what the title and the first city need. Throws a <see cref="BakeException"/>
    /// with all faults; what could be made is there all the same.
    /// </summary>
    public static BakeStage Bake(BakeOptions options, IProgress<BakeProgress>? progress = null)
    {
        Directory.CreateDirectory(options.Packs);
        var kitchen = new Kitchen(options);
        Job[] jobs = [.. plans.SelectMany(plan => plan.Plan(kitchen))];
        var store = new PackStore(options.Packs, jobs);

        Stage(kitchen, store, [.. jobs.Where(job => !job.Later)], SoundChoice.First, ".first.lock", progress);
        if (!options.OnlyFirst)
        {
            Stage(kitchen, store, [.. jobs.Where(job => job.Later)], SoundChoice.Everything, ".later.lock", progress);
            DeleteOld(options.Cache);
        }

        store.DeleteOld(keptAfterUse);
        if (kitchen.Faults.Count > 0)
            throw new BakeException([.. kitchen.Faults.Distinct().OrderBy(f => f.File, StringComparer.Ordinal).ThenBy(f => f.Line)]);
        return store.Stage;
    }

    /// <summary>Everything wrong in recipes and tables, without painting anything.</summary>
    public static IReadOnlyCollection<Fault> Check(BakeOptions options)
    {
        var kitchen = new Kitchen(options);
        foreach (var plan in plans)
            foreach (var _ in plan.Plan(kitchen)) { }
        return kitchen.Faults;
    }

    /// <summary>
    /// For tests and tools: bakes the checkout's first stage unless it is up to date, and returns the folder with the packs.
    /// Several processes may ask at once; one of them bakes.
    /// </summary>
    public static string EnsureReady(IProgress<BakeProgress>? progress = null)
    {
        var options = BakeOptions.For(BakeOptions.FindRoot()) with { OnlyFirst = true };
        Bake(options, progress);
        return options.Packs;
    }

    static void Stage(Kitchen kitchen, PackStore store, Job[] jobs, SoundChoice sounds, string lockFile, IProgress<BakeProgress>? progress)
    {
        using var one = OneAtATime.Wait(Path.Combine(kitchen.Options.Packs, lockFile));
        var work = new Work(progress);
        var soundJob = new SoundJob(kitchen, sounds, work);
        soundJob.Announce();
        Run(kitchen, store, jobs, work);
        CopyLicences(kitchen.Options);
        store.Save();
        soundJob.Run();
    }

    // What is still needed is painted again, once a month.
    static void DeleteOld(string cache)
    {
        if (!Directory.Exists(cache))
            return;
        var limit = DateTime.UtcNow - keptInCache;
        foreach (var file in new DirectoryInfo(cache).EnumerateFiles("*", SearchOption.AllDirectories))
            if (file.LastWriteTimeUtc < limit)
                file.Delete();
    }

    // They go wherever the packs go.
    static void CopyLicences(BakeOptions options)
    {
        var list = Path.Combine(options.Content, "..", "THIRD-PARTY.md");
        if (File.Exists(list))
            File.Copy(list, Path.Combine(options.Packs, "THIRD-PARTY.md"), overwrite: true);
    }

    static void Run(Kitchen kitchen, PackStore store, Job[] jobs, Work work)
    {
        jobs = [.. jobs.Where(store.IsOutdated)];
        if (jobs.Length == 0)
            return;

        kitchen.Packages.Fetch();
        var parts = new List<(Action Run, string Name)>();
        foreach (var job in jobs)
            foreach (var part in job.Parts())
                parts.Add((part, job.Name));
        work.Expect(parts.Count + jobs.Length);
        InParallel(parts, part =>
        {
            kitchen.Packages.ThrowIfMissing();
            part.Run();
            work.Done(1, part.Name);
        });
        InParallel(jobs, job =>
        {
            store.Make(job);
            work.Done(1, job.Name);
        });
    }

    // One at a time per core, in order: a long picture must not wait until the end.
    static void InParallel<T>(IReadOnlyList<T> items, Action<T> run)
    {
        var next = -1;
        Exception? problem = null;
        var threads = Enumerable.Range(0, Math.Min(Environment.ProcessorCount, items.Count)).Select(_ => new Thread(() =>
        {
            while (problem is null && Interlocked.Increment(ref next) is var i && i < items.Count)
                try
                {
                    run(items[i]);
                }
                catch (Exception first)
                {
                    problem = first;
                }
        })
        { Priority = ThreadPriority.BelowNormal }).ToArray();
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();
        if (problem is not null)
            ExceptionDispatchInfo.Throw(problem);
    }
}
