using System.Diagnostics;

namespace Tobrellan.Baker;

/// <summary>Bakes the checkout, tells the progress and all faults, and ends with one readable line.</summary>
public static class BakeCommand
{
    /// <param name="onlyFirst">Stop when the title and the first city can be played.</param>
    /// <param name="beside">Quietly, and leaving the machine to the game that runs.</param>
    public static int Run(bool onlyFirst = false, bool beside = false)
    {
        var clock = Stopwatch.StartNew();
        try
        {
            if (beside)
                Process.GetCurrentProcess().PriorityClass = ProcessPriorityClass.BelowNormal;
            var stage = Bakery.Bake(BakeOptions.For(BakeOptions.FindRoot()) with { OnlyFirst = onlyFirst }, beside ? null : new ProgressLine());
            Console.WriteLine($"bake: {Words(stage)} after {clock.Elapsed.TotalSeconds:0.0} s");
            return 0;
        }
        catch (BakeException problem)
        {
            foreach (var fault in problem.Faults)
                Console.Error.WriteLine(fault);
            Console.WriteLine($"bake: {problem.Faults.Count} to mend");
            return 1;
        }
    }

    static string Words(Engine.BakeStage stage) => stage switch
    {
        Engine.BakeStage.Everything => "everything is ready",
        Engine.BakeStage.Playable => "the title and the first city are ready",
        _ => "something is still missing",
    };
}
