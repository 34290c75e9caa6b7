/*
 * Wraps a list of UIEffectShadow that starts empty, not null.
 */
namespace Tobrellan.Game.UIEffectDefine;

public class UIEffectShadowGroup
{
    public List<UIEffectShadow> group = [];
}
