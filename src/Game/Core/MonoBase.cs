namespace Tobrellan.Game;

public partial class MonoBase : Component
{
}
