/*
 * Compares a parsed kitchen with the game's tables of machines, ingredients and dishes, and gives
 * back one message for each mismatch. AgainstTables looks up the device and food numbers first;
 * only when all are known do the device, arrival and menu checks run. Each check yields the line
 * at fault with a text, and the line's Source is put in front at the end.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What must fit between the file and the tables. For the tools: the game does not ask.
public sealed partial class KitchenFile
{
    /// <summary>First level of a plate that the tables know and nobody orders.</summary>
    public const int NeverOnSale = 99999;

    const int deviceLevels = 3;

    /// <summary>Each mistake, with its line.</summary>
    public List<string> AgainstTables()
    {
        // Rows name a device by the last two digits of its id: 1203 is found as 3. Two machines of
        // one region with the same ending would make ToDictionary throw.
        var machines = CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(row => row.region == region).ToDictionary(row => row.id % 100);
        var firstLevels = CDManager.Data<IngredientInfoTable>().IngredientInfos.Values.Where(row => row.region == region).ToDictionary(row => row.num, row => row.minLevel);
        List<(KitchenLine Where, string What)> faults =
        [
            .. Rows.Where(row => row.device != 0 && !machines.ContainsKey(row.device)).Select(row => (row, $"the tables have no device {row.device}")),
            .. Foods.Where(food => !firstLevels.ContainsKey(food.Number)).Select(food => (food, $"the tables have no food {food.Number}")),
        ];
        // The checks below index these dictionaries directly, so an unknown device would throw
        // there instead of being reported.
        if (faults.Count == 0)
            faults = [.. DeviceFaults(machines), .. ArrivalFaults(firstLevels), .. MenuFaults(machines)];
        return [.. faults.Select(fault => $"{fault.Where.Source}: {fault.What}").Distinct()];
    }

    IEnumerable<(KitchenLine, string)> DeviceFaults(Dictionary<int, MachineInfo> machines)
    {
        foreach (var row in Rows.Where(row => row.device != 0))
        {
            var machine = machines[row.device];
            var hasClock = row.RefillsItself || (row.Kind == PlaceKind.pan && Foods.Exists(food => FireOf(food.Number) == row));
            // Work times of 5, 4 and 0 count as two, one short of the three levels, and are
            // reported.
            if (hasClock && machine.cookTime.Count(seconds => seconds > 0) < deviceLevels)
                yield return (row, $"{row.name} has a clock, and device {row.device} has no work time for each level");
            if (!hasClock && row is { Kind: PlaceKind.pan, starts: 0, Parts.HasMachine: false } && machine.cookTime.Exists(seconds => seconds > 0))
                yield return (row, $"device {row.device} has a work time, and no food cooks on {row.name}");
            if (CommonDefine.Common.CheckIsActivityRegion(region) && machine.recomLevels.Count != 2)
                yield return (row, $"device {row.device} of an event needs two recommended levels");
        }
    }

    // A food that cannot be sold without another must not come before it.
    IEnumerable<(KitchenLine, string)> ArrivalFaults(Dictionary<int, int> firstLevels)
    {
        foreach (var food in Foods)
        {
            var dishes = Dishes.FindAll(dish => dish.Row.row && dish.Foods.Contains(food.Number));
            // A dish waits for its latest food, and a food for the earliest of its dishes. Food of
            // level 5 in dishes complete at 8 and 12 gives 8, so it comes too early. Min throws on
            // an empty list, hence the count first.
            if (dishes.Count > 0 && dishes.Min(dish => dish.Foods.Max(other => firstLevels[other])) is var sold && sold > firstLevels[food.Number])
                yield return (food, $"food {food.Number} comes at level {firstLevels[food.Number]}, but its first dish at {sold}");
        }
    }

    IEnumerable<(KitchenLine, string)> MenuFaults(Dictionary<int, MachineInfo> machines)
    {
        var menu = CDManager.Data<DishInfoTable>().DishInfos.Values.Where(row => row.region == region && row.dishes is not { Count: > 1 }).ToList();
        foreach (var dish in Dishes.Where(dish => dish.Row.row))
        {
            // The order of foods does not matter. Levels are compared only once the foods match,
            // and only the first late device on the road is told.
            if (menu.Find(row => row.num == dish.Number) is not { } row || !Same(FoodsOf(row.id), dish.Foods))
                yield return (dish.Row, $"the tables do not have {Spelled(dish.Foods)} as dish {dish.Number}");
            else if (RoadOf(dish.Foods)?.Select(step => step.Row).FirstOrDefault(used => used.device != 0 && machines[used.device].minLevel > row.minLevel) is { } late)
                yield return (late, $"dish {dish.Number} is on sale from level {row.minLevel}, before {late.name} is there");
        }
        // The other direction: no line of the file is to blame, so the kitchen itself is named.
        foreach (var row in menu.Where(row => row.minLevel < NeverOnSale && !IsDish(FoodsOf(row.id))))
            yield return (this, $"the tables sell dish {row.num}, {Spelled(FoodsOf(row.id))}, which no <dish> names");
    }
}
