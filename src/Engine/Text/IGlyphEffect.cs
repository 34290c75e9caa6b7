using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>
/// Bends, moves or colours the letters of the label on its object. Runs in component order whenever the text changes, once for
/// the letters and once more for each outline or shadow, of which only the places count.
/// </summary>
public interface IGlyphEffect
{
    void Change(GlyphQuads quads);
}

/// <summary>A corner of a letter. Places are canvas units from the box's pivot, y up.</summary>
public struct GlyphCorner
{
    public Vector3 Place;
    public Color Color;
    internal Vector2 Source;
    internal GlyphPage? Page;
}

/// <summary>The letters of a text as rectangles, blanks and line ends included, in drawing order.</summary>
public sealed class GlyphQuads
{
    /// <summary>Four for each letter: upper left, upper right, lower right, lower left.</summary>
    public List<GlyphCorner> Corners { get; } = [];

    /// <summary>Fills the list with two triangles, so six corners, for each letter.</summary>
    public void ToTriangles(List<GlyphCorner> list)
    {
        list.Clear();
        for (var i = 0; i + 3 < Corners.Count; i += 4)
        {
            list.Add(Corners[i]);
            list.Add(Corners[i + 1]);
            list.Add(Corners[i + 2]);
            list.Add(Corners[i + 2]);
            list.Add(Corners[i + 3]);
            list.Add(Corners[i]);
        }
    }

    /// <summary>Takes changed triangles back. There may be more of them than before.</summary>
    public void FromTriangles(List<GlyphCorner> list)
    {
        Corners.Clear();
        for (var i = 0; i + 5 < list.Count; i += 6)
        {
            Corners.Add(list[i]);
            Corners.Add(list[i + 1]);
            Corners.Add(list[i + 2]);
            Corners.Add(list[i + 4]);
        }
    }
}
