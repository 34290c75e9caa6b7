using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>What the scripts that draw need: one drawing as a picture, or the room that its paint takes.</summary>
static class SinglePicture
{
    public static int Save(string drawing, string picture, float width)
    {
        using var pixels = Paint(drawing, width);
        var format = Path.GetExtension(picture) == ".webp" ? SKEncodedImageFormat.Webp : SKEncodedImageFormat.Png;
        using var coded = pixels.Encode(format, 90);
        File.WriteAllBytes(picture, coded.ToArray());
        Console.WriteLine(picture);
        return 0;
    }

    /// <summary>Prints width, height, x and y of all pixels with at least so much alpha.</summary>
    public static int Measure(string drawing, float width, int leastAlpha)
    {
        using var pixels = Paint(drawing, width);
        var used = Painter.UsedPart(pixels, leastAlpha);
        Console.WriteLine($"{used.Width} {used.Height} {used.Left} {used.Top}");
        return 0;
    }

    static SKBitmap Paint(string drawing, float width)
    {
        using var art = new Art(drawing, "", new DrawingNotes());
        var scale = width > 0 ? width / art.Size.X : 1;
        var pixels = new SKBitmap(new SKImageInfo((int)(art.Size.X * scale), (int)(art.Size.Y * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(scale);
        art.Draw(canvas, scale);
        return pixels;
    }
}
