/*
 * Turns a level's targets into lists of dishes per customer. Where the level has fixed orders or
 * there is nothing to draw from, the targets are ignored and CreateFixedOrders answers. Otherwise
 * a pool is drawn by number or by money, OrderNumAndQueue chooses the order sizes, and
 * CreateOrderList cuts the pool from front to back. Only the way through
 * CreateOrdersWithOrderAndDish adjusts complexity; the money ways cut the pool as drawn.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Game.OrderGeneration;

/// <summary>Draws a pool of dishes and cuts it into orders of one to three.</summary>
public partial class SimpleDishOrderGenerator(LevelController levelController) : OrderGeneratorBase
{
    const float tips = 0.13f;   // of a dish's price
    /// <summary>
    /// OrderNumAndQueue spells out the sizes 1, 2 and 3, so this cannot be changed without changing
    /// the split there.
    /// </summary>
    const int largestOrder = 3;

    public WeightedDishGenerator WeightedDishGenerator { get; } = new(levelController.LevelInfo);
    public LevelController LevelController { get; } = levelController;
    public LevelInfo LevelInfo { get; } = levelController.LevelInfo;

    /// <summary>The very list of the level's record: never sort or change it. None where the restaurant has no menu to draw from.</summary>
    public override List<List<int>> CreateFixedOrders() => LevelInfo.orders.fixedOrders ?? [];

    /// <summary>
    /// Fixed orders count even when their list is empty; only null lets the draws begin.
    /// </summary>
    bool IsFixed => LevelInfo.orders.fixedOrders is not null || !WeightedDishGenerator.HasDishes;

    public override List<List<int>> CreateOrdersWithOrder(int targetOrderNum, int targetDishNum) =>
        IsFixed ? CreateFixedOrders() : CreateOrdersWithOrderAndDish(targetOrderNum, targetDishNum);

    public override List<List<int>> CreateOrdersWithDish(int targetOrderNum, int targetDishNum) =>
        IsFixed ? CreateFixedOrders() : CreateOrdersWithOrderAndDish(targetOrderNum, targetDishNum);

    public override List<List<int>> CreateOrdersWithMoneyAndDensity(int targetMoney, int maxMoney, float targetDensity) =>
        IsFixed ? CreateFixedOrders() : Cut(CreateDishPoolWithMoney(targetMoney, maxMoney), targetDensity);

    public override List<List<int>> CreateOrdersWithCpdAndDensity(float targetCpd, int maxMoney, float targetDensity) =>
        IsFixed ? CreateFixedOrders() : Cut(CreateDishPoolWithComboPerDish(targetCpd, maxMoney, targetDensity), targetDensity);

    public override List<List<int>> CreateOrdersWithComboMoneyCpdAndDensity(int targetComboMoney, float targetCpd, float targetDensity)
    {
        if (IsFixed)
            return CreateFixedOrders();
        // Combo money of 100 at 3 coins per dish needs 34 dishes, and a density of 2 puts them
        // into 17 orders.
        var dishes = (int)MathF.Ceiling(targetComboMoney / targetCpd);
        return CreateOrdersWithOrderAndDish((int)MathF.Ceiling(dishes / targetDensity), dishes);
    }

    public List<List<int>> CreateOrdersWithOrderAndDish(int orderNum, int dishNum)
    {
        var pool = CreateDishPoolWithDish(dishNum);
        // Dishes are exchanged before the cut because the orders are copies of parts of the pool.
        // The pool's size stays the same.
        FixComplexity(LevelController.TargetComplexity, pool);
        return CreateOrderList(pool, OrderNumAndQueue(pool.Count, orderNum));
    }

    List<List<int>> Cut(List<int> pool, float density) =>
        CreateOrderList(pool, OrderNumAndQueue(pool.Count, (int)MathF.Ceiling(pool.Count / density)));

    /// <summary>Sizes of the orders. A number of orders that cannot hold the dishes is brought to the nearest that can.</summary>
    public List<int> OrderNumAndQueue(int dishNum, int orderNum)
    {
        // 10 dishes need 4 to 10 orders. With no dishes both bounds are 0, and the queue comes out
        // empty.
        orderNum = Math.Clamp(orderNum, (dishNum + largestOrder - 1) / largestOrder, dishNum);
        var splits = new List<(int Ones, int Twos, int Threes)>();
        for (var threes = 0; threes <= dishNum - orderNum; threes++)
        {
            // Follows from two sums: the counts add up to the orders, and the counts times their
            // sizes to the dishes. 7 dishes in 4 orders give 1 one and 3 twos, or 2 ones, 1 two
            // and 1 three.
            var twos = dishNum - orderNum - (2 * threes);
            var ones = (2 * orderNum) - dishNum + threes;
            if (twos >= 0 && ones >= 0)
                splits.Add((ones, twos, threes));
        }

        // After the clamp at least one split fits, so there is always one to draw. Each split is
        // equally likely.
        var split = splits[Rand.Int(0, splits.Count)];
        List<int> queue = [.. Enumerable.Repeat(1, split.Ones), .. Enumerable.Repeat(2, split.Twos), .. Enumerable.Repeat(3, split.Threes)];
        OrderGeneratorUtility.Shuffle(queue);
        return queue;
    }

    public List<List<int>> CreateOrderList(List<int> dishPool, List<int> orderNumQueue)
    {
        var orders = new List<List<int>>();
        var taken = 0;
        foreach (var size in orderNumQueue)
        {
            // Sizes from OrderNumAndQueue use up the pool exactly. A queue that asks for more gets
            // shorter and then empty orders.
            var count = Math.Min(size, dishPool.Count - taken);
            orders.Add(dishPool.GetRange(taken, count));
            taken += count;
        }
        Log.Info(string.Concat(dishPool.Take(taken).Select(dish => ", " + dish)));
        return orders;
    }
}
