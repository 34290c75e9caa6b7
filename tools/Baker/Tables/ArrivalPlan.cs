using Tobrellan.Game;

namespace Tobrellan.Baker.Tables;

/// <summary>Turns the order of arrival into main levels: foods at even distances, machines with the first dish that needs them.</summary>
sealed class ArrivalPlan(RestaurantFile source, KitchenFile? kitchen)
{
    const double longestGap = 5;   // main levels without anything new

    static readonly int[] usualCook = [7, 6, 4], usualBurn = [13, 15, 17], onePerLevel = [1, 2, 3], single = [1, 1, 1];

    public void Fill()
    {
        var arrival = source.Arrival!;
        var gap = Math.Min(longestGap, source.Levels.Count / (double)arrival.Length);
        foreach (var food in source.Foods.Where(food => food.From == 0))
            food.From = source.Levels.First + (int)(gap * Array.FindIndex(arrival, foods => foods.Contains(food.Id)));
        foreach (var machine in source.Machines)
            Fill(machine);
    }

    void Fill(Machine machine)
    {
        var rows = kitchen?.Rows.FindAll(row => row.device == machine.Id) ?? [];
        if (machine.From == 0)
            machine.From = machine.With != 0 ? source.FoodOf(machine.With).From : FirstUse(rows);
        var hasPans = rows.Exists(row => row.Kind == PlaceKind.pan);
        machine.Cook ??= hasPans || rows.Exists(row => row.fills != 0 || row.refill != "" || row.gives != 0) ? usualCook : null;
        machine.Burn ??= hasPans ? usualBurn : null;
        machine.Places ??= PlacesOf(machine, rows);
    }

    // A machine without a row either works for another one, or is what the places of another one stand on.
    static int[] PlacesOf(Machine machine, List<PlaceRow> rows)
    {
        if (rows.Count == 0)
            return machine.Cook is null ? onePerLevel : single;
        if (rows.Exists(row => row.Kind == PlaceKind.stock))
            return onePerLevel;
        if (rows.Exists(row => row.count.StartsWith('+')))
            return [.. onePerLevel.Select(places => places + 1)];
        return rows.Exists(row => row.Kind != PlaceKind.slot && row.Points.Length > 1 && !int.TryParse(row.count, out _)) ? onePerLevel : single;
    }

    // What stands beside the roads comes with its line.
    int FirstUse(List<PlaceRow> rows)
    {
        var dishes = kitchen?.Dishes.FindAll(dish => dish.Row.row) ?? [];
        var users = dishes.FindAll(dish => kitchen!.RoadOf(dish.Foods)?.Exists(step => rows.Contains(step.Row)) == true);
        if (users.Count == 0)
            users = dishes.FindAll(dish => rows.Exists(row => row.Line == kitchen!.FoodOf(dish.Foods[0])!.line));
        return users.Select(dish => dish.Foods.Max(food => source.FoodOf(food).From)).DefaultIfEmpty(source.Levels.First).Min();
    }
}
