/*
 * Puts a stored colour and offset on one shadow, or does nothing if it is gone.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectShadow
{
    public Shadow? shadow;
    public Color color = Color.White;
    public Vector2 distance;

    public void Refresh()
    {
        if (shadow.Live() is { } look)
            (look.Color, look.Offset) = (color, distance);
    }
}
