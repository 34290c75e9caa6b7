namespace Tobrellan.Game;

/// <summary>A dish by the kitchen's own numbers.</summary>
public sealed record KitchenDish(int Number, List<int> Foods, DishRow Row);
