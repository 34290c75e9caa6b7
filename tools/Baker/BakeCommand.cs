using System.Diagnostics;

namespace Tobrellan.Baker;

/// <summary>Bakes the checkout, tells the progress and all faults, and ends with one readable line.</summary>
public static class BakeCommand
{
    public static int Run(bool onlyFirst)
    {
        var clock = Stopwatch.StartNew();
        try
        {
            var stage = Bakery.Bake(BakeOptions.For(BakeOptions.FindRoot()) with { OnlyFirst = onlyFirst }, new ProgressLine());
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
