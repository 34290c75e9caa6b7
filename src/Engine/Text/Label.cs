namespace Tobrellan.Engine;

/// <summary>A text in a box.</summary>
public sealed partial class Label : Graphic, IPreferredSize
{
    string text = "";
    string font = "text";
    float size = 46;
    float minSize;
    float maxSize;
    float lineSpacing = 1;
    bool bold;
    bool plain;
    bool wrap = true;
    TextAlign align = TextAlign.Middle;

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value ?? "";
            TextChanged();
        }
    }

    /// <summary>"text" for reading, "title" for titles and numbers.</summary>
    public string Font { get => font; set => SetText(ref font, value); }

    /// <summary>In canvas units.</summary>
    public float Size { get => size; set => SetLines(ref size, value); }

    public bool Bold { get => bold; set => SetText(ref bold, value); }

    /// <summary>Shows tags as text: for everything that other players wrote.</summary>
    public bool Plain { get => plain; set => SetText(ref plain, value); }

    /// <summary>Off: the text stays on one line and may stick out of its box.</summary>
    public bool Wrap { get => wrap; set => SetLines(ref wrap, value); }

    public TextAlign Align { get => align; set => SetLines(ref align, value); }

    /// <summary>From line to line; 1 is the font's own distance.</summary>
    public float LineSpacing { get => lineSpacing; set => SetLines(ref lineSpacing, value); }

    /// <summary>The smallest size that <see cref="BestFit"/> takes.</summary>
    public float MinSize { get => minSize; set => SetLines(ref minSize, value); }

    /// <summary>The largest size that <see cref="BestFit"/> takes. At 0 the text has its own size.</summary>
    public float MaxSize { get => maxSize; set => SetLines(ref maxSize, value); }

    /// <summary>Makes the text as large as its box allows, between two sizes.</summary>
    public void BestFit(float min, float max)
    {
        MinSize = min;
        MaxSize = max;
    }

    void SetText<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        TextChanged();
    }

    void SetLines<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        LinesChanged();
    }
}
