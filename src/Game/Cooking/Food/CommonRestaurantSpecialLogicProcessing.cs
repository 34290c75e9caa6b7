namespace Tobrellan.Game;

/// <summary>Dishes whose looks depend on what lies together.</summary>
public static partial class CommonRestaurantSpecialLogicProcessing
{
    const int foods = 3000000;

    delegate void Rule(Dish dish);

    /// <summary>What lies there, by number in the kitchen.</summary>
    readonly record struct Dish(Dictionary<int, DmProduct> Products, List<int> Ids, IngredientGroup? Plate)
    {
        public DmProduct? this[int number] => Products.GetValueOrDefault(TableId(number));
        public bool Has(int number) => Products.ContainsKey(TableId(number));
        public int Last(params ReadOnlySpan<int> numbers)
        {
            var last = 0;
            foreach (var id in Ids)
            {
                if (numbers.Contains(id % 100))
                    last = id % 100;
            }
            return last;
        }
    }

    static readonly Dictionary<(int Region, int Group), Rule> rules = new()
    {
        [(49, 3)] = dish => { foreach (var food in dish.Products.Values) Wear(food, food.IngredientLevel, PictureOf(food, Level(8))); },
        [(49, 1)] = dish => { if (dish[2] is { } food) Wear(food, Level(2), PictureOf(food, Level(1))); },
        [(50, 1)] = dish => WearOfTwo(dish[dish.Last(2, 4, 5)], ownFirst: true),
        [(52, 3)] = Sushi,
        [(733, 1)] = dish => Shape(dish, 4, 7, 1, 3, "No such shape: "),
        [(740, 1)] = dish => Shape(dish, 5, 7, 2, 4, "No such cream: "),
        [(741, 1)] = Coffee,
        [(746, 1)] = Coffee,
        [(743, 1)] = CottonCandy,
        [(745, 1)] = dish => Shape(dish, 4, 7, 1, 3, "No such shape: "),
        [(752, 1)] = IceCream,
        [(752, 2)] = FruitBowl,
        [(752, 4)] = dish => Put(dish[1], 0, 0.1f),
    };

    public static void CheckSpecialProduct(Dictionary<int, DmProduct> IngredientGroupDic, List<int> IngredientGroupList, IngredientGroup? ingredientGroup)
    {
        if (IngredientGroupDic.Count < 2 || IngredientGroupList.Count == 0)
            return;
        var group = ConfigureTable.CDManager.Data<ConfigureTable.IngredientInfoTable>().GetDishGroup(IngredientGroupList[0]);
        if (rules.TryGetValue((PlayerRuntimeData.LevelRegion, group), out var rule))
            rule(new(IngredientGroupDic, IngredientGroupList, ingredientGroup));
    }

    static int TableId(int number) => foods + (PlayerRuntimeData.LevelRegion * 100) + number;
    static int Level(int number) => PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, number);
    static Sprite? PictureOf(DmProduct food, int level) => level >= 1 && level <= food.NormalSprites.Length ? food.NormalSprites[level - 1] : null;

    /// <summary>Keeps the picture as the food's look at that level, and shows it.</summary>
    static void Wear(DmProduct? food, int level, Sprite? picture)
    {
        if (food is null || picture is null || level < 1 || level > food.NormalSprites.Length)
            return;
        food.NormalSprites[level - 1] = picture;
        if (food.Get<SceneSprite>() is { } shown)
            shown.Sprite = picture;
    }

    static void WearOfTwo(DmProduct? food, bool ownFirst)
    {
        if (food?.Get<CommonDualIngredientGradeStyleCtr>() is not { } looks)
            return;
        var (own, second) = (Level(food.IngredientGameID), Level(looks.secondSlotId));
        if (ownFirst)
            Wear(food, own, looks.Look(own, second));
        else
            Wear(food, second, looks.Look(second, own));
    }

    static void Sushi(Dish dish)
    {
        var topping = dish.Last(9, 10, 11);
        WearOfTwo(dish[topping], ownFirst: false);
        if (dish[topping]?.Get<CommonDualIngredientGradeStyleCtr>() is not { } looks || dish[8] is not { } rice || rice.Get<SlotSpriteGroupChange>() is not { } styles)
            return;
        var pictures = topping switch { 9 => styles.FirstStyleSprites, 10 => styles.SecondStyleSprites, _ => styles.ThirdStyleSprites };
        var index = (3 * (Level(looks.secondSlotId) - 1)) + Level(topping) - 1;
        if (index >= 0 && pictures.Length > 0)
            Wear(rice, rice.IngredientLevel, pictures[Math.Min(index, pictures.Length - 1)]);
    }

    /// <summary>A shape that takes the colour of what was chosen before it.</summary>
    static void Shape(Dish dish, int firstShape, int lastShape, int firstColour, int lastColour, string complaint)
    {
        var at = dish.Ids.FindIndex(id => id % 100 >= firstShape && id % 100 <= lastShape);
        if (at < 0)
        {
            Log.Info(complaint + 0);
            return;
        }
        var colour = dish.Ids.FindLastIndex(at, id => id % 100 >= firstColour && id % 100 <= lastColour);
        if (colour >= 0 && dish[dish.Ids[at] % 100] is { } shape && shape.Get<SlotSpriteChange>() is { } styles)
            Wear(shape, 1, StyleOf(styles, (dish.Ids[colour] % 100) - firstColour));
    }

    static void Coffee(Dish dish)
    {
        Style(dish[1], dish.Has(8) ? 1 : 2);
        Style(dish[2], dish.Has(7) ? 0 : 1);
        Style(dish[4], dish.Has(5) ? 1 : 0);
        Style(dish[5], dish.Has(4) ? 1 : 0);
        if (dish.Plate is null)
        {
            var lift = dish.Has(7) ? 0.5f : dish.Has(8) ? 0.15f : 0;
            foreach (var food in dish.Products.Values)
                food.Object.LocalPosition += new Vector3(0, lift, 0);
        }
        else if (dish.Has(6) && dish[9]?.productAni is { } stirring)
        {
            stirring.Shown = dish.Ids[^1] % 100 == 6;
            if (stirring.Shown)
                stirring.Get<DmProductDBAnimHandle>()?.PlayDrangonAnimation("work", 1);
        }
    }

    static Sprite? StyleOf(SlotSpriteChange? looks, int style) => style switch
    {
        0 => looks?.FirstStyleSprite,
        1 => looks?.SecondStyleSprite,
        _ => looks?.ThirdStyleSprite,
    };

    static void Style(DmProduct? food, int style) => Wear(food, 1, StyleOf(food?.Get<SlotSpriteChange>(), style));

    static void CottonCandy(Dish dish)
    {
        var (colour, shape) = (dish.Last(1, 2, 3), dish.Last(4, 5, 6));
        CandyLandCottonCandySpriteCtrl? candy = null;
        foreach (var id in dish.Ids)
            candy ??= dish[id % 100]?.Get<CandyLandCottonCandySpriteCtrl>();
        if (colour == 0 || candy is null || dish[shape] is not { } stick)
            return;
        if (stick.Get<SceneSprite>() is { } own)
            own.Enabled = false;
        candy.SetCottonCandySprite(shape, colour);
    }

    static List<int> Sorted(Dish dish, params ReadOnlySpan<int> without)
    {
        var left = new List<int>();
        foreach (var id in dish.Ids)
        {
            if (!without.Contains(id % 100))
                left.Add(id % 100);
        }
        left.Sort();
        return left;
    }

    static void IceCream(Dish dish)
    {
        switch (Sorted(dish, 6, 7))
        {
            case [var left, var right, var middle]:
                Put(dish[left], -0.6f, 0.116f);
                Put(dish[right], 0.6f, 0.116f);
                Put(dish[middle], 0, 0);
                break;
            case [var left, var right]:
                Put(dish[left], -0.5f, 0);
                Put(dish[right], 0.5f, 0);
                break;
        }
    }

    static void FruitBowl(Dish dish)
    {
        var all = Sorted(dish);
        switch (Sorted(dish, 11, 12, 14))
        {
            case [var right, var left, var back]:
                Put(dish[right], 0.37f, -0.19f);
                Put(dish[left], -0.31f, 0.07f);
                Put(dish[back], 0.22f, 0.42f);
                if (all.Count == 5)
                    Put(dish[all[3]], 0.2f, 0);
                break;
            case [_, var second]:
                Put(dish[second], 0.15f, 0.4f);
                break;
        }
    }

    static void Put(DmProduct? food, float x, float y)
    {
        if (food is not null)
            food.Object.LocalPosition = new(x, y, 0);
    }
}
