/*
 * Turns a string into glyphs whose widths are parts of the text size, and notes before which of
 * them a line may end. Read resets the state and walks the text: tags go to Tags, the rest to
 * Take, which adds one glyph or hands joined scripts and composed characters to Shape. SetGap has
 * to run before Add, because it leaves its verdict in gap, which Add stores in the new glyph and
 * clears. Glyphs only grows, so just the first Count entries belong to the current text.
 */
using System.Globalization;
using System.Text;

namespace Tobrellan.Engine;

/// <summary>A text turned into glyphs, still without size and lines. Keeps its room, so that a new text allocates nothing.</summary>
sealed class TextShape
{
    const char EmojiMark = '\uFE0F';

    static readonly HarfBuzzSharp.Buffer buffer = new();

    public readonly TextTags Tags = new();
    public TextGlyph[] Glyphs = new TextGlyph[8];
    public int Count;
    FontChain chain = null!;
    int last;               // the character before, for breaks and kerning
    int beforeLast;
    bool lastWasSpace;
    TextGap gap;

    public Span<TextGlyph> All => Glyphs.AsSpan(0, Count);

    public void Read(string text, FontChain font, bool plain)
    {
        chain = font;
        Count = last = beforeLast = 0;
        lastWasSpace = false;
        gap = TextGap.None;
        Tags.Clear();
        for (var at = 0; at < text.Length;)
        {
            // Take gives the number of units the tag used; at 0 the '<' is read as an ordinary
            // character.
            var tag = !plain && text[at] == '<' ? Tags.Take(text.AsSpan(at)) : 0;
            at += tag > 0 ? tag : Take(text, at);
        }
        // A last, empty line has its height too.
        if (gap == TextGap.Forced)
            Add(new FontGlyph(chain.First, 0, 0), text.Length, 0, isSpace: true);
    }

    int Take(string text, int at)
    {
        var character = text[at];
        if (character == '\n')
        {
            // The mark itself is a blank at the end of its line.
            Add(new FontGlyph(chain.First, 0, 0), at, 1, isSpace: true);
            // Set after Add, which clears it, so that the next glyph starts the line. With last at
            // 0 there is neither kerning nor a break check across the two lines.
            gap = TextGap.Forced;
            last = 0;
            return 1;
        }
        var length = Length(text, at);
        if (NeedsShaping(text.AsSpan(at, length)))
            return Shape(text, at, length);

        Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out _);
        if (IsInvisible(rune.Value))
        {
            // It gets no glyph but counts as the character before: after a 0x200B,
            // TextBreaks.Allowed lets the line end. 0x2060 leaves last as it was.
            last = rune.Value == 0x2060 ? last : rune.Value;
            return length;
        }
        var glyph = length > 1 && text[at + length - 1] == EmojiMark ? chain.FindEmoji(rune.Value) : chain.Find(rune.Value == '\t' ? ' ' : rune.Value);
        var isSpace = rune.Value is ' ' or '\t' or 0x3000;
        SetGap(rune.Value, isSpace);
        // Kerning changes the advance of the left glyph, so this must come before Add, while that
        // glyph is still the last one.
        if (Count > 0 && last is > 32 and < 0x530 && rune.Value is > 32 and < 0x530 && Glyphs[Count - 1].Face == glyph.Face)
            Glyphs[Count - 1].Width += glyph.Face.Kerning(last, rune.Value);
        Add(glyph, at, length, isSpace);
        (beforeLast, last) = (last, rune.Value);
        return length;
    }

    void SetGap(int character, bool isSpace)
    {
        // A blank gets no gap, so it stays at the end of its line and the glyph after it may start
        // the next.
        if (gap != TextGap.Forced && last != 0 && !isSpace && (lastWasSpace || TextBreaks.Allowed(last, character)))
            gap = lastWasSpace || TextBreaks.BetweenPhrases(beforeLast, last, character, Fonts.IsJapanese) ? TextGap.Allowed
                : TextBreaks.IsWithinForeignWord(last, character) ? TextGap.InWord
                : TextGap.InPhrase;
        // Only the third character shows that a phrase began: in 最後のお客, お is first marked InPhrase
        // and is raised to Allowed once 客 is read.
        if (Fonts.IsJapanese && Count > 0 && Glyphs[Count - 1].Gap == TextGap.InPhrase && TextBreaks.IsPolite(beforeLast, last, character))
            Glyphs[Count - 1].Gap = TextGap.Allowed;
    }

    void Add(FontGlyph glyph, int at, int length, bool isSpace)
    {
        if (Count == Glyphs.Length)
            Array.Resize(ref Glyphs, Count * 2);
        Glyphs[Count++] = new TextGlyph
        {
            Face = glyph.Face,
            Id = glyph.Id,
            Style = (ushort)Tags.Current,
            At = at,
            Length = (byte)Math.Min(length, 255),
            IsSpace = isSpace,
            Gap = gap,
            Width = glyph.Width,
        };
        gap = TextGap.None;
        lastWasSpace = isSpace;
    }

    // Letters that change each other, and characters made of several.
    int Shape(string text, int at, int length)
    {
        Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out _);
        var face = (Joins(text[at]) ? chain.Find(rune.Value) : chain.FindEmoji(rune.Value)).Face;
        // A joining letter's form depends on its neighbours, so the whole run is shaped at once,
        // with the face found for its first character. Only its first glyph receives a gap.
        while (at + length < text.Length && Joins(text[at + length - 1]) && Joins(text[at + length]))
            length += Length(text, at + length);

        SetGap(rune.Value, false);
        buffer.ClearContents();
        buffer.AddUtf16(text.AsSpan(at, length));
        buffer.GuessSegmentProperties();
        face.Shape(buffer);
        var glyphs = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < glyphs.Length; i++)
        {
            var cluster = (int)glyphs[i].Cluster;
            // Glyphs of one cluster share their characters; the further ones get length 0, so that
            // no unit is counted twice.
            var isFurther = i > 0 && glyphs[i - 1].Cluster == glyphs[i].Cluster;
            Add(new FontGlyph(face, (ushort)glyphs[i].Codepoint, FontFace.FromShaper(places[i].XAdvance)), at + cluster, isFurther ? 0 : ClusterLength(glyphs, i, length), false);
            Glyphs[Count - 1].ShiftX = FontFace.FromShaper(places[i].XOffset);
            Glyphs[Count - 1].ShiftY = -FontFace.FromShaper(places[i].YOffset);
        }
        last = rune.Value;
        return length;
    }

    /// <summary>
    /// Looks through all glyphs for the next higher cluster, since right-to-left runs list them in
    /// falling order: with clusters 4, 2, 0 and end 6, each glyph covers 2 units.
    /// </summary>
    static int ClusterLength(ReadOnlySpan<HarfBuzzSharp.GlyphInfo> glyphs, int index, int end)
    {
        var start = glyphs[index].Cluster;
        foreach (var glyph in glyphs)
        {
            if (glyph.Cluster > start)
                end = Math.Min(end, (int)glyph.Cluster);
        }
        return end - (int)start;
    }

    static int Length(string text, int at)
    {
        // Combining marks start at 0x300, so two units below that never form one character here,
        // and a '\n' after '\r' is still met by Take.
        if (text[at] < 0x300 && (at + 1 == text.Length || text[at + 1] < 0x300))
            return 1;
        return StringInfo.GetNextTextElementLength(text.AsSpan(at));
    }

    /// <summary>
    /// A lone surrogate pair, or one unit with the emoji mark, is a single glyph that Take finds
    /// without shaping.
    /// </summary>
    static bool NeedsShaping(ReadOnlySpan<char> element) =>
        Joins(element[0]) || (element.Length > 1 && !(element.Length == 2 && (char.IsHighSurrogate(element[0]) || element[1] == EmojiMark)));

    // Hebrew and Arabic to Tibetan, Myanmar, Khmer.
    static bool Joins(char character) =>
        character is >= '\u0590' and < '\u10A0' or >= '\u1780' and < '\u1800' or >= '\uFB1D' and < '\uFE00';

    static bool IsInvisible(int character) =>
        character is < 32 and not '\t' or 0xAD or >= 0x200B and <= 0x200F or >= 0x2028 and <= 0x202E or >= 0x2060 and <= 0x2064 or >= 0xFE00 and <= 0xFE0F or 0xFEFF;
}
