/*
 * Paints a radial night gradient over its bounds and, if wanted, slowly turning rays clipped to
 * them. Each draw takes its density from the image on the same object, then lets Build renew the
 * shaders and the ray path if the size has changed.
 */
using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>The evening sky behind panels. As dense as the panel's own backdrop picture.</summary>
public sealed class Backdrop : Graphic
{
    const float FullAlpha = 0.87f;      // of the picture, when the panel is open
    const int Rays = 12;

    static readonly SKColor[] sky = [new(0x3B, 0x4F, 0xA8, 0xC8), new(0x32, 0x2E, 0x7D, 0xD6), new(0x22, 0x1B, 0x58, 0xE6)];
    static readonly SKColor[] light = [new(0xA9, 0xB4, 0xFF, 0x38), new(0xA9, 0xB4, 0xFF, 0x00)];

    public bool HasRays = true;         // off where a panel shines by itself

    readonly SKPaint paint = new() { IsAntialias = true };
    Image? dark;
    SKShader? night, glow;
    SKPath? rays;
    float reach;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        dark = dark.Live() ?? Get<Image>();
        // An image alpha of 0.435 is half of FullAlpha, so with alpha 1 the density is 0.5 and the
        // paint's alpha byte 127.
        var density = alpha * Math.Clamp((dark?.Alpha ?? 1) / FullAlpha, 0, 1);
        if (density <= 0)
            return;
        var box = Bounds;
        Build(box);
        var middle = new SKPoint(box.MidX, box.MidY);
        paint.Color = SKColors.White.WithAlpha((byte)(density * 255));
        paint.Shader = night;
        canvas.DrawRect(box, paint);
        if (!HasRays)
            return;
        paint.Shader = glow;
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Translate(middle);
        // Four degrees a second make a full turn in 90 s; the remainder is taken while the clock's
        // value is still a double.
        canvas.RotateDegrees((float)(Clock.Now * 4 % 360));
        canvas.DrawPath(rays, paint);
        canvas.Restore();
    }

    void Build(SKRect box)
    {
        // Half the diagonal reaches from the middle to the corners: a 600 by 800 box gives 500.
        var needed = MathF.Sqrt(box.Width * box.Width + box.Height * box.Height) / 2;
        if (needed == reach)
            return;
        reach = needed;
        night?.Dispose();
        glow?.Dispose();
        rays?.Dispose();
        using var builder = new SKPathBuilder();
        night = SKShader.CreateRadialGradient(new SKPoint(box.MidX, box.MidY), reach, sky, SKShaderTileMode.Clamp);
        // Centred on the origin, because Draw moves the canvas to the box's middle before it draws
        // the rays.
        glow = SKShader.CreateRadialGradient(default, reach, light, SKShaderTileMode.Clamp);
        for (var i = 0; i < Rays; i++)
        {
            builder.MoveTo(0, 0);
            // Each ray fills 0.44 of its twelfth of a turn, about 13 of 30 degrees.
            builder.LineTo(Edge((i - 0.22f) / Rays));
            builder.LineTo(Edge((i + 0.22f) / Rays));
            builder.Close();
        }
        rays = builder.Detach();
    }

    SKPoint Edge(float turn) => new(MathF.Cos(turn * MathF.Tau) * reach * 1.1f, MathF.Sin(turn * MathF.Tau) * reach * 1.1f);
}
