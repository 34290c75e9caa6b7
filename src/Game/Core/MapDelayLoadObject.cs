namespace Tobrellan.Game;

public partial class MapDelayLoadObject : Component
{
}
