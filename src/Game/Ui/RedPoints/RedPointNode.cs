namespace Tobrellan.Game.RedPoint;

public partial class RedPointNode : Component
{
}
