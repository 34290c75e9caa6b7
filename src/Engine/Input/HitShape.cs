using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

public enum HitForm
{
    Box,
    Circle,
    Polygon,

    /// <summary>A circle that stays round however its object is turned.</summary>
    Sphere,
}

/// <summary>The outline by which an object in the scene is tapped. Sizes and points are the object's own units, from its pivot.</summary>
public sealed class HitShape : Sorted
{
    public HitForm Form { get; set; }

    public Vector2 Offset { get; set; }

    public Vector2 Size { get; set; } = Vector2.One;

    public float Radius { get; set; } = 0.5f;

    /// <summary>The corners of a polygon, in order.</summary>
    public List<Vector2> Points { get; set; } = [];

    /// <summary>Whether it is shown, enabled and covers the point. Depth does not matter.</summary>
    public bool Holds(Vector3 world)
    {
        if (!IsActive || !Hits.TryLocal(Object, world, out var point))
            return false;
        if (Form == HitForm.Sphere)
            return HoldsRound(world);
        point -= Offset;
        return Form switch
        {
            HitForm.Box => MathF.Abs(point.X) <= Size.X / 2 && MathF.Abs(point.Y) <= Size.Y / 2,
            HitForm.Circle => point.LengthSquared() <= Radius * Radius,
            _ => HoldsCorners(point),
        };
    }

    protected internal override SKRect Bounds
    {
        get
        {
            Vector2 low = new(float.MaxValue), high = new(float.MinValue);
            switch (Form)
            {
                case HitForm.Box:
                    (low, high) = (-Size / 2, Size / 2);
                    break;
                case HitForm.Polygon when Points.Count > 0:
                    foreach (var point in Points)
                        (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
                    break;
                default:
                    (low, high) = (new(-Radius), new(Radius));
                    break;
            }
            return new SKRect(low.X + Offset.X, -high.Y - Offset.Y, high.X + Offset.X, -low.Y - Offset.Y);
        }
    }

    bool HoldsRound(Vector3 world)
    {
        var middle = Object.ToWorldPoint(new Vector3(Offset, 0));
        var scale = Vector3.Abs(Object.Scale);
        var radius = Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        return Vector2.Distance(new(middle.X, middle.Y), new(world.X, world.Y)) <= radius;
    }

    bool HoldsCorners(Vector2 point)
    {
        var inside = false;
        for (int i = 0, last = Points.Count - 1; i < Points.Count; last = i++)
        {
            Vector2 a = Points[i], b = Points[last];
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }
        return inside;
    }
}
