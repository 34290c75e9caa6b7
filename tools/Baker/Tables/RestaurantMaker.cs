/*
 * Turns one restaurant's numbers into table rows for its texts, machines, foods, dish groups,
 * dishes and levels. The source is read and completed while the object is constructed, so a
 * mistake found there is thrown before Add puts in any row. Add then takes the name, machines,
 * foods, groups and levels in turn. Foods have to come before groups, because a dish's price
 * relies on the check of gold made for the foods. Rows go in with the file's path and a line from
 * LineOf, which ties them to what the author wrote.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>Spreads one restaurant over the tables. The names of its machines, foods and dishes become texts with their own ids.</summary>
sealed class RestaurantMaker(TableSet set, SourceFile file, string content, Purses purses)
{
    /// <summary>The name of restaurant n is text 311000 + n.</summary>
    public const int NameTexts = 311000;

    readonly RestaurantFile source = new RestaurantReader(file, content, purses).Read();

    /// <summary>
    /// Two digits are left for the number, so it has to stay below 100: machine 3 of restaurant 12
    /// is 2001203, which machine 103 of restaurant 11 would also get.
    /// </summary>
    int MachineId(int number) => 2000000 + (source.Restaurant * 100) + number;
    int FoodId(int number) => 3000000 + (source.Restaurant * 100) + number;
    int DishId(int number) => DishId(source, number);
    /// <summary>
    /// Static, so that RushFile reaches the same ids without making rows. Dish 5 of restaurant 12
    /// in city 2 is 6000000 + 20000 + 1200 + 5 = 6021205. The city has to be known by then; for
    /// events RestaurantReader sets it.
    /// </summary>
    public static int DishId(RestaurantFile source, int number) => 6000000 + (source.City * 10000) + (source.Restaurant * 100) + number;
    int GroupId(int number) => 5000000 + (source.City * 10000) + (source.Restaurant * 100) + number;

    public void Add()
    {
        if (source.Name is { } name)
            AddText(NameTexts + source.Restaurant, name, 1);
        foreach (var machine in source.Machines)
            AddMachine(machine);
        foreach (var food in source.Foods)
            AddFood(food);
        foreach (var group in source.Groups)
            AddGroup(group);
        AddLevels();
        // Faults in the price plan are collected as doubts at the line of the price, not thrown,
        // so the rows added before stay in the set.
        if (source is { IsEvent: false, Levels.Price: not null, Groups.Length: > 0 })
            set.Doubts.AddRange(new PricePlan(source).Faults().Select(fault => (file.Path, file.LineOf("levels", "price"), fault)));
    }

    void AddLevels()
    {
        var line = file.LineOf("levels");
        // 21 leaves 1 and passes, 20 or 25 does not. Event restaurants may begin anywhere.
        if (source is { IsEvent: false } && source.Levels.First % 10 != 1)
            throw SourceFile.Mistake(line, "levels come into sight in tens, so a restaurant begins with 1, 11, 21 and so on");
        // Sub 0 means the change holds for all sub-levels of its main level, 1 to 3 for a single
        // one.
        foreach (var (place, change) in source.Levels.ByHand.Index())
            if (change.Level < source.Levels.First || change.Level > source.Levels.Last || change.Sub is < 0 or > 3)
                throw SourceFile.Mistake(file.LineOf("levels", "byHand", place), $"there is no such level {change.Level} in this restaurant");
        // The makers run inside InLevels, so that numbers missing from the curves become a mistake
        // at the line of the levels and not a bare exception.
        RestaurantReader.InLevels(file, () =>
        {
            foreach (var (table, level) in new WeeklyLevels(source, DishId).Make())
                set.Add(table, level, file.Path, line);
            foreach (var level in new LevelMaker(source, DishId).Make())
            {
                // The last change that fits gives the line. With level 14 changed as a whole and
                // then its sub-level 2 alone, row 14/2 points to the second change and 14/1 to the
                // first. Without a change, -1 leads to the line of the levels.
                var hand = Array.FindLastIndex(source.Levels.ByHand, change => change.Level == level.lvl && (change.Sub == 0 || change.Sub == level.subLvl));
                set.Add(source.Table<LevelInfo>(), level, file.Path, hand < 0 ? line : file.LineOf("levels", "byHand", hand));
            }
        });
    }

    void AddMachine(Machine machine)
    {
        var id = MachineId(machine.Id);
        // LineOf counts places in the file, so the array has to keep the file's order for the line
        // to be right.
        var line = file.LineOf("machines", Array.IndexOf(source.Machines, machine));
        AddText(id, machine.Name, line);
        // Upgrade holds the steps to the second and third level; the 0 put behind them stands for
        // the third, which has no next. What the author left out gets a default here: no cooking,
        // no burning, and 1, 2 and 3 places.
        set.Add(source.Table<MachineInfo>(), new MachineInfo
        {
            id = id,
            cityId = source.City,
            region = source.Restaurant,
            flag = 1,
            textId = id,
            text = machine.Name.English,
            minLevel = machine.From,
            overcook = [.. machine.Burn ?? [0, 0, 0]],
            portions = [.. machine.Places ?? [1, 2, 3]],
            cookTime = [.. machine.Cook ?? [0, 0, 0]],
            upgradeGold = [.. machine.Upgrade, 0],
            upgradeDiamond = [0, 0, 0],
            upgradeTime = [.. machine.Minutes ?? [0, 0], 0],
            recomLevels = [.. machine.Recommended],
            tool = machine.Tool,
            tip = machine.Tip,
            challengeUnlockLeve = [.. machine.Challenge],
        }, file.Path, line);
    }

    void AddFood(Food food)
    {
        var id = FoodId(food.Id);
        var line = file.LineOf("foods", Array.IndexOf(source.Foods, food));
        // AddDish takes Gold[0] without looking, so shorter gold has to be stopped here.
        if (food.Gold.Length != 3 || food.Recommended.Length != 2)
            throw SourceFile.Mistake(line, $"{food.Name.English} needs gold for three levels, and two recommended levels");
        AddText(id, food.Name, line);
        // A food used in several groups gets the first of them in source order, and one that no
        // dish uses gets 0.
        set.Add(source.Table<IngredientInfo>(), new IngredientInfo
        {
            id = id,
            cityId = source.City,
            region = source.Restaurant,
            num = food.Id,
            flag = 1,
            dishGroup = source.Groups.FirstOrDefault(group => group.Dishes.Any(dish => dish.Of.Contains(food.Id)))?.Id ?? 0,
            textId = id,
            name = food.Name.English,
            minLevel = food.From,
            gold = [.. food.Gold],
            upgradeGold = [.. food.Upgrade, 0],
            upgradeDiamond = [0, 0, 0],
            upgradeTime = [.. food.Minutes ?? [0, 0], 0],
            recomLevels = [.. food.Recommended],
            challengeUnlockLeve = [.. food.Challenge],
        }, file.Path, line);
    }

    void AddGroup(DishGroup group)
    {
        set.Add(source.Table<DishGroupInfo>(), new DishGroupInfo
        {
            id = GroupId(group.Id),
            region = source.Restaurant,
            cityId = source.City,
            weight = group.Weight,
            machines = [.. group.Machines.Select(MachineId)],
            dishes = [.. group.Dishes.Select(dish => DishId(dish.Id))],
        }, file.Path, file.LineOf("groups", Array.IndexOf(source.Groups, group)));

        foreach (var dish in group.Dishes)
            AddDish(group, dish);
    }

    void AddDish(DishGroup group, Dish dish)
    {
        var id = DishId(dish.Id);
        var line = file.LineOf("groups", Array.IndexOf(source.Groups, group), "dishes", Array.IndexOf(group.Dishes, dish));
        // Both checks have to come before the foods are summed up: an unknown number would
        // silently drop out of the price, and Max throws when there are no foods.
        if (dish.Of.Except(source.Foods.Select(food => food.Id)).ToArray() is [var unknown, ..])
            throw SourceFile.Mistake(line, $"there is no food {unknown}");
        if (dish.Of.Length == 0)
            throw SourceFile.Mistake(line, $"{dish.Name.English} needs foods");
        AddText(id, dish.Name, line);
        // Picked from the restaurant's foods, so one that a dish names twice counts once in the
        // price, though it stays twice in the row's foods and in the effort.
        var foods = source.Foods.Where(food => dish.Of.Contains(food.Id)).ToArray();
        // The price at the first level of all foods. It sets the tips: 30 gives 3 to 7, while 5
        // would give 0 to 1 and is lifted to 1 to 2.
        var price = foods.Sum(food => food.Gold[0]);
        // A dish comes with the latest of its foods unless its own From is later: foods from 1 and
        // 4 give 4, and a From of 6 gives 6. In the challenge it starts at 1, except that
        // NeverOnSale is kept.
        set.Add(source.Table<DishInfo>(), new DishInfo
        {
            id = id,
            cityID = source.City,
            region = source.Restaurant,
            num = dish.Id,
            flag = 1,
            name = dish.Name.English,
            cmplx = dish.Effort,
            minLevel = Math.Max(dish.From, foods.Max(food => food.From)),
            tipRange = [Math.Max(1, price / 10), Math.Max(2, price / 4)],
            dishGroup = group.Id,
            dishes = dish.Set is { } parts ? [.. parts.Select(DishId)] : null,
            foods = [.. dish.Of.Select(FoodId)],
            weights = [.. Enumerable.Repeat(10, source.Foods.Length)],
            challengeminLevel = dish.From == Game.KitchenFile.NeverOnSale ? dish.From : 1,
        }, file.Path, line);
    }

    /// <summary>
    /// Texts of event restaurants go into the same table as those of cities, so this does not ask
    /// source.Table.
    /// </summary>
    void AddText(int id, Names names, int line) =>
        set.Add(nameof(MultiLanguageInfo), new MultiLanguageInfo { id = id, en = names.English, zh = names.Chinese }, file.Path, line);
}
