/*
 * Remembers where an object has lately been and paints a ribbon through those points. OnShow
 * empties the trail and registers it with Motion; each Move ages the points, drops old ones and
 * records the present place. Paint turns the points into a strip of triangles. `points` and `ages`
 * belong together index for index, and only the first `count` entries are valid.
 */
using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A ribbon behind a moving object. It grows thin and faint with the distance, and goes when the object rests.</summary>
public sealed class Trail : SceneVisual, IMoving
{
    const int Most = 48;
    const float Nearest = 6;

    readonly Vector2[] points = new Vector2[Most];      // canvas units in the world, the newest first
    readonly float[] ages = new float[Most];
    int count;

    /// <summary>At the object, in canvas units.</summary>
    public float Width { get; set; } = 30;

    /// <summary>Where it ends, in canvas units behind the object.</summary>
    public float Length { get; set; } = 400;

    /// <summary>Seconds until a piece of it is gone anyway.</summary>
    public float Lifetime { get; set; } = 0.5f;

    Component IMoving.Owner => this;

    internal override bool FollowsCanvas => Object.Box is not null && !HasOwnSorting;

    protected internal override SKRect Bounds => new(-1, -1, 1, 1);

    public override void OnShow()
    {
        count = 0;
        Motion.Add(this);
    }

    bool IMoving.Move(float seconds)
    {
        for (var i = 0; i < count; i++)
            ages[i] += seconds;
        // Ages never fall towards the end of the array, so checking the last one is enough.
        while (count > 0 && ages[count - 1] > Lifetime)
            count--;

        var place = new Vector2(Object.Position.X, Object.Position.Y) * Screen.PerUnit;
        // The newest point slides with the object until it is 6 units from the one before. With
        // that one at 0, an object at 4 moves the point to 4; at 7 a new point is added and the
        // one at 4 stays.
        if (count > 1 && Vector2.Distance(points[1], place) < Nearest)
        {
            points[0] = place;
            return true;
        }
        if (count > 0 && points[0] == place)
            return true;
        // When the array is full, the oldest point falls off the end.
        count = Math.Min(count + 1, Most);
        Array.Copy(points, 0, points, 1, count - 1);
        Array.Copy(ages, 0, ages, 1, count - 1);
        (points[0], ages[0]) = (place, 0);
        return true;
    }

    internal override void Paint(Pen pen, float alpha)
    {
        if (count < 2)
            return;
        var corners = new SKPoint[count * 2];
        var colours = new SKColor[count * 2];
        var way = 0f;
        for (var i = 0; i < count; i++)
        {
            way += i == 0 ? 0 : Vector2.Distance(points[i - 1], points[i]);
            // The stricter limit counts: 100 units along a length of 400 leaves 0.75, but half the
            // lifetime leaves 0.5, so width and opacity are halved.
            var left = Math.Max(0, Math.Min(1 - way / Length, 1 - ages[i] / Lifetime));
            // Takes the direction from both neighbours, or from the point itself at the ends. If
            // they coincide there is no direction, and normalizing zero would give NaN.
            var along = points[Math.Max(0, i - 1)] - points[Math.Min(count - 1, i + 1)];
            var side = along == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new Vector2(-along.Y, along.X)) * (Width * left / 2);
            corners[2 * i] = new SKPoint(points[i].X + side.X, -points[i].Y - side.Y);
            corners[2 * i + 1] = new SKPoint(points[i].X - side.X, -points[i].Y + side.Y);
            colours[2 * i] = colours[2 * i + 1] = Tint.WithAlpha(Tint.A * alpha * left).ToSkia();
        }
        pen.UseView();
        using var ribbon = SKVertices.CreateCopy(SKVertexMode.TriangleStrip, corners, colours);
        // Dst keeps the corners' own colours instead of the paint's white.
        pen.Canvas.DrawVertices(ribbon, SKBlendMode.Dst, Paints.Of(Color.White, 1));
    }
}
