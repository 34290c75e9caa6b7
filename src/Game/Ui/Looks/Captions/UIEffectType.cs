/*
 * Names the kind of effect that a UIEffectTextMode carries beside its colour and distance.
 */
namespace Tobrellan.Game.UIEffectDefine;

public enum UIEffectType
{
    Font,
    Image,
    Shadow,
    Outline,
}
