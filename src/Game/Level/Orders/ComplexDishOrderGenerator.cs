/*
 * Builds orders, lists of dish ids, by drawing weighted dishes into a pool, merging parts into
 * towers and packing the pool. Requests by order count, dish count or combo money pass through
 * Create, while those by money draw by price and merge toward a complexity. Fixed orders, or a
 * lack of dishes, bypass all of this. The controller's TargetComplexity, and for money also its
 * TargetDensity, are read during the call, so they must be set first. Merging and fixing change
 * the pool in place.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Game.OrderGeneration;

/// <summary>For the restaurant whose dishes are stacked into towers: parts in the pool are merged, large dishes packed first.</summary>
public class ComplexDishOrderGenerator(LevelController levelController) : OrderGeneratorBase
{
    const float tips = 0.12f;   // of a dish's price
    const int largestOrder = 4;   // by size

    public WeightedDishGenerator WeightedDishGenerator { get; } = new(levelController.LevelInfo);
    public LevelController LevelController { get; } = levelController;
    public LevelInfo LevelInfo { get; } = levelController.LevelInfo;

    /// <summary>
    /// Looked up anew at each use and empty for a region without a menu, so dishes then count as
    /// plain and no tower is found.
    /// </summary>
    Dictionary<int, DishInfo> Menu => CDManager.Data<DishInfoTable>().GetDishInfosByRegion(LevelInfo.region) ?? [];

    /// <summary>
    /// Also true when there is nothing to draw; the fixed orders are then an empty list, which
    /// keeps the drawing loops from starting.
    /// </summary>
    bool IsFixed => LevelInfo.orders.fixedOrders is not null || !WeightedDishGenerator.HasDishes;

    /// <summary>The very list of the level's record: never sort or change it. None where the restaurant has no menu to draw from.</summary>
    public override List<List<int>> CreateFixedOrders() => LevelInfo.orders.fixedOrders ?? [];

    /// <summary>
    /// Here the number of orders is binding and a dish that fits nowhere is left out; by dish
    /// count, below, an order is added for it instead.
    /// </summary>
    public override List<List<int>> CreateOrdersWithOrder(int targetOrderNum, int targetDishNum) => Create(targetOrderNum, targetDishNum, canAddOrder: false);
    public override List<List<int>> CreateOrdersWithDish(int targetOrderNum, int targetDishNum) => Create(targetOrderNum, targetDishNum, canAddOrder: true);

    public override List<List<int>> CreateOrdersWithMoneyAndDensity(int targetMoney, int maxMoney, float targetDensity)
    {
        if (IsFixed)
            return CreateFixedOrders();
        var pool = CreateDishPoolWithMoney(targetMoney);
        var complexity = LevelController.TargetComplexity;
        // Without a wanted complexity, parts are merged as long as towers form.
        TryCombineWithDishes(complexity > 0 ? (int)(OrderGeneratorUtility.CalculateComplexityForDishPool(pool) / complexity) : 0, pool);
        // Counted after merging, since towers shrink the pool: 12 dishes left at a density of 2.4
        // make 5 orders. More are added if the dishes do not fit.
        return CreateOrders((int)MathF.Ceiling(pool.Count / LevelController.TargetDensity), true, pool);
    }

    public override List<List<int>> CreateOrdersWithComboMoneyCpdAndDensity(int targetComboMoney, float targetCpd, float targetDensity)
    {
        // Both steps round up: combo money 100 at 8 per dish gives 13 dishes, and at a density of
        // 2 these make 7 orders.
        var dishes = (int)MathF.Ceiling(targetComboMoney / targetCpd);
        return Create((int)MathF.Ceiling(dishes / targetDensity), dishes, canAddOrder: true);
    }

    public override List<List<int>> CreateOrdersWithCpdAndDensity(float targetCpd, int maxMoney, float targetDensity) =>
        CreateOrdersWithMoneyAndDensity(maxMoney, maxMoney, targetDensity);

    List<List<int>> Create(int orderNum, int dishNum, bool canAddOrder)
    {
        if (IsFixed)
            return CreateFixedOrders();
        Log.Info("targetDishNum: " + dishNum);
        // The pool is drawn by total complexity, not by count: 10 dishes at 3 ask for 30, which
        // may take more or fewer than 10 draws. Merging lowers a surplus first, and FixDishNum
        // settles the rest. With a complexity of 0 the pool starts empty and FixDishNum fills it.
        var pool = CreateDishPoolWithComplexity(LevelController.TargetComplexity * dishNum);
        PrintDishPool(pool);
        TryCombineWithDishes(dishNum, pool);
        FixDishNum(dishNum, pool);
        PrintDishPool(pool);
        return CreateOrders(orderNum, canAddOrder, pool);
    }

    // Pools

    public int RandomDishWithWeights() => WeightedDishGenerator.RandomDishWithWeights();

    public List<int> CreateDishPoolWithComplexity(float targetComplexity) => Draw(targetComplexity, 0);

    public List<int> CreateDishPoolWithDish(int targetDishNum)
    {
        var pool = Draw(LevelController.TargetComplexity * targetDishNum, targetDishNum);
        PrintDishPool(pool);
        return pool;
    }

    List<int> Draw(float complexity, int least)
    {
        var pool = new List<int>();
        var sum = 0f;
        // Both conditions must be met, so a pool can exceed the complexity to reach its least
        // count.
        while (sum < complexity || pool.Count < least)
        {
            var dish = RandomDishWithWeights();
            pool.Add(dish);
            // The floor of 0.1 makes each draw count, or dishes without complexity could keep the
            // loop running forever.
            sum += MathF.Max(WeightedDishGenerator.DishCmplx(dish), 0.1f);
        }
        return pool;
    }

    public List<int> CreateDishPoolWithMoney(int targetMoney)
    {
        var pool = new List<int>();
        var sum = 0;
        while (sum < targetMoney)
        {
            var dish = RandomDishWithWeights();
            var price = OrderGeneratorUtility.ExpectedDishPrice(LevelInfo.lvl, dish);
            pool.Add(dish);
            // A dish at 55 counts as 55 + 6 = 61 with tips, fraction dropped, so two of them cover
            // a target of 100. At least 1 is added so that free dishes cannot stall the loop.
            sum += Math.Max(1, price + (int)(price * tips));
        }
        OrderGeneratorUtility.Shuffle(pool);
        return pool;
    }

    public void FixDishNum(int targetDishNum, List<int> dishPool)
    {
        // Random dishes leave, so towers just made can go too; missing ones are drawn by weight
        // and may change the pool's complexity.
        while (dishPool.Count > targetDishNum)
            dishPool.RemoveAt(Rand.Int(0, dishPool.Count));
        while (dishPool.Count < targetDishNum)
            dishPool.Add(RandomDishWithWeights());
    }

    public void PrintDishPool(List<int> dishPool) => Log.Info($"dishes: {dishPool.Count}{string.Concat(dishPool.Select(dish => "," + dish))}");

    // Towers

    public void TryCombineWithDishes(int targetDishNum, List<int> dishPool)
    {
        if (targetDishNum >= dishPool.Count)
            return;
        // These lists are copies, so a part that is used must be taken out of both its group and
        // the pool.
        var offered = GroupDishesToDishGroups(dishPool, CDManager.Data<DishGroupInfoTable>().DishGroupsForRegion(LevelInfo.region));
        // Only groups in which some pool dish stands on a tier take part, in ascending order of
        // group id.
        var tiers = offered.Keys.Where(group => offered[group].Exists(StandsOnTier)).Order().ToList();   // from the top down
        List<int> parts;
        do
        {
            parts = [];
            foreach (var dishes in tiers.Select(group => offered[group]).Where(dishes => dishes.Count > 0))
            {
                parts.Add(dishes[0]);
                dishes.RemoveAt(0);
            }
            // Parts that form no tower stay in the pool but have left their groups. That way each
            // pass uses something up and the loop ends.
            if (parts.Count == 0 || CombineTowerDish(parts) is not (not 0 and var tower))
                continue;
            foreach (var part in parts)
                dishPool.Remove(part);
            // Three parts become one dish, so a pool of 10 drops to 8 and can pass below a target
            // of 9; Create evens that out afterwards.
            dishPool.Add(tower);
        }
        while (parts.Count > 0 && dishPool.Count > targetDishNum);
    }

    // A tier for itself is listed as its own only part.
    bool StandsOnTier(int dish) => Menu.GetValueOrDefault(dish)?.dishes is [var only] && only == dish;

    /// <summary>
    /// Repeated dishes stay repeated, and a dish named by two groups is listed in both. Groups
    /// without a pool dish are left out, and group ids must be unique or building the dictionary
    /// throws.
    /// </summary>
    public Dictionary<int, List<int>> GroupDishesToDishGroups(List<int> dishIds, List<DishGroupInfo> dishGroups) =>
        dishGroups.Select(group => (group.id, Dishes: dishIds.FindAll(group.dishes.Contains))).Where(group => group.Dishes.Count > 0).ToDictionary(group => group.id, group => group.Dishes);

    /// <summary>The tower made of just these dishes, or 0.</summary>
    public int CombineTowerDish(List<int> dishIds) => Menu.Values.FirstOrDefault(dish => dish.dishes is { Count: > 0 } parts && UnorderedEqual(parts, dishIds))?.id ?? 0;

    /// <summary>
    /// Repeats count: 1, 1, 2 does not equal 1, 2, 2.
    /// </summary>
    public bool UnorderedEqual(List<int> one, List<int> other) => one.Count == other.Count && one.Order().SequenceEqual(other.Order());

    // Packing

    public List<List<int>> CreateOrders(int targetOrderNum, bool canAddOrder, List<int> dishPool)
    {
        // Copies the dishes into lists by size, which GetNextDish uses up while the pool itself
        // stays whole.
        var bySize = dishPool.GroupBy(GetDishSize).OrderByDescending(dishes => dishes.Key).ToDictionary(dishes => dishes.Key, dishes => dishes.ToList());
        List<List<int>> orders = [.. Enumerable.Range(0, Math.Max(targetOrderNum, 1)).Select(_ => new List<int>())];
        while (GetNextDish(bySize, out var dish, out var size))
        {
            // Large dishes come first because small ones still fit into the room left over. A dish
            // larger than a whole order finds no place even in an empty one.
            var place = FindOrderIndex(orders, size);
            if (place >= 0)
            {
                orders[place].Add(dish);
                continue;
            }
            Log.Info("no space found for dish:" + dish);
            if (canAddOrder)
                orders.Add([dish]);
        }

        // Nobody could serve a customer who wants nothing.
        foreach (var order in orders)
            if (order.Count == 0)
                order.Add(PlainDish());
        OrderGeneratorUtility.Shuffle(orders);
        return orders;
    }

    int PlainDish()
    {
        var dish = RandomDishWithWeights();
        // A dish of size 2 or more is swapped through FindSimpleDish, so that a filler order
        // starts from a simple dish.
        return GetDishSize(dish) == 1 ? dish : WeightedDishGenerator.FindSimpleDish(dish);
    }

    public bool GetNextDish(Dictionary<int, List<int>> dishesBySize, out int dish, out int size)
    {
        (dish, size) = (0, 0);
        foreach (var (each, dishes) in dishesBySize)
            if (each > size && dishes.Count > 0)
                size = each;
        // Dish sizes start at 1, so 0 means that all lists are used up.
        if (size == 0)
            return false;
        dish = dishesBySize[size][0];
        dishesBySize[size].RemoveAt(0);
        return true;
    }

    public int FindOrderIndex(List<List<int>> orders, int size)
    {
        var (best, smallest) = (-1, int.MaxValue);
        for (var place = 0; place < orders.Count; place++)
        {
            var taken = GetOrderSize(orders[place]);
            // At most three dishes and a total size of 4 for each order; the emptiest wins, and
            // the first on a tie. With orders of size 3 and 1, a dish of size 2 goes to the
            // second. The result is -1 if none has room.
            if (orders[place].Count <= 2 && taken + size <= largestOrder && taken < smallest)
                (best, smallest) = (place, taken);
        }
        return best;
    }

    /// <summary>
    /// A dish with listed parts counts at least 2, even with a single part; a tower of three counts
    /// 3. Dishes without parts or missing from the menu count 1.
    /// </summary>
    public int GetDishSize(int dishId) => Menu.GetValueOrDefault(dishId)?.dishes is { Count: > 0 } parts ? Math.Max(2, parts.Count) : 1;

    public int GetOrderSize(List<int> order) => order.Sum(GetDishSize);
}
