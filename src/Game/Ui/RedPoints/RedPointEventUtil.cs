namespace Tobrellan.Game;

public static partial class RedPointEventUtil
{
}
