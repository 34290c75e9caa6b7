using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tobrellan.Dev;

/// <summary>How long a player waits for the first picture, and what the running game takes of the memory.</summary>
sealed partial class StartFigures : IBenchFigure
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
            first = Math.Min(first, WaitForPicture(game));
            Thread.Sleep(2000);
            game.Process.Refresh();
            memory = Math.Max(memory, game.Process.WorkingSet64 / 1e6);
            game.Close();
        }
        yield return new Figure("start to first picture", first, "ms", 1500);
        yield return new Figure("memory after the start", memory, "MB", 300);
    }

    static double WaitForPicture(GameRun game)
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < 60; Thread.Sleep(20))
            if (Noted().Match(game.Log) is { Success: true } line)
                return double.Parse(line.Groups[1].Value, CultureInfo.InvariantCulture);
        return double.PositiveInfinity;
    }

    [GeneratedRegex(@"First picture after (\d+) ms")]
    private static partial Regex Noted();
}
