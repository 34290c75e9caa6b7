namespace Tobrellan.Game;

public partial class ToggleAni : Component
{
}
