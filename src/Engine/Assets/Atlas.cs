namespace Tobrellan.Engine;

/// <summary>The sprites of one folder.</summary>
public sealed class Atlas
{
    readonly Dictionary<string, Sprite> sprites;
    readonly PackPage[] pages;

    public string Folder { get; }

    public IReadOnlyCollection<Sprite> Sprites => sprites.Values;

    /// <summary>The sprite of that name, or null.</summary>
    public Sprite? this[string name] => sprites.GetValueOrDefault(name);

    internal Atlas(string pack, PackedAtlas atlas)
    {
        Folder = atlas.Folder;
        pages = Array.ConvertAll(atlas.Pages, page => new PackPage(pack, page));
        sprites = new Dictionary<string, Sprite>(atlas.Sprites.Length);
        foreach (var sprite in atlas.Sprites)
            sprites[sprite.Name] = new Sprite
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

    /// <summary>Reads all pixels. Any thread may call it.</summary>
    internal void Load()
    {
        foreach (var page in pages)
            page.Load();
    }
}
