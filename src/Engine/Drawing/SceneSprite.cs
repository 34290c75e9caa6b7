using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Shows a sprite in the scene; 100 of its pixels are 1 world unit.</summary>
public sealed class SceneSprite : SceneVisual
{
    Sprite? sprite;
    bool isLaid;
    bool flipX;
    SKRect own;         // where the page's part lies: own units from the pivot, y down
    SKRect place;       // the same in the picture's space
    float growth;       // picture units for one pixel of the page
    SKPaint? paint;
    FittedCopy? fitted;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value))
                return;
            sprite = value;
            fitted?.Drop();
            fitted = null;
            isLaid = false;
            SeenPlace = -1;
        }
    }

    /// <summary>Mirrored about its pivot.</summary>
    public bool FlipX
    {
        get => flipX;
        set
        {
            flipX = value;
            SeenPlace = -1;
        }
    }

    /// <summary>Without what its picture has beyond its size. Tiles overlap there, and it would show while they fade.</summary>
    public bool IsTrimmed { get; set; }

    protected internal override SKRect Bounds
    {
        get
        {
            if (sprite is null)
                return SKRect.Empty;
            var whole = sprite.Rectangle(1 / Screen.PerUnit);
            return flipX ? new SKRect(-whole.Right, whole.Top, -whole.Left, whole.Bottom) : whole;
        }
    }

    protected override void OnTintChanged() => paint = null;

    internal override void Moved()
    {
        if (sprite is null)
            return;
        if (flipX)
        {
            Matrix = Matrix.PreConcat(SKMatrix.CreateScale(-1, 1));
            Straight = Flat.IsStraight(Matrix);
        }
        isLaid = false;
    }

    // Not before it is drawn: it takes the pixels to know where they lie.
    void Lay(Sprite shown)
    {
        own = shown.PlaceOn(shown.Rectangle(1 / Screen.PerUnit));
        place = Straight ? Flat.Move(Matrix, own) : Matrix.MapRect(own);
        growth = Flat.Growth(Matrix) * own.Width / shown.Source.Width;
        isLaid = true;
    }

    internal override void Cover(Pen pen)
    {
        if (sprite is not { HasPixels: true })
            return;
        if (!isLaid)
            Lay(sprite);
        pen.Cover(sprite, sprite.Source, place);
    }

    internal override void Paint(Pen pen, float alpha)
    {
        if (sprite is not { HasPixels: true })
            return;
        if (!isLaid)
            Lay(sprite);
        if (Effect is null ? !pen.Shows(place) : !pen.Sees(place))
            return;
        paint ??= Paints.Of(Tint, 1);
        if (Effect is not null)
        {
            var whole = sprite.Rectangle(1 / Screen.PerUnit);
            var shown = SKRect.Union(whole, own);       // shadows reach beyond the picture
            pen.Use(Matrix);
            var worn = Effect.Wear(sprite, whole, borders: false, paint);
            var margin = Effect.Margin(1 / Screen.PerUnit);
            shown.Inflate(margin, margin);
            pen.Canvas.DrawRect(shown, worn);
            return;
        }
        if (Straight && IsTrimmed)
        {
            var inner = SKRect.Intersect(own, sprite.Rectangle(1 / Screen.PerUnit));
            pen.DrawStraight(sprite, Flat.Within(sprite.Source, own, inner), Flat.Move(Matrix, inner), growth, paint);
        }
        else if (Straight)
        {
            pen.DrawStraight(sprite, place, growth, paint, ref fitted);
        }
        else
        {
            pen.Use(Matrix);
            pen.Draw(sprite, own, growth, paint);
        }
    }
}
