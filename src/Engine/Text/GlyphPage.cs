using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A page of letters. Plain ones are masks that take any colour when drawn, emoji keep theirs.</summary>
sealed class GlyphPage(bool colored) : IDisposable
{
    const int Side = 1024;

    // Rows of equal height, filled from left to right.
    readonly record struct Shelf(int Top, int Height, int Used);

    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Side, Side, colored ? SKColorType.Rgba8888 : SKColorType.Alpha8, SKAlphaType.Premul));
    readonly List<Shelf> shelves = [];
    SKImage? image;
    SKShader? shader;
    int used;

    public bool Colored => colored;

    /// <summary>To draw on; the next <see cref="Image"/> shows it.</summary>
    public SKCanvas Canvas
    {
        get
        {
            Forget();
            return surface.Canvas;
        }
    }

    public SKImage Image => image ??= surface.Snapshot();

    public SKShader Shader => shader ??= Image.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, Paints.Smooth);

    public bool TryTake(int width, int height, out SKPointI corner)
    {
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (shelf.Height < height || shelf.Height > height * 1.3f + 4 || shelf.Used + width > Side)
                continue;
            corner = new SKPointI(shelf.Used, shelf.Top);
            shelves[i] = shelf with { Used = shelf.Used + width };
            return true;
        }
        corner = new SKPointI(0, used);
        if (used + height > Side)
            return false;
        shelves.Add(new Shelf(used, height, width));
        used += height;
        return true;
    }

    public void Dispose()
    {
        Forget();
        surface.Dispose();
    }

    void Forget()
    {
        shader?.Dispose();
        image?.Dispose();
        (shader, image) = (null, null);
    }
}
