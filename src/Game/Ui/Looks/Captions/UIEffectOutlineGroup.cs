/*
 * Holds the outline changes that UIEffectGroup applies together for one index.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectOutlineGroup
{
    public List<UIEffectOutline> group = [];
}
