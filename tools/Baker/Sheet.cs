using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>All sprites of a folder on one picture, as the game gets them: name, size, pivot (red) and border (blue).</summary>
static class Sheet
{
    const int Cell = 220;
    const int Columns = 9;
    const int Room = 40;

    public static int Save(string folder, string file)
    {
        Assets.Open(Bakery.EnsureReady());
        if (Assets.Load<Atlas>($"{folder}.spriteatlas") is not { } atlas)
            return 1;

        var rows = (atlas.Sprites.Count + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Cell * Math.Min(Columns, atlas.Sprites.Count), Cell * rows));
        surface.Canvas.Clear(SKColor.Parse("#F3E6CF"));
        using var face = Assets.Load<SKTypeface>("fonts/NunitoExtraBold");
        using var font = new SKFont(face ?? SKTypeface.Default, 13);
        var index = 0;
        foreach (var sprite in atlas.Sprites)
        {
            surface.Canvas.Save();
            surface.Canvas.Translate(index % Columns * Cell, index / Columns * Cell);
            Draw(surface.Canvas, sprite, font);
            surface.Canvas.Restore();
            index++;
        }
        using var coded = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, coded.ToArray());
        Console.WriteLine($"{file}: {atlas.Sprites.Count} sprites");
        return 0;
    }

    static void Draw(SKCanvas canvas, Sprite sprite, SKFont font)
    {
        using var ink = new SKPaint { Color = SKColor.Parse("#5A3A2E"), IsAntialias = true };
        using var red = new SKPaint { Color = SKColors.Red, StrokeWidth = 1.5f };
        using var blue = new SKPaint { Color = SKColors.Blue.WithAlpha(120), Style = SKPaintStyle.Stroke };
        canvas.DrawText(sprite.Name, 4, Cell - 20, SKTextAlign.Left, font, ink);
        canvas.DrawText($"{sprite.Size.X:0.#} x {sprite.Size.Y:0.#}", 4, Cell - 6, SKTextAlign.Left, font, ink);

        var all = SKRect.Union(sprite.Frame, new SKRect(0, 0, sprite.Size.X, sprite.Size.Y));
        var scale = Math.Min(1, Math.Min((Cell - 8) / all.Width, (Cell - Room) / all.Height));
        canvas.Translate(4, 2);
        canvas.Scale(scale);
        canvas.Translate(-all.Left, -all.Top);
        canvas.DrawImage(sprite.Page.Image, sprite.Source, sprite.Frame, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var border = sprite.Border;
        if (!border.IsEmpty)
            canvas.DrawRect(new SKRect(border.Left, border.Top, sprite.Size.X - border.Right, sprite.Size.Y - border.Bottom), blue);
        var pivot = new SKPoint(sprite.Pivot.X * sprite.Size.X, (1 - sprite.Pivot.Y) * sprite.Size.Y);
        canvas.DrawLine(pivot.X - 8 / scale, pivot.Y, pivot.X + 8 / scale, pivot.Y, red);
        canvas.DrawLine(pivot.X, pivot.Y - 8 / scale, pivot.X, pivot.Y + 8 / scale, red);
    }
}
