/*
 * Wraps a list of UIEffectText that starts empty, not null.
 */
namespace Tobrellan.Game.UIEffectDefine;

public class UIEffectTextGroup
{
    public List<UIEffectText> group = [];
}
