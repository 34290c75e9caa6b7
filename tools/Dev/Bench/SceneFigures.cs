/*
 * Builds a busy scene, lets it run for five seconds, and then measures the bytes of 600 frames and
 * the time of one, both without a canvas. The warm-up must stay ahead of the byte count, which is
 * meant for steady frames.
 */
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>What engine and logic take of a frame in the busiest level, without drawing.</summary>
sealed class SceneFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;

    public IEnumerable<Figure> Measure()
    {
        using var run = Headless.Start();
        BusyScene.Build();
        run.Seconds(5);

        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Frames(600);
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        var time = Timing.Of(() => Loop.Frame(Frame), calls: 60, rounds: 40);

        yield return new Figure("busy scene, engine and logic of a frame", time, "ms", 1.5);
        yield return new Figure("busy scene, allocated in 600 steady frames", allocated, "bytes", 0);
        // The aim of 50 needs a frame within 16.7 / 50 = 0.33 ms, which is stricter than the 1.5
        // ms above.
        yield return new Figure("busy scene, headless", Frame * 1000 / time, "x real time", 50, AtLeast: true);
    }
}
