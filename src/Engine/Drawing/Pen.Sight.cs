using SkiaSharp;

namespace Tobrellan.Engine;

// Straight pictures, of which only the seen parts are drawn. Places are in the picture's space.
sealed partial class Pen
{
    public Sight Sight { get; } = sight;

    /// <summary>Whether any of it lies in the view, and not behind solid pictures.</summary>
    public bool Shows(in SKRect place) => Sees(place) && !(isUpright && Sight.Hides(Flat.Move(view, place)));

    /// <summary>How much of the view it takes; 0 when nothing of it is seen.</summary>
    public float ShareOf(in SKRect place)
    {
        if (!Shows(place))
            return 0;
        var part = SKRect.Intersect(place, seen);
        return part.Width * part.Height / (seen.Width * seen.Height);
    }

    /// <summary>Before any drawing: this piece of the sprite's page will be drawn there, and not faded.</summary>
    public void Cover(Sprite sprite, in SKRect source, in SKRect place)
    {
        var pixels = Flat.Move(view, place);
        if (isUpright && Sight.IsLarge(pixels) && Shows(place))
            Sight.Cover(pixels, sprite.Page.Coverage, source);
    }

    /// <summary>A whole sprite that may be large and stand still.</summary>
    public void DrawStraight(Sprite sprite, in SKRect place, float growth, SKPaint paint, ref FittedCopy? copy)
    {
        var exact = Flat.Move(view, place);
        if (Screen.FitsStillPictures && isUpright && FittedCopy.Suits(exact, growth * scale) && (copy ??= new FittedCopy()).For(sprite, exact) is { } fitted)
        {
            var parts = Sight.SeenParts(SKRectI.Round(exact), sprite.Page.Coverage, sprite.Source);
            DrawParts(parts, fitted, SKRect.Create(fitted.Width, fitted.Height), SKRectI.Round(exact), Paints.Exact, paint);
            return;
        }
        DrawStraight(sprite, sprite.Source, place, growth, paint);
    }

    /// <summary>A piece of the sprite's page.</summary>
    public void DrawStraight(Sprite sprite, in SKRect source, in SKRect place, float growth, SKPaint paint)
    {
        var pixels = Flat.Move(view, place);
        if (!isUpright || !Sight.IsLarge(pixels))
        {
            UseView();
            Draw(sprite, source, place, growth, paint);
            return;
        }
        var parts = Sight.SeenParts(pixels, sprite.Page.Coverage, source);
        if (!parts.IsEmpty)
            DrawParts(parts, Page(sprite.Page, growth, out var part), Flat.Shrink(source, part), pixels, Paints.Smooth, paint);
    }

    /// <summary>A picture of the whole window, where it is not hidden.</summary>
    public void DrawWindow(SKImage image)
    {
        UsePixels();
        foreach (var part in Sight.SeenParts(SKRect.Create(image.Width, image.Height), null, default))
            Canvas.DrawImage(image, part, part, Paints.Exact);
    }

    /// <summary>A rectangle of one colour.</summary>
    public void FillStraight(in SKRect place, SKPaint paint)
    {
        var pixels = Flat.Move(view, place);
        if (!isUpright || !Sight.IsLarge(pixels))
        {
            UseView();
            Canvas.DrawRect(place, paint);
            return;
        }
        UsePixels();
        foreach (var part in Sight.SeenParts(pixels, null, default))
            Canvas.DrawRect(part, paint);
    }

    void DrawParts(ReadOnlySpan<SKRect> parts, SKImage image, in SKRect source, in SKRect pixels, SKSamplingOptions sampling, SKPaint paint)
    {
        UsePixels();
        foreach (var part in parts)
            Canvas.DrawImage(image, Flat.Within(source, pixels, part), part, sampling, paint);
    }

    void UsePixels()
    {
        Canvas.SetMatrix(in Flat.Here);
        atView = false;
    }
}
