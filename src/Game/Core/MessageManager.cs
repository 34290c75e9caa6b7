namespace Tobrellan.Game;

public partial class MessageManager : Singleton<MessageManager>
{
}
