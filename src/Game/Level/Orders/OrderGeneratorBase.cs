namespace Tobrellan.Game.OrderGeneration;

public abstract partial class OrderGeneratorBase
{
}
