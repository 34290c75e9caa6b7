using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>
/// A picture as big as a city: squares coded with losses, each with a page of its own, so that only those in view take memory.
/// "los-angeles" becomes the atlas "los-angeles" with the sprites "0-0", "1-0" ... from the upper left.
/// </summary>
static class TileJob
{
    // Reading a city's ground takes as long as painting two squares of it; yet a game that waits for it wants several painters at it.
    const int SquaresInARow = 12;

    sealed record Tile(SKPointI At, SKRect Part, SKRect Whole)
    {
        public string Name => $"{At.X}-{At.Y}";

        public PackedSprite Outline => new(Name, PackedSprite.NoPage, default, Frame(), new(Part.Width, Part.Height), new(0, 1), default);

        SKRect Frame()
        {
            var frame = Overlapping(Part, Whole);
            frame.Offset(-Part.Left, -Part.Top);
            return frame;
        }
    }

    public static Job Make(Kitchen kitchen, Recipe recipe)
    {
        var painter = kitchen.Painter;
        var quality = recipe.Quality > 0 ? recipe.Quality : AtlasWriter.UsualQuality;
        var key = Kitchen.KeyOf(recipe.Key(kitchen), $"{quality}");
        var folder = $"{recipe.Folder}/{recipe.Name}";
        var tiles = new Lazy<Tile[]>(() => Cut(painter.Measure(recipe), recipe.Tiles!.Side));
        var sketch = new Lazy<Painter.Sketch>(() => new Painter.Sketch(painter, recipe));   // reading a city's ground takes longer than painting a tile
        return new Job
        {
            Name = folder,
            Key = key,
            Labels = kitchen.Labels.Of($"{folder}/"),
            Later = recipe.Later || !kitchen.Labels.IsFirst(folder),
            Outline = table => table.Atlases.Add(new PackedAtlas(folder, [], [.. tiles.Value.Select(tile => tile.Outline)])),
            PaintOne = name => PaintOne(tiles.Value.First(tile => tile.Name == name)),
            Errands = () => [.. tiles.Value.Where(tile => !painter.Cache.Has(KeyOf(key, tile.At))).Select(SquareOf).Chunk(SquaresInARow).Select(squares => new Errand(recipe, key, squares, quality))],
            Make = Pack,
        };

        byte[] Coded(Tile tile) => painter.Cache.Coded(KeyOf(key, tile.At), quality, () => sketch.Value.Paint(Overlapping(tile.Part, tile.Whole)).Pixels);

        Square SquareOf(Tile tile)
        {
            var part = Overlapping(tile.Part, tile.Whole);
            return new Square(KeyOf(key, tile.At), part.Left, part.Top, part.Right, part.Bottom);
        }

        Sprite PaintOne(Tile tile) => AtlasJob.SpriteOf(tile.Name, SKImage.FromEncodedData(Coded(tile)).ToRasterImage(true), tile.Outline.Frame);

        void Pack(PackWriter pack)
        {
            var pages = new List<PackedPage>();
            var sprites = new List<PackedSprite>();
            foreach (var tile in tiles.Value)
            {
                var bytes = Coded(tile);
                var info = SKBitmap.DecodeBounds(bytes);
                sprites.Add(tile.Outline with { Page = pages.Count, Source = new SKRectI(0, 0, info.Width, info.Height) });
                pages.Add(new PackedPage(info.Width, info.Height, true, pack.Put(bytes, false)));
            }
            pack.Table.Atlases.Add(new PackedAtlas(folder, [.. pages], [.. sprites]));
            if (sketch.IsValueCreated)
                sketch.Value.Dispose();
        }
    }

    // One unit more towards the neighbours, or the ground would show lines where scaled tiles meet.
    static SKRect Overlapping(SKRect part, SKRect whole) =>
        SKRect.Intersect(whole, new SKRect(part.Left - 1, part.Top - 1, part.Right + 1, part.Bottom + 1));

    static string KeyOf(string key, SKPointI at) => $"{key}-{at.X}-{at.Y}";

    static Tile[] Cut(SKRect whole, int side)
    {
        var tiles = new List<Tile>();
        for (var y = 0; y * side < whole.Height; y++)
            for (var x = 0; x * side < whole.Width; x++)
            {
                var corner = new SKPoint(whole.Left + x * side, whole.Top + y * side);
                tiles.Add(new Tile(new SKPointI(x, y), new SKRect(corner.X, corner.Y, Math.Min(corner.X + side, whole.Right), Math.Min(corner.Y + side, whole.Bottom)), whole));
            }
        return [.. tiles];
    }
}
