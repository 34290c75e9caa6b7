/*
 * Times CheckTutorial for two triggers and then counts the bytes that one more call allocates. The
 * lessons must be switched on and initialised first, since the calls are to be answered by a guide
 * that is at work.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>What the game pays for telling the lessons of everything that happens.</summary>
sealed class LessonFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var run = Headless.Start();
        PlayerStand.Start(run);
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);

        // Every city has a step that waits for the second trigger.
        yield return Asking("nothing waits", TriggerType.FoodCooked);
        yield return Asking("none fits", TriggerType.UnlockBuilding);
        // This trigger has just been asked thousands of times, so what is allocated only on a
        // first call no longer shows here.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask(TriggerType.UnlockBuilding);
        var garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new Figure("asking for a lesson: garbage", garbage, "bytes", 0);
    }

    /// <summary>
    /// Timing.Of gives milliseconds for one call, hence the factor of 1000: 0.003 ms becomes 3
    /// microseconds.
    /// </summary>
    static Figure Asking(string when, TriggerType trigger) => new($"asking for a lesson: {when}", Timing.Of(() => Ask(trigger), calls: 2000) * 1000, "microseconds", 5);

    static void Ask(TriggerType trigger) => BeginnerGuideManager.Instance.CheckTutorial(trigger, 999_999);
}
