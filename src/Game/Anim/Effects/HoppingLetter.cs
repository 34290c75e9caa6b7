namespace Tobrellan.Game;

/// <summary>Lifts one letter of the label on its object.</summary>
public class HoppingLetter : Component, IGlyphEffect
{
    public int Letter = -1;
    public float ShiftX;

    float height;

    public void Next()
    {
        var length = Get<Label>()?.Text.Length ?? 0;
        Letter = Letter + 1 < length ? Letter + 1 : 0;
        Hop(0);
    }

    public void Hop(float height)
    {
        this.height = height;
        Get<Label>()?.MoveLetters();
    }

    public void Change(GlyphQuads quads)
    {
        var corners = quads.Corners;
        for (var i = Math.Max(0, Letter * 4); Letter >= 0 && i < Math.Min(corners.Count, Letter * 4 + 4); i++)
            corners[i] = corners[i] with { Place = corners[i].Place + new Vector3(height > 0 ? ShiftX : 0, height, 0) };
    }
}
