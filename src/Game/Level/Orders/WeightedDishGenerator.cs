namespace Tobrellan.Game.OrderGeneration;

public partial class WeightedDishGenerator
{
}
