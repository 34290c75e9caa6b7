/*
 * Reduces a page's pixels once, in the constructor, to two bit masks for each row of squares:
 * where there is any ink, and where all is fully opaque. Between joins the rows of a height range,
 * and ColumnsOf gives the mask of a width range to test its result against.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Where a page is clear and where nothing shines through it, in coarse squares: a bit for each.</summary>
sealed class Coverage
{
    const int Columns = 64;
    const int SmallestSide = 8;

    readonly int width, height, side;
    readonly ulong[] inked, solid;

    public Coverage(SKImage image)
    {
        (width, height) = (image.Width, image.Height);
        // The width is split into at most 64 columns, one for each bit of a ulong, and the side
        // rounded up to a multiple of 8: a width of 1100 needs 18, becomes 24 and gives 46
        // columns.
        side = ((width + Columns - 1) / Columns + SmallestSide - 1) / SmallestSide * SmallestSide;
        inked = new ulong[(height + side - 1) / side];
        solid = new ulong[inked.Length];
        using var pixels = image.PeekPixels();
        if (!image.Info.IsOpaque && pixels is { ColorType: SKColorType.Rgba8888 or SKColorType.Bgra8888 })
        {
            Read(MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan()), pixels.RowBytes / 4);
            return;
        }
        // Opaque or unreadable pixels are not scanned. Ink is then assumed everywhere, but
        // solidity only where the image itself declares it.
        Array.Fill(inked, ulong.MaxValue);
        Array.Fill(solid, image.Info.IsOpaque ? ulong.MaxValue : 0);
    }

    /// <summary>The columns that have anything between two heights, and those that are solid all the way.</summary>
    public (ulong Inked, ulong Solid) Between(float top, float bottom)
    {
        var (any, all) = (0UL, ulong.MaxValue);
        for (int row = SquareOf(top, height), last = SquareOf(bottom, height); row <= last; row++)
            (any, all) = (any | inked[row], all & solid[row]);
        return (any, all);
    }

    /// <summary>
    /// Both ends count: squares 2 to 5 give bits 2 to 5, as the right shift by 58 leaves the lowest
    /// six.
    /// </summary>
    public ulong ColumnsOf(float left, float right) => ulong.MaxValue << SquareOf(left, width) & ulong.MaxValue >> (Columns - 1 - SquareOf(right, width));

    int SquareOf(float pixel, int length) => Math.Clamp((int)pixel, 0, length - 1) / side;

    void Read(ReadOnlySpan<uint> pixels, int stride)
    {
        var (any, all) = (new uint[width], new uint[width]);
        for (var row = 0; row < inked.Length; row++)
        {
            Array.Clear(any);
            Array.Fill(all, uint.MaxValue);
            for (var y = row * side; y < Math.Min(height, (row + 1) * side); y++)
                Fold(pixels.Slice(y * stride, width), any, all);
            for (var column = 0; column * side < width; column++)
            {
                var (from, length) = (column * side, Math.Min(side, width - column * side));
                inked[row] |= any.AsSpan(from, length).ContainsAnyExcept(0u) ? 1UL << column : 0;
                // Alpha is the top byte of each pixel here. Joined by AND it stays 0xFF only if
                // every pixel in the square has it, so anything up to 0xFEFFFFFF means not solid.
                solid[row] |= all.AsSpan(from, length).ContainsAnyInRange(0u, 0xFEFFFFFFu) ? 0 : 1UL << column;
            }
        }
    }

    static void Fold(ReadOnlySpan<uint> line, uint[] any, uint[] all)
    {
        var x = 0;
        for (; x + Vector<uint>.Count <= line.Length; x += Vector<uint>.Count)
        {
            var some = new Vector<uint>(line[x..]);
            (new Vector<uint>(any, x) | some).CopyTo(any, x);
            (new Vector<uint>(all, x) & some).CopyTo(all, x);
        }
        for (; x < line.Length; x++)
            (any[x], all[x]) = (any[x] | line[x], all[x] & line[x]);
    }
}
