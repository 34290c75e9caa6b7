/*
 * Puts a stored colour and offset on one outline, or does nothing if it is gone.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectOutline
{
    public Outline? outline;
    public Color color = Color.White;
    public Vector2 distance;

    public void Refresh()
    {
        if (outline.Live() is { } look)
            (look.Color, look.Offset) = (color, distance);
    }
}
