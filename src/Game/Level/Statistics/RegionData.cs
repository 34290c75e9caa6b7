namespace Tobrellan.Game;

public partial class RegionData
{
}
