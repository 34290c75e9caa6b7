namespace Tobrellan.Game;

public partial class MessageEnd : Component
{
}
