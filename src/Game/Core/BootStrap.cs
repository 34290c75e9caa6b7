namespace Tobrellan.Game;

public partial class BootStrap : Component
{
}
