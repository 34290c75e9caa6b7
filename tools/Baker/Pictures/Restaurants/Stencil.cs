/*
 * Reads a drawing's measures from its file: Of decodes just the bounds of a raster picture, which
 * gets no colours, and searches the text of an .svg with two patterns.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>What can be told of a drawing without painting it: its size, its origin and its colours.</summary>
sealed partial record Stencil(Vector2 Size, Vector2 Origin, HashSet<string> Colours)
{
    public static Stencil Of(string file)
    {
        if (Path.GetExtension(file) != ".svg")
        {
            var picture = SKBitmap.DecodeBounds(file);
            return new(new(picture.Width, picture.Height), default, []);
        }
        var text = File.ReadAllText(file);
        // The size stays 0 by 0 unless height directly follows width and both are bare numbers;
        // "120px" does not match.
        var size = Sides().Match(text) is { Success: true } sides ? new Vector2(float.Parse(sides.Groups[1].Value), float.Parse(sides.Groups[2].Value)) : default;
        // Case is ignored, so #ffaa00 and #FFAA00 count once.
        var colours = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var colour in Colour().EnumerateMatches(text))
            colours.Add(text.Substring(colour.Index, colour.Length));
        return new(size, Drawings.OriginOf(text), colours);
    }

    [GeneratedRegex("<svg[^>]*\\swidth=\"([0-9.]+)\"\\s+height=\"([0-9.]+)\"")]
    private static partial Regex Sides();

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Colour();
}
