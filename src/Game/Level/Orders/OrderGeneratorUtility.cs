namespace Tobrellan.Game.OrderGeneration;

public static partial class OrderGeneratorUtility
{
}
