using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>Darkens its box, but for two holes. They are rectangles from the pivot, y up.</summary>
public sealed class GuideShade : Graphic
{
    public SKRect Hole, OtherHole;
    public float Corner = 70, OtherCorner = 70;

    readonly SKPaint paint = new();
    readonly SKRoundRect cut = new();

    public void Open(Vector2 middle, Vector2 half, float corner) => (Hole, Corner) = (new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y), corner);

    /// <summary>What a thing covers of a shade that fills the screen.</summary>
    public SKRect AreaOf(SceneObject thing)
    {
        var area = ScreenArea.Of(thing);
        area.Offset(-Box.Width / 2, -Box.Height / 2);
        return area;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        Cut(canvas, Hole, Corner);
        Cut(canvas, OtherHole, OtherCorner);
        paint.Color = new SKColor((byte)(Tint.R * 255), (byte)(Tint.G * 255), (byte)(Tint.B * 255), (byte)(alpha * Alpha * 255));
        canvas.DrawRect(Bounds, paint);
    }

    // A rim covers the edge, so the cut need not be smooth.
    void Cut(SKCanvas canvas, SKRect hole, float corner)
    {
        if (hole.IsEmpty)
            return;
        cut.SetRect(new SKRect(hole.Left, -hole.Bottom, hole.Right, -hole.Top), corner, corner);
        canvas.ClipRoundRect(cut, SKClipOperation.Difference);
    }
}
