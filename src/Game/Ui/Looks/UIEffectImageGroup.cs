/*
 * Wraps a list of UIEffectImage that starts empty, not null.
 */
namespace Tobrellan.Game.UIEffectDefine;

public class UIEffectImageGroup
{
    public List<UIEffectImage> group = [];
}
