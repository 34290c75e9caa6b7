using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A page of pixels that sprites are cut from.</summary>
public abstract class SpritePage
{
    SKImage?[] halves = [];
    SKImage? halvedAhead;
    Coverage? coverage;

    /// <summary>The pixels. Loads them when they are not there.</summary>
    public abstract SKImage Image { get; }

    /// <summary>It is small, and stays when the pixels go.</summary>
    internal Coverage Coverage { get => coverage ??= new Coverage(Image); private protected set => coverage = value; }

    /// <summary>
    /// The whole page at half, a quarter... of its size. Pictures drawn much smaller than they are would flicker without it.
    /// Pages and not single pictures are halved, because pictures of one page are drawn in one go.
    /// </summary>
    internal SKImage Half(int times)
    {
        // Asked each time: a page whose halves are drawn is in use.
        var whole = Image;
        if (halves.Length < times)
            Array.Resize(ref halves, times);
        return halves[times - 1] ??= times > 1 ? Halve(Half(times - 1)) : Interlocked.Exchange(ref halvedAhead, null) ?? Halve(whole);
    }

    /// <summary>For another thread, which must keep the pixels from going meanwhile.</summary>
    private protected void HalveAhead(SKImage whole) => halvedAhead ??= Halve(whole);

    /// <summary>The pixels go, and the smaller ones with them.</summary>
    protected void DropHalves()
    {
        foreach (var half in halves)
            half?.Dispose();
        halves = [];
        Interlocked.Exchange(ref halvedAhead, null)?.Dispose();
    }

    static SKImage Halve(SKImage image)
    {
        var size = new SKImageInfo((image.Width + 1) / 2, (image.Height + 1) / 2, image.ColorType, image.AlphaType);
        using var pixels = image.PeekPixels();
        if (pixels is null || size.BytesPerPixel != 4)
        {
            using var surface = SKSurface.Create(size);
            surface.Canvas.DrawImage(image, SKRect.Create(image.Width / 2f, image.Height / 2f), Paints.Smooth);
            return surface.Snapshot();
        }
        using var bitmap = new SKBitmap(size);
        var from = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan());
        var to = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        for (var y = 0; y < size.Height; y++)
        {
            var upper = from.Slice(2 * y * (pixels.RowBytes / 4), image.Width);
            var lower = 2 * y + 1 < image.Height ? from.Slice((2 * y + 1) * (pixels.RowBytes / 4), image.Width) : upper;
            Halve(upper, lower, to.Slice(y * size.Width, size.Width));
        }
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    // The mean of four pixels, two of their channels at a time.
    static void Halve(ReadOnlySpan<uint> upper, ReadOnlySpan<uint> lower, Span<uint> row)
    {
        const uint two = 0x00FF00FF, half = 0x00020002;
        for (var x = 0; x < row.Length; x++)
        {
            var left = 2 * x;
            var right = Math.Min(left + 1, upper.Length - 1);
            uint a = upper[left], b = upper[right], c = lower[left], d = lower[right];
            var low = (a & two) + (b & two) + (c & two) + (d & two) + half;
            var high = (a >> 8 & two) + (b >> 8 & two) + (c >> 8 & two) + (d >> 8 & two) + half;
            row[x] = low >> 2 & two | (high >> 2 & two) << 8;
        }
    }
}
