namespace Tobrellan.Game;

public partial class IGameEventSubject
{
}
