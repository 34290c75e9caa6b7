using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>Finds places for pictures on pages, along a skyline: each picture goes where its top lies lowest.</summary>
sealed class PagePacker(int side)
{
    /// <summary>Around each picture: its own edge once more, against bleeding, and a clear pixel.</summary>
    public const int Margin = 2;

    readonly List<List<(int X, int Y, int Width)>> pages = [];

    /// <summary>Bring the highest pictures first. A picture bigger than a page gets one of its own.</summary>
    public (int Page, SKPointI At) Place(int width, int height)
    {
        width += 2 * Margin;
        height += 2 * Margin;
        for (var page = 0; page < pages.Count; page++)
            if (Find(pages[page], width, height) is { } at)
                return (page, Take(pages[page], at, width, height));
        pages.Add([(0, 0, Math.Max(side, width))]);
        return (pages.Count - 1, Take(pages[^1], new SKPointI(0, 0), width, height));
    }

    SKPointI? Find(List<(int X, int Y, int Width)> line, int width, int height)
    {
        SKPointI? best = null;
        for (var i = 0; i < line.Count; i++)
        {
            var x = line[i].X;
            if (x + width > side)
                break;
            var y = 0;
            for (var j = i; j < line.Count && line[j].X < x + width; j++)
                y = Math.Max(y, line[j].Y);
            if (y + height <= side && (best is null || y < best.Value.Y))
                best = new SKPointI(x, y);
        }
        return best;
    }

    static SKPointI Take(List<(int X, int Y, int Width)> line, SKPointI at, int width, int height)
    {
        var right = at.X + width;
        for (var i = line.Count - 1; i >= 0; i--)
        {
            var (x, y, w) = line[i];
            if (x + w <= at.X || x >= right)
                continue;
            line.RemoveAt(i);
            if (x + w > right)
                line.Insert(i, (right, y, x + w - right));
            if (x < at.X)
                line.Insert(i, (x, y, at.X - x));
        }
        var place = line.FindIndex(part => part.X > at.X);
        line.Insert(place < 0 ? line.Count : place, (at.X, at.Y + height, width));
        return new SKPointI(at.X + Margin, at.Y + Margin);
    }
}
