/*
 * Holds the dish groups open to a level with their weights, and draws from them in two steps: a
 * group, then one of its dishes. The constructor fills the maps once, the groups first, because
 * both kinds of weight are made from them. Weights are scaled to add up to 1, so a dish's chance
 * in a plain draw is its group's weight times its own. Drawing for a growing pool instead looks
 * for the group furthest behind its share.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.OrderGeneration;

/// <summary>Knows how likely each dish of a level is, and draws.</summary>
public partial class WeightedDishGenerator
{
    readonly float[] _groupWeightsForSublevel = [5f, 2.5f, 0.5f];
    readonly LevelInfo _levelInfo;
    readonly int _playerMaxlevel;   // up to which dishes are unlocked

    // Keyed by dish group, in the order of the table: the draws depend on it.
    readonly OrderedDictionary<int, OrderedDictionary<int, float>> _weightsForDishes = [];
    readonly OrderedDictionary<int, float> _weightsForDishGroups = [];
    readonly OrderedDictionary<int, List<int>> _dishGroupsForDishes = [];

    static DishInfoTable Dishes => CDManager.Data<DishInfoTable>();
    static DishGroupInfoTable Groups => CDManager.Data<DishGroupInfoTable>();

    public WeightedDishGenerator(LevelInfo levelInfo)
    {
        _levelInfo = levelInfo;
        _playerMaxlevel = PlayerRuntimeData.LastEnterMaxLevelByWorld(levelInfo.cityId, levelInfo.region);
        Log.Info("playMaxLevel: " + _playerMaxlevel);
        InitializeWeights();
    }

    /// <summary>
    /// Asked before orders are drawn, because without groups a draw gives 0 instead of a dish.
    /// </summary>
    public bool HasDishes => _dishGroupsForDishes.Count > 0;

    // Making the weights

    void InitializeWeights()
    {
        DishGroupsForDishes(GetDishGroupsForRegion(), GetDishesForRegionAndLevel());
        WeightsForDishGroup();
        foreach (var (group, dishes) in _dishGroupsForDishes)
            _weightsForDishes[group] = WeightsForDishes(dishes);
    }

    void WeightsForDishGroup()
    {
        foreach (var group in _dishGroupsForDishes.Keys)
            _weightsForDishGroups[group] = CalculateDishGroupWeight(group);
        Normalise(_weightsForDishGroups);
        foreach (var (group, weight) in _weightsForDishGroups)
            Log.Info($"group weights: {group}{weight}");
    }

    public List<int> GetDishesForRegionAndLevel()
    {
        var dishes = Dishes.DishesForRegionAndLevel(_levelInfo.region, _playerMaxlevel);
        // Before anything was entered, the first dishes are there all the same.
        return dishes.Count > 0 ? dishes : Dishes.DishesForRegionAndLevel(_levelInfo.region, Math.Max(_levelInfo.lvl, 1));
    }

    public List<DishGroupInfo> GetDishGroupsForRegion() => Groups.DishGroupsForRegion(_levelInfo.region);

    void DishGroupsForDishes(List<DishGroupInfo> groups, List<int> available)
    {
        // A group without an available dish is left out, so the lists kept are never empty and
        // finding their simplest or most complex dish cannot fail.
        foreach (var group in groups)
            if (group.dishes.FindAll(available.Contains) is { Count: > 0 } dishes)
                _dishGroupsForDishes[group.id] = dishes;
    }

    OrderedDictionary<int, float> WeightsForDishes(List<int> dishes)
    {
        var weights = new OrderedDictionary<int, float>();
        // A dish weighs the sum of its ingredients' steps: steps 2 and 3 make 5, which against a
        // dish of weight 1 gives five sixths of the draws.
        foreach (var dish in dishes)
            weights[dish] = Dishes.GetIngredients(dish).Sum(FoodLevel);
        Normalise(weights);
        return weights;
    }

    float CalculateDishGroupWeight(int group)
    {
        // The level's own weights come first, and a group they don't name gets 0. Next comes a
        // weight from the table, where 0 means none is set, and last a random one.
        if (_levelInfo.orders.dishGroupWeight is { } own)
            return own.GetValueOrDefault(group.ToString());
        if (Groups.GetWeight(group) is not 0 and var weight)
            return weight;
        var machines = Groups.GetMachines(group);
        // Drawn for each group whenever a generator is built, so two generators of one level may
        // weigh groups differently. Machines at steps 2 and 3 add 2.5.
        var drawn = _groupWeightsForSublevel[Rand.Int(0, 2)];
        return machines.Count == 0 ? drawn : drawn + (float)machines.Average(MachineLevel);
    }

    /// <summary>Makes the weights add up to 1. Where all are 0, each gets the same.</summary>
    static void Normalise(OrderedDictionary<int, float> weights)
    {
        // Weights 3 and 1 become 0.75 and 0.25. Setting by place keeps the order of the keys.
        var sum = weights.Values.Sum();
        for (var place = 0; place < weights.Count; place++)
            weights.SetAt(place, sum > 0 ? weights.GetAt(place).Value / sum : 1f / weights.Count);
    }

    public int MachineLevel(int machineId) => OrderGeneratorUtility.StepAt(_levelInfo.lvl, CDManager.Data<MachineInfoTable>().GetMachineRecomLevelsByID(machineId));
    public int FoodLevel(int foodId) => OrderGeneratorUtility.StepAt(_levelInfo.lvl, CDManager.Data<IngredientInfoTable>().GetIngredientRecomLevelsByID(foodId));

    // Draws

    /// <summary>One of the keys; 0 only from an empty map.</summary>
    public int RandomWithWeights(OrderedDictionary<int, float> weights) => CommonDefine.Common.Draw(weights, 1);

    public int RandomDishWithWeights() => DishOf(RandomWithWeights(_weightsForDishGroups));

    /// <summary>
    /// An empty group map draws 0, which is not a key here, so the dish is 0 too.
    /// </summary>
    int DishOf(int group) => _weightsForDishes.TryGetValue(group, out var weights) ? RandomWithWeights(weights) : 0;

    /// <summary>A dish for a pool that is being filled, so that each group's share follows its weight.</summary>
    public int RandomDishWithWeights(List<int> dishPool)
    {
        // The random group stands only if the loop below finds none to put in its place.
        var candidate = RandomWithWeights(_weightsForDishGroups);
        var pool = GroupDishPool(dishPool);
        var best = 0f;
        foreach (var (group, weight) in _weightsForDishGroups)
        {
            if (weight <= 0)
                break;
            // A group with no dish in the pool yet wins at once. This also covers the empty pool,
            // so the division below never meets a count of 0.
            if (!pool.TryGetValue(group, out var dishes))
            {
                candidate = group;
                break;
            }
            // With weights 0.6 and 0.4 and a pool of 2 and 1 dishes, the first group is 0.07 over
            // its share and the second 0.07 short, so the second is taken. A tie goes to the later
            // group.
            var missing = weight - ((float)dishes.Count / dishPool.Count);
            if (missing >= best)
                (candidate, best) = (group, missing);
        }
        return DishOf(candidate);
    }

    /// <summary>
    /// Dishes that belong to no group are gathered under key 0.
    /// </summary>
    public Dictionary<int, List<int>> GroupDishPool(List<int> dishPool) =>
        dishPool.GroupBy(FindDishGroupIdForDish).ToDictionary(group => group.Key, group => group.ToList());

    public int FindDishGroupIdForDish(int dishId)
    {
        // A dish listed in several groups counts for the first of them. The 0 for none is what the
        // replacing methods test for.
        foreach (var (group, dishes) in _dishGroupsForDishes)
            if (dishes.Contains(dishId))
                return group;
        return 0;
    }

    /// <summary>So many groups by their weights, each at least once.</summary>
    public List<int> DishGroupPoolWithWeights(int size)
    {
        // Rounding up can make the pool longer than asked: weights 0.75 and 0.25 with size 6 give
        // 5 and 2. A weight of 0 adds nothing.
        List<int> pool = [.. _weightsForDishGroups.SelectMany(group => Enumerable.Repeat(group.Key, (int)MathF.Ceiling(group.Value * size)))];
        OrderGeneratorUtility.Shuffle(pool);
        return pool;
    }

    public List<int> DishPoolWithWeights(int size)
    {
        var groups = DishGroupPoolWithWeights(size);
        // Groups are drawn with repetition, so the result has exactly the size asked for, or is
        // empty when there are no groups.
        return [.. Enumerable.Range(0, groups.Count == 0 ? 0 : size).Select(_ => DishOf(groups[Rand.Int(0, groups.Count)]))];
    }
}
