/*
 * Moves a drawn pool towards a target complexity without changing its size. FixComplexity picks
 * the direction from the current mean and runs two passes of Exchange, which differ in direction,
 * sorting and the replacement taken from WeightedDishGenerator. The caller's list is changed in
 * place, so this has to happen before the pool is cut into orders.
 */
namespace Tobrellan.Game.OrderGeneration;

// Exchanges drawn dishes until their mean complexity is the one wanted: first within their groups, then across.
public partial class SimpleDishOrderGenerator
{
    public void FixComplexity(float targetComplexity, List<int> dishPool)
    {
        // A target of 0 leaves the pool as drawn; an empty pool has no mean to divide out.
        if (targetComplexity == 0 || dishPool.Count == 0)
            return;

        var mean = OrderGeneratorUtility.CalculateComplexityForDishPool(dishPool) / dishPool.Count;
        Log.Info($"complexity: {mean}, targetComplexity: {targetComplexity}");
        if (mean < targetComplexity)
        {
            IncreaseComplexityByReplacingInSameDishGroup(dishPool, targetComplexity);
            IncreaseComplexityByReplacing(dishPool, targetComplexity);
        }
        else
        {
            DecreaseComplexityByReplacingInSameDishGroup(dishPool, targetComplexity);
            DecreaseComplexityByReplacing(dishPool, targetComplexity);
        }
        // The first pass may leave the pool sorted by complexity, which would otherwise put
        // similar dishes into the same orders.
        OrderGeneratorUtility.Shuffle(dishPool);
    }

    public void IncreaseComplexityByReplacingInSameDishGroup(List<int> dishPool, float targetComplexity) =>
        Exchange(dishPool, targetComplexity, up: true, sort: true, WeightedDishGenerator.ReplaceWithComplexDishInSameDishGroup);

    public void IncreaseComplexityByReplacing(List<int> dishPool, float targetComplexity) =>
        Exchange(dishPool, targetComplexity, up: true, sort: false, WeightedDishGenerator.ReplaceWithComplexDish);

    public void DecreaseComplexityByReplacingInSameDishGroup(List<int> dishPool, float targetComplexity) =>
        Exchange(dishPool, targetComplexity, up: false, sort: true, WeightedDishGenerator.ReplaceWithSimpleDishInSameDishGroup);

    public void DecreaseComplexityByReplacing(List<int> dishPool, float targetComplexity) =>
        Exchange(dishPool, targetComplexity, up: false, sort: false, WeightedDishGenerator.ReplaceWithSimpleDish);

    public void ReplaceWithSimpleDishInSameDishGroup(List<int> dishPool)
    {
        // There is no target here: each dish goes down to the simplest of its group, and the pool
        // keeps the order of the old complexities.
        Sort(dishPool, ascending: false);
        for (var place = 0; place < dishPool.Count; place++)
            dishPool[place] = WeightedDishGenerator.ReplaceWithSimpleDishInSameDishGroup(dishPool[place]);
    }

    void Exchange(List<int> pool, float target, bool up, bool sort, Func<int, int> replace)
    {
        var total = OrderGeneratorUtility.CalculateComplexityForDishPool(pool);
        // Sums are compared instead of means, so one running total is enough: 10 dishes with a
        // target of 2.5 need 25.
        var goal = pool.Count * target;
        Log.Info("Complexity:" + (total / pool.Count));
        // When the first pass has reached the goal, the second ends here and changes nothing.
        if (up ? total >= goal : total <= goal)
            return;
        if (sort)
            Sort(pool, ascending: up);
        // Stops at the first exchange that reaches the goal, so the total may overshoot: 23 plus 4
        // passes 25 and stays 27. A goal out of reach ends after one round.
        for (var place = 0; place < pool.Count && (up ? total < goal : total > goal); place++)
        {
            var old = pool[place];
            pool[place] = replace(old);
            total += WeightedDishGenerator.DishCmplx(pool[place]) - WeightedDishGenerator.DishCmplx(old);
            Log.Info($"old dish, new dish:{old}:{pool[place]}");
        }
    }

    void Sort(List<int> pool, bool ascending)
    {
        List<int> sorted = [.. pool.OrderBy(WeightedDishGenerator.DishCmplx)];
        if (!ascending)
            sorted.Reverse();
        pool.Clear();
        pool.AddRange(sorted);
    }
}
