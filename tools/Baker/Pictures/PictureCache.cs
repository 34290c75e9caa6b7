using System.Numerics;
using K4os.Compression.LZ4;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Painted pictures on the disk, by the key of their recipe. Painting is what takes the time in a bake.</summary>
sealed class PictureCache(string folder, bool mustKeep)
{
    /// <summary>Raise it when the painter paints differently.</summary>
    public const int Version = 3;

    string Place(string key) => Path.Combine(folder, key[..2], key);

    public bool Has(string key) => File.Exists(Place(key));

    public void Put(string key, Painted picture)
    {
        Write(key, to =>
        {
            to.Write(picture.Pixels.Width);
            to.Write(picture.Pixels.Height);
            foreach (var value in (float[])[
                picture.Frame.Left, picture.Frame.Top, picture.Frame.Right, picture.Frame.Bottom,
                picture.Size.X, picture.Size.Y, picture.Pivot.X, picture.Pivot.Y,
                picture.Border.Left, picture.Border.Top, picture.Border.Right, picture.Border.Bottom])
                to.Write(value);
            to.Write(LZ4Pickler.Pickle(picture.Pixels.GetPixelSpan()));
        });
    }

    /// <summary>Null when it is not there, or damaged.</summary>
    public Painted? Get(string key)
    {
        if (Read(key) is not { } bytes)
            return null;
        using var from = new BinaryReader(new MemoryStream(bytes));
        var info = new SKImageInfo(from.ReadInt32(), from.ReadInt32(), SKColorType.Rgba8888, SKAlphaType.Premul);
        var values = new float[12];
        for (var i = 0; i < values.Length; i++)
            values[i] = from.ReadSingle();
        var pixels = new SKBitmap(info);
        LZ4Pickler.Unpickle(from.ReadBytes((int)from.BaseStream.Length), pixels.GetPixelSpan());
        return new Painted(
            pixels,
            new SKRect(values[0], values[1], values[2], values[3]),
            new Vector2(values[4], values[5]),
            new Vector2(values[6], values[7]),
            new Border(values[8], values[9], values[10], values[11]));
    }

    /// <summary>A picture coded with losses; painted and coded only if it is not there.</summary>
    public byte[] Coded(string key, int quality, Func<SKBitmap> paint)
    {
        if (Read(key) is { } kept)
            return kept;
        using var pixels = paint();
        using var coded = pixels.Encode(SKEncodedImageFormat.Webp, quality);
        Write(key, to => to.Write(coded.AsSpan()));
        return coded.ToArray();
    }

    // Each file ends with its sum.
    byte[]? Read(string key)
    {
        var bytes = Has(key) ? Files.ReadShared(Place(key)) : [];
        var length = bytes.Length - sizeof(uint);
        return length > 0 && PackFile.Sum(bytes.AsSpan(0, length)) == BitConverter.ToUInt32(bytes, length) ? bytes[..length] : null;
    }

    void Write(string key, Action<BinaryWriter> write)
    {
        var buffer = new MemoryStream();
        using var to = new BinaryWriter(buffer);
        write(to);
        to.Write(PackFile.Sum(buffer.ToArray()));
        try
        {
            WholeFile.Write(Place(key), buffer.ToArray());
        }
        catch (UnauthorizedAccessException) when (!mustKeep)
        {
            // Another user's cache: tests and tools draw the picture all the same, and the next whole bake tells what to do.
        }
    }
}
