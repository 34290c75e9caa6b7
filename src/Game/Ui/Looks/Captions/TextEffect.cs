/*
 * Recolours and multiplies the corners of a text's letters. Change unpacks the quads into one list
 * of triangle corners, ModifyVertices runs gradient, outline and shadow over it, and the result is
 * written back to the quads. The order matters: the outline copies letters that are already
 * blended, and the shadow falls from letters and outline together.
 */
namespace Tobrellan.Game;

/// <summary>Letters in two colours, with a line and a shadow made of copies of them.</summary>
public class TextEffect : Component, IGlyphEffect
{
    public enum Type
    {
        Vertical,
        Horizontal,
    }

    public bool UseGradient;
    public Type GradientType;
    public float Offset;
    public Color StartColor = Color.White;      // at the top, or at the left
    public Color EndColor = Color.Black;
    public bool useGraphicAlpha;
    public bool UseOutLine;
    public Color OutLineColor = Color.White;
    public Vector2 OutLineOffset;
    public bool UseShadow;
    public Color ShadowColor = Color.White;
    public Vector2 ShadowOffset;

    /// <summary>
    /// Kept between calls, so that its storage is used again instead of being allocated for each
    /// change.
    /// </summary>
    readonly List<GlyphCorner> corners = [];

    public void Change(GlyphQuads quads) => ModifyMesh(quads);

    public void ModifyMesh(GlyphQuads quads)
    {
        if (!Enabled)
            return;
        quads.ToTriangles(corners);
        ModifyVertices(corners);
        quads.FromTriangles(corners);
    }

    public void ModifyVertices(List<GlyphCorner> list)
    {
        if (UseGradient)
            Blend(list);
        if (UseOutLine)
            ApplyOutline(list);
        if (UseShadow)
            ApplyShadowZeroAlloc(list, ShadowColor, 0, list.Count, ShadowOffset.X, ShadowOffset.Y);
    }

    /// <summary>Each pass takes all that is there, so that the line closes at the corners.</summary>
    public void ApplyOutline(List<GlyphCorner> list)
    {
        var (x, y) = (OutLineOffset.X, OutLineOffset.Y);
        // Each of the four passes doubles the list, so 6 corners become 96. With offset (1, 1) the
        // first two passes leave copies at (2, 0), (1, -1), (1, 1) and (0, 0); the untouched
        // letters stay last.
        list.EnsureCapacity(list.Count * 16);
        ApplyShadowZeroAlloc(list, OutLineColor, 0, list.Count, x, y);
        ApplyShadowZeroAlloc(list, OutLineColor, 0, list.Count, x, -y);
        ApplyShadowZeroAlloc(list, OutLineColor, 0, list.Count, -x, y);
        ApplyShadowZeroAlloc(list, OutLineColor, 0, list.Count, -x, -y);
    }

    /// <summary>Copies letters to the end, where they are drawn last, and turns those before into their shadow.</summary>
    public void ApplyShadowZeroAlloc(List<GlyphCorner> list, Color color, int start, int end, float x, float y)
    {
        list.EnsureCapacity(list.Count + end - start);
        // The end was fixed by the caller, so copies added here are not copied again. The added
        // one keeps its place and colour; the one at i is moved and recoloured.
        for (var i = start; i < end; i++)
        {
            var corner = list[i];
            list.Add(corner);
            corner.Place += new Vector3(x, y, 0);
            corner.Color = useGraphicAlpha ? color.WithAlpha(color.A * corner.Color.A) : color;
            list[i] = corner;
        }
    }

    void Blend(List<GlyphCorner> list)
    {
        if (list.Count == 0)
            return;
        float low = float.MaxValue, high = float.MinValue;
        foreach (var corner in list)
            (low, high) = (MathF.Min(low, Along(corner)), MathF.Max(high, Along(corner)));
        for (var i = list.Count - 1; i >= 0; i--)
        {
            var corner = list[i];
            // Measured over the whole text, not letter by letter: with corners from 0 to 40 and no
            // Offset, one at 10 gets 0.25. Without any extent the share is 0, which avoids a
            // division by zero.
            var share = high > low ? Math.Clamp((Along(corner) - low) / (high - low) - Offset, 0, 1) : 0;
            corner.Color = GradientType == Type.Horizontal ? Color.Mix(StartColor, EndColor, share) : Color.Mix(EndColor, StartColor, share);
            list[i] = corner;
        }
    }

    float Along(in GlyphCorner corner) => GradientType == Type.Horizontal ? corner.Place.X : corner.Place.Y;
}
