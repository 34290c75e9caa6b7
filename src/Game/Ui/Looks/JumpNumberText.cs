namespace Tobrellan.Game;

public partial class JumpNumberText : Component
{
}
