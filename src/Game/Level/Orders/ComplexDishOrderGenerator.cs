namespace Tobrellan.Game.OrderGeneration;

public partial class ComplexDishOrderGenerator : OrderGeneratorBase
{
}
