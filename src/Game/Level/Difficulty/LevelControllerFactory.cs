namespace Tobrellan.Game.DynamicBalancing;

public static partial class LevelControllerFactory
{
}
