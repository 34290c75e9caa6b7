/*
 * Prices dishes, measures complexity and shuffles lists for the order generators. It keeps no
 * state: prices and complexities are read from the configuration tables on each call, and the
 * shuffles change the caller's list in place.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.OrderGeneration;

public static class OrderGeneratorUtility
{
    /// <summary>What a dish costs when its ingredients have the steps recommended for the level.</summary>
    public static int ExpectedDishPrice(int level, int dishId)
    {
        var ingredients = CDManager.Data<IngredientInfoTable>().IngredientInfos;
        var price = 0;
        foreach (var food in CDManager.Data<DishInfoTable>().GetIngredients(dishId))
        {
            var ingredient = ingredients[food];
            // Steps count from 1, hence the 1 taken off for the index. With thresholds 1, 5 and
            // 10, level 7 is at step 3; a list of only two prices then gives its second.
            price += ingredient.gold[Math.Min(StepAt(level, ingredient.recomLevels), ingredient.gold.Count) - 1];
        }
        return price;
    }

    /// <summary>The step, from 1, that a level has reached. The last threshold it passes counts.</summary>
    internal static int StepAt(int level, List<int> thresholds) => thresholds.FindLastIndex(from => level >= from) + 2;

    public static float CalculateComplexityForDishPool(List<int> dishPool)
    {
        var sum = 0f;
        foreach (var dish in dishPool)
            sum += CDManager.Data<DishInfoTable>().GetDishCmplx(dish);
        return sum;
    }

    public static float CalculateComplexityForOrders(List<List<int>> orders)
    {
        // The mean is taken per dish, not per order, so long orders weigh more.
        var dishes = orders.Sum(order => order.Count);
        return dishes == 0 ? 0 : orders.Sum(CalculateComplexityForDishPool) / dishes;
    }

    public static void Shuffle<T>(List<T> list) => MultipleShuffle(list, 2);

    public static void MultipleShuffle<T>(List<T> list, int shuffleTimes)
    {
        for (var time = 0; time < shuffleTimes; time++)
            SingleShuffle(list);
    }

    public static void SingleShuffle<T>(List<T> list)
    {
        // Each place swaps with itself or a later one, so places already passed stay settled and
        // the last needs no turn.
        for (var place = 0; place < list.Count - 1; place++)
        {
            var other = Rand.Int(place, list.Count);
            (list[place], list[other]) = (list[other], list[place]);
        }
    }
}
