/*
 * Finds replacements for a dish, either the extreme of its own group or the extreme of a random
 * group that beats it. It searches the group lists built at construction, so replacements come
 * from the dishes available to the level. A dish that belongs to no group comes back unchanged.
 */
namespace Tobrellan.Game.OrderGeneration;

// Simpler or more complex dishes in place of drawn ones.
public partial class WeightedDishGenerator
{
    public float DishCmplx(int dishId) => Dishes.GetDishCmplx(dishId);

    // Among equals the first of a group counts as its simplest dish and the last as its most complex one.
    public int FindSimpleDishInDishGroup(int dishGroupId) => _dishGroupsForDishes[dishGroupId].MinBy(DishCmplx);
    /// <summary>
    /// MaxBy keeps the first of equals, so the group is walked backwards to get the last.
    /// </summary>
    public int FindComplexDishInDishGroup(int dishGroupId) => Enumerable.Reverse(_dishGroupsForDishes[dishGroupId]).MaxBy(DishCmplx);

    /// <summary>
    /// The comparison is strict, so each exchange across groups really lowers the complexity, or
    /// the list is empty.
    /// </summary>
    public List<int> FindSimpleDishInEachDishGroup(int dishId) =>
        [.. _dishGroupsForDishes.Keys.Select(FindSimpleDishInDishGroup).Where(dish => DishCmplx(dish) < DishCmplx(dishId))];

    public List<int> FindComplexDishInEachDishGroup(int dishId) =>
        [.. _dishGroupsForDishes.Keys.Select(FindComplexDishInDishGroup).Where(dish => DishCmplx(dish) > DishCmplx(dishId))];

    public int FindSimpleDish(int dishId) => OneOf(FindSimpleDishInEachDishGroup(dishId), dishId);
    public int FindComplexDish(int dishId) => OneOf(FindComplexDishInEachDishGroup(dishId), dishId);

    static int OneOf(List<int> dishes, int otherwise) => dishes.Count == 0 ? otherwise : dishes[Rand.Int(0, dishes.Count)];

    /// <summary>
    /// Group 0 means that no group holds the dish, and looking it up would throw.
    /// </summary>
    public int ReplaceWithSimpleDishInSameDishGroup(int dishId) => FindDishGroupIdForDish(dishId) is not 0 and var group ? FindSimpleDishInDishGroup(group) : dishId;
    public int ReplaceWithComplexDishInSameDishGroup(int dishId) => FindDishGroupIdForDish(dishId) is not 0 and var group ? FindComplexDishInDishGroup(group) : dishId;
    public int ReplaceWithSimpleDish(int dishId) => FindDishGroupIdForDish(dishId) == 0 ? dishId : FindSimpleDish(dishId);
    public int ReplaceWithComplexDish(int dishId) => FindDishGroupIdForDish(dishId) == 0 ? dishId : FindComplexDish(dishId);
}
