namespace Tobrellan.Game;

/// <summary>Line and shadows around a caption. Offsets are those at text size 60; a line without one is the thick one of titles.</summary>
public sealed class CaptionStyle
{
    public Color outline_color;
    public Color Shadow_color_1;
    public Color Shadow_color_2;
    public Vector2 outline_Dis;
    public Vector2 shadow_Dis_1;
    public Vector2 shadow_Dis_2;

    public static CaptionStyle Of(string outline, Vector2 outlineAt, string shadow1, Vector2 shadow1At, string shadow2, Vector2 shadow2At) => new()
    {
        outline_color = Color.Parse(outline),
        outline_Dis = outlineAt,
        Shadow_color_1 = Color.Parse(shadow1),
        shadow_Dis_1 = shadow1At,
        Shadow_color_2 = Color.Parse(shadow2),
        shadow_Dis_2 = shadow2At,
    };
}
