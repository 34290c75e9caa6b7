namespace Tobrellan.Game;

public partial class SpawnPool : Component
{
}
