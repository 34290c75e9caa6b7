namespace Tobrellan.Game;

public partial class PlayerStatistics
{
}
