namespace Tobrellan.Game;

public partial class PoolTools
{
}
