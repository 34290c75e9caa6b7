using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Lays painted pictures on pages and writes them as the atlas of a folder.</summary>
sealed class AtlasWriter
{
    /// <summary>Raise it when pages are laid out differently.</summary>
    public const int Version = 1;

    // Small pages: what is not in use does not stay in memory for its neighbours' sake.
    const int PageSide = 1024;
    const float PageArea = 0.85f * PageSide * PageSide;

    /// <summary>Pictures longer than this stand alone.</summary>
    const int LargestShared = 600;

    public static void Write(PackWriter pack, string folder, IReadOnlyList<(string Name, Painted Picture, int Quality)> pictures)
    {
        var packer = new PagePacker(PageSide);
        var places = new (int Page, SKPointI At)[pictures.Count];
        var alone = new List<int>();
        foreach (var i in InGroups(pictures))
        {
            var pixels = pictures[i].Picture.Pixels;
            if (pictures[i].Quality > 0 || Math.Max(pixels.Width, pixels.Height) > LargestShared)
                alone.Add(i);
            else
                places[i] = packer.Place(pixels.Width, pixels.Height);
        }
        var shared = packer.PageCount;
        for (var i = 0; i < alone.Count; i++)
            places[alone[i]] = (shared + i, pictures[alone[i]].Quality > 0 ? default : new SKPointI(PagePacker.Margin, PagePacker.Margin));

        var pages = Enumerable.Range(0, shared + alone.Count)
            .Select(page => page >= shared && pictures[alone[page - shared]] is { Quality: > 0 } coded ? WriteCoded(pack, coded.Picture.Pixels, coded.Quality) : WritePage(pack, [.. Enumerable.Range(0, pictures.Count).Where(i => places[i].Page == page).Select(i => (pictures[i].Picture.Pixels, places[i].At))]))
            .ToArray();
        pack.Table.Atlases.Add(new PackedAtlas(folder, pages, [.. pictures.Select((p, i) => SpriteOf(p.Name, p.Picture, places[i].Page, places[i].At))]));
    }

    // Neighbours by name are drawn together, so they should share a page; within it the highest come first.
    static IEnumerable<int> InGroups(IReadOnlyList<(string Name, Painted Picture, int Quality)> pictures)
    {
        var area = 0f;
        return Enumerable.Range(0, pictures.Count)
            .OrderBy(i => pictures[i].Name, StringComparer.Ordinal)
            .GroupBy(i =>
            {
                var pixels = pictures[i].Picture.Pixels;
                return (int)((area += pixels.Width * pixels.Height) / PageArea);
            })
            .SelectMany(group => group.OrderByDescending(i => pictures[i].Picture.Pixels.Height));
    }

    public static PackedSprite SpriteOf(string name, Painted picture, int page, SKPointI at) => new(
        name,
        page,
        SKRectI.Create(at.X, at.Y, picture.Pixels.Width, picture.Pixels.Height),
        picture.Frame,
        picture.Size,
        picture.Pivot,
        picture.Border);

    static PackedPage WriteCoded(PackWriter pack, SKBitmap pixels, int quality)
    {
        using var coded = pixels.Encode(SKEncodedImageFormat.Webp, quality);
        return new PackedPage(pixels.Width, pixels.Height, true, pack.Put(coded.AsSpan(), false));
    }

    static PackedPage WritePage(PackWriter pack, (SKBitmap Pixels, SKPointI At)[] pictures)
    {
        var width = pictures.Max(p => p.At.X + p.Pixels.Width) + PagePacker.Margin;
        var height = pictures.Max(p => p.At.Y + p.Pixels.Height) + PagePacker.Margin;
        using var page = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        page.Erase(SKColors.Transparent);
        foreach (var (pixels, at) in pictures)
            Copy(pixels, page, at);
        return new PackedPage(width, height, false, pack.Put(page.GetPixelSpan(), true));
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
