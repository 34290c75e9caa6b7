namespace Tobrellan.Game.UIEffectDefine;

public partial class UIEffectText
{
}
