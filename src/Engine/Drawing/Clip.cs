using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Cuts everything below its object, rigs and particles too, but for canvases with their own sorting.</summary>
public abstract class Clip : Component
{
    /// <summary>Whether a point of the world is left.</summary>
    internal abstract bool Holds(Vector3 world);

    /// <summary>The canvas stands in the object's own units.</summary>
    internal abstract void Begin(Pen pen);

    internal abstract void End(Pen pen);

    protected override void OnEnabledChanged() => DrawOrder.GatherAgain();
}

/// <summary>Cuts all below by the box of its object.</summary>
public sealed class ClipBox : Clip
{
    internal override bool Holds(Vector3 world)
    {
        var point = Object.FromWorldPoint(world);
        return Object.Box is not { } box || box.Holds(new Vector2(point.X, point.Y));
    }

    internal override void Begin(Pen pen)
    {
        pen.Canvas.Save();
        if (Object.Box is not { } box)
            return;
        Vector2 low = box.Low, high = box.High;
        // Only turned edges need smoothing; straight ones are cheaper without.
        var turned = Object.ToWorld.M12 != 0;
        pen.Canvas.ClipRect(new SKRect(low.X, -high.Y, high.X, -low.Y), SKClipOperation.Intersect, antialias: turned);
    }

    internal override void End(Pen pen) => pen.Canvas.Restore();
}

/// <summary>Cuts all below by the picture on its object: what is clear there is cut off. Works with the picture switched off, too.</summary>
public sealed class ClipShape : Clip
{
    const float Shadow = 0.25f;     // how far a picture may reach beyond its bounds

    static readonly SKPaint keep = new() { BlendMode = SKBlendMode.DstIn };

    internal override bool Holds(Vector3 world)
    {
        var point = Object.FromWorldPoint(world);
        return Object.Get<Visual>() is not { } picture || picture.Bounds.Contains(point.X, -point.Y);
    }

    // Layers as large as the window would take most of a frame.
    internal override void Begin(Pen pen)
    {
        pen.Canvas.Save();
        if (Object.Get<Visual>() is { Bounds.IsEmpty: false } picture)
            pen.Canvas.ClipRect(SKRect.Inflate(picture.Bounds, picture.Bounds.Width * Shadow, picture.Bounds.Height * Shadow));
        pen.Canvas.SaveLayer();
    }

    internal override void End(Pen pen)
    {
        if (Object.Get<Visual>() is { } picture)
        {
            var tint = picture.Tint;
            pen.Canvas.SaveLayer(keep);
            pen.Forget();
            picture.Tint = Color.White;
            picture.Paint(pen, 1);
            picture.Tint = tint;
            pen.Canvas.Restore();
        }
        pen.Canvas.Restore();
        pen.Canvas.Restore();
        pen.Forget();
    }
}
