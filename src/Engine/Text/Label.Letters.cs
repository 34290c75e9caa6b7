using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Label
{
    const float LargestLetter = 320;    // device pixels; larger ones are stretched
    const int Snapped = 48 * 4;         // from this size on letters stand on whole pixels
    const int MostShadows = 2;

    readonly List<Letter> letters = [];
    readonly List<TextLook> looks = [];     // the outline, then shadows; drawn from last to first
    SKRect inked;                           // what the letters cover, in their pixels
    float lettersScale;                     // device pixels in a canvas unit, for which the letters were made
    float lastScale;
    int steadyDraws;
    int sheetsVersion;
    bool lookIsOld = true;

    /// <summary>A ready letter, in device pixels from the upper left corner of the box. Its look is an index, or -1 for the text itself.</summary>
    readonly record struct Letter(GlyphCell Cell, float X, float Y, int Look, int Style);

    internal void LookChanged() => lookIsOld = true;

    // While the text grows or shrinks its letters are stretched; once it rests they are made anew, sharp.
    float ScaleForLetters(float scale, float growth)
    {
        steadyDraws = MathF.Abs(scale - lastScale) <= scale * 1e-4f ? steadyDraws + 1 : 0;
        lastScale = scale;
        if (lettersScale == 0)
            return growth is > 0 and < 1.5f ? scale / growth : scale;
        var isNear = MathF.Abs(scale - lettersScale) <= scale * 1e-3f;
        return !isNear && (steadyDraws >= 2 || scale > lettersScale * 2) ? scale : lettersScale;
    }

    void MakeLetters(float scale)
    {
        scale = Math.Min(scale, LargestLetter / Math.Max(fittedSize, 1));
        if (!lookIsOld && scale == lettersScale && sheetsVersion == GlyphSheets.Version)
            return;
        lookIsOld = false;
        lettersScale = scale;
        sheetsVersion = GlyphSheets.Version;
        FindLooks();
        letters.Clear();
        inked = SKRect.Empty;
        ClearMeshes();
        effects.Clear();
        Object.GetAll(effects);
        effects.RemoveAll(static effect => effect is Component { Enabled: false });
        if (effects.Count > 0)
        {
            MakeMeshes();
            return;
        }
        for (var look = looks.Count - 1; look >= -1; look--)
        {
            foreach (ref readonly var glyph in shape.All)
                AddLetter(glyph, look);
        }
    }

    void FindLooks()
    {
        looks.Clear();
        foreach (var component in Object.Components)
        {
            if (component is not TextLook { Enabled: true, Color.A: > 0 } look)
                continue;
            if (look is Outline)
                looks.Insert(0, look);
            else if (looks.Count(static one => one is Shadow) < MostShadows)
                looks.Add(look);
        }
    }

    void AddLetter(in TextGlyph glyph, int look)
    {
        if (glyph.IsSpace)
            return;
        var offset = look >= 0 && looks[look] is Shadow shadow ? shadow.Offset : default;
        var x = (int)MathF.Round((glyph.X + offset.X) * lettersScale * 4);
        var isSnapped = glyph.Size * lettersScale * 4 >= Snapped;
        if (isSnapped)
            x = x + 2 & ~3;
        var cell = FindCell(glyph, look, x & 3);
        if (cell.Page is null)
            return;
        var letter = new Letter(cell, (x >> 2) + cell.Left, MathF.Round((glyph.Y - offset.Y) * lettersScale) + cell.Top, look, glyph.Style);
        letters.Add(letter);
        var own = SKRect.Create(letter.X, letter.Y, cell.Source.Width, cell.Source.Height);
        inked = letters.Count == 1 ? own : SKRect.Union(inked, own);
    }

    GlyphCell FindCell(in TextGlyph glyph, int look, int shift)
    {
        var size = glyph.Size * lettersScale * 4;
        var (stroke, drop) = (0f, 0f);
        if (look >= 0 && looks[0] is Outline outline)
        {
            var reach = Math.Max(MathF.Abs(outline.Offset.X), MathF.Abs(outline.Offset.Y));
            (stroke, drop) = reach > 0 ? (reach * 2 * lettersScale * 4, 0) : (outline.Width * size, outline.Drop * size);
        }
        return GlyphSheets.Find(glyph, shape.Tags[glyph.Style], (int)MathF.Round(size), (int)MathF.Round(stroke), (int)MathF.Round(drop), shift);
    }
}
