namespace Tobrellan.Game;

public partial class VersionTextGetVersion : Component
{
}
