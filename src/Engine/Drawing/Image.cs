using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Shows a sprite in a box on a canvas. Without a sprite it is a plain rectangle.</summary>
public sealed partial class Image : Graphic
{
    Sprite? sprite;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value))
                return;
            sprite = value;
        }
    }

    /// <summary>Makes the box as large as the sprite.</summary>
    public void NativeSize()
    {
        if (sprite is not null)
            Box.Size = sprite.Size;
    }

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        if (sprite is null)
            canvas.DrawRect(Bounds, Paints.Of(Tint, alpha));
        else
            canvas.DrawImage(sprite.Page.Image, sprite.Source, sprite.PlaceOn(Bounds), Paints.Shrunk, Paints.Of(Tint, alpha));
    }
}
