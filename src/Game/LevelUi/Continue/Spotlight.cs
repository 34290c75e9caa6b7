/*
 * Fills a huge rectangle around its origin and leaves out a rounded hole at its own bounds.
 */
using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>Darkens the whole screen but its own box.</summary>
public sealed class Spotlight : Graphic
{
    const float Reach = 6000;

    public float Corner = 70;

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKRoundRect all = new(new SKRect(-Reach, -Reach, Reach, Reach));
    readonly SKRoundRect hole = new();

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        hole.SetRect(Bounds, Corner, Corner);
        // The cast drops the fraction: 0.5 * 0.5 * 255 = 63.75 gives 63.
        paint.Color = new SKColor(0x14, 0x0C, 0x3A, (byte)(alpha * Alpha * 255));
        canvas.DrawRoundRectDifference(all, hole, paint);
    }
}
