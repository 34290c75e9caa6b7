using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A picture, mostly a part of an atlas page. Sizes are canvas units; 100 of them are 1 world unit.</summary>
public sealed partial class Sprite
{
    SKRect source, frame;
    SpritePage page = null!;

    /// <summary>The last part of its path, without ending. Game code reads it.</summary>
    public required string Name { get; init; }

    public required Vector2 Size { get; init; }

    /// <summary>0,0 is the lower left corner, 1,1 the upper right one.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Insets that keep their size when the picture is stretched: left, top, right, bottom.</summary>
    public Border Border { get; init; }

    /// <summary>Where the picture lies on its page, in the page's pixels.</summary>
    public SKRect Source { get => Settled().source; init => source = value; }

    /// <summary>Where the part on the page stands within <see cref="Size"/>: y down, from the upper left. Clear edges are trimmed off.</summary>
    public SKRect Frame { get => Settled().frame; init => frame = value; }

    /// <summary>The page with the pixels, read when first needed.</summary>
    public required SpritePage Page { get => Settled().page; init => page = value; }

    public override string ToString() => Name;

    /// <summary>The whole picture around its pivot, y down, with this many units for a pixel.</summary>
    internal SKRect Rectangle(float unit) => SKRect.Create(
        -Pivot.X * Size.X * unit, -(1 - Pivot.Y) * Size.Y * unit, Size.X * unit, Size.Y * unit);

    /// <summary>Where the part on the page comes to lie when the whole picture fills a rectangle.</summary>
    internal SKRect PlaceOn(in SKRect whole)
    {
        float across = whole.Width / Size.X, down = whole.Height / Size.Y;
        return new SKRect(
            whole.Left + Frame.Left * across, whole.Top + Frame.Top * down,
            whole.Left + Frame.Right * across, whole.Top + Frame.Bottom * down);
    }
}

public readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    public bool IsEmpty => Left == 0 && Top == 0 && Right == 0 && Bottom == 0;
}
