namespace Tobrellan.Game;

public partial class TextEffect : Component
{
}
