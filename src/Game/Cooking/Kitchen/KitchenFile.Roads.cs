using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A tap on the way to a dish. <paramref name="Food"/> is what the tapped thing must hold by then; 0: a tap at any time.</summary>
public readonly record struct RoadStep(PlaceRow Row, int Index, int Food);

public sealed partial class KitchenFile
{
    /// <summary>The taps that lead to a dish, from the first ingredient to the guest. Null when there is no way.</summary>
    public List<RoadStep>? Road(int dish)
    {
        var ingredients = CDManager.Data<IngredientInfoTable>();
        return RoadOf(CDManager.Data<DishInfoTable>().GetIngredients(dish).ConvertAll(ingredients.GetIngredientSunID));
    }

    internal List<RoadStep>? RoadOf(List<int> foods)
    {
        if (InOrder(foods) is not { } order || order.Count == 0)
            return null;
        var road = new List<RoadStep>();
        foreach (var food in order)
            if (!Bring(food, road))
                return null;
        if (FoodOf(order[0]) is not { } first || ServingRow(first, order[0]) is not { } plates)
            return null;
        road.Add(new(plates, 0, order[^1]));
        return road;
    }

    PlaceRow? ServingRow(FoodRow food, int n) => Rows.Find(row => row.fills == n) ?? PlatesOf(food.line);

    /// <summary>The order in which the foods of a dish can be laid, each on what it needs.</summary>
    public List<int>? InOrder(List<int> foods)
    {
        var left = new List<int>(foods);
        var laid = new List<int>();
        while (left.Count > 0)
        {
            var next = left.Find(food => FoodOf(food) is { } row && Fits(row, food, laid));
            if (next == 0)
                return null;
            left.Remove(next);
            laid.Add(next);
        }
        return laid;
    }

    /// <summary>Whether food may join what lies on a place.</summary>
    public bool Fits(FoodRow row, int food, List<int> lying)
    {
        if (lying.Contains(food) || !row.has.TrueForAll(lying.Contains) || row.not.Exists(lying.Contains) || lying.Count < row.least)
            return false;
        if (row.exact.Count > 0 && (lying.Count != row.exact.Count || !row.exact.TrueForAll(lying.Contains)))
            return false;
        return IntoOf(row, food) switch { "empty" => lying.Count == 0, "filled" => lying.Count > 0, _ => true };
    }

    /// <summary>The first food of a line, and all that cooks, needs an empty place; the rest joins what lies there.</summary>
    public string IntoOf(FoodRow row, int food)
    {
        if (row.into != "")
            return row.into;
        if (row.has.Count > 0 || row.least > 0)
            return "filled";
        if (row.to != "")
            return row.turns ? "filled" : "empty";
        return Foods.Where(other => other.line == row.line).SelectMany(other => other.n).Min() == food ? "empty" : "filled";
    }

    bool Bring(int food, List<RoadStep> road)
    {
        if (Rows.Exists(row => row.fills == food))
            return true;   // cups fill by themselves
        if (Rows.Find(row => row.gives == food && row.starts == 0 && row.Kind == PlaceKind.prop && !HasSlot(food)) is { } machine)
        {
            road.Add(new(machine, 0, 0));
            return true;
        }
        if (SlotOf(food) is not { } slot)
            return false;
        road.Add(slot);
        var row = FoodOf(food)!;
        if (row.to != "" && Row(row.to) is { Kind: PlaceKind.pan } pans)
            road.Add(new(Rows.Find(other => other.gives == food && other.to != "" && other.Kind == PlaceKind.prop) ?? pans, 0, food));
        return true;
    }

    /// <summary>Where a food cooks, or the cups that it fills. Some wait on a plate of their own before.</summary>
    public PlaceRow? FireOf(int food)
    {
        var first = FoodOf(food) is { to: not "" } row ? Row(row.to) : Rows.Find(other => other.fills == food);
        var fire = first is { Kind: PlaceKind.prop, to: not "" } ? Row(first.to) : first;
        return fire is { Kind: PlaceKind.pan or PlaceKind.cup } ? fire : null;
    }

    bool HasSlot(int food) => SlotOf(food) is not null;

    public RoadStep? SlotOf(int food)
    {
        foreach (var row in Rows)
        {
            if (row.Kind != PlaceKind.slot)
                continue;
            for (var index = 0; index < row.Points.Length; index++)
                if (row.FoodOf(index) == food)
                    return new(row, index, 0);
        }
        return null;
    }
}
