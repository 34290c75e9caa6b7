using SkiaSharp;

namespace Tobrellan.Dev;

/// <summary>A dish or food as small and as blurred as a glance takes it in, to be compared with others.</summary>
sealed class Miniature
{
    const int size = 60, reach = 24;   // pixels; only the middle is compared, so that one can be moved over the other
    const float canvasUnits = 0.2f;   // pixels for each

    static readonly int[] middle = Middle(step: 1), someOfIt = Middle(step: 3);

    readonly (int Red, int Green, int Blue)[] points;
    readonly bool[] shows;

    public Miniature(SKColor ground, Action<SKCanvas> draw, float scale = 1)
    {
        using var bitmap = new SKBitmap(size, size, SKColorType.Bgra8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        using (var blurred = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(1, 1) })
        {
            canvas.SaveLayer(blurred);
            canvas.Clear(ground);
            canvas.Translate(size / 2f, size / 2f);
            canvas.Scale(canvasUnits * scale);
            draw(canvas);
            canvas.RestoreToCount(0);
        }
        points = Array.ConvertAll(bitmap.Pixels, pixel => ((int)pixel.Red, (int)pixel.Green, (int)pixel.Blue));
        shows = [.. from at in middle let point = points[at] select Math.Max(Math.Abs(point.Red - ground.Red), Math.Max(Math.Abs(point.Green - ground.Green), Math.Abs(point.Blue - ground.Blue))) > 6];
        Drawn = shows.Count(shown => shown);
    }

    /// <summary>How many pixels show something.</summary>
    public int Drawn { get; }

    /// <summary>Do both cover nearly the same pixels?</summary>
    public bool HasFormOf(Miniature other)
    {
        var both = shows.Zip(other.shows).Count(pair => pair.First && pair.Second);
        return both > 0.85 * (Drawn + other.Drawn - both);
    }

    /// <summary>How well the other covers this one when it is moved by so many pixels: the less, the better.</summary>
    public int Far(Miniature other, int right, int down)
    {
        var total = 0;
        foreach (var at in someOfIt)
        {
            var (one, two) = (points[at], other.points[at + (down * size) + right]);
            total += Math.Abs(one.Red - two.Red) + Math.Abs(one.Green - two.Green) + Math.Abs(one.Blue - two.Blue);
        }
        return total;
    }

    /// <summary>How many pixels look different; one whose colours lie less than "full" apart counts in part.</summary>
    public float Differs(Miniature other, float full, int right = 0, int down = 0)
    {
        var total = 0f;
        foreach (var at in middle)
        {
            var (one, two) = (points[at], other.points[at + (down * size) + right]);
            var (red, green, blue) = (0.4f * (one.Red - two.Red), one.Green - two.Green, one.Blue - two.Blue);
            var apart = MathF.Sqrt((red * red) + (green * green) + (blue * blue));
            if (apart > 8)
                total += Math.Min(apart, full) / full;
        }
        return total;
    }

    static int[] Middle(int step) =>
    [
        .. from down in Enumerable.Range(0, 2 * reach / step)
           from right in Enumerable.Range(0, 2 * reach / step)
           select (((size / 2) - reach + (down * step)) * size) + (size / 2) - reach + (right * step),
    ];
}
