using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>Paints one drawing into a png file.</summary>
static class SinglePicture
{
    public static int Save(string drawing, string picture, float width)
    {
        using var art = new Art(drawing, "", new DrawingNotes());
        var scale = width > 0 ? width / art.Size.X : 1;
        using var surface = SKSurface.Create(new SKImageInfo((int)(art.Size.X * scale), (int)(art.Size.Y * scale)));
        surface.Canvas.Scale(scale);
        art.Draw(surface.Canvas, scale);
        using var coded = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 95);
        File.WriteAllBytes(picture, coded.ToArray());
        Console.WriteLine(picture);
        return 0;
    }
}
