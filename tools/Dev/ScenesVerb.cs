using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Goes to and fro between the map and the kitchens in a window with software OpenGL, and tells the memory.</summary>
static class ScenesVerb
{
    const double Frame = 0.1;
    const int Reached = 80, BetweenLines = 20, FramesInAScene = 12;

    static readonly int[] levels = [5, 35, 70];

    public static int Run(Arguments arguments)
    {
        Log.Quiet = true;
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        var isSeen = false;
        using var run = Headless.Start(fps: (int)(1 / Frame), nextFrame: NextFrame);
        Screen.FitsStillPictures = true;
        PlayerStand.EnterMap(run, "en", Reached);
        for (var changes = 2; changes <= arguments.Number("changes", 200); changes += 2)
        {
            MapStand.Cook(run, levels[changes / 2 % levels.Length]);
            Look();
            MapStand.Return(run);
            Look();
            if (changes % BetweenLines != 0)
                continue;
            Look();     // what the last scene held is given back in the meantime
            Console.WriteLine($"{Environment.WorkingSet / 1e6:0} MB after {changes} scene changes, {GC.GetTotalMemory(false) / 1e6:0} MB of them objects");
        }
        return 0;

        void NextFrame()
        {
            if (isSeen)
                window.Time(canvas => Loop.Frame(Frame, canvas), frames: 1);
            else
                Loop.Frame(Frame);
        }

        void Look()
        {
            isSeen = true;
            run.Frames(FramesInAScene);
            isSeen = false;
        }
    }
}
