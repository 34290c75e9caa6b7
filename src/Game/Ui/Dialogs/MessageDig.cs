namespace Tobrellan.Game;

public partial class MessageDig : Component
{
}
