namespace Tobrellan.Dev;

/// <summary>How long a player waits for the first picture, and what the running game takes of the memory.</summary>
sealed class StartFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        if (BakeVerb.Run(new Arguments([])) != 0)
            yield break;

        using var screen = VirtualScreen.Start(1920, 1080);
        var (first, memory) = (double.MaxValue, 0.0);
        for (var round = 0; round < 3; round++)
        {
            using var game = new GameRun(screen);
            first = Math.Min(first, game.FirstPicture() ?? double.PositiveInfinity);
            Thread.Sleep(2000);
            memory = Math.Max(memory, OwnMemory(game.Process.Id));
            game.Close();
        }
        yield return new Figure("start to first picture", first, "ms", 1500);
        yield return new Figure("memory after the start", memory, "MB", 300);
    }

    // Without the libraries, which the system shares and drops as it likes; the software OpenGL alone has 100 MB of them.
    static double OwnMemory(int process)
    {
        var line = File.ReadLines($"/proc/{process}/status").First(line => line.StartsWith("RssAnon"));
        return double.Parse(line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1]) / 1000;
    }
}
