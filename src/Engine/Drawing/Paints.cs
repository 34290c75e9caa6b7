using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Paints for pictures, one for each tint, made once.</summary>
static class Paints
{
    const int Most = 4096;      // tints that change for a long time must not fill the memory

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    public static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);

    /// <summary>For a layer: what is drawn into it comes out a little lighter.</summary>
    public static readonly SKPaint Lighter = new()
    {
        ColorFilter = SKColorFilter.CreateColorMatrix([0.98f, 0, 0, 0, 0.09f, 0, 0.98f, 0, 0, 0.09f, 0, 0, 0.98f, 0, 0.08f, 0, 0, 0, 1, 0]),
    };

    static readonly SKPaint[] white = new SKPaint[256];
    static readonly Dictionary<uint, SKPaint> tinted = [];

    public static SKPaint Of(in Color tint, float alpha)
    {
        var opacity = (int)(Math.Clamp(tint.A * alpha, 0, 1) * 255 + 0.5f);
        if (tint is { R: >= 1, G: >= 1, B: >= 1 })
            return white[opacity] ??= new SKPaint { Color = SKColors.White.WithAlpha((byte)opacity) };

        var color = tint.ToSkia().WithAlpha((byte)opacity);
        if (tinted.TryGetValue((uint)color, out var paint))
            return paint;
        if (tinted.Count >= Most)
            tinted.Clear();
        using var filter = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.Modulate);
        return tinted[(uint)color] = new SKPaint { Color = SKColors.White.WithAlpha((byte)opacity), ColorFilter = filter };
    }
}
