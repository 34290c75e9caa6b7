using System.Collections.Concurrent;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// Everything authors made, by its path in content. Endings do not matter: "a/b/x.png" finds a baked drawing.
/// What is missing is null and one line in the log for each path.
/// </summary>
public static partial class Assets
{
    static readonly Dictionary<Type, Func<string, object?>> loaders = [];
    static readonly ConcurrentDictionary<(Type Kind, string Path), object> loaded = [];
    static readonly ConcurrentDictionary<(Type Kind, string Path), bool> missed = [];

    static Assets()
    {
        Loader(FindSprite);
        Loader(FindAtlas);
        Loader(ReadText);
        Loader(ReadBytes);
        Loader(ReadPicture);
        Loader(ReadTypeface);
        Loader(SoundClips.Find);
        Loader(Templates.Load);
    }

    /// <summary>Teaches <see cref="Load{T}"/> a kind of asset. The function gets the path as it was asked for and answers null when there is none.</summary>
    public static void Loader<T>(Func<string, T?> load) where T : class => loaders[typeof(T)] = load;

    internal static bool Loads(Type kind) => loaders.ContainsKey(kind);

    public static T? Load<T>(string path) where T : class
    {
        if (loaded.TryGetValue((typeof(T), path), out var known))
            return (T)known;

        OpenIfNeeded();
        // Some code asks for the same missing picture in every frame.
        if (missed.ContainsKey((typeof(T), path)) && !Refresh())
            return null;
        if (!loaders.TryGetValue(typeof(T), out var load))
        {
            Log.Error($"{path}: nobody taught Assets to load a {typeof(T).Name}");
            return null;
        }
        var asset = load(path);
        if (asset is null && Refresh())
            asset = load(path);
        if (asset is null)
        {
            if (missed.TryAdd((typeof(T), path), true))
                Log.Warn($"{path}: no such {typeof(T).Name}");
            return null;
        }
        return (T)loaded.GetOrAdd((typeof(T), path), asset);
    }

    /// <summary>Whether something answers to the path: a picture, a file, or a template that content/paths.xml makes.</summary>
    public static bool Has(string path)
    {
        OpenIfNeeded();
        return IsThere(path) || Templates.Resolve(path) is not null || (Refresh() && IsThere(path));
    }

    /// <summary>Reads the pixels of a folder's atlas on another thread, ahead of their first drawing.</summary>
    public static Task Prefetch(string folder)
    {
        OpenIfNeeded();
        WantPacks([folder]);
        return AtlasOf(folder) is { } atlas ? Task.Run(atlas.Load) : Task.CompletedTask;
    }

    /// <summary>The same for only the pages that these sprites lie on.</summary>
    public static Task Prefetch(IEnumerable<Sprite?> sprites)
    {
        if (!Loop.IsDrawn)
            return Task.CompletedTask;
        var pages = sprites.Select(static sprite => sprite?.Page).OfType<PackPage>().Distinct().ToList();
        return Task.WhenAll(pages.Select(static page => page.Prefetch()));
    }

    /// <summary>For a large picture that will move into view: it is read ahead, and handed to the graphics driver in one of the next frames.</summary>
    public static void Prepare(Sprite? sprite)
    {
        if (Loop.IsDrawn && sprite?.Page is PackPage page)
            ComingPages.Add(page, page.Prefetch());
    }

    /// <summary>For a scene that shows more than the usual room holds. Lasts until <see cref="Release()"/> or the next call.</summary>
    public static void AllowMore(int megabytes) => PackPage.Spare = (long)megabytes << 20;

    /// <summary>Frees all pixels and forgets what was loaded. Whoever still draws a sprite gets its pixels again.</summary>
    public static void Release()
    {
        loaded.Clear();
        missed.Clear();
        PackPage.ReleaseAll();
    }

    /// <summary>Frees the pixels of one folder's atlas.</summary>
    public static void Release(string folder)
    {
        if (!Loop.IsDrawn)
            return;
        foreach (var page in (AtlasOf(folder)?.Sprites ?? []).Select(static sprite => sprite.Page).OfType<PackPage>().Distinct())
            page.Release();
    }

    static bool IsThere(string path) => FindSprite(path) is not null || FindAtlas(path) is not null || FindFile(path) is not null;

    static string? ReadText(string path) => FileAt(path) is { } file ? new StreamReader(new MemoryStream(file.Bytes())).ReadToEnd() : null;

    static byte[]? ReadBytes(string path) => FileAt(path)?.Bytes();

    static SKImage? ReadPicture(string path)
    {
        if (FindSprite(path) is not { } sprite)
            return FileAt(path) is { } file ? SKImage.FromEncodedData(file.Bytes()) : null;
        return sprite.Page.Image.Subset(SKRectI.Round(sprite.Source));
    }

    // The font stays on the disk; only the glyphs in use are read.
    static SKTypeface? ReadTypeface(string path)
    {
        if (FileAt(path) is not { Stored.At: 0 } file)
            return null;
        try
        {
            if (file.Stored != default)
                PackFile.ReadTable(file.Place);
            return SKTypeface.FromFile(file.Place) ?? throw new InvalidDataException("no font");
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"{file.Place}: damaged, texts do without this font ({problem.Message})");
            return null;
        }
    }
}
