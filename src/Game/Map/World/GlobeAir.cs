using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>
/// The globe's light. Both the shade on the ball and the glow round its rim are colours at the corners of triangles: a
/// shader that lights every pixel is too slow where there is no graphics card.
/// </summary>
public sealed class GlobeAir : SceneVisual
{
    const int Spokes = 128;

    // From the middle, in radii of the globe, and how dense the air is there
    static readonly (float Reach, float Density)[] rings =
        [(0.86f, 0), (0.94f, 0.1f), (0.98f, 0.3f), (0.994f, 0.55f), (1.001f, 0.95f), (1.02f, 0.58f), (1.05f, 0.38f), (1.1f, 0.18f), (1.16f, 0.06f), (1.22f, 0)];

    static readonly Vector3 sun = Vector3.Normalize(new Vector3(-0.48f, 0.58f, -0.66f));
    static readonly Color shade = new(0.56f, 0.62f, 0.86f);
    static readonly Color air = new(0.62f, 0.9f, 1);

    SKVertices? halo;
    SKPaint? paint;

    /// <summary>Warm from the upper left, blue in the shade: plum turns green land to mud.</summary>
    public static Color LightOn(Vector3 direction)
    {
        var lit = Math.Clamp((Vector3.Dot(direction, sun) + 0.45f) / 1.07f, 0, 1);
        return Color.Mix(shade, Color.White, lit * lit * (3 - 2 * lit));
    }

    public override void OnDestroy()
    {
        halo?.Dispose();
        paint?.Dispose();
    }

    protected override SKRect Bounds => SKRect.Inflate(SKRect.Empty, rings[^1].Reach * TheEarthCtrl.Radius, rings[^1].Reach * TheEarthCtrl.Radius);

    protected override void Draw(SKCanvas canvas, float alpha) =>
        canvas.DrawVertices(halo ??= MakeHalo(), SKBlendMode.Modulate, paint ??= new SKPaint { Color = SKColors.White });

    static SKVertices MakeHalo()
    {
        List<SKPoint> points = [];
        List<SKColor> colours = [];
        for (var ring = 0; ring < rings.Length - 1; ring++)
        {
            for (var spoke = 0; spoke <= Spokes; spoke++)
            {
                var (down, right) = MathF.SinCos(MathF.Tau * spoke / Spokes);
                var sunny = 0.62f - 0.38f * (0.6f * right + 0.8f * down);
                foreach (var (reach, density) in rings.AsSpan(ring, 2))
                {
                    points.Add(new SKPoint(right * reach * TheEarthCtrl.Radius, down * reach * TheEarthCtrl.Radius));
                    colours.Add(air.WithAlpha(density * sunny).ToSkia());
                }
            }
        }
        return SKVertices.CreateCopy(SKVertexMode.TriangleStrip, [.. points], [.. colours]);
    }
}
