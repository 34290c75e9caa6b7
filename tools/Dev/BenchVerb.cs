namespace Tobrellan.Dev;

/// <summary>Prints what the game costs, one line a figure.</summary>
static class BenchVerb
{
    public static int Run(Arguments arguments)
    {
        var chosen = Parts.Named<IBenchFigure>("figure", arguments.Word(0));
        Engine.Log.Quiet = true;
        // Figures count only with the packs that players have.
        if (Baker.BakeCommand.Run() != 0)
            return 1;
        var (all, over) = (0, 0);
        foreach (var bench in chosen)
            foreach (var figure in bench.Measure())
            {
                Console.WriteLine(figure);
                all++;
                over += figure.IsFine ? 0 : 1;
            }
        Console.WriteLine(over == 0 ? $"all {all} figures are fine" : $"{over} of {all} figures are over");
        return over == 0 ? 0 : 1;
    }
}
