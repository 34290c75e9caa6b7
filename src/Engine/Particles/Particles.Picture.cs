/*
 * Paints all live particles with a single DrawAtlas call. Paint chooses the image and the matrix,
 * then Lay fills three arrays with the image part, placement and colour of each particle, index
 * for index. The arrays are kept between frames and replaced only when too small or far too large.
 */
using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Particles
{
    const int DotSide = 64;
    static SKImage? dot;

    SKRect[] parts = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colours = [];
    SKPaint? paint;

    internal override void Paint(Pen pen, float alpha)
    {
        if (live == 0)
            return;
        SKImage image;
        SKRect part;
        if (Sprite is null)
            (image, part) = (dot ??= SoftDot(), new SKRect(0, 0, DotSide, DotSide));
        else
            image = pen.Pixels(Sprite, Size.High / Math.Max(Sprite.Source.Width, Sprite.Source.Height), out part);
        // Those that stay behind hold world positions and need only the view; the others are
        // placed from the object and move with it.
        if (StaysBehind)
            pen.UseView();
        else
            pen.Use(Matrix.PreConcat(SKMatrix.CreateScale(Unit, Unit)));
        Lay(part, alpha);
        paint ??= new SKPaint();
        paint.BlendMode = Glow ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        pen.Canvas.DrawAtlas(image, parts, places, colours, SKBlendMode.Modulate, Paints.Smooth, paint);
    }

    void Lay(SKRect part, float alpha)
    {
        // The arrays are drawn whole: the places of the dead have no size.
        if (places.Length < live || places.Length > 4 * live + 64)
        {
            // Leaves room for half as many again: 100 live ones get 150 places, which serve until
            // more than 150 live or fewer than 22.
            var room = Math.Max(16, live * 3 / 2);
            (parts, places, colours) = (new SKRect[room], new SKRotationScaleMatrix[room], new SKColor[room]);
        }
        float middleX = part.Width / 2, middleY = part.Height / 2, side = Math.Max(part.Width, part.Height);
        for (var i = 0; i < live; i++)
        {
            ref readonly var one = ref all[i];
            var age = one.Age / one.Life;
            var size = one.Size * (1 + (Growth - 1) * age) / side;
            var (sin, cos) = MathF.SinCos(-one.Turn * (MathF.PI / 180));
            float a = cos * size, b = sin * size;
            parts[i] = part;
            // Shifts the picture so that its middle lands on At. Height and turn are negated
            // because Skia's y axis points down.
            places[i] = new SKRotationScaleMatrix(a, b, one.At.X - a * middleX + b * middleY, -one.At.Y - b * middleX - a * middleY);
            // In quickly, out slowly.
            var shown = Math.Min(1, age * 10) * Math.Min(1, (1 - age) * 2.5f);
            // `shown` is 0.5 at a twentieth of the life, full from 0.1 to 0.6 and 0.5 again at
            // 0.8.
            colours[i] = Tint.WithAlpha(Tint.A * alpha * shown).ToSkia();
        }
        for (var i = live; i < places.Length; i++)
            colours[i] = default;
    }

    static SKImage SoftDot()
    {
        using var surface = SKSurface.Create(new SKImageInfo(DotSide, DotSide));
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(DotSide / 2, DotSide / 2), DotSide / 2, [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
