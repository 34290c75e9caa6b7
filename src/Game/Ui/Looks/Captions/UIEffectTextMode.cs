namespace Tobrellan.Game.UIEffectDefine;

public class UIEffectTextMode(UIEffectType type, string color, Vector2 distance)
{
    public UIEffectType type = type;

    /// <summary>White when the text is no colour.</summary>
    public Color color = Color.TryParse(color, out var parsed) ? parsed : Color.White;

    public Vector2 distance = distance;
}
