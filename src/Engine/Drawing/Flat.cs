using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>The picture's space: 100 to a world unit, x right, y down. Depth has no effect on the place.</summary>
static class Flat
{
    public static readonly SKMatrix Here = SKMatrix.Identity;

    /// <summary>From the object's own units, y down, to the picture's space.</summary>
    public static SKMatrix Of(SceneObject thing)
    {
        const float unit = Screen.PerUnit;
        ref readonly var world = ref thing.ToWorld;
        return new SKMatrix(
            world.M11 * unit, -world.M21 * unit, world.M41 * unit,
            -world.M12 * unit, world.M22 * unit, -world.M42 * unit,
            0, 0, 1);
    }

    /// <summary>Neither turned nor mirrored. Half turns leave tiny rests of sines behind.</summary>
    public static bool IsStraight(in SKMatrix flat)
    {
        var slack = 1e-6f * (MathF.Abs(flat.ScaleX) + MathF.Abs(flat.ScaleY));
        return flat.ScaleX > 0 && flat.ScaleY > 0 && MathF.Abs(flat.SkewX) <= slack && MathF.Abs(flat.SkewY) <= slack;
    }

    /// <summary>A rectangle brought along by a matrix that is straight.</summary>
    public static SKRect Move(in SKMatrix flat, in SKRect own) => new(
        own.Left * flat.ScaleX + flat.TransX,
        own.Top * flat.ScaleY + flat.TransY,
        own.Right * flat.ScaleX + flat.TransX,
        own.Bottom * flat.ScaleY + flat.TransY);

    /// <summary>The same share of one rectangle as the part is of the other.</summary>
    public static SKRect Within(in SKRect source, in SKRect whole, in SKRect part)
    {
        float across = source.Width / whole.Width, down = source.Height / whole.Height;
        return new SKRect(
            source.Left + (part.Left - whole.Left) * across, source.Top + (part.Top - whole.Top) * down,
            source.Left + (part.Right - whole.Left) * across, source.Top + (part.Bottom - whole.Top) * down);
    }

    /// <summary>How much larger things become.</summary>
    public static float Growth(in SKMatrix flat) =>
        MathF.Sqrt(MathF.Abs(flat.ScaleX * flat.ScaleY - flat.SkewX * flat.SkewY));

    /// <summary>The same piece of a page that is so much smaller.</summary>
    public static SKRect Shrink(in SKRect source, float part) =>
        new(source.Left * part, source.Top * part, source.Right * part, source.Bottom * part);
}
