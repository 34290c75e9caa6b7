using System.Text.RegularExpressions;

namespace Tobrellan.Baker;

/// <summary>
/// The painter keeps a blurred shape by its filter's "url(#name)" and by its box, colours and all: the next shape with both would
/// come out as the first one again. Of a filter that is named without "url" it keeps nothing.
/// </summary>
static partial class Blurs
{
    /// <summary>The drawing as the painter needs it.</summary>
    public static string Apart(string drawing) => Filter().Replace(drawing, "filter=\"$1\"");

    /// <summary>
    /// Whether one outline is blurred in two colours. A cache may still hold such a drawing with the first colour twice, so it has
    /// a key of its own. All drawings are asked at every bake: it has to be quick.
    /// </summary>
    public static bool AreMixed(ReadOnlySpan<byte> drawing)
    {
        var colours = new Dictionary<int, int>();
        var seen = 0;
        while (drawing[seen..].IndexOf("filter=\"url("u8) is >= 0 and var next)
        {
            var use = seen + next;
            seen = use + 1;
            var shape = drawing[Math.Max(drawing[..use].LastIndexOf((byte)'<'), 0)..];
            // A group's shape is the first one in it.
            if (shape.StartsWith("<g "u8))
                shape = After(shape, ">"u8);
            shape = Before(shape, ">"u8);
            var outline = HashOf(Before(shape, " fill="u8), Before(drawing[use..], ")"u8));
            var colour = HashOf(Before(After(shape, " fill="u8), " opacity="u8));
            if (!colours.TryAdd(outline, colour) && colours[outline] != colour)
                return true;
        }
        return false;
    }

    static ReadOnlySpan<byte> Before(ReadOnlySpan<byte> text, ReadOnlySpan<byte> mark) => text.IndexOf(mark) is >= 0 and var at ? text[..at] : text;

    static ReadOnlySpan<byte> After(ReadOnlySpan<byte> text, ReadOnlySpan<byte> mark) => text.IndexOf(mark) is >= 0 and var at ? text[(at + mark.Length)..] : default;

    static int HashOf(ReadOnlySpan<byte> text, ReadOnlySpan<byte> more = default)
    {
        var hash = new HashCode();
        hash.AddBytes(text);
        hash.AddBytes(more);
        return hash.ToHashCode();
    }

    [GeneratedRegex("filter=\"url\\((#[^)\"]+)\\)\"")]
    private static partial Regex Filter();
}
