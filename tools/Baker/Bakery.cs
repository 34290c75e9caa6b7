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
    static readonly TimeSpan keptInCache = TimeSpan.FromDays(30);
    static readonly Lazy<string> ready = new(MakeReady);
    static readonly Lazy<(Kitchen Kitchen, Dictionary<string, Job> Jobs)> pictures = new(PlanPictures);

    /// <summary>
    /// Bakes what is out of date or damaged: the outlines, then what the title and the first two levels need, then the rest. Throws
    /// a <see cref="BakeException"/> with all faults; what could be made is there all the same.
    /// </summary>
    public static BakeStage Bake(BakeOptions options, IProgress<BakeProgress>? progress = null) => WithOwnFiles(options, () =>
    {
        using var first = OneAtATime.Wait(Path.Combine(options.Packs, ".first.lock"));
        var stamp = StampOf(options);
        if (options.Until == BakeStage.Outlines && PackIndex.ReadOrEmpty(options.Packs) is var index && index.IsReady(options.Packs, options.Until, stamp))
            return index.Stage;

        var kitchen = new Kitchen(options);
        kitchen.Packages.Fetch();
        var effects = Task.Run(new SoundJob(kitchen, SoundChoice.Effects, new Work(null)).Run);
        Job[] jobs = [.. plans.SelectMany(plan => plan.Plan(kitchen))];
        var store = new PackStore(kitchen, jobs);
        // Painting begins beside the outlines: a new player waits for both.
        var playable = options.Until < BakeStage.Playable ? effects
            : Task.Run(() => Stage(kitchen, store, [.. jobs.Where(job => !job.Later)], SoundChoice.First, effects, ".playable.lock", progress));
        try
        {
            MakeOutlines(kitchen, store, jobs, effects, stamp);
            first.Dispose();
        }
        finally
        {
            playable.GetAwaiter().GetResult();
        }
        if (options.Until == BakeStage.Everything)
        {
            Stage(kitchen, store, [.. jobs.Where(job => job.Later).OrderBy(job => kitchen.Labels.Turn(job.Name))], SoundChoice.Everything, effects, ".later.lock", progress);
            DeleteOld(options.Cache);
        }
        store.DeleteOld();
        return kitchen.Faults.Count == 0 ? store.Stage
            : throw new BakeException([.. kitchen.Faults.Distinct().OrderBy(f => f.File, StringComparer.Ordinal).ThenBy(f => f.Line)]);
    });

    /// <summary>Everything wrong in recipes and drawings. It paints what never was painted, and makes no pack.</summary>
    public static IReadOnlyCollection<Fault> Check(BakeOptions options) => WithOwnFiles(options, () =>
    {
        var kitchen = new Kitchen(options);
        new Shift(kitchen, [.. plans.SelectMany(plan => plan.Plan(kitchen))], new Work(null), finish: _ => { }).Run();
        return kitchen.Faults;
    });

    // One line that says what to do, instead of a trace from each painter.
    static T WithOwnFiles<T>(BakeOptions options, Func<T> work)
    {
        try
        {
            return work();
        }
        catch (UnauthorizedAccessException problem)
        {
            var folder = problem.Message.Contains(options.Cache) ? options.Cache : Path.GetDirectoryName(options.Content);
            var advice = OperatingSystem.IsWindows() ? "" : $" A start with sudo leaves such files; make them yours again: sudo chown -R {Environment.UserName} '{folder}'";
            throw new BakeException([new Fault("bake", 0, problem.Message + advice)]);
        }
    }

    /// <summary>
    /// For tests and tools: makes the checkout's outlines, once in a process, and returns the folder with the packs. A picture
    /// is painted when it is first drawn. Several processes may ask at once; one of them bakes.
    /// </summary>
    public static string EnsureReady() => ready.Value;

    static string MakeReady()
    {
        var options = Checkout;
        PaintOnDemand();
        try
        {
            Bake(options);
        }
        finally
        {
            // Baking has opened what was there before.
            Assets.LookAgain();
            SoundClips.Open(Path.Combine(options.Packs, "sound"));
        }
        return options.Packs;
    }

    static BakeOptions Checkout => BakeOptions.For(BakeOptions.FindRoot()) with { Until = BakeStage.Outlines };

    static void PaintOnDemand() => Assets.PaintOnDemand(Checkout.Packs, (folder, name) => pictures.Value.Jobs.GetValueOrDefault(folder)?.PaintOne(name));

    static (Kitchen, Dictionary<string, Job>) PlanPictures()
    {
        var kitchen = new Kitchen(Checkout);
        return (kitchen, new PicturePlan().Plan(kitchen).ToDictionary(job => job.Name));
    }

    /// <summary>For tools that will draw all pictures of a label: paints on all cores what never was painted.</summary>
    public static void PaintAhead(string label)
    {
        var (kitchen, jobs) = pictures.Value;
        var labelled = jobs.Values.Where(job => job.Labels.Contains(label));
        new Shift(kitchen, [.. labelled.Concat(labelled.SelectMany(job => job.Needs).Select(name => jobs[name])).Distinct()], new Work(null), finish: _ => { }).Run();
    }

    /// <summary>Which pictures are drawn while something happens, and do not come with the first bake. Nothing is painted meanwhile.</summary>
    public static IReadOnlyCollection<string> LatePictures(Action happening)
    {
        var packs = EnsureReady();
        var labels = new Kitchen(Checkout).Labels;
        var drawn = new SortedSet<string>(StringComparer.Ordinal);
        Assets.LookAgain();
        Assets.PaintOnDemand(packs, (folder, name) =>
        {
            if (!labels.IsFirst(folder))
                drawn.Add($"{folder}/{name}");
            return null;
        }, all: true);
        try
        {
            happening();
        }
        finally
        {
            PaintOnDemand();
        }
        return drawn;
    }

    static string StampOf(BakeOptions options) => PackIndex.StampOf(options.Content, typeof(Bakery).Assembly.Location);

    static void MakeOutlines(Kitchen kitchen, PackStore store, Job[] jobs, Task effects, string stamp)
    {
        effects.GetAwaiter().GetResult();   // whoever makes the tables opens the list of sounds
        var due = jobs.Where(store.IsOutdated).OrderBy(job => job.Outline is not null);   // the tables take longest
        new Shift(kitchen, [.. due], new Work(null), job => (job.Outline is null ? (Action<Job>)store.Make : store.Outline)(job), paints: false).Run();
        CopyLicences(kitchen.Options);
        store.Publish(kitchen.Faults.Count == 0 ? stamp : "");
    }

    static void Stage(Kitchen kitchen, PackStore store, Job[] jobs, SoundChoice sounds, Task effects, string lockFile, IProgress<BakeProgress>? progress)
    {
        using var one = OneAtATime.Wait(Path.Combine(kitchen.Options.Packs, lockFile));
        var work = new Work(progress);
        store.Save();
        // Side by side, or the second kitchen's music would wait for the last kitchen's pictures.
        var music = effects.ContinueWith(_ => new SoundJob(kitchen, sounds, work).Run(), TaskScheduler.Default);
        new Shift(kitchen, [.. jobs.Where(store.IsToPaint)], work, store.Make).Run();
        store.Save();
        music.GetAwaiter().GetResult();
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
}
