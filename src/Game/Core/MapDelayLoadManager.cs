namespace Tobrellan.Game;

public partial class MapDelayLoadManager : Component
{
}
