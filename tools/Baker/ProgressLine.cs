using System.Diagnostics;

namespace Tobrellan.Baker;

/// <summary>Shows on the console how far a bake is, by the clock: one line that counts up, or a line every few seconds where the output is a file.</summary>
public sealed class ProgressLine : IProgress<BakeProgress>, IDisposable
{
    static readonly TimeSpan quietAtFirst = TimeSpan.FromSeconds(2);

    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly ManualResetEventSlim ended = new();
    readonly Thread teller;
    volatile string doing = "fetching packages, making tables and sound effects";

    // A thread of its own: the bake keeps the pool busy, and a timer would have to wait for it.
    public ProgressLine() => (teller = new Thread(Tell) { IsBackground = true }).Start();

    public void Report(BakeProgress progress) => doing = $"{progress.Done * 100 / Math.Max(1, progress.Total)} %, {progress.Doing}";

    public void Dispose()
    {
        ended.Set();
        teller.Join();
        ended.Dispose();
    }

    void Tell()
    {
        var pause = TimeSpan.FromSeconds(Console.IsOutputRedirected ? 3 : 0.25);
        if (ended.Wait(quietAtFirst))
            return;
        do
        {
            var line = $"Baking the game's content, {clock.Elapsed.TotalSeconds:0} s: {doing}";
            Console.Write(Console.IsOutputRedirected ? $"{line}\n" : $"\r{line.PadRight(79)[..79]}");
        }
        while (!ended.Wait(pause));
        if (!Console.IsOutputRedirected)
            Console.WriteLine();
    }
}
