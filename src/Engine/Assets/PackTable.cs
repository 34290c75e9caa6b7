using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Some bytes in a pack. <see cref="Size"/> is what they become when unpacked.</summary>
public readonly record struct PackedBytes(long At, int Length, int Size, uint Sum);

/// <summary>A file by its path in content. The note is whatever the reader of that kind wants to know early, a sound's length for example.</summary>
public sealed record PackedFile(string Path, string Note, PackedBytes Bytes);

/// <summary>Pixels of an atlas, either plain ones or a coded picture (webp, png).</summary>
public sealed record PackedPage(int Width, int Height, bool IsCoded, PackedBytes Bytes);

public sealed record PackedSprite(string Name, int Page, SKRectI Source, SKRect Frame, Vector2 Size, Vector2 Pivot, Border Border)
{
    /// <summary>Of a sprite that is not painted yet, or has the pixels of another.</summary>
    public const int NoPage = -1;

    /// <summary>The path of an equal picture that holds the pixels for both; else empty.</summary>
    public string SameAs { get; init; } = "";
}

/// <summary>The pictures of one folder.</summary>
public sealed record PackedAtlas(string Folder, PackedPage[] Pages, PackedSprite[] Sprites);

/// <summary>What one pack holds. It stands at the pack's end and once more in the index, so that the game opens a pack only for its bytes.</summary>
public sealed class PackTable
{
    /// <summary>The file's name. It changes with the content, so a running game never finds other bytes than it expects.</summary>
    public string File { get; set; } = "";

    /// <summary>What the pack is about; at any time there is one pack of a name.</summary>
    public required string Name { get; init; }

    /// <summary>What it was made from: equal keys, equal packs. Empty when something is missing in it.</summary>
    public string Key { get; set; } = "";

    public string[] Labels { get; init; } = [];

    /// <summary>Other packs that hold pixels of its sprites.</summary>
    public string[] Needs { get; init; } = [];

    /// <summary>The game starts without it.</summary>
    public bool Later { get; init; }

    /// <summary>False while there is only its outline: the sprites without their pixels.</summary>
    public bool IsThere => File != "";

    public List<PackedFile> Files { get; } = [];

    public List<PackedAtlas> Atlases { get; } = [];

    public void Write(BinaryWriter to)
    {
        to.Write(File);
        to.Write(Name);
        to.Write(Key);
        WriteAll(to, Labels, to.Write);
        WriteAll(to, Needs, to.Write);
        to.Write(Later);
        WriteAll(to, Files, file =>
        {
            to.Write(file.Path);
            to.Write(file.Note);
            Write(to, file.Bytes);
        });
        WriteAll(to, Atlases, atlas =>
        {
            to.Write(atlas.Folder);
            WriteAll(to, atlas.Pages, page =>
            {
                to.Write(page.Width);
                to.Write(page.Height);
                to.Write(page.IsCoded);
                Write(to, page.Bytes);
            });
            WriteAll(to, atlas.Sprites, sprite => Write(to, sprite));
        });
    }

    public static PackTable Read(BinaryReader from)
    {
        var table = new PackTable
        {
            File = from.ReadString(),
            Name = from.ReadString(),
            Key = from.ReadString(),
            Labels = ReadAll(from, r => r.ReadString()),
            Needs = ReadAll(from, r => r.ReadString()),
            Later = from.ReadBoolean(),
        };
        table.Files.AddRange(ReadAll(from, r => new PackedFile(r.ReadString(), r.ReadString(), ReadBlob(r))));
        table.Atlases.AddRange(ReadAll(from, r => new PackedAtlas(
            r.ReadString(),
            ReadAll(r, p => new PackedPage(p.ReadInt32(), p.ReadInt32(), p.ReadBoolean(), ReadBlob(p))),
            ReadAll(r, ReadSprite))));
        return table;
    }

    static void Write(BinaryWriter to, PackedBytes blob)
    {
        to.Write(blob.At);
        to.Write(blob.Length);
        to.Write(blob.Size);
        to.Write(blob.Sum);
    }

    static PackedBytes ReadBlob(BinaryReader from) => new(from.ReadInt64(), from.ReadInt32(), from.ReadInt32(), from.ReadUInt32());

    static void Write(BinaryWriter to, PackedSprite sprite)
    {
        to.Write(sprite.Name);
        to.Write((short)sprite.Page);
        foreach (var side in (int[])[sprite.Source.Left, sprite.Source.Top, sprite.Source.Right, sprite.Source.Bottom])
            to.Write((short)side);
        foreach (var value in (float[])[
            sprite.Frame.Left, sprite.Frame.Top, sprite.Frame.Right, sprite.Frame.Bottom,
            sprite.Size.X, sprite.Size.Y, sprite.Pivot.X, sprite.Pivot.Y,
            sprite.Border.Left, sprite.Border.Top, sprite.Border.Right, sprite.Border.Bottom])
            to.Write(value);
        to.Write(sprite.SameAs);
    }

    static PackedSprite ReadSprite(BinaryReader from) => new(
        from.ReadString(),
        from.ReadInt16(),
        new SKRectI(from.ReadInt16(), from.ReadInt16(), from.ReadInt16(), from.ReadInt16()),
        new SKRect(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()),
        new Vector2(from.ReadSingle(), from.ReadSingle()),
        new Vector2(from.ReadSingle(), from.ReadSingle()),
        new Border(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()))
    { SameAs = from.ReadString() };

    static void WriteAll<T>(BinaryWriter to, IReadOnlyCollection<T> items, Action<T> write)
    {
        to.Write(items.Count);
        foreach (var item in items)
            write(item);
    }

    static T[] ReadAll<T>(BinaryReader from, Func<BinaryReader, T> read)
    {
        var count = from.ReadInt32();
        if (count < 0 || count > from.BaseStream.Length - from.BaseStream.Position)
            throw new InvalidDataException("impossible count");
        var items = new T[count];
        for (var i = 0; i < count; i++)
            items[i] = read(from);
        return items;
    }
}
