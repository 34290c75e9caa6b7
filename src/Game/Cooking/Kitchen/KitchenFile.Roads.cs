using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.RoadStep;

namespace Tobrellan.Game;

// Roads are found backwards: who gives this food to this row, and who fills that one.
public sealed partial class KitchenFile
{
    /// <summary>The taps that lead to a dish of the tables, from the first ingredient to the guest. Null when there is no way.</summary>
    public List<RoadStep>? Road(int dish) => RoadOf(FoodsOf(dish));

    public static List<int> FoodsOf(int dish) =>
        CDManager.Data<DishInfoTable>().GetIngredients(dish).ConvertAll(CDManager.Data<IngredientInfoTable>().GetIngredientSunID);

    public List<RoadStep>? RoadOf(List<int> dish)
    {
        if (InOrder(dish) is not [var first, ..] order)
            return null;
        foreach (var plates in Rows)
            if (plates.Kind is PlaceKind.plate or PlaceKind.cup && RoadTo(plates, order) is { } road)
                return [.. road, new(Deed.Serve, plates, first, 0)];
        return null;
    }

    List<RoadStep>? RoadTo(PlaceRow plates, List<int> dish)
    {
        List<RoadStep> road = [];
        foreach (var food in dish)
        {
            if (road.Exists(step => step.Does == Deed.Fetch && step.Food == food))
                continue;   // it came along in a pan
            if (Bring(food, plates, new(food, dish, [])) is not { } steps)
                return null;
            road.AddRange(steps);
        }
        return road;
    }

    /// <param name="Behind">Rows that the food passes later; no road runs in a circle.</param>
    sealed record Errand(int For, List<int> Dish, PlaceRow[] Behind);

    List<RoadStep>? Bring(int food, PlaceRow to, Errand errand)
    {
        if (to.fills == food || (to.refill != "" && to.holds.Contains(food)))
            return [];
        if (to.holds.Count > 0 && !to.holds.Contains(food))
            return null;
        if (to.starts == food)
            return [new(Deed.Start, to, food, errand.For)];
        if (SlotOf(food) is { } slot && TargetOf(food) == to)
            return [new(Deed.Fetch, slot.Row, food, errand.For)];

        errand = errand with { Behind = [.. errand.Behind, to] };
        foreach (var giver in Rows)
            if (Gives(giver, food) && TargetOf(giver) == to && !errand.Behind.Contains(giver) && Make(food, giver, errand) is { } steps)
                return steps;
        return null;
    }

    bool Gives(PlaceRow row, int food) => TakesTaps(row) && row.Kind switch
    {
        PlaceKind.pan or PlaceKind.stock => row.gives == 0 || row.gives == food,
        PlaceKind.prop => row.gives == food,
        PlaceKind.slot => false,
        _ => row.@do != "" && row.to != "" && (row.gives == 0 || row.gives == food),
    };

    /// <summary>Fills a giver, sees it through its work and empties it.</summary>
    List<RoadStep>? Make(int food, PlaceRow giver, Errand errand)
    {
        var pans = OwnPansOf(giver) ?? giver;
        var raw = giver.gives == 0 ? food : RawOf(food, pans);
        if (Bring(raw, pans, errand) is not { } road)
            return pans.Kind == PlaceKind.prop ? [new(Deed.Start, giver, food, errand.For)] : null;   // it needs nothing but the tap

        road.AddRange(Rows.Where(row => row.helps == pans.name).Select(helper => new RoadStep(Deed.Help, helper, raw, errand.For)));
        if (Foods.Find(other => other.turns && other.to == pans.name && (giver.gives != 0 || errand.Dish.Contains(other.Number))) is { } second && SlotOf(second.Number) is { } slot)
            road.Add(new(Deed.Fetch, slot.Row, second.Number, errand.For));
        else if (pans.turn == "tap")
            road.Add(new(Deed.Turn, giver, raw, errand.For));
        else if (FireOf(raw) == pans && CooksInHalves(raw))
            return null;   // it would wait for ever, half done
        road.Add(new(Deed.Send, giver, raw, errand.For));
        return road;
    }

    // What goes into a row that gives something of its own.
    int RawOf(int food, PlaceRow row) =>
        row.starts != 0 ? row.starts : TargetOf(food) == row ? food : Foods.Find(other => other.to == row.name && !other.turns)?.Number ?? food;
}
