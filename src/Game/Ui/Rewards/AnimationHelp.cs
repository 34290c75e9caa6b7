namespace Tobrellan.Game;

public partial class AnimationHelp
{
}
