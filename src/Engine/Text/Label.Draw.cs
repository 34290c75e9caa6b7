using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Label
{
    static readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    readonly List<Stretch> stretches = [];
    bool lookIsOld = true;

    readonly record struct Stretch(SKTextBlob Letters, Color? Color, float Size);

    internal void LookChanged() => lookIsOld = true;

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        LayOut();
        if (lookIsOld)
            BuildStretches();
        var bounds = Bounds;
        canvas.Save();
        canvas.Translate(bounds.Left, bounds.Top);
        if (Get<Outline>() is { Enabled: true } outline)
        {
            DrawOutline(canvas, outline, alpha, outline.Drop);
            DrawOutline(canvas, outline, alpha, 0);
        }
        paint.Style = SKPaintStyle.Fill;
        foreach (var stretch in stretches)
        {
            paint.Color = (stretch.Color is { } own ? own.WithAlpha(own.A * Tint.A) : Tint).WithAlpha(Tint.A * alpha).ToSkia();
            canvas.DrawText(stretch.Letters, 0, 0, paint);
        }
        canvas.Restore();
    }

    void DrawOutline(SKCanvas canvas, Outline outline, float alpha, float drop)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = outline.Color.WithAlpha(outline.Color.A * Tint.A * alpha).ToSkia();
        foreach (var stretch in stretches)
        {
            paint.StrokeWidth = outline.Width * stretch.Size;
            canvas.DrawText(stretch.Letters, 0, drop * stretch.Size, paint);
        }
    }

    void BuildStretches()
    {
        lookIsOld = false;
        foreach (var stretch in stretches)
            stretch.Letters.Dispose();
        stretches.Clear();
        using var builder = new SKTextBlobBuilder();
        var glyphs = shape.All;
        for (int first = 0, end; first < glyphs.Length; first = end)
        {
            var (face, size, style) = (glyphs[first].Face, glyphs[first].Size, glyphs[first].Style);
            for (end = first + 1; end < glyphs.Length && glyphs[end].Face == face && glyphs[end].Size == size && glyphs[end].Style == style; end++)
                ;
            using var skia = new SKFont(face.Typeface, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
            var ids = new ushort[end - first];
            var places = new SKPoint[end - first];
            for (var i = first; i < end; i++)
                (ids[i - first], places[i - first]) = (glyphs[i].Id, new SKPoint(glyphs[i].X, glyphs[i].Y));
            builder.AddPositionedRun(ids, skia, places);
            if (builder.Build() is { } blob)
                stretches.Add(new Stretch(blob, shape.Tags[style].Color, size));
        }
    }
}
