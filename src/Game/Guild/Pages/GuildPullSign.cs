namespace Tobrellan.Game.GuildSystem;

/// <summary>Grows at the edge past which a list is pulled: full-grown, letting go asks for more.</summary>
public class GuildPullSign : Component
{
    const float RowsInSight = 8.19f;
    const int FullPage = 30;
    const float Growth = 2;   // full-grown after half a row

    // From the template
    public SceneObject Above_Tra = null!, Below_Tra = null!, Tips_Image = null!;

    float slideValue;

    public float Min { get; private set; }
    public float Max { get; private set; }

    public bool IsPulledAbove => slideValue < 0 && MathF.Abs(slideValue - Min) * Growth > 1;
    public bool IsPulledBelow => slideValue > 0 && (slideValue - Max) * Growth > 1;

    public void Clear() => Reset(0, 0);

    /// <summary>Who has less than a page has all there is: the lower edge is out of reach.</summary>
    public void Setup(int count) => Reset(-1, Math.Max(count, FullPage) + 1 - RowsInSight);

    public void Follow(float position)
    {
        slideValue = position;
        if (position < Min)
            Show(Above_Tra, Min - position);
        else if (position > Max)
            Show(Below_Tra, position - Max);
        else
            Hide();
    }

    public void Hide() => Tips_Image.Shown = false;

    void Reset(float min, float max)
    {
        (Min, Max, slideValue) = (min, max, 0);
        Hide();
    }

    void Show(SceneObject edge, float rows)
    {
        if (Tips_Image.Parent != edge)
            Tips_Image.SetParent(edge);
        Tips_Image.Box!.Offset = Vector2.Zero;
        Tips_Image.LocalScale = new Vector3(Math.Clamp(rows * Growth, 0, 1));
        Tips_Image.Shown = true;
    }
}
