namespace Tobrellan.Engine;

enum TextGap : byte
{
    None,       // the line goes on
    InWord,     // a line may end before this glyph, but would cut a word
    InPhrase,   // a line may end before this glyph, but would tear a phrase
    Allowed,    // a line may end before this glyph
    Forced,     // a new line starts here
}

/// <summary>One glyph of a text. Lengths are parts of the text size until it is laid out, then canvas units.</summary>
struct TextGlyph
{
    public FontFace Face;
    public ushort Id;
    public ushort Style;
    public int At;              // where its characters start in the text
    public byte Length;         // how many 16-bit units; 0 for the further glyphs of one character
    public bool IsSpace;
    public TextGap Gap;
    public float Width;
    public float ShiftX;
    public float ShiftY;

    // Set by the layout: the start of the baseline, y down from the upper left corner of the text's room.
    public float X;
    public float Y;
    public float Size;
}
