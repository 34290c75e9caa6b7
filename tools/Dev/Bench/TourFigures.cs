/*
 * Measures the last level of each kitchen without drawing, once played for the time of its logic
 * and once in Steady for the memory it allocates. All kitchens are then drawn briefly in a window,
 * and only the dearest is played there in full. Each measurement starts a game of its own, so no
 * kitchen inherits the state of another.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Dev;

/// <summary>Every kitchen that is built, in its last level with all upgrades; and the one with the most to draw in a window.</summary>
sealed class TourFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    /// <summary>
    /// 23 rounds of 10 frames are 230 frames, just under four seconds at 60 a second.
    /// </summary>
    const int SteadyFrames = 10, Rounds = 23;   // the quickest machines work for longer than all rounds

    /// <summary>
    /// Logic is in milliseconds for one frame, Allocated in bytes for SteadyFrames frames.
    /// </summary>
    readonly record struct Cost(int Region, int Level, double Logic, long Allocated);

    public IEnumerable<Figure> Measure()
    {
        Baker.Bakery.EnsureReady();
        var costs = LastLevels().ConvertAll(Measure);
        var (slowest, hungriest) = (costs.MaxBy(cost => cost.Logic), costs.MaxBy(cost => cost.Allocated));
        yield return new Figure($"{costs.Count} kitchens, logic of 95 in 100 frames, worst: {slowest.Region}", slowest.Logic, "ms", 2);
        yield return new Figure($"{costs.Count} kitchens, allocated in {SteadyFrames} steady frames", hungriest.Allocated, "bytes", 0);
        foreach (var cost in costs.Where(cost => cost.Allocated > 0))
            yield return new Figure($"   by kitchen {cost.Region}", cost.Allocated, "bytes", 0);

        using var window = new BenchWindow();
        Screen.FitsStillPictures = true;
        // MaxBy runs QuietFrame once for each kitchen. The static switch stays on for both window
        // measurements and is turned off before the figure is yielded.
        var dearest = costs.MaxBy(cost => QuietFrame(cost.Level, window));
        var drawn = RestaurantFigures.Played(dearest.Level, () => window.Time(canvas => Loop.Frame(Frame, canvas), frames: 1));
        Screen.FitsStillPictures = false;
        yield return new Figure($"dearest kitchen ({dearest.Region}), 1920 x 1080, 95 in 100", RestaurantFigures.Within(drawn, 0.95), "ms", 1000 * Frame);
    }

    static List<LevelInfo> LastLevels()
    {
        using var run = Headless.Start();
        CDManager.LoadConfig();
        // The highest id in a region counts as its last level. Regions without a kitchen file, or
        // whose file has no foods, drop out.
        return [.. CDManager.Data<LevelInfoTable>().LevelInfo.GroupBy(level => level.region)
            .Where(levels => KitchenFile.Of(levels.Key) is { Foods.Count: > 0 }).Select(levels => levels.MaxBy(level => level.id)!)];
    }

    static Cost Measure(LevelInfo level)
    {
        var logic = RestaurantFigures.Played(level.id, () => Loop.Frame(Frame));
        return new(level.region, level.id, RestaurantFigures.Within(logic, 0.95), Steady(level.id));
    }

    /// <summary>The quietest stretch while the machines work: one in which nothing gets done, no guest comes and no gold is counted up.</summary>
    static long Steady(int level)
    {
        using var run = Headless.Start();
        StartEverything(run, level);
        var least = long.MaxValue;
        // The least of the rounds counts: 4096, 0 and 320 bytes give 0. What allocates 24 bytes in
        // each frame cannot hide that way, as no round gets below 240.
        for (var round = 0; round < Rounds; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run.Frames(SteadyFrames);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }

    static double QuietFrame(int level, BenchWindow window)
    {
        using var run = Headless.Start();
        StartEverything(run, level);
        return window.Time(canvas => Loop.Frame(Frame, canvas), frames: 12).Seen;
    }

    static void StartEverything(Headless run, int level)
    {
        Level.EnterUpgraded(run, level, 3);
        new LevelBot(run, 1, 0.9f).Play(15);
        // The list is gathered before the first tap, but the filter looks at each thing only when
        // its turn comes, so one that an earlier tap has hidden is left alone.
        var things = new List<TouchResponser>();
        World.All(things);
        foreach (var thing in things.Where(thing => thing.Object.ShownInTree && thing.Get<HitShape>() is not null))
            run.Tap(LevelBot.PointOf(thing.Object));
    }
}
