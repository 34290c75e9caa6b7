using ShimSkiaSharp;

namespace Tobrellan.Baker;

/// <summary>
/// Svg.Skia paints each shape that is not quite opaque on a sheet of its own, often as large as the canvas, and lays that over
/// the rest. A thinner colour comes out the same in a tenth of the time.
/// </summary>
static class Veils
{
    /// <summary>Whether anything was changed.</summary>
    public static bool Spare(SKPicture picture)
    {
        if (picture.Commands is not { } commands)
            return false;
        var kept = new List<CanvasCommand>(commands.Count);
        foreach (var command in commands)
        {
            if (command is DrawPathCanvasCommand { Path.Bounds: { } room, Paint.Style: SKPaintStyle.Fill } && (room.Width == 0 || room.Height == 0))
                continue;   // the inside of a line
            kept.Add(command);
            if (kept is [.., SaveLayerCanvasCommand { Paint: { } veil }, DrawPathCanvasCommand { Path: { } path, Paint: { } paint }, RestoreCanvasCommand]
                && IsPlain(veil) && IsPlain(paint) && veil.Color is { } thin && paint.Color is { } colour)
            {
                var thinner = paint.Clone();
                thinner.Color = new SKColor(colour.Red, colour.Green, colour.Blue, (byte)MathF.Round(colour.Alpha * thin.Alpha / 255f));
                kept.RemoveRange(kept.Count - 3, 3);
                kept.Add(new DrawPathCanvasCommand(path, thinner));
            }
        }
        if (kept.Count == commands.Count)
            return false;
        commands.Clear();
        foreach (var command in kept)
            commands.Add(command);
        return true;
    }

    static bool IsPlain(SKPaint paint) => paint is { ImageFilter: null, ColorFilter: null, BlendMode: SKBlendMode.SrcOver };
}
