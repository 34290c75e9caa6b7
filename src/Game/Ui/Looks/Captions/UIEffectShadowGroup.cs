/*
 * Holds the shadow changes that UIEffectGroup applies together for one index.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectShadowGroup
{
    public List<UIEffectShadow> group = [];
}
