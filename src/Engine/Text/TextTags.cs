using System.Globalization;

namespace Tobrellan.Engine;

/// <summary>Reads the tags in texts: color, size, b and i. What is no tag stays text.</summary>
public sealed class TextTags
{
    readonly List<TextStyle> styles = [default];
    readonly List<(char Kind, int Outer)> open = [];

    internal int Current { get; private set; }

    internal TextStyle this[int index] => styles[index];

    /// <summary>Makes a text from outside, such as a player's name, safe to stand among tags.</summary>
    public static string Escape(string text) => text.Replace("<", "<\u2060");

    internal void Clear()
    {
        Current = 0;
        open.Clear();
        styles.RemoveRange(1, styles.Count - 1);
    }

    /// <summary>Takes the tag at the start of the text and tells its length; 0 when there is none.</summary>
    internal int Take(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (end < 2)
            return 0;
        var tag = text[1..end];
        return (tag[0] == '/' ? Close(tag[1..]) : Open(tag)) ? end + 1 : 0;
    }

    bool Open(ReadOnlySpan<char> tag)
    {
        var style = styles[Current];
        if (tag is "b")
            style = style with { Bold = true };
        else if (tag is "i")
            style = style with { Italic = true };
        else if (tag.StartsWith("color=") && Color.TryParse(tag[6..].Trim('"'), out var color))
            style = style with { Color = color };
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..].Trim('"'), NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size > 0 && size < 1000)
            style = style with { Size = size };
        else
            return false;
        open.Add((tag[0], Current));
        Current = styles.Count;
        styles.Add(style);
        return true;
    }

    bool Close(ReadOnlySpan<char> name)
    {
        if (open.Count == 0 || name is not ("b" or "i" or "color" or "size") || open[^1].Kind != name[0])
            return false;
        Current = open[^1].Outer;
        open.RemoveAt(open.Count - 1);
        return true;
    }
}
