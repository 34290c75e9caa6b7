/*
 * Holds the picture changes that UIEffectGroup applies together for one index.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectImageGroup
{
    public List<UIEffectImage> group = [];
}
