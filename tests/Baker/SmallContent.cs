using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Baker;

/// <summary>A content folder of a few files, baked without npm.</summary>
sealed class SmallContent : IDisposable
{
    public string Folder { get; } = Directory.CreateTempSubdirectory("tobrellan-bake-").FullName;

    public BakeOptions Options => new()
    {
        Content = Path.Combine(Folder, "content"),
        Packs = Path.Combine(Folder, "packs"),
        Cache = Path.Combine(Folder, "cache"),
        Packages = Path.Combine(Folder, "npm"),
    };

    /// <summary>Fills the folder; a text that is only a colour becomes a drawing of 40 x 20 in it.</summary>
    public SmallContent(params (string Path, string Text)[] files)
    {
        Directory.CreateDirectory(Options.Content);
        foreach (var (path, text) in files)
            Write(path, text);
    }

    public void Write(string path, string text)
    {
        var place = Path.Combine(Options.Content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        File.WriteAllText(place, text.StartsWith('#')
            ? $"""<svg xmlns="http://www.w3.org/2000/svg" width="40" height="20" viewBox="-10 -15 40 20"><path fill="{text}" d="M-10 -15h40v20h-40z"/></svg>"""
            : text);
    }

    public BakeStage Bake() => Bakery.Bake(Options);

    public void Open()
    {
        Bake();
        Assets.Open(Options.Packs);
    }

    /// <summary>The colour in the middle of a baked sprite.</summary>
    public static SKColor ColourOf(string path)
    {
        var sprite = Assets.Load<Sprite>(path)!;
        using var page = SKBitmap.FromImage(sprite.Page.Image);
        return page.GetPixel((int)sprite.Source.MidX, (int)sprite.Source.MidY);
    }

    public void Dispose()
    {
        EngineState.Reset();   // Windows deletes no pack that is still open
        Directory.Delete(Folder, recursive: true);
    }
}
