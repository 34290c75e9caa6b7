namespace Tobrellan.Engine;

/// <summary>Breaks glyphs into lines at one size and tells how much room they take.</summary>
sealed class TextLines
{
    readonly record struct Line(int First, int End, float Width, float Size, float Top = 0);

    // A line this full may end at a phrase; a shorter one is filled up, though a phrase is torn. In Chinese that is less of a fault.
    const float FullEnough = 0.42f, FullEnoughInChinese = 0.75f;

    // A last line may follow even a short one, but not a scrap.
    const float Scrap = 0.25f;

    readonly List<Line> lines = [];

    float size;
    float scale;
    float spacing;

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>A word was longer than a line and had to be cut.</summary>
    public bool CutWords { get; private set; }

    /// <summary>Sizes given by tags are multiplied with the tag scale. The distance from line to line is a part of the size.</summary>
    public void Break(TextShape text, float baseSize, float tagScale, float room, float distance)
    {
        (size, scale, spacing) = (baseSize, tagScale, distance);
        lines.Clear();
        CutWords = false;
        Width = Height = 0;
        var glyphs = text.All;
        var (first, end, width, inked, chance, chanceWidth, phrase, phraseWidth) = (0, 0, 0f, 0f, 0, 0f, 0, 0f);
        for (; end < glyphs.Length; end++)
        {
            ref readonly var glyph = ref glyphs[end];
            if (glyph.Gap == TextGap.Forced)
            {
                Add(text, first, end, width);
                (first, width, inked, chance) = (end, 0, 0, end);
            }
            else if (glyph.Gap != TextGap.None)
            {
                (chance, chanceWidth) = (end, inked);
                if (glyph.Gap == TextGap.Allowed)
                    (phrase, phraseWidth) = (end, inked);
            }
            width += glyph.Width * SizeOf(text, glyph);
            if (glyph.IsSpace)
                continue;
            if (width > room + 0.01f && end > first)
            {
                if (chance <= first)
                {
                    if (glyph.Length == 0)
                        continue;
                    CutWords = true;
                    (chance, chanceWidth) = (end, inked);
                }
                if (phrase > first && (phraseWidth > room * (Fonts.IsJapanese ? FullEnough : FullEnoughInChinese) || (phraseWidth > room * Scrap && IsLastLine(text, phrase, room))))
                    (chance, chanceWidth) = (phrase, phraseWidth);
                else if (chance - 1 > first && glyphs[chance].Gap == TextGap.InPhrase && glyphs[chance - 1].Gap == TextGap.InPhrase && IsLeftAlone(text, chance))
                    (chance, chanceWidth) = (chance - 1, chanceWidth - (glyphs[chance - 1].Width * SizeOf(text, glyphs[chance - 1])));
                CutWords |= glyphs[chance].Gap == TextGap.InWord;
                Add(text, first, chance, chanceWidth);
                (first, width, end) = (chance, 0, chance - 1);
                inked = 0;
                continue;
            }
            inked = width;
        }
        Add(text, first, end, Math.Min(width, Math.Max(inked, room)));
    }

    /// <summary>
    /// Gives every glyph its place in a room of this size. Shares: 0 is left or top, 1 right or bottom.
    /// Capitals stand in the middle of their line, so that a caption sits in the middle of its button.
    /// </summary>
    public void Place(TextShape text, float roomWidth, float roomHeight, float shareX, float shareY, float capHeight)
    {
        var glyphs = text.All;
        var top = (roomHeight - Height) * shareY;
        for (var at = 0; at < lines.Count; at++)
        {
            var line = lines[at];
            lines[at] = line with { Top = top };
            var x = (roomWidth - line.Width) * shareX;
            var baseline = top + line.Size * (spacing + capHeight) / 2;
            for (var i = line.First; i < line.End; i++)
            {
                ref var glyph = ref glyphs[i];
                glyph.Size = SizeOf(text, glyph);
                glyph.X = x + glyph.ShiftX * glyph.Size;
                glyph.Y = baseline + glyph.ShiftY * glyph.Size;
                x += glyph.Width * glyph.Size;
            }
            top += line.Size * spacing;
        }
    }

    /// <summary>How many 16-bit units of the text stand on lines that fit into this height.</summary>
    public int CharactersWithin(TextShape text, int length, float height)
    {
        foreach (var line in lines)
        {
            height -= line.Size * spacing;
            if (height < -0.01f)
                return line.First < text.Count ? text.Glyphs[line.First].At : length;
        }
        return length;
    }

    /// <summary>The place of a character, once all are placed: from the upper left corner, y down.</summary>
    public Area PlaceOf(TextShape text, int character)
    {
        var glyphs = text.All;
        foreach (var line in lines)
        {
            for (var i = line.First; i < line.End; i++)
            {
                ref readonly var glyph = ref glyphs[i];
                if (glyph.At + glyph.Length > character || (glyph.Length == 0 && glyph.At == character))
                    return new Area(glyph.X, line.Top, glyph.Width * glyph.Size, line.Size * spacing);
            }
        }
        if (glyphs.Length == 0)
            return default;
        ref readonly var last = ref glyphs[^1];
        return new Area(last.X + last.Width * last.Size, lines[^1].Top, 0, lines[^1].Size * spacing);
    }

    /// <summary>The character before which a point lies.</summary>
    public int NearestGap(TextShape text, float x, float y, int length)
    {
        var glyphs = text.All;
        for (var at = 0; at < lines.Count; at++)
        {
            var line = lines[at];
            if (y > line.Top + line.Size * spacing && at < lines.Count - 1)
                continue;
            for (var i = line.First; i < line.End; i++)
            {
                if (x < glyphs[i].X + glyphs[i].Width * glyphs[i].Size / 2)
                    return glyphs[i].At;
            }
            // Behind the last character, but before the blank at which the line ended.
            return at == lines.Count - 1 ? length : glyphs[line.End - 1].IsSpace ? glyphs[line.End - 1].At : glyphs[line.End].At;
        }
        return length;
    }

    // All that is left of the paragraph fits behind this place, so no line is lost by an early end.
    bool IsLastLine(TextShape text, int from, float room)
    {
        var width = 0f;
        for (var at = from; at < text.Count && (at == from || text.Glyphs[at].Gap != TextGap.Forced); at++)
        {
            width += text.Glyphs[at].IsSpace ? 0 : text.Glyphs[at].Width * SizeOf(text, text.Glyphs[at]);
            if (width > room)
                return false;
        }
        return true;
    }

    // One character, perhaps with a full stop, would be the whole last line: mostly half of a word.
    static bool IsLeftAlone(TextShape text, int at) =>
        at + 1 == text.Count || text.Glyphs[at + 1].Gap == TextGap.Forced || (text.Glyphs[at + 1].Gap == TextGap.None && (at + 2 == text.Count || text.Glyphs[at + 2].Gap == TextGap.Forced));

    void Add(TextShape text, int first, int end, float width)
    {
        var largest = 0f;
        foreach (ref readonly var glyph in text.All[first..end])
            largest = Math.Max(largest, SizeOf(text, glyph));
        lines.Add(new Line(first, end, width, largest));
        Width = Math.Max(Width, width);
        Height += largest * spacing;
    }

    float SizeOf(TextShape text, in TextGlyph glyph) => glyph.Style > 0 && text.Tags[glyph.Style].Size is > 0 and var own ? own * scale : size;
}
