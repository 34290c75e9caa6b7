/*
 * Draws a label from letters that lie ready on the pages of GlyphSheets. Draw brings the layout up
 * to date, then the letters, and puts them on the canvas as single images or, when effects have
 * changed them, as meshes. The first label of a frame whose letters are old lets PrepareAll make
 * those of the other visible labels too.
 */
using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Label
{
    static readonly SKPaint paint = new();
    static readonly SKPaint veil = new();
    /// <summary>
    /// Shared by all labels, so that PrepareAll runs at most once in a frame.
    /// </summary>
    static long preparedFrame = -1;

    /// <summary>
    /// The matrix of the last draw through DrawLetters; ScaleX is 0 before the first.
    /// </summary>
    SKMatrix lastPlace;

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        LayOut();
        if (shape.Count == 0)
            return;
        var place = canvas.TotalMatrix;
        foreach (var look in looks)
            lookIsOld |= look.Gone;
        if (lookIsOld && preparedFrame != Clock.Frame)
            PrepareAll(canvas, place);
        var scale = Prepare(place);
        if (scale <= 0)
            return;

        var corner = Bounds;
        if (meshes.Count > 0)
        {
            DrawMeshes(canvas, alpha);
            return;
        }
        if (Flat.IsStraight(place) && MathF.Abs(place.ScaleX - place.ScaleY) <= scale * 1e-3f)
        {
            // On whole pixels while it rests; a moving text glides.
            var (x, y) = (place.TransX + corner.Left * place.ScaleX, place.TransY + corner.Top * place.ScaleY);
            // Resting means the same matrix as at the last draw; the first draw counts as resting
            // too.
            if (place == lastPlace || lastPlace.ScaleX == 0)
                (x, y) = (MathF.Round(x), MathF.Round(y));
            // From here on units are device pixels, like those of the letters: made for scale 2
            // and drawn at 3, they are stretched by 1.5.
            canvas.ResetMatrix();
            var stretch = scale / lettersScale;
            DrawLetters(canvas, x, y, MathF.Abs(stretch - 1) < 2e-3f ? 1 : stretch, alpha);
        }
        else
        {
            // The canvas keeps its matrix here, so dividing by lettersScale turns the letters'
            // pixels back into canvas units.
            DrawLetters(canvas, corner.Left, corner.Top, 1 / lettersScale, alpha);
        }
        lastPlace = place;
    }

    /// <summary>
    /// Needs LayOut first, because the letters are made from shape and fittedSize. With a scale of
    /// 0 it makes none, and Draw stops.
    /// </summary>
    float Prepare(in SKMatrix place)
    {
        var scale = Flat.Growth(place);
        if (scale > 0)
            MakeLetters(ScaleForLetters(scale, Flat.Growth(Matrix)));
        return scale;
    }

    void DrawLetters(SKCanvas canvas, float x, float y, float stretch, float alpha)
    {
        // Outlines lie under the letters: a half faded text must not let them through.
        var opacity = Ink.A * alpha;
        var isVeiled = looks.Count > 0 && opacity < 1;
        if (isVeiled)
        {
            // The letters go into the layer without the fading, which then applies to the whole:
            // an opacity of 0.5 becomes 128.
            veil.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(opacity, 0, 1) * 255 + 0.5f));
            canvas.SaveLayer(new SKRect(x + inked.Left * stretch, y + inked.Top * stretch, x + inked.Right * stretch, y + inked.Bottom * stretch), veil);
            opacity = 1;
        }
        // No letter has these values, so the first one sets image and colour; later only a change
        // of look, style or page does.
        var (look, style, page) = (int.MinValue, -1, (GlyphPage?)null);
        SKImage image = null!;
        foreach (ref readonly var letter in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(letters))
        {
            var cell = letter.Cell;
            if (letter.Look != look || letter.Style != style || cell.Page != page)
            {
                (look, style, page) = (letter.Look, letter.Style, cell.Page);
                image = page!.Image;
                paint.Color = ColorOf(look, style, page.Colored, opacity).ToSkia();
            }
            var (left, top) = (x + letter.X * stretch, y + letter.Y * stretch);
            canvas.DrawImage(image, cell.Source, new SKRect(left, top, left + cell.Source.Width * stretch, top + cell.Source.Height * stretch), Paints.Smooth, paint);
        }
        if (isVeiled)
            canvas.Restore();
    }

    Color ColorOf(int look, int style, bool colored, float opacity)
    {
        // White lets coloured letters keep their own colours. Shade leaves alpha alone: a look
        // with alpha 0.5 at opacity 0.5 gives 0.25.
        var color = look >= 0 ? looks[look].Color : colored ? Color.White : shape.Tags[style].Color ?? Tint.WithAlpha(1);
        return (color * Shade).WithAlpha(color.A * opacity);
    }

    // New letters change their page, which then goes to the graphics card again. So all new texts of a picture get theirs at once.
    void PrepareAll(SKCanvas canvas, in SKMatrix place)
    {
        preparedFrame = Clock.Frame;
        // Comes before any letter is made, as it may void all cells; the new Version then makes
        // labels renew theirs.
        GlyphSheets.TidyUp();
        if (!Matrix.TryInvert(out var back))
            return;
        // Takes this label's own Matrix out of its place, which leaves the view common to the
        // labels: place scale 3 and Matrix scale 1.5 give 2.
        var view = place.PreConcat(back);
        SKRect seen = canvas.DeviceClipBounds;
        foreach (var item in DrawOrder.Items)
        {
            if (item is not Label { Enabled: true, lookIsOld: true } label || label.Group.Alpha <= 0)
                continue;
            var own = view.PreConcat(label.Matrix);
            if (!own.MapRect(label.Bounds).IntersectsWith(seen))
                continue;
            label.LayOut();
            label.Prepare(own);
        }
    }
}
