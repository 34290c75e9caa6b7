using System.Numerics;

namespace Tobrellan.Engine;

public sealed partial class Label
{
    static readonly TextLines trial = new();    // for questions that leave the layout alone

    readonly TextShape shape = new();
    readonly TextLines lines = new();
    FontChain chain = null!;
    int fontsVersion = -1;
    bool textIsOld = true;
    bool linesAreOld = true;
    Vector2 room;
    float fittedSize;

    /// <summary>The size that the text is drawn with.</summary>
    public float FittedSize
    {
        get
        {
            LayOut();
            return fittedSize;
        }
    }

    /// <summary>How far the lines stick out of the box, in canvas units.</summary>
    public Vector2 Excess
    {
        get
        {
            LayOut();
            return Vector2.Max(Vector2.Zero, new Vector2(lines.Width, lines.Height) - room);
        }
    }

    /// <summary>A word is wider than the box and goes on in the next line.</summary>
    public bool CutsWords
    {
        get
        {
            LayOut();
            return lines.CutWords;
        }
    }

    /// <summary>The width of the longest line when nothing but the text itself breaks lines.</summary>
    public float PreferredWidth
    {
        get
        {
            Measure(float.PositiveInfinity);
            return MathF.Ceiling(trial.Width);
        }
    }

    /// <summary>The height of all lines at the box's present width.</summary>
    public float PreferredHeight
    {
        get
        {
            Measure(LineRoom(Object.Box?.Width ?? 0));
            return MathF.Ceiling(trial.Height);
        }
    }

    /// <summary>How many 16-bit units of the text stand on lines that fit into the box.</summary>
    public int CharsThatFit
    {
        get
        {
            LayOut();
            return lines.CharactersWithin(shape, text.Length, room.Y);
        }
    }

    /// <summary>How far a character moves the next one, in canvas units.</summary>
    public float Advance(char character) => Fonts.Get(font).Find(character).Width * FittedSize;

    float OwnSize => maxSize > 0 ? maxSize : size;

    void TextChanged()
    {
        textIsOld = true;
        LinesChanged();
    }

    void LinesChanged()
    {
        linesAreOld = true;
        LookChanged();
        Layout.Changed(Object);
    }

    float LineRoom(float width) => wrap && width > 0 ? width : float.PositiveInfinity;

    void Measure(float width)
    {
        ReadText();
        trial.Break(shape, OwnSize, 1, width, Spacing);
    }

    float Spacing => chain.First.LineHeight * lineSpacing;

    void ReadText()
    {
        if (!textIsOld && fontsVersion == Fonts.Version)
            return;
        chain = Fonts.Get(font);
        shape.Read(text, chain, plain);
        fontsVersion = Fonts.Version;
        textIsOld = false;
        linesAreOld = true;
    }

    void LayOut()
    {
        ReadText();
        var box = Object.Box?.Size ?? Vector2.Zero;
        if (!linesAreOld && room == box)
            return;
        room = box;
        linesAreOld = false;
        fittedSize = maxSize > 0 ? FitSize() : size;
        BreakLines(fittedSize);
        lines.Place(shape, room.X, room.Y, (int)align % 3 / 2f, (int)align / 3 / 2f, chain.First.CapHeight);
        LookChanged();
    }

    void BreakLines(float at) => lines.Break(shape, at, at / OwnSize, LineRoom(room.X), Spacing);

    // The largest whole size at which all lines fit and no word is cut.
    float FitSize()
    {
        var (low, high) = ((int)Math.Min(minSize, maxSize), (int)maxSize);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            BreakLines(middle);
            if (lines.CutWords || lines.Width > room.X + 0.5f || lines.Height > room.Y + 0.5f)
                high = middle - 1;
            else
                low = middle;
        }
        return low;
    }
}
