namespace Tobrellan.Game;

public partial class MessageBoxManager : Singleton<MessageBoxManager>
{
}
