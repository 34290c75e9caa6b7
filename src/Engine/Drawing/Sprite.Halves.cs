using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Sprite
{
    SKImage?[] halves = [];

    /// <summary>
    /// Its part of the page at half, a quarter... of the size. Drawn much smaller than they are, pictures flicker;
    /// these copies look calm and cost less than small levels of whole pages, where neighbours would run into each other.
    /// </summary>
    internal SKImage Half(int times)
    {
        if (halves.Length < times)
            Array.Resize(ref halves, times);
        return halves[times - 1] ??= times == 1
            ? Halve(Page.Image, Source)
            : Halve(Half(times - 1), SKRect.Create(Source.Width / (1 << (times - 1)), Source.Height / (1 << (times - 1))));
    }

    static SKImage Halve(SKImage image, in SKRect source)
    {
        float width = source.Width / 2, height = source.Height / 2;
        var size = new SKImageInfo(Math.Max(1, (int)MathF.Ceiling(width)), Math.Max(1, (int)MathF.Ceiling(height)), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(size);
        // Exactly half the size: each pixel is the mean of four.
        surface.Canvas.DrawImage(image, source, SKRect.Create(width, height), Paints.Smooth);
        return surface.Snapshot();
    }
}
