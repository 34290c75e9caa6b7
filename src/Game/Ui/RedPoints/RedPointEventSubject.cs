namespace Tobrellan.Game;

public partial class RedPointEventSubject : IGameEventSubject
{
}
