/*
 * Turns a folder's entry in a pack table into sprites, each tied to a page of pixels or to a
 * function that finds them later. The constructor and Fill both go through SpritesOf, which sets
 * the pages that SpriteOf indexes and Load reads. Fill keeps the sprite objects already handed
 * out.
 */
namespace Tobrellan.Engine;

/// <summary>The sprites of one folder.</summary>
public sealed class Atlas
{
    readonly Dictionary<string, Sprite> sprites;
    PackPage[] pages = [];

    public string Folder { get; }

    public IReadOnlyCollection<Sprite> Sprites => sprites.Values;

    /// <summary>The sprite of that name, or null.</summary>
    public Sprite? this[string name] => sprites.GetValueOrDefault(name);

    internal Atlas(string pack, PackedAtlas atlas)
    {
        Folder = atlas.Folder;
        sprites = SpritesOf(pack, atlas);
    }

    /// <summary>The pack has been baked: the sprites that the game holds get their pixels.</summary>
    internal void Fill(string pack, PackedAtlas atlas)
    {
        // This also replaces the pages, so Load reads the new pack from then on. Names the atlas
        // does not hold are passed over.
        foreach (var (name, baked) in SpritesOf(pack, atlas))
            if (this[name] is { Coming: not null } waiting)
                waiting.Coming = () => baked;
    }

    /// <summary>Reads all pixels. Any thread may call it.</summary>
    internal void Load() => Parallel.ForEach(pages, static page => page.Load());

    Dictionary<string, Sprite> SpritesOf(string pack, PackedAtlas atlas)
    {
        // Must be set before SpriteOf runs, which picks pages by index.
        pages = Array.ConvertAll(atlas.Pages, page => new PackPage(pack, page));
        return atlas.Sprites.ToDictionary(sprite => sprite.Name, SpriteOf);
    }

    Sprite SpriteOf(PackedSprite sprite)
    {
        // Looked up only when asked, by full path, so the other sprite may lie in another folder's
        // atlas.
        if (sprite.SameAs != "")
            return Sprite.WithoutPixels(sprite, () => Assets.FindSprite(sprite.SameAs));
        if (sprite.Page == PackedSprite.NoPage || Assets.PaintsAll)
            return Sprite.WithoutPixels(sprite, () => Assets.AskForPixels(Folder, sprite.Name));
        return new Sprite
        {
            Name = sprite.Name,
            Size = sprite.Size,
            Pivot = sprite.Pivot,
            Border = sprite.Border,
            Source = sprite.Source,
            Frame = sprite.Frame,
            Page = pages[sprite.Page],
        };
    }
}
