namespace Tobrellan.Game;

public partial class TouchEventsManager : Component
{
}
