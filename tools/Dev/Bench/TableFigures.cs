/*
 * Loads the configuration tables in a headless game and times the first load apart from later
 * ones, then counts the bytes that text look-ups allocate. The first load is timed by hand,
 * because Timing.Of makes an untimed call before it measures.
 */
using System.Diagnostics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>How long the game's start waits for its tables, and what a text costs.</summary>
sealed class TableFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        Assets.Open(Bakery.EnsureReady());
        using var run = Headless.Start();
        var began = Stopwatch.GetTimestamp();
        CDManager.LoadConfig();
        var first = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        var later = Timing.Of(() => CDManager.Load(), calls: 1, rounds: 10);
        yield return new Figure("all tables, the first time", first, "ms", 400);
        yield return new Figure("all tables, later", later, "ms", 400);

        LanguageManager.Instance.LoadLanguageConfig();
        // One look-up beforehand, so that what is allocated only once does not count.
        LookUp(1);
        yield return new Figure("allocated in 1000 look-ups of a text", LookUp(1000), "bytes", 0);
    }

    /// <summary>
    /// The counter covers this thread alone, so work on other threads does not disturb the result.
    /// </summary>
    static long LookUp(int times)
    {
        var texts = LanguageManager.Instance;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < times; i++)
            texts.GetText(200004);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
