namespace Tobrellan.Game;

[Pending]
public class UIText : Component
{
}
