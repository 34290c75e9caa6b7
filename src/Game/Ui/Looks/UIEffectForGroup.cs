namespace Tobrellan.Game;

public partial class UIEffectForGroup : Component
{
}
