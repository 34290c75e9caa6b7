using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>What it costs to tell the daily tasks of something that none of them waits for.</summary>
sealed class TaskFigures : IBenchFigure
{
    const int Reports = 1000;

    public IEnumerable<Figure> Measure()
    {
        Assets.Open(Bakery.EnsureReady());
        using var run = Headless.Start();
        CDManager.LoadConfig();
        Global.SetServerTimeUtc(Clock.DeviceUtc);   // without a date no day begins, and each report looks for one
        PlayerRuntimeData.Load(false);

        // Milliseconds for a thousand are microseconds for one.
        yield return new Figure("a report to the daily tasks", Timing.Of(Report, calls: 20), "µs", 5);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Report();
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new Figure("a thousand of them allocate", bytes, "bytes", 0);
    }

    static void Report()
    {
        for (var i = 0; i < Reports; i++)
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_LoseCustomer, 1);
    }
}
