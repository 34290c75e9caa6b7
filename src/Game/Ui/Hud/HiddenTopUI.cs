namespace Tobrellan.Game;

public partial class HiddenTopUI : Component
{
}
