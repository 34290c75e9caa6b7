namespace Tobrellan.Game.OrderGeneration;

public partial class SimpleDishOrderGenerator : OrderGeneratorBase
{
}
