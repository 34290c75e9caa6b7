namespace Tobrellan.Game;

public partial class MessageEvent
{
}
