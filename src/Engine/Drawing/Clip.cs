using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Cuts everything below its object, but for canvases with their own sorting.</summary>
public abstract class Clip : Component
{
    internal abstract bool Holds(Vector3 world);

    internal abstract void Begin(SKCanvas canvas);

    internal abstract void End(SKCanvas canvas);

    protected override void OnEnabledChanged() => DrawOrder.GatherAgain();
}

/// <summary>Cuts all below by the box of its object.</summary>
public sealed class ClipBox : Clip
{
    Box? Box => Object.Box;

    internal override bool Holds(Vector3 world)
    {
        var point = Object.FromWorldPoint(world);
        return Box is null || Box.Holds(new Vector2(point.X, point.Y));
    }

    internal override void Begin(SKCanvas canvas)
    {
        canvas.Save();
        if (Box is null)
            return;
        Vector2 low = Box.Low, high = Box.High;
        canvas.ClipRect(new SKRect(low.X, -high.Y, high.X, -low.Y), SKClipOperation.Intersect, antialias: true);
    }

    internal override void End(SKCanvas canvas) => canvas.Restore();
}
