/*
 * Fills pools of dishes up to a limit: a number of dishes, an amount of money, or money with
 * combos counted in. Each loop draws with a look at the dishes already in the pool, so dishes are
 * added one by one and shuffled only at the end. The money loops keep two tallies, one by the
 * recommended prices and one by the player's own, and either can end them.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.OrderGeneration;

public partial class SimpleDishOrderGenerator
{
    /// <summary>
    /// Coins by combo length. The lengths span the same 3 to 8 as the limits in ComboInfoTable.
    /// </summary>
    static readonly (int Length, int Pay)[] combos = [(3, 10), (4, 20), (5, 30), (6, 45), (7, 60), (8, 80)];

    public int RandomDishWithWeights() => WeightedDishGenerator.RandomDishWithWeights();
    public int RandomDishWithWeights(List<int> dishPool) => WeightedDishGenerator.RandomDishWithWeights(dishPool);

    public List<int> CreateDishPoolWithDish(int targetDishNum)
    {
        var pool = new List<int>();
        while (pool.Count < targetDishNum)
            pool.Add(RandomDishWithWeights(pool));
        OrderGeneratorUtility.Shuffle(pool);
        return pool;
    }

    /// <summary>Enough dishes to earn the money, by the level's recommended prices or by the player's own.</summary>
    public List<int> CreateDishPoolWithMoney(int targetMoney, int maxMoney)
    {
        Log.Info("max combo with 15 dishes" + MaxComboWithDishNum(15, 8));
        var pool = new List<int>();
        var (expected, real) = (0, 0);
        // The dish that reaches a limit stays in the pool, so the sum may pass it. A limit of 0
        // gives an empty pool.
        while (real < maxMoney && expected < targetMoney)
        {
            var dish = RandomDishWithWeights(pool);
            pool.Add(dish);
            // The tip is rounded for each dish: a price of 25 counts as 25 + 3 = 28.
            real += WithTip(RealDishPrice(dish));
            expected += WithTip(OrderGeneratorUtility.ExpectedDishPrice(LevelInfo.lvl, dish));
        }
        Log.Info("Expected Price:" + expected);
        Log.Info("Player Price:" + real);
        OrderGeneratorUtility.Shuffle(pool);
        return pool;
    }

    // A dish without a price would never fill the till.
    static int WithTip(int price) => Math.Max(1, price + (int)MathF.Round(price * tips));

    public List<int> CreateDishPoolWithComboPerDish(float targetCpd, int maxMoney, float targetDensity)
    {
        Log.Info("max combo with 15 dishes" + MaxComboWithDishNum(15, 8));
        var pool = new List<int>();
        // A density of 1.5 allows combos up to 6, and 2 or more allows 8. Below 0.75 the result is
        // under 3, for which MaxComboWithDishNum pays nothing.
        var longest = (int)MathF.Floor(MathF.Min(targetDensity * 4, 8));
        var (expected, real) = (0, 0);
        float expectedTotal = 0, realTotal = 0, bestTotal = 0;
        while (maxMoney > 0 && maxMoney > MathF.Min(expectedTotal, bestTotal) && realTotal < maxMoney)
        {
            var dish = RandomDishWithWeights(pool);
            pool.Add(dish);
            expected += Math.Max(1, OrderGeneratorUtility.ExpectedDishPrice(LevelInfo.lvl, dish));
            real += Math.Max(1, RealDishPrice(dish));
            var best = MaxComboWithDishNum(pool.Count, longest);
            // With 10 dishes at 2.7 coins each, 27 becomes 25; what the combos can pay at best is
            // the ceiling.
            var combo = Math.Min(round5(pool.Count * targetCpd), best);
            expectedTotal = expected + combo + (expected * tips);
            realTotal = real + combo + (real * tips);
            bestTotal = real + best + (real * tips);
        }
        Log.Info($"Expected Total:{expectedTotal}Real Total:{realTotal}RealMax Total:{bestTotal}");
        OrderGeneratorUtility.Shuffle(pool);
        return pool;
    }

    /// <summary>The price with the player's own ingredients.</summary>
    public int RealDishPrice(int dishId)
    {
        var ingredients = CDManager.Data<IngredientInfoTable>();
        return CDManager.Data<DishInfoTable>().GetIngredients(dishId)
            .Sum(food => ingredients.GetPrice(food, PlayerRuntimeData.PlayerIngredientLevel(LevelInfo.region, ingredients.GetIngredientIDFromTableID(food))));
    }

    /// <summary>The most that combos can pay with so many dishes and no combo longer than <paramref name="maxCombo"/>.</summary>
    public int MaxComboWithDishNum(int dishNum, int maxCombo)
    {
        // Indexed by number of dishes, from 0. A negative number still leaves one cell, and the
        // answer is 0.
        var best = new int[Math.Max(dishNum, 0) + 1];
        if (maxCombo is >= 3 and <= 8)
            foreach (var (length, pay) in combos)
                if (length <= maxCombo)
                    CompleteBackPack(length, pay, dishNum, best);
        return best[^1];
    }

    public void CompleteBackPack(int combo, int comboCoin, int dishNum, int[] maxComboCoins)
    {
        // Counting upwards lets the same length be used again: for length 3, cell 3 gets 10 and
        // cell 6 builds on it to get 20.
        for (var dishes = combo; dishes <= dishNum; dishes++)
            maxComboCoins[dishes] = Math.Max(maxComboCoins[dishes], maxComboCoins[dishes - combo] + comboCoin);
    }

    /// <summary>
    /// Rounds towards zero, not to the nearest: 29.9 becomes 29, then 25. The cast comes before the
    /// division, which is therefore between integers.
    /// </summary>
    public int round5(float number) => (int)number / 5 * 5;
}
