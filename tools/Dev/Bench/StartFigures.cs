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
            game.Process.Refresh();
            memory = Math.Max(memory, game.Process.WorkingSet64 / 1e6);
            game.Close();
        }
        yield return new Figure("start to first picture", first, "ms", 1500);
        yield return new Figure("memory after the start", memory, "MB", 300);
    }
}
