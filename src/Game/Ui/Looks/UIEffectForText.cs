namespace Tobrellan.Game;

public partial class UIEffectForText : Component
{
}
