namespace Tobrellan.Game;

public partial class MissionData
{
}
