namespace Tobrellan.Game;

public partial class UIEffectForSpring : Component
{
}
