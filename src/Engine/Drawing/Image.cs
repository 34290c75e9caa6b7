using SkiaSharp;

namespace Tobrellan.Engine;

public enum ImageMode
{
    /// <summary>The sprite's border keeps its size, the rest stretches. Without a border all of it does.</summary>
    Sliced,
    /// <summary>All of it stretches, border or not.</summary>
    Simple,
    /// <summary>The picture is repeated, from the lower left corner; a border stays at the edge.</summary>
    Tiled,
    /// <summary>Only a part is shown: see <see cref="Image.Fill"/>.</summary>
    Filled,
}

public enum FillWay
{
    Clockwise,
    Counterclockwise,
    Right,
    Left,
    Up,
    Down,
}

/// <summary>Shows a sprite in a box on a canvas. Without a sprite it is a plain rectangle.</summary>
public sealed partial class Image : Graphic, IPreferredSize
{
    Sprite? sprite;
    ImageMode mode;
    FillWay fillWay;
    float fill = 1;
    float fillStart;
    SKPaint? paint;
    float paintAlpha = -1;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            var resized = sprite?.Size != value?.Size;
            Set(ref sprite, value);
            if (resized)
                Layout.Changed(Object);
        }
    }

    /// <summary>In rows and fitted boxes it would like its sprite's size.</summary>
    public float PreferredWidth => sprite?.Size.X ?? 0;

    public float PreferredHeight => sprite?.Size.Y ?? 0;

    public ImageMode Mode { get => mode; set => Set(ref mode, value); }

    /// <summary>How much of a <see cref="ImageMode.Filled"/> picture is shown, 0 to 1.</summary>
    public float Fill { get => fill; set => Set(ref fill, Math.Clamp(value, 0, 1)); }

    public FillWay FillWay { get => fillWay; set => Set(ref fillWay, value); }

    /// <summary>Where a round filling begins: degrees clockwise from the top.</summary>
    public float FillStart { get => fillStart; set => Set(ref fillStart, value); }

    /// <summary>Makes the box as large as the sprite.</summary>
    public void NativeSize()
    {
        if (sprite is not null)
            Box.Size = sprite.Size;
    }

    protected override void OnTintChanged() => paint = null;

    internal override void Paint(Pen pen, float alpha)
    {
        if (Tint.A <= 0 || fill <= 0 && mode == ImageMode.Filled)
            return;
        if (!pen.Sees(Straight ? Flat.Move(Matrix, Bounds) : Matrix.MapRect(Bounds)))
            return;
        if (paint is null || paintAlpha != alpha)
            (paint, paintAlpha) = (Paints.Of(Ink, alpha), alpha);
        if (Effect is not null)
            DrawEffect(pen, Effect, paint);
        else
            DrawParts(pen, paint);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        cutAgain = true;
    }
}
