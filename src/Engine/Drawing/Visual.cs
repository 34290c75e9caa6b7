using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A component with a picture. Disabled ones are not drawn but can still be tapped and counted.</summary>
public abstract class Visual : Sorted
{
    Color tint = Color.White;
    Effect? effect;

    public Color Tint
    {
        get => tint;
        set
        {
            if (tint == value)
                return;
            tint = value;
            OnTintChanged();
        }
    }

    /// <summary>What it covers in the world, from the lower left to the upper right.</summary>
    public (Vector2 Low, Vector2 High) Extent()
    {
        var place = Flat.Of(Object).MapRect(Bounds);
        return (new Vector2(place.Left, -place.Bottom) / Screen.PerUnit, new Vector2(place.Right, -place.Top) / Screen.PerUnit);
    }

    /// <summary>Changes the look of sprites, images and meshes. One that another picture wears already is copied.</summary>
    public Effect? Effect
    {
        get => effect;
        set => effect = value?.For(this);
    }

    /// <summary>The effect's name, as content files write it: "SpriteGrey".</summary>
    [Derived]
    public string Material { get => effect?.Name ?? ""; set => Effect = value.Length == 0 ? null : Effects.New(value); }

    /// <summary>What a control lays over the tint while it is pressed or not usable.</summary>
    internal Color Shade
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            OnTintChanged();
        }
    } = Color.White;

    /// <summary>The tint as it is drawn.</summary>
    public Color Ink => tint * Shade;

    [Derived]
    public float Alpha { get => tint.A; set => Tint = tint.WithAlpha(value); }

    /// <summary>
    /// Draws the picture. The canvas stands at the object's pivot with x right and y DOWN, in the object's own units;
    /// alpha is what faders above leave of it.
    /// </summary>
    protected internal virtual void Draw(SKCanvas canvas, float alpha) { }

    /// <summary>It lies over the whole window, so dense that what is behind may stand still.</summary>
    protected internal virtual bool IsVeil => false;

    protected virtual void OnTintChanged() { }

    /// <summary>Tells the pen what it will hide. Asked only of straight pictures that are neither faded nor cut.</summary>
    internal virtual void Cover(Pen pen) { }

    /// <summary>Puts the canvas at the pivot and draws. Pictures that can do it with less do.</summary>
    internal virtual void Paint(Pen pen, float alpha)
    {
        var bounds = Bounds;
        if (!bounds.IsEmpty && !pen.Sees(Matrix.MapRect(bounds)))
            return;
        var saved = pen.Canvas.Save();
        pen.Use(Matrix);
        Draw(pen.Canvas, alpha);
        pen.Canvas.RestoreToCount(saved);
        pen.Forget();
    }
}

/// <summary>A visual that fills a box on a canvas: images and texts. Taps hit its box.</summary>
public abstract class Graphic : Visual
{
    /// <summary>Off: taps go through it.</summary>
    public bool TakesTaps { get; set; } = true;

    public Box Box => Object.Box ?? Object.Add<Box>();

    public override void OnCreate()
    {
        if (Object.Box is null)
            Object.Add<Box>();
    }

    protected internal override SKRect Bounds
    {
        get
        {
            Vector2 low = Box.Low, high = Box.High;
            return new SKRect(low.X, -high.Y, high.X, -low.Y);
        }
    }
}
