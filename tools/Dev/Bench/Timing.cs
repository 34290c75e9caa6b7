using System.Diagnostics;

namespace Tobrellan.Dev;

/// <summary>Times on a machine that does other things too: the quietest of several rounds counts.</summary>
static class Timing
{
    /// <summary>Milliseconds that one call takes.</summary>
    public static double Of(Action act, int calls = 100, int rounds = 15)
    {
        act();
        var best = double.MaxValue;
        for (var round = 0; round < rounds; round++)
        {
            var began = Stopwatch.GetTimestamp();
            for (var call = 0; call < calls; call++)
                act();
            best = Math.Min(best, Stopwatch.GetElapsedTime(began).TotalMilliseconds / calls);
        }
        return best;
    }
}
