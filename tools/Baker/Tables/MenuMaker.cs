using Tobrellan.Game;

namespace Tobrellan.Baker.Tables;

/// <summary>The dishes of a restaurant that lists none, from its kitchen file: a group for each line, and one for plain drinks.</summary>
sealed class MenuMaker(RestaurantFile source, KitchenFile kitchen)
{
    public const int Drinks = 31;

    const int usualWeight = 4, drinkWeight = 2, setWeight = 6;

    /// <summary>The kitchen files, which the tables depend on.</summary>
    public static IEnumerable<string> Sources(string content) =>
        RestaurantFolders.All(content).Select(folder => Path.Combine(folder, RestaurantFolders.Kitchen)).Where(File.Exists);

    /// <summary>Null where there is no sound kitchen file; its mistakes are told by the check of the kitchens.</summary>
    public static KitchenFile? KitchenOf(RestaurantFile source, string content) =>
        ReadKitchen(content, source.Restaurant) is { Errors: [] } kitchen && kitchen.Foods.TrueForAll(food => source.Foods.Any(own => own.Id == food.Number)) ? kitchen : null;

    public static KitchenFile? ReadKitchen(string content, int region) =>
        RestaurantFolders.FileOf(content, region, RestaurantFolders.Kitchen) is { } path
            ? KitchenFile.Parse(File.ReadAllText(path), Path.GetRelativePath(content, path), model => ReadKitchen(content, model))
            : null;

    public DishGroup[] Make()
    {
        var groups = OfLines();
        return Stacked.Count == 0 ? groups : [.. groups, .. Sets(groups)];
    }

    List<int> Stacked => [.. kitchen.Rows.SelectMany(row => row.stacks)];

    DishGroup[] OfLines() =>
    [
        .. kitchen.Dishes.Where(dish => dish.Row.row).Select(dish => DishOf(dish.Number, dish.Foods, 0)).Concat(PartialPlates())
            .GroupBy(GroupOf).OrderBy(group => group.Key)
            .Select(group => new DishGroup { Id = group.Key, Weight = WeightOf(group.Key), Machines = Machines(group), Dishes = [.. group] }),
    ];

    // Beside sets, everything is ordered alone as seldom as a drink.
    int WeightOf(int group) => group == Drinks || Stacked.Count > 0 ? drinkWeight : usualWeight;

    // One dish each of several lines, the highest line first. Sets of two are group 1, of three group 2.
    IEnumerable<DishGroup> Sets(DishGroup[] groups)
    {
        var lines = Array.FindAll(groups, group => Stacked.Contains(group.Id));
        List<Dish[]> sets = [[]];
        foreach (var line in lines)
            sets.AddRange([.. sets.SelectMany(set => line.Dishes.Where(dish => dish.From == 0).Select(dish => (Dish[])[dish, .. set]))]);
        var number = groups.SelectMany(group => group.Dishes).Max(dish => dish.Id);
        return sets.Where(set => set.Length > 1).GroupBy(set => set.Length).OrderBy(size => size.Key).Select(size => new DishGroup
        {
            Id = size.Key - 1,
            Weight = setWeight,
            Machines = [.. lines.SelectMany(line => line.Machines)],
            Dishes = [.. size.Select(set => SetOf(++number, set))],
        });
    }

    static Dish SetOf(int number, Dish[] parts) => new()
    {
        Id = number,
        Name = new(string.Join(" + ", parts.Select(part => part.Name.English)), string.Join('＋', parts.Select(part => part.Name.Chinese))),
        Of = [.. parts.SelectMany(part => part.Of).Order()],
        Set = [.. parts.Select(part => part.Id)],
        Work = parts.Sum(part => part.Effort),
    };

    int GroupOf(Dish dish) => IsPlainDrink(dish.Of) ? Drinks : kitchen.FoodOf(dish.Of[0])!.line;

    // What the cups are filled with, and what must lie in them for that: the leaves of a tea.
    bool IsPlainDrink(int[] foods) => kitchen.Rows.Exists(row => row.fills != 0 && KitchenFile.Same([.. foods], [row.fills, .. kitchen.FoodOf(row.fills)!.has]));

    int[] Machines(IEnumerable<Dish> dishes) =>
        [.. dishes.SelectMany(dish => kitchen.RoadOf([.. dish.Of]) ?? []).Select(step => step.Row.device).Where(device => device != 0).Distinct().Order()];

    // Old kitchens ask the table what lies on a plate, so it must know plates that nobody can order too.
    IEnumerable<Dish> PartialPlates()
    {
        if (!kitchen.Form.AsksDishRow)
            return [];
        var last = kitchen.Dishes.Select(dish => dish.Number).DefaultIfEmpty().Max();
        return kitchen.Foods.Select(food => food.line).Distinct().SelectMany(kitchen.Reachable)
            .Where(plate => !kitchen.Dishes.Exists(dish => KitchenFile.Same(dish.Foods, plate)))
            .Select((plate, index) => DishOf(last + 1 + index, plate, KitchenFile.NeverOnSale));
    }

    Dish DishOf(int number, List<int> foods, int from) =>
        new()
        {
            Id = number,
            Of = [.. foods],
            From = from,
            Name = NameOf([.. foods.Select(food => source.Foods.First(own => own.Id == food).Name)]),
            Work = IsPlainDrink([.. foods]) ? foods.Count : null,
            Set = from == 0 && Stacked.Contains(kitchen.FoodOf(foods[0])!.line) ? [number] : null,   // alone on the stand
        };

    // "Meatballs with gravy and lingonberries"
    static Names NameOf(Names[] foods)
    {
        if (foods.Length == 1)
            return foods[0];
        string[] english = [.. foods[1..].Select(food => char.ToLowerInvariant(food.English[0]) + food.English[1..])];
        var toppings = english.Length == 1 ? english[0] : $"{string.Join(", ", english[..^1])} and {english[^1]}";
        return new($"{foods[0].English} with {toppings}", $"{foods[0].Chinese}配{string.Join('、', foods[1..].Select(food => food.Chinese))}");
    }
}
