using System.Diagnostics;
using Tobrellan.Baker;

return args switch
{
    ["png", var drawing, var picture, .. var width] => SinglePicture.Save(drawing, picture, width.Length > 0 ? float.Parse(width[0]) : 0),
    ["sheet", var folder, var picture] => Sheet.Save(folder, picture),
    [] or ["--first"] => Bake(args.Length == 1),
    _ => Usage(),
};

static int Bake(bool onlyFirst)
{
    var clock = Stopwatch.StartNew();
    try
    {
        var stage = Bakery.Bake(BakeOptions.For(BakeOptions.FindRoot()) with { OnlyFirst = onlyFirst }, new ProgressLine());
        Console.WriteLine($"bake: {stage} is ready after {clock.Elapsed.TotalSeconds:0.0} s");
        return 0;
    }
    catch (BakeException problem)
    {
        foreach (var fault in problem.Faults)
            Console.Error.WriteLine(fault);
        Console.WriteLine($"bake: {problem.Faults.Count} faults");
        return 1;
    }
}

static int Usage()
{
    Console.WriteLine("""
        (nothing)                      bakes content into packs
        --first                        only what the title and the first city need
        sheet art/food out.png         all sprites of a folder, with pivots and borders
        png in.svg out.png [width]     a single drawing, for the scripts that draw
        """);
    return 2;
}
