/*
 * Holds the text changes that UIEffectGroup applies together for one index.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectTextGroup
{
    public List<UIEffectText> group = [];
}
