using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Lays painted pictures on pages and writes them as the atlas of a folder.</summary>
sealed class AtlasWriter(PackWriter pack, PictureCache cache)
{
    /// <summary>Raise it when pages are laid out or coded differently.</summary>
    public const int Version = 2;

    /// <summary>Losses that nobody sees.</summary>
    public const int UsualQuality = 90;
    const int Exact = 100;

    // Small pages: what is not in use does not stay in memory for its neighbours' sake.
    const int PageSide = 1024;
    const float PageArea = 0.85f * PageSide * PageSide;

    /// <summary>Pictures longer than this stand alone.</summary>
    const int LargestShared = 600;

    /// <summary>Pictures as thin as this are mostly shown larger than they are.</summary>
    const int Thin = 24;

    sealed record Entry(string Name, string Key, Painted Picture, int Quality, bool Alone)
    {
        public SKBitmap Pixels => Picture.Pixels;
    }

    readonly List<PackedPage> pages = [];
    readonly List<PackedSprite> sprites = [];

    public (PackedPage[] Pages, List<PackedSprite> Sprites) Write(IEnumerable<(Recipe Recipe, string Key, Painted Picture)> pictures)
    {
        var entries = pictures.Select(p => new Entry(p.Recipe.Name, p.Key, p.Picture, p.Recipe.Quality > 0 ? p.Recipe.Quality : QualityOf(p.Picture), p.Recipe.Alone))
            .ToLookup(entry => entry.Alone || Math.Max(entry.Pixels.Width, entry.Pixels.Height) > LargestShared);
        foreach (var alike in entries[false].GroupBy(entry => entry.Quality))
        {
            var packer = new PagePacker(PageSide);
            var placed = InGroups(alike).Select(entry => (Entry: entry, Place: packer.Place(entry.Pixels.Width, entry.Pixels.Height)));
            foreach (var page in placed.GroupBy(one => one.Place.Page, one => (one.Entry, one.Place.At)))
                AddPage([.. page], alike.Key);
        }
        foreach (var large in entries[true])
            AddPage([(large, new SKPointI(PagePacker.Margin, PagePacker.Margin))], large.Quality);
        return ([.. pages], sprites);
    }

    // Stretching would draw the losses out into streaks.
    static int QualityOf(Painted picture) =>
        !picture.Border.IsEmpty || Math.Min(picture.Pixels.Width, picture.Pixels.Height) <= Thin ? Exact : UsualQuality;

    // Neighbours by name are drawn together, so they should share a page; within it the highest come first.
    static IEnumerable<Entry> InGroups(IEnumerable<Entry> entries)
    {
        var area = 0f;
        return entries
            .OrderBy(entry => entry.Name, StringComparer.Ordinal)
            .GroupBy(entry => (int)((area += entry.Pixels.Width * entry.Pixels.Height) / PageArea))
            .SelectMany(group => group.OrderByDescending(entry => entry.Pixels.Height));
    }

    void AddPage((Entry Entry, SKPointI At)[] placed, int quality)
    {
        foreach (var ((name, _, picture, _, _), at) in placed)
        {
            var source = SKRectI.Create(at.X, at.Y, picture.Pixels.Width, picture.Pixels.Height);
            sprites.Add(new PackedSprite(name, pages.Count, source, picture.Frame, picture.Size, picture.Pivot, picture.Border));
        }
        var width = placed.Max(p => p.At.X + p.Entry.Pixels.Width) + PagePacker.Margin;
        var height = placed.Max(p => p.At.Y + p.Entry.Pixels.Height) + PagePacker.Margin;
        if (quality >= Exact)
        {
            using var page = Compose(placed, width, height);
            pages.Add(new PackedPage(width, height, false, pack.Put(page.GetPixelSpan(), true)));
            return;
        }
        var key = Kitchen.KeyOf(placed.Select(p => $"{p.Entry.Key} {p.At.X} {p.At.Y}").Append($"page {Version} {quality}"));
        pages.Add(new PackedPage(width, height, true, pack.Put(cache.Coded(key, quality, () => Compose(placed, width, height)), false)));
    }

    static SKBitmap Compose((Entry Entry, SKPointI At)[] placed, int width, int height)
    {
        var page = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        page.Erase(SKColors.Transparent);
        foreach (var (entry, at) in placed)
            Copy(entry.Pixels, page, at);
        return page;
    }

    // With its outermost pixels once more around it: smooth scaling then finds the same colour there.
    static void Copy(SKBitmap from, SKBitmap to, SKPointI at)
    {
        for (var y = -1; y <= from.Height; y++)
        {
            var source = from.GetPixelSpan().Slice(Math.Clamp(y, 0, from.Height - 1) * from.RowBytes, from.Width * 4);
            var target = to.GetPixelSpan()[((at.Y + y) * to.RowBytes + (at.X - 1) * 4)..];
            source[..4].CopyTo(target);
            source.CopyTo(target[4..]);
            source[^4..].CopyTo(target[(4 + source.Length)..]);
        }
    }
}
