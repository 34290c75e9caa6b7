namespace Tobrellan.Game.UIEffectDefine;

public partial class UIEffectShadow
{
}
