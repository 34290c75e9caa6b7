using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>
/// The evening sky behind panels. As dense as the panel's own backdrop picture. Sky and rays are one fan of coloured
/// triangles: gradients and a smoothed outline of this size take most of a frame where there is no graphics card.
/// </summary>
public sealed class Backdrop : Graphic
{
    const float FullAlpha = 0.87f;      // of the picture, when the panel is open
    const int Rays = 12;
    const float HalfRay = 0.22f, SoftEdge = 0.006f;   // of the angle from ray to ray
    const float Beyond = 1.02f;         // the fan's straight rim must cover the corners

    // From the middle outwards
    static readonly SKColor[] sky = [new(0x3B, 0x4F, 0xA8, 0xCA), new(0x32, 0x2E, 0x7D, 0xD8), new(0x20, 0x1A, 0x54, 0xF0)];
    static readonly SKColor[] lit = [new(0x58, 0x6A, 0xBF, 0xD6), new(0x41, 0x3F, 0x8D, 0xDD), new(0x20, 0x1A, 0x54, 0xF0)];
    static readonly (float Angle, bool IsLit)[] edges = [(-HalfRay - SoftEdge, false), (-HalfRay, true), (HalfRay, true), (HalfRay + SoftEdge, false)];

    public bool HasRays = true;         // off where a panel shines by itself

    readonly SKPaint paint = new();
    Image? dark;
    SKVertices? fan;

    float Density => Math.Clamp(((dark = dark.Live() ?? Get<Image>())?.Alpha ?? 1) / FullAlpha, 0, 1);

    protected override bool IsVeil => Density > 0.99f;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var density = alpha * Density;
        if (density <= 0)
            return;
        var box = Bounds;
        paint.Color = SKColors.White.WithAlpha((byte)(density * 255));
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(MathF.Sqrt(box.Width * box.Width + box.Height * box.Height) / 2 * Beyond);
        canvas.RotateDegrees((float)(Clock.Now * 4 % 360));
        canvas.DrawVertices(fan ??= Fan(), SKBlendMode.Dst, paint);
        canvas.Restore();
    }

    // Around 0,0 with a radius of 1
    SKVertices Fan()
    {
        var (places, colours) = (new List<SKPoint>(), new List<SKColor>());
        for (var spoke = 0; spoke < Rays * edges.Length; spoke++)
        {
            for (var ring = 0; ring < sky.Length - 1; ring++)
            {
                foreach (var (turned, outer) in (ReadOnlySpan<(int, int)>)[(0, 0), (0, 1), (1, 1), (0, 0), (1, 1), (1, 0)])
                    Corner(spoke + turned, ring + outer);
            }
        }
        return SKVertices.CreateCopy(SKVertexMode.Triangles, [.. places], [.. colours]);

        void Corner(int spoke, int ring)
        {
            var (angle, isLit) = edges[spoke % edges.Length];
            var (sin, cos) = MathF.SinCos((spoke / edges.Length % Rays + angle) / Rays * MathF.Tau);
            var radius = (float)ring / (sky.Length - 1);
            places.Add(new(cos * radius, sin * radius));
            colours.Add((isLit && HasRays ? lit : sky)[ring]);
        }
    }
}
