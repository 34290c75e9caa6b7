/*
 * Turns the recipes of one folder into a job for the baker. Each picture gets its key when the
 * object is made; FindEquals then marks those that an earlier picture can stand for, so that equal
 * ones are painted and packed once. Call Job after that, since its key and its needs are worked
 * out at once from the originals. Painting and packing run later, through the delegates handed
 * over there.
 */
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>The pictures of one folder: as outlines, one by one, or as a pack.</summary>
sealed class AtlasJob(Kitchen kitchen, string folder, Recipe[] recipes)
{
    sealed class Picture(Recipe recipe, string key)
    {
        public readonly Recipe Recipe = recipe;
        public readonly string Key = key;

        /// <summary>An equal picture that holds the pixels.</summary>
        public Recipe? Original;

        /// <summary>
        /// Part of the job's key, so the key changes when the picture referred to gets another
        /// folder or name.
        /// </summary>
        public string SameAs => Original is null ? "" : $"{Original.Folder}/{Original.Name}.png";
    }

    readonly Painter painter = kitchen.Painter;
    readonly Picture[] pictures = [.. recipes.Select(recipe => new Picture(recipe, recipe.Key(kitchen)))];

    public float Turn { get; } = kitchen.Labels.Turn(folder);

    public bool Later { get; } = !kitchen.Labels.IsFirst(folder) || recipes.All(recipe => recipe.Later);

    /// <summary>Pictures that are among the originals will refer to them; the others join them.</summary>
    public void FindEquals(Dictionary<string, Recipe> originals)
    {
        foreach (var picture in pictures)
        {
            // Quality belongs to the likeness: the same drawing at 90 and at 100 ends up on pages
            // coded differently, so neither can stand for the other.
            var likeness = $"{picture.Key} {picture.Recipe.Quality}";
            // The first comer stays the original, also for a double in its own folder, so the
            // order of calls decides who refers to whom.
            if (!originals.TryAdd(likeness, picture.Recipe))
                picture.Original = originals[likeness];
        }
    }

    /// <summary>
    /// A folder never needs itself, even if two of its own pictures are equal. Errands are the
    /// originals that the cache lacks, heaviest first.
    /// </summary>
    public Job Job() => new()
    {
        Name = folder,
        Key = Kitchen.KeyOf(pictures.Select(p => $"{p.Recipe.Name} {p.Key} {p.Recipe.Quality} {p.SameAs}{(p.Recipe.Alone ? " alone" : "")}").Append($"{AtlasWriter.Version}")),
        Labels = kitchen.Labels.Of($"{folder}/"),
        Later = Later,
        Needs = [.. pictures.Select(p => p.Original?.Folder).OfType<string>().Distinct().Where(other => other != folder)],
        Outline = table => Add(table, [], [.. pictures.Select(Outline).OfType<PackedSprite>()]),
        PaintOne = PaintOne,
        Errands = () => [.. pictures.Where(p => p.Original is null && !painter.Cache.Has(p.Key)).OrderByDescending(Weight).Select(p => Errand.For(p.Recipe, p.Key))],
        Make = Make,
    };

    void Make(PackWriter pack)
    {
        var painted = new List<(Recipe Recipe, string Key, Painted Picture)>();
        foreach (var picture in pictures.Where(p => p.Original is null))
            if (Paint(picture) is { } pixels)
                painted.Add((picture.Recipe, picture.Key, pixels));
        var (pages, sprites) = new AtlasWriter(pack, painter.Cache).Write(painted);
        // Names must differ within a folder, or ToDictionary throws.
        var all = sprites.Concat(pictures.Where(p => p.Original is not null).Select(Outline).OfType<PackedSprite>()).ToDictionary(sprite => sprite.Name);
        // The writer returns sprites page by page; this restores the order of the recipes. One
        // that failed is left out, and Add notices by the count.
        Add(pack.Table, pages, [.. pictures.Select(p => all.GetValueOrDefault(p.Recipe.Name)).OfType<PackedSprite>()]);
        // Not before this point: Write still copies the pixels onto its pages.
        painted.ForEach(one => one.Picture.Dispose());
    }

    void Add(PackTable table, PackedPage[] pages, PackedSprite[] sprites)
    {
        // With a fault in it the folder is baked, and the fault told, once more next time.
        if (sprites.Length < pictures.Length)
            table.Key = "";
        table.Atlases.Add(new PackedAtlas(folder, pages, sprites));
    }

    PackedSprite? Outline(Picture picture) => painter.Try(picture.Recipe, () => painter.Outline(picture.Recipe) with { SameAs = picture.SameAs });

    Painted? Paint(Picture picture) => painter.Get(picture.Recipe, picture.Key);

    Sprite? PaintOne(string name)
    {
        using var painted = Array.Find(pictures, p => p.Recipe.Name == name) is { } picture ? Paint(picture) : null;
        if (painted is null)
            throw new BakeException([.. kitchen.Faults.DefaultIfEmpty(new Fault($"{folder}/{name}", 0, "is no longer in the content"))]);
        return SpriteOf(name, SKImage.FromBitmap(painted.Pixels), painted.Frame);
    }

    /// <summary>Pixels for a sprite that lies in no pack.</summary>
    public static Sprite SpriteOf(string name, SKImage pixels, SKRect frame)
    {
        var whole = Sprite.From(pixels);
        return new Sprite { Name = name, Size = whole.Size, Source = whole.Source, Frame = frame, Page = whole.Page };
    }

    /// <summary>
    /// File sizes stand for the work of painting; a layer without a drawing counts as zero.
    /// </summary>
    static long Weight(Picture picture) => picture.Recipe.Layers.Sum(layer => layer.Drawing == "" ? 0 : new FileInfo(layer.Drawing).Length);
}
