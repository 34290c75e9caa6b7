using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Ready-drawn letters on shared pages, so that all texts of a picture go to the graphics card as one batch of small images.</summary>
static class GlyphSheets
{
    const int MostPages = 32;       // of 1 MB; coloured ones weigh four

    // A letter drawn for one size. Sizes are quarters of device pixels.
    readonly record struct Key(FontFace Face, ushort Glyph, ushort Size, ushort Stroke, ushort Drop, byte Shift, byte Style);

    static readonly Dictionary<Key, GlyphCell> cells = [];
    static readonly List<GlyphPage> pages = [];
    static readonly SKPaint ink = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Color = SKColors.White };
    static readonly SKFont pencil = new() { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true };

    /// <summary>Grows when all cells are thrown away: those held by texts are then void.</summary>
    public static int Version { get; private set; }

    /// <summary>Size, stroke, drop and the shift to the right are quarters of device pixels.</summary>
    public static GlyphCell Find(in TextGlyph glyph, in TextStyle style, int size, int stroke, int drop, int shift)
    {
        var look = (byte)((style.Bold ? 1 : 0) | (style.Italic ? 2 : 0));
        var key = new Key(glyph.Face, glyph.Id, (ushort)size, (ushort)stroke, (ushort)drop, (byte)shift, look);
        if (!cells.TryGetValue(key, out var cell))
            cells.Add(key, cell = Draw(key));
        return cell;
    }

    /// <summary>Starts with empty pages when there are too many: after many window sizes, say.</summary>
    public static void TidyUp()
    {
        var weight = 0;
        foreach (var page in pages)
            weight += page.Colored ? 4 : 1;
        if (weight <= MostPages)
            return;
        foreach (var page in pages)
            page.Dispose();
        pages.Clear();
        cells.Clear();
        Version++;
    }

    static GlyphCell Draw(in Key key)
    {
        pencil.Typeface = key.Face.Typeface;
        pencil.Size = key.Size / 4f;
        pencil.Embolden = (key.Style & 1) != 0;
        pencil.SkewX = (key.Style & 2) != 0 ? -0.2f : 0;
        return key.Face.IsColored ? DrawPicture(key) : DrawMask(key);
    }

    static GlyphCell DrawMask(in Key key)
    {
        using var path = pencil.GetGlyphPath(key.Glyph);
        if (path is null || path.IsEmpty)
            return default;
        var (stroke, drop) = (key.Stroke / 4f, key.Drop / 4f);
        var bounds = path.Bounds;
        bounds.Offset(key.Shift / 4f, 0);
        bounds.Inflate(stroke / 2, stroke / 2);
        bounds.Bottom += drop;

        var cell = MakeRoom(bounds, colored: false, out var canvas);
        canvas.Translate(key.Shift / 4f, 0);
        ink.StrokeWidth = stroke;
        ink.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        canvas.DrawPath(path, ink);
        if (drop > 0)
        {
            canvas.Translate(0, drop);
            canvas.DrawPath(path, ink);
        }
        canvas.Restore();
        return cell;
    }

    // Emoji have their own colours and no outline.
    static GlyphCell DrawPicture(in Key key)
    {
        if (key.Stroke > 0)
            return default;
        using var builder = new SKTextBlobBuilder();
        builder.AddRun([key.Glyph], pencil, SKPoint.Empty);
        using var blob = builder.Build();
        if (blob is null)
            return default;
        var size = pencil.Size;
        var cell = MakeRoom(new SKRect(-0.1f * size, -1.1f * size, 1.4f * size, 0.4f * size), colored: true, out var canvas);
        ink.Style = SKPaintStyle.Fill;
        canvas.DrawText(blob, 0, 0, ink);
        canvas.Restore();
        return cell;
    }

    // The canvas then stands at the letter's own point.
    static GlyphCell MakeRoom(SKRect bounds, bool colored, out SKCanvas canvas)
    {
        var room = SKRectI.Ceiling(bounds, true);
        room.Inflate(1, 1);
        GlyphPage? page = null;
        SKPointI corner = default;
        foreach (var one in pages)
        {
            if (one.Colored == colored && one.TryTake(room.Width, room.Height, out corner))
            {
                page = one;
                break;
            }
        }
        if (page is null)
        {
            pages.Add(page = new GlyphPage(colored));
            page.TryTake(room.Width, room.Height, out corner);
        }
        canvas = page.Canvas;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(corner.X, corner.Y, room.Width, room.Height));
        canvas.Translate(corner.X - room.Left, corner.Y - room.Top);
        return new GlyphCell(page, SKRect.Create(corner.X, corner.Y, room.Width, room.Height), room.Left, room.Top);
    }
}

/// <summary>Where a ready letter lies on its page, and from where its own point is. Without a page there is nothing to draw.</summary>
readonly record struct GlyphCell(GlyphPage? Page, SKRect Source, int Left, int Top);
