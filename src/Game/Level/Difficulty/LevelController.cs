namespace Tobrellan.Game.DynamicBalancing;

public partial class LevelController
{
}
