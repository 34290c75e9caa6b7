using HarfBuzzSharp;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>One font file: its glyphs, their widths and how pairs of them stand together. Lengths are parts of the text size.</summary>
public sealed class FontFace
{
    const int Units = 1000;

    static readonly Feature[] kerningOnly =
        [new(Tag.Parse("liga"), 0), new(Tag.Parse("clig"), 0), new(Tag.Parse("calt"), 0), new(Tag.Parse("kern"), 1)];

    readonly SKFont ruler;
    readonly Dictionary<int, float> kerning = [];
    readonly ushort[] one = new ushort[1];
    readonly float[] widths = new float[1];
    readonly SKRect[] noBounds = [];
    readonly string file;
    Font? shaper;

    /// <param name="typeface">The font, kept for the whole run.</param>
    /// <param name="file">The font's file, if it has one: its tables are then read in place instead of copied.</param>
    public FontFace(SKTypeface typeface, string file = "")
    {
        this.file = file;
        Typeface = typeface;
        ruler = new SKFont(typeface, Units) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        IsColored = typeface.GetTableSize(Table("COLR")) > 0 || typeface.GetTableSize(Table("CBDT")) > 0;
        var metrics = ruler.Metrics;
        CapHeight = metrics.CapHeight > 0 ? metrics.CapHeight / Units : 0.7f;
        LineHeight = Math.Max((metrics.Descent - metrics.Ascent + metrics.Leading) / Units, 1.1f);
    }

    public SKTypeface Typeface { get; }

    /// <summary>Its letters are pictures: emoji.</summary>
    internal bool IsColored { get; }

    /// <summary>How high capitals stand.</summary>
    internal float CapHeight { get; }

    internal float LineHeight { get; }

    internal ushort Glyph(int character) => ruler.GetGlyph(character);

    internal float Width(ushort glyph)
    {
        one[0] = glyph;
        ruler.GetGlyphWidths(one, widths, noBounds);
        return widths[0] / Units;
    }

    /// <summary>How much nearer two letters stand than their widths say; mostly 0.</summary>
    internal float Kerning(int left, int right)
    {
        var key = left << 16 | right;
        if (!kerning.TryGetValue(key, out var distance))
            kerning.Add(key, distance = MeasureKerning(left, right));
        return distance;
    }

    /// <summary>Puts glyphs together where the letters change each other: Arabic, flags, families.</summary>
    internal void Shape(HarfBuzzSharp.Buffer buffer) => Shaper.Shape(buffer);

    internal static float FromShaper(int length) => length / (float)Units;

    Font Shaper
    {
        get
        {
            if (shaper is not null)
                return shaper;
            shaper = new Font(file == "" ? CopiedFace() : new Face(Blob.FromFile(file), 0));
            shaper.SetScale(Units, Units);
            shaper.SetFunctionsOpenType();
            return shaper;
        }
    }

    static uint Table(string name) => (uint)(name[0] << 24 | name[1] << 16 | name[2] << 8 | name[3]);

    Face CopiedFace()
    {
        using var stream = Typeface.OpenStream(out var index);
        var bytes = SKData.Create(stream);
        return new Face(new Blob(bytes.Data, (int)bytes.Size, MemoryMode.ReadOnly, () => bytes.Dispose()), index);
    }

    float MeasureKerning(int left, int right)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddCodepoints([left, right]);
        buffer.GuessSegmentProperties();
        Shaper.Shape(buffer, kerningOnly);
        var places = buffer.GetGlyphPositionSpan();
        if (places.Length != 2)
            return 0;
        var first = (uint)buffer.GetGlyphInfoSpan()[0].Codepoint;
        return FromShaper(places[0].XAdvance - Shaper.GetHorizontalGlyphAdvance(first));
    }
}
