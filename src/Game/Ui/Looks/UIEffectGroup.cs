namespace Tobrellan.Game;

public partial class UIEffectGroup : Component
{
}
