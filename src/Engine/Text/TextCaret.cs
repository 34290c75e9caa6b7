/*
 * Paints the selection and the caret of the label that Show hands over, at the places that label
 * reports for its characters. Draw lays down the translucent selection first and then the caret,
 * and paints nothing until Show has been called. Fill turns each place into a rectangle on the
 * canvas.
 */
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>The blinking line in a text that is being written, and the selection.</summary>
sealed class TextCaret : Graphic
{
    const float Thickness = 5;
    const double Blink = 0.5;

    static readonly SKPaint paint = new();

    Label? label;
    int caret;
    int start;
    int end;
    double shownAt;

    public TextCaret() => TakesTaps = false;

    public void Show(Label text, int caretAt, int selectionStart, int selectionEnd)
    {
        (label, caret, start, end) = (text, caretAt, Math.Max(selectionStart, 0), Math.Min(selectionEnd, text.Text.Length));
        // Restarts the blinking, so the caret is visible for the first half second after every
        // Show.
        shownAt = Clock.RealNow;
    }

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        if (label == null)
            return;
        paint.Color = new Color(0.21f, 0.66f, 0.85f, 0.35f * alpha).ToSkia();
        for (var at = start; at < end; at++)
            Fill(canvas, label.CharPlace(at), 0);
        // At 0.7 s, 0.7 / 0.5 is cut to 1, which is odd: the caret is left out, but the selection
        // stays.
        if ((int)((Clock.RealNow - shownAt) / Blink) % 2 == 1)
            return;
        paint.Color = label.Tint.WithAlpha(label.Tint.A * alpha).ToSkia();
        Fill(canvas, label.CharPlace(caret) with { Width = 0 }, Thickness);
    }

    // The label's places count from its own pivot, this box fills the label's.
    void Fill(SKCanvas canvas, in Area place, float thickness)
    {
        var shift = Bounds.Left - LabelBounds.Left;
        var rise = Bounds.Top - LabelBounds.Top;
        var left = place.X + shift;
        canvas.DrawRect(new SKRect(left, -place.Y - place.Height + rise, left + place.Width + thickness, -place.Y + rise), paint);
    }

    SKRect LabelBounds => label!.Bounds;
}
