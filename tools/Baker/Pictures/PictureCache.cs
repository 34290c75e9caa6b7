using System.Numerics;
using K4os.Compression.LZ4;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Painted pictures on the disk, by the key of their recipe. Painting is what takes the time in a bake.</summary>
sealed class PictureCache(string folder)
{
    /// <summary>Raise it when the painter paints differently.</summary>
    public const int Version = 2;

    string Place(string key) => Path.Combine(folder, key[..2], key);

    public bool Has(string key) => File.Exists(Place(key));

    public void Put(string key, Painted picture)
    {
        var pixels = picture.Pixels.GetPixelSpan();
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

    public Painted Get(string key)
    {
        using var from = new BinaryReader(new MemoryStream(File.ReadAllBytes(Place(key))));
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

    public byte[] GetBytes(string key) => File.ReadAllBytes(Place(key));

    public void PutBytes(string key, byte[] bytes) => Write(key, to => to.Write(bytes));

    void Write(string key, Action<BinaryWriter> write)
    {
        var place = Place(key);
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        var draft = $"{place}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}.new";
        using (var to = new BinaryWriter(File.Create(draft)))
            write(to);
        File.Move(draft, place, overwrite: true);
    }
}
