/*
 * Turns a bake into console lines and an exit code: 0 when it finished, 1 when it met faults or a
 * file error. Run takes the checkout's options, hands them to Bakery.Bake and prints one closing
 * line, with the details of a failure on the error stream. Publish calls Run first, then reads the
 * pack index and copies the packs it lists, and the sounds, into a target folder.
 */
using System.Diagnostics;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Bakes the checkout, tells the progress and all faults, and ends with one readable line.</summary>
public static class BakeCommand
{
    /// <param name="beside">Quietly, and leaving the machine to the game that runs.</param>
    public static int Run(BakeStage until = BakeStage.Everything, bool beside = false)
    {
        var clock = Stopwatch.StartNew();
        try
        {
            var options = BakeOptions.For(BakeOptions.FindRoot()) with { Until = until };
            if (beside)
            {
                Process.GetCurrentProcess().PriorityClass = ProcessPriorityClass.BelowNormal;   // and that of its painters
                // Half, rounded up: 8 painters become 4, and 1 stays 1 instead of falling to 0,
                // which means painting in the baker itself.
                options = options with { Painters = (options.Painters + 1) / 2 };
            }
            BakeStage stage;
            using (var progress = beside ? null : new ProgressLine())
                stage = Bakery.Bake(options, progress);
            // Names the lesser of the two stages: asked for Playable where everything is already
            // made, it reports only the title and first two levels.
            Console.WriteLine($"bake: {Words(stage < until ? stage : until)} after {clock.Elapsed.TotalSeconds:0.0} s");
            return 0;
        }
        catch (BakeException problem)
        {
            foreach (var fault in problem.Faults)
                Console.Error.WriteLine(fault);
            Console.WriteLine($"bake: {problem.Faults.Count} to mend");
            return 1;
        }
        catch (IOException problem)
        {
            Console.Error.WriteLine(problem.Message);
            Console.WriteLine("bake: stopped; what is made stays, and the next bake goes on from there");
            return 1;
        }
    }

    /// <summary>Finishes the bake, and makes a folder hold exactly what the game reads.</summary>
    public static int Publish(string target)
    {
        if (Run() != 0)
            return 1;
        var packs = BakeOptions.For(BakeOptions.FindRoot()).Packs;
        var index = PackIndex.Read(packs);
        // Run can return 0 and the index still stand below Everything, so this is checked before
        // the target is touched.
        if (index.Stage != BakeStage.Everything)
        {
            Console.WriteLine("bake: the content changed while it was baked; publish again");
            return 1;
        }
        var sound = Path.Combine(packs, "sound");
        var sounds = Directory.GetFiles(sound, "*.opus", SearchOption.AllDirectories).Append(Path.Combine(sound, "clips.json")).Select(file => Path.GetRelativePath(packs, file));
        Directory.CreateDirectory(target);
        Array.ForEach(Directory.GetFiles(target, "*.pack"), File.Delete);
        foreach (var file in index.Packs.Select(pack => pack.File).Concat(sounds))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(target, file))!);
            File.Copy(Path.Combine(packs, file), Path.Combine(target, file), overwrite: true);
        }
        // Written after the copies, so the new index never names a pack that has yet to arrive.
        index.Write(target);
        Console.WriteLine($"bake: {index.Packs.Count} packs are in {target}");
        return 0;
    }

    static string Words(BakeStage stage) => stage switch
    {
        BakeStage.Everything => "everything is ready",
        BakeStage.Playable => "the title and the first two levels are ready",
        _ => "all but the pixels is ready",
    };
}
