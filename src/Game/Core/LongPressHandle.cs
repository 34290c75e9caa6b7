namespace Tobrellan.Game;

public partial class LongPressHandle : Component
{
}
