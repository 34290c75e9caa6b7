/*
 * Wraps a list of UIEffectOutline that starts empty, not null.
 */
namespace Tobrellan.Game.UIEffectDefine;

public class UIEffectOutlineGroup
{
    public List<UIEffectOutline> group = [];
}
