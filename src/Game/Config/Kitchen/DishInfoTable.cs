namespace Tobrellan.Game.ConfigureTable;

/// <summary>The menus of all restaurants.</summary>
public sealed partial class DishInfoTable() : KitchenTable<DishInfo>(Repeats.KeepFirstAndLog, Repeats.KeepFirst)
{
    public const int contCake = 6010102;
    public const int contDough = 6020704;
    public const int contIceCream = 6010410;
    public const int contChessCake = 6010310;
    public const int contLobster = 6010302;
    public const int contCocaCola = 6010403;
    public const int contCoffee = 6020603;
    public const int contCoffeeID = 6020603;
    public const int contSteakSale = 6010210;
    public const int contAfternootSale = 6020616;
    public const int DrinkType = 31;

    /// <summary>Dishes that sound when a machine finishes them, as do all that come from a pan.</summary>
    public static int[] rcontUseFoodComplSounds = [6010102, 6020704, 6010410, 6010310, 6010302, 6010403, 6020603];

    public List<DishInfo> DishInfo { get => Rows; set => Rows = value; }   // without those of the event restaurants
    public Dictionary<int, DishInfo> DishInfos { get => ById; set => ById = value; }
    public Dictionary<int, TbIngredientNode> DishIngredientSM = [];

    protected override (int Id, int Restaurant, int City) PlaceOf(DishInfo row) => (row.id, row.region, row.cityID);

    // One dish
    public List<int> GetComponentIngredient(int ID) => [.. Of(ID, dish => dish.foods, null) ?? []];
    public List<int> GetIngredients(int FoodID) => GetComponentIngredient(FoodID);
    public List<int> GetDishes(int DishID) => [.. GetDishSub(DishID) ?? []];
    public List<int> GetWeights(int FoodID) => [.. Of(FoodID, dish => dish.weights, null) ?? []];
    public List<int> GetTipRange(int DishTableID) => [.. Of(DishTableID, dish => dish.tipRange, null) ?? []];
    public List<int>? GetDishSub(int DishTableID) => Of(DishTableID, dish => dish.dishes, null);
    public int GetMiniUsableLevel(int ID) => Of(ID, dish => dish.minLevel, -1);
    public int GetRestaurant(int ID) => Of(ID, dish => dish.region, -1);
    public int GetCityID(int FoodID) => Of(FoodID, dish => dish.cityID, 0);
    public string GetFoodName(int FoodID) => Of(FoodID, dish => dish.name, "");
    public int GetDishgroup(int FoodID) => Of(FoodID, dish => dish.dishGroup, 0);
    public float GetDishCmplx(int DishID) => Of(DishID, dish => (float)dish.cmplx, 0);
    public bool IsPartOfDish(int ID, int IngredientID) => ById.TryGetValue(ID, out var dish) && dish.foods.Contains(IngredientID);

    /// <summary>The weight at an index from 0; beyond the ends the nearest one.</summary>
    public int GetWeight(int FoodID, int WeightIndex) => AtLevel(FoodID, WeightIndex + 1, dish => dish.weights);

    /// <summary>What the dish costs with the player's ingredients.</summary>
    public int GetDishPrice(int regionId, int DishTableID)
    {
        if (!ById.TryGetValue(DishTableID, out var dish))
            return 0;
        var ingredients = CDManager.Data<IngredientInfoTable>();
        var price = 0;
        foreach (var food in dish.foods)
            price += ingredients.GetPrice(food, PlayerRuntimeData.PlayerIngredientLevel(regionId, ingredients.GetIngredientSunID(food)));
        return price;
    }

    // The menu of a restaurant
    public Dictionary<int, DishInfo>? GetDishInfosByRegion(int region) => ByRestaurant.GetValueOrDefault(region);

    /// <summary>Some of its dishes are ordered together, on tiers.</summary>
    public bool HasTowers(int region) => DishesOf(region).Any(dish => dish.dishes is { Count: > 1 });

    public int GetFoodsInShop(int ShopType, out List<int> Foods) => IdsOf(ShopType, out Foods);
    public Dictionary<int, List<int>> GetFoodsInDishgroup(int Restaurant) =>
        DishesOf(Restaurant).GroupBy(dish => dish.dishGroup).ToDictionary(group => group.Key, group => group.Select(dish => dish.id).ToList());
    public List<int>? GetFoodsByDishgroup(int Restaurant, int group, int curLevel) =>
        ByRestaurant.ContainsKey(Restaurant) ? Ids(Restaurant, dish => dish.dishGroup == group && dish.minLevel <= curLevel) : null;
    public int GetDrinkTypeFoodID(int Restaurant) => Ids(Restaurant, dish => dish.dishGroup == DrinkType).FirstOrDefault();

    /// <summary>What customers of a level may order. Challenges ask the level being played, whatever level is given.</summary>
    public List<int> DishesForRegionAndLevel(int region, int level)
    {
        if (!IsChallenge)
            return Ids(region, dish => dish.minLevel <= level);
        var played = PlayerRuntimeData.LevelInfo!.lvl;
        return Ids(region, dish => dish.flag != 0 && dish.challengeminLevel <= played);
    }

    IEnumerable<DishInfo> DishesOf(int restaurant) => ByRestaurant.TryGetValue(restaurant, out var dishes) ? dishes.Values : [];

    List<int> Ids(int restaurant, Func<DishInfo, bool> fits) => [.. DishesOf(restaurant).Where(fits).Select(dish => dish.id)];

    /// <summary>How often each dish of a menu is ordered. False when a dish stands on it twice: the map then ends before it.</summary>
    public bool GetDishWeightDic(List<int> ProductIDList, out Dictionary<int, int> ProductWeightDic)
    {
        ProductWeightDic = [];
        var unlockLevels = ProductIDList.Select(GetMiniUsableLevel).Distinct().Count();
        foreach (var dish in ProductIDList)
            if (!ProductWeightDic.TryAdd(dish, GetWeight(dish, unlockLevels - 1)))
                return false;
        return true;
    }
}
