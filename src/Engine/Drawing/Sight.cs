using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// Which picture hides all below it, for each square of the window. Without a graphics card every pixel of every
/// picture costs time, the hidden and the clear ones too: large pictures are drawn only where something of them is seen.
/// All places are in the window's pixels.
/// </summary>
sealed class Sight
{
    const int Across = 64;
    const float Fewest = 20_000;    // pixels; smaller pictures are not worth cutting up
    const int Pieces = 2;           // of a square that several pictures share: at a corner, two halves
    const float Overlap = 1;        // pixels; less would let a soft edge through

    readonly int[] hiders = new int[Across * Across];
    readonly SKRect[] pieces = new SKRect[Across * Across * Pieces];    // solid pictures that reach into a square; empty ones are free
    readonly ulong[] seen = new ulong[Across];
    readonly ulong[] pageColumns = new ulong[Across];
    readonly List<SKRect> parts = [];
    SKRectI window;
    int side;

    /// <summary>The place in the draw order of the picture that is asked about.</summary>
    public int Item { get; set; }

    /// <summary>All pictures below this one are hidden.</summary>
    public int Lowest
    {
        get
        {
            var all = SquaresOf(window);
            var lowest = int.MaxValue;
            for (var row = all.Top; row < all.Bottom; row++)
                for (var column = all.Left; column < all.Right; column++)
                    lowest = Math.Min(lowest, hiders[row * Across + column]);
            return lowest;
        }
    }

    public static bool IsLarge(in SKRect place) => place.Width * place.Height >= Fewest;

    public void Begin(in SKRect pixels)
    {
        window = SKRectI.Ceiling(pixels, outwards: true);
        side = Math.Max(window.Width, window.Height) / Across + 1;
        Array.Clear(hiders);
        Array.Clear(pieces);
    }

    public bool Hides(in SKRect place)
    {
        var squares = SquaresOf(place);
        for (var row = squares.Top; row < squares.Bottom; row++)
            for (var column = squares.Left; column < squares.Right; column++)
                if (hiders[row * Across + column] <= Item)
                    return false;
        return true;
    }

    /// <summary>Takes the squares that a piece of a page fills with solid pixels. Bring the topmost pictures first.</summary>
    public void Cover(in SKRect place, Coverage page, in SKRect source)
    {
        var squares = SquaresOf(place);
        FindPageColumns(squares, place, page, source);
        for (var row = squares.Top; row < squares.Bottom; row++)
        {
            var solid = PageRow(row, place, page, source).Solid;
            for (var column = squares.Left; column < squares.Right && solid != 0; column++)
                if ((pageColumns[column] & ~solid) == 0 && Fills(column, row, place))
                    Take(column, row);
        }
    }

    // The squares of a large picture are drawn beside each other: what lies below their seams is hidden too.
    bool Fills(int column, int row, SKRect solid)
    {
        var square = PixelsOf(column, row, column + 1, row + 1);
        if (solid.Contains(square))
            return true;
        var shared = pieces.AsSpan((row * Across + column) * Pieces, Pieces);
        for (var i = 0; i < Pieces; i++)
        {
            if (shared[i].IsEmpty || !Join(shared[i], solid, square))
                continue;
            solid.Union(shared[i]);
            shared[i] = SKRect.Empty;
            i = -1;     // the larger one may now join another
        }
        if (solid.Contains(square))
            return true;
        foreach (ref var free in shared)
        {
            if (free.IsEmpty)
            {
                free = solid;
                break;
            }
        }
        return false;
    }

    // Whether both together are one rectangle, as far as the square reaches.
    static bool Join(in SKRect one, in SKRect other, in SKRect square)
    {
        var across = Math.Min(one.Right, other.Right) - Math.Max(one.Left, other.Left);
        var down = Math.Min(one.Bottom, other.Bottom) - Math.Max(one.Top, other.Top);
        return across >= Overlap && down >= Overlap
            && (AreLevel(one.Top, other.Top, square.Top) && AreLevel(-one.Bottom, -other.Bottom, -square.Bottom)
                || AreLevel(one.Left, other.Left, square.Left) && AreLevel(-one.Right, -other.Right, -square.Right));
    }

    static bool AreLevel(float one, float other, float edge) => MathF.Abs(Math.Max(one, edge) - Math.Max(other, edge)) < 0.01f;

    /// <summary>The rectangles of a picture that are neither hidden nor clear. Valid until the next call.</summary>
    public ReadOnlySpan<SKRect> SeenParts(in SKRect place, Coverage? page, in SKRect source)
    {
        var squares = SquaresOf(place);
        if (page is not null)
            FindPageColumns(squares, place, page, source);
        for (var row = squares.Top; row < squares.Bottom; row++)
        {
            var inked = page is null ? 0 : PageRow(row, place, page, source).Inked;
            seen[row] = 0;
            for (var column = squares.Left; column < squares.Right; column++)
                if (hiders[row * Across + column] <= Item && (page is null || (pageColumns[column] & inked) != 0))
                    seen[row] |= 1UL << column;
        }
        parts.Clear();
        for (var row = squares.Top; row < squares.Bottom; row++)
            while (seen[row] != 0)
                if (SKRect.Intersect(place, CutBlock(row, squares.Bottom)) is { Width: > 0, Height: > 0 } part)
                    parts.Add(part);
        return CollectionsMarshal.AsSpan(parts);
    }

    void Take(int column, int row) => hiders[row * Across + column] = Math.Max(hiders[row * Across + column], Item);

    // The row's first run of squares, and as far down as the rows have all of it.
    SKRect CutBlock(int top, int end)
    {
        var left = BitOperations.TrailingZeroCount(seen[top]);
        var length = BitOperations.TrailingZeroCount(~(seen[top] >> left));
        var run = ulong.MaxValue >> (Across - length) << left;
        var bottom = top;
        for (; bottom < end && (seen[bottom] & run) == run; bottom++)
            seen[bottom] &= ~run;
        return PixelsOf(left, top, left + length, bottom);
    }

    void FindPageColumns(in SKRectI squares, in SKRect place, Coverage page, in SKRect source)
    {
        for (var column = squares.Left; column < squares.Right; column++)
        {
            var (from, to) = OnPage(window.Left + column * side - place.Left, source.Width / place.Width, source.Left, source.Right);
            pageColumns[column] = page.ColumnsOf(from, to);
        }
    }

    (ulong Inked, ulong Solid) PageRow(int row, in SKRect place, Coverage page, in SKRect source)
    {
        var (from, to) = OnPage(window.Top + row * side - place.Top, source.Height / place.Height, source.Top, source.Bottom);
        return page.Between(from, to);
    }

    // A little more than the square: smoothing, halved pages and fitted copies reach that far.
    (float From, float To) OnPage(float offset, float step, float start, float end)
    {
        var slack = 2 + 2 * step;
        return (MathF.Max(start, start + offset * step - slack), MathF.Min(end - 0.01f, start + (offset + side) * step + slack));
    }

    SKRectI SquaresOf(in SKRect place) => new(
        (int)(Math.Clamp(place.Left - window.Left, 0, window.Width) / side),
        (int)(Math.Clamp(place.Top - window.Top, 0, window.Height) / side),
        (int)MathF.Ceiling(Math.Clamp(place.Right - window.Left, 0, window.Width) / side),
        (int)MathF.Ceiling(Math.Clamp(place.Bottom - window.Top, 0, window.Height) / side));

    SKRect PixelsOf(int left, int top, int right, int bottom) => new(
        window.Left + left * side, window.Top + top * side,
        Math.Min(window.Right, window.Left + right * side), Math.Min(window.Bottom, window.Top + bottom * side));
}
