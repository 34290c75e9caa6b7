using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>
/// A picture as big as a city: squares coded with losses, each with a page of its own, so that only those in view take memory.
/// "los-angeles" becomes the atlas "los-angeles" with the sprites "0-0", "1-0" ... from the upper left.
/// </summary>
static class TileJob
{
    public static Job Make(Kitchen kitchen, PictureCache cache, Painter painter, Recipe recipe)
    {
        var key = Kitchen.KeyOf(recipe.Key(kitchen), $"{recipe.Quality}");
        var tiles = new Lazy<(SKPointI At, SKRect Part, SKRect Whole)[]>(() => Cut(painter.Measure(recipe), recipe.Tiles!.Side));
        return new Job
        {
            Name = $"{recipe.Folder}/{recipe.Name}",
            Key = key,
            Labels = kitchen.Labels.Of($"{recipe.Folder}/"),
            Later = recipe.Later,
            Parts = () => [.. tiles.Value.Where(tile => !cache.Has(KeyOf(key, tile.At))).Select(tile => (Action)(() =>
            {
                using var picture = painter.Paint(recipe, Overlapping(tile.Part, tile.Whole));
                using var coded = picture.Pixels.Encode(SKEncodedImageFormat.Webp, recipe.Quality);
                cache.PutBytes(KeyOf(key, tile.At), coded.ToArray());
            }))],
            Make = pack =>
            {
                var pages = new List<PackedPage>();
                var sprites = new List<PackedSprite>();
                foreach (var (at, part, whole) in tiles.Value)
                {
                    var frame = Overlapping(part, whole);
                    frame.Offset(-part.Left, -part.Top);
                    var bytes = cache.GetBytes(KeyOf(key, at));
                    var info = SKBitmap.DecodeBounds(bytes);
                    sprites.Add(new PackedSprite(
                        $"{at.X}-{at.Y}", pages.Count, new SKRectI(0, 0, info.Width, info.Height),
                        frame, new(part.Width, part.Height), new(0, 1), default));
                    pages.Add(new PackedPage(info.Width, info.Height, true, pack.Put(bytes, false)));
                }
                pack.Table.Atlases.Add(new PackedAtlas($"{recipe.Folder}/{recipe.Name}", [.. pages], [.. sprites]));
            },
        };
    }

    // One unit more towards the neighbours, or the ground would show lines where scaled tiles meet.
    static SKRect Overlapping(SKRect part, SKRect whole) =>
        SKRect.Intersect(whole, new SKRect(part.Left - 1, part.Top - 1, part.Right + 1, part.Bottom + 1));

    static string KeyOf(string key, SKPointI at) => $"{key}-{at.X}-{at.Y}";

    static (SKPointI, SKRect, SKRect)[] Cut(SKRect whole, int side)
    {
        var tiles = new List<(SKPointI, SKRect, SKRect)>();
        for (var y = 0; y * side < whole.Height; y++)
            for (var x = 0; x * side < whole.Width; x++)
            {
                var corner = new SKPoint(whole.Left + x * side, whole.Top + y * side);
                tiles.Add((new SKPointI(x, y), new SKRect(corner.X, corner.Y, Math.Min(corner.X + side, whole.Right), Math.Min(corner.Y + side, whole.Bottom)), whole));
            }
        return [.. tiles];
    }
}
