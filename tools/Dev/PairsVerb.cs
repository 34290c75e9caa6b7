/*
 * Hangs two copies of a pair's template side by side, draws them into one small picture and
 * compares the halves pixel by pixel. Run goes through the chosen rows of FindDiffInfoTable one at
 * a time; Hang builds a half, Compare yields the faults as text, and PlaceOf turns a thing's place
 * in the scene into pixels. The halves must lie whole pixels apart, or the same detail would be
 * sampled differently on each side. The exit code is 0 only when no fault was found.
 */
using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Draws the pairs of pictures for the game of differences and compares them, pixel by pixel, as they are on a small screen.</summary>
static class PairsVerb
{
    const float Scale = 1280f / 2731;
    /// <summary>
    /// 320 pixels are 682.75 units here, so the two middles lie exactly 640 pixels apart in the
    /// picture.
    /// </summary>
    const float FromMiddle = 320 / Scale;   // whole pixels between the two
    const int Step = 24;            // of a colour's 255, that nobody sees
    const int LeastSeen = 240;      // pixels that clearly differ
    /// <summary>
    /// Inside an area, a pixel that is 25 to 59 apart counts neither as a fault nor as seen; from
    /// 60 on it counts as seen.
    /// </summary>
    const int Clear = 60;

    public static int Run(Arguments arguments)
    {
        Bakery.EnsureReady();
        Log.Quiet = true;
        var first = (int)arguments.Number("from", 1);
        var last = (int)arguments.Number("to", int.MaxValue);
        var faults = 0;
        var slowest = 0.0;
        using var run = Headless.Start();
        PanelStand.Enter(run, "en");
        var canvas = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!;
        var chosen = CDManager.Data<FindDiffInfoTable>().FindDiffInfo.Where(row => row.Id >= first && row.Id <= last).ToList();
        if (chosen.Count == 0)
            throw new UsageException("there are no such pairs");
        foreach (var row in chosen)
        {
            var ground = new SceneObject("Pair", canvas);
            ground.Add<Box>().Size = new(2731, 1536);
            ground.Add<Image>();
            var watch = System.Diagnostics.Stopwatch.StartNew();
            var left = Hang(ground, row.Id, isLeft: true);
            var right = Hang(ground, row.Id, isLeft: false);
            // Read before any frame is drawn, so this is the time for loading, copying and
            // initialising both halves. It is printed but does not decide the exit code.
            slowest = Math.Max(slowest, watch.Elapsed.TotalSeconds);
            run.Frames(2);
            using var picture = run.Picture(Scale);
            // Compare is lazy and reads the picture and both halves during this loop, so they have
            // to stay alive until it ends.
            foreach (var fault in Compare(picture, left, right, row.DiffAmount))
            {
                faults++;
                Console.WriteLine($"{row.Id}: {fault}");
            }
            if (arguments.Text("shots") is { } folder)
                run.Shot(Path.Combine(folder, $"{row.Id}.png"), Scale);
            ground.Destroy();
            run.Frames(1);
        }
        Console.WriteLine($"{faults} faults; the slowest pair was built in {slowest:0.000} s");
        return faults == 0 ? 0 : 1;
    }

    static DFinderItem Hang(SceneObject ground, int id, bool isLeft)
    {
        // Both halves come from the same template; their place and the flag given to InitFindItem
        // are what tells them apart.
        var copy = Assets.Load<SceneObject>($"Assets/Activity/MIniGame/DFinder/Prefabs/FinderItem_{id}")!.Copy(ground);
        copy.LocalPosition = new(isLeft ? -FromMiddle : FromMiddle, 0, 0);
        var item = copy.Child("Frame")!.Get<DFinderItem>()!;
        item.InitFindItem(isLeft);
        return item;
    }

    static IEnumerable<string> Compare(SKBitmap picture, DFinderItem left, DFinderItem right, int amount)
    {
        if (left.FindAeras.Count != amount)
            yield return $"{left.FindAeras.Count} differences instead of {amount}";
        var (one, other) = (PlaceOf(left.Object), PlaceOf(right.Object));
        // The left half alone gives the areas; a pixel of the right half is judged by its
        // counterpart on the left.
        var areas = left.FindAeras.ConvertAll(area => PlaceOf(area.Object));
        var seen = new int[areas.Count];
        var outside = 0;
        // The outermost pixels are left out, because rounded edges may mix with what lies behind.
        // The rows of the left half serve for both, as both hang at height 0.
        for (var y = one.Top + 1; y < one.Bottom - 1; y++)
        {
            for (var x = 1; x < one.Width - 1; x++)
            {
                var apart = Apart(picture.GetPixel(one.Left + x, y), picture.GetPixel(other.Left + x, y));
                if (apart <= Step)
                    continue;
                // One pixel of margin allows for rounding and soft edges. Where areas overlap, the
                // pixel goes to the first of them.
                var place = areas.FindIndex(area => SKRectI.Inflate(area, 1, 1).Contains(one.Left + x, y));
                if (place < 0)
                    outside++;
                else if (apart >= Clear)
                    seen[place]++;
            }
        }
        if (outside > 0)
            yield return $"{outside} pixels differ outside the areas";
        foreach (var (place, count) in seen.Index())
        {
            if (count < LeastSeen)
                yield return $"difference {place} is hard to see: {count} pixels";
        }
    }

    /// <summary>
    /// The widest gap of a single channel, not the sum: (10, 0, 0) against (0, 20, 5) gives 20.
    /// Alpha is ignored.
    /// </summary>
    static int Apart(SKColor one, SKColor other) => Math.Max(Math.Abs(one.Red - other.Red), Math.Max(Math.Abs(one.Green - other.Green), Math.Abs(one.Blue - other.Blue)));

    /// <summary>
    /// Heights count upwards in the scene but downwards in the picture, hence the subtraction from
    /// Screen.Height. On a screen 1536 high, a thing 100 high with its middle at 1000 reaches from
    /// pixel row 228 to 275.
    /// </summary>
    static SKRectI PlaceOf(SceneObject thing)
    {
        var middle = Headless.PlaceOf(thing);
        var half = thing.Box!.Size / 2;
        return new((int)MathF.Round((middle.X - half.X) * Scale), (int)MathF.Round((Screen.Height - middle.Y - half.Y) * Scale),
            (int)MathF.Round((middle.X + half.X) * Scale), (int)MathF.Round((Screen.Height - middle.Y + half.Y) * Scale));
    }
}
