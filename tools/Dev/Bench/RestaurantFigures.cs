using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>The last levels of the steak house and the harbour grill with all upgrades: with every machine at work, and as a quick player plays them.</summary>
sealed class RestaurantFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int SteadyFrames = 150;   // the quickest machines take 4 seconds

    static readonly (string Name, int Level, string[] Starters)[] levels =
    [
        ("steak house", 10020303, ["BeefSteakIngredients 1", "BeefSteakIngredients 4", "SaladMechine 1"]),
        ("harbour grill", 10030903, ["SeaFoodIngFishSlotObjs 1", "SeaFoodIngFishSlotObjs 4", "SeaFoodIngFishSlotObjs 7"]),
    ];

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        foreach (var (name, level, starters) in levels)
        {
            Steady(level, starters);   // the runtime allocates for what it meets for the first time
            yield return new Figure($"{name}, allocated in {SteadyFrames} steady frames", Steady(level, starters), "bytes", 0);
            var logic = Played(level, () => Loop.Frame(Frame));
            yield return new Figure($"{name} in play, logic of 99 in 100 frames", Within(logic, 0.99), "ms", 2);
            Screen.FitsStillPictures = true;
            var drawn = Played(level, () => window.Time(canvas => Loop.Frame(Frame, canvas), frames: 1));
            Screen.FitsStillPictures = false;
            // Of each second its quietest frame: that holds on a machine that does other things too.
            yield return new Figure($"{name} in play, 1920 x 1080, dearest second", drawn.Chunk(60).Max(second => second.Min()), "ms", 13);
            yield return new Figure($"{name} in play, 1920 x 1080, 95 in 100", Within(drawn, 0.95), "ms", 1000 * Frame);
        }
    }

    public static double Within(List<double> times, double share) => times.Order().ElementAt((int)(times.Count * share));

    static long Steady(int level, string[] starters)
    {
        using var run = Headless.Start();
        Level.EnterUpgraded(run, level, 3);
        GameModeBase.MaxWaitTime = 1000;
        var kitchen = GameLogicManager.InScene!;
        run.Until(() => kitchen.CusManager.CurOnSeatCustomer.Count(guest => guest.IsShowMenuOver) == kitchen.Seats.Length, 60, "a full house");
        foreach (var guest in kitchen.CusManager.CurOnSeatCustomer)
        {
            // Nobody turns angry or hides a wish meanwhile: those frames are not steady.
            guest.Satisfaction = guest.MaxSatisfaction = GameModeBase.MaxWaitTime;
            guest.SpecialCustomerTime = -GameModeBase.MaxWaitTime;
        }
        run.Seconds(2);
        for (var round = 0; round < 3; round++)
        {
            foreach (var starter in starters)
                run.Tap(Camera.Main.ToScreen(World.Find("Places")!.Below(starter)!.Position + new Vector3(0, 0.5f, 0)));
        }
        run.Seconds(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Frames(SteadyFrames);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>Milliseconds of each frame of 20 seconds in the middle of the level, without the player's own thinking.</summary>
    public static List<double> Played(int level, Action frame)
    {
        var times = new List<double>();
        using var run = Headless.Start(nextFrame: () =>
        {
            var began = System.Diagnostics.Stopwatch.GetTimestamp();
            frame();
            times.Add(System.Diagnostics.Stopwatch.GetElapsedTime(began).TotalMilliseconds);
        });
        Level.EnterUpgraded(run, level, 3);
        var player = new LevelBot(run, 1, 0.9f);
        player.Play(10);
        times.Clear();
        player.Play(20);
        return times;
    }
}
