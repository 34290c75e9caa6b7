using static Tobrellan.Game.RoadStep;

namespace Tobrellan.Game;

// Following one road in the kitchen as it is now: for the tests and the tutorials.
public abstract partial class Kitchen
{
    /// <summary>What is left of the road to a dish, seeing what lies on the plates already. Null when there is none.</summary>
    public List<RoadStep>? RoadLeft(List<int> dish)
    {
        if (File.LastLegOf(dish) is not { } last)
            return null;
        var begun = Walk(last.Row).Select(SeenIn).Where(lying => last.CanUse(lying) && CanGoOn(lying, dish)).MaxBy(lying => lying.Count) ?? [];
        var road = File.RoadOf(dish)!.FindAll(step => !begun.Contains(step.For));
        return [.. road.Where((step, turn) => !road[turn..].Exists(later => later.Row != step.Row && step.Does != Deed.Serve && LiesOnTable(later.Row, step.Food)))];
    }

    // What has reached the one table where it is put together, or all of several, need not be fetched again.
    bool LiesOnTable(PlaceRow row, int food) =>
        (row is { Kind: PlaceKind.prop, Points.Length: 1 } || File.FoodOf(food)?.fill == Fill.All) && KitchenFile.IsWorktop(row) && SeenIn(new(row, 0)).Contains(food);

    /// <summary>Whether the rest of a dish can still be laid on this.</summary>
    public bool CanGoOn(List<int> lying, List<int> dish) => File.InOrder(dish.FindAll(food => !lying.Contains(food)), lying) is not null;

    /// <summary>What to tap for a step of the road to a dish; null while it has to wait.</summary>
    public SceneObject? TapFor(RoadStep step, List<int> dish)
    {
        var pans = File.OwnPansOf(step.Row) ?? step.Row;
        var spot = step.Does switch
        {
            Deed.Fetch => File.SlotOf(step.Food) is { } slot && CanFetch(slot, step.Food) ? slot : Spot.None,
            Deed.Start => First(pans, spot => SeenIn(spot).Count == 0),
            Deed.Help => First(pans, LooksReady),
            Deed.Turn => First(pans, LooksHalfDone),
            Deed.Send => First(pans, spot => CanSend(spot, step) && Suits(spot, dish)),
            _ => First(pans, spot => LooksReady(spot) && KitchenFile.Same(SeenIn(spot), dish)),
        };
        return spot.IsNone ? null : HandleOf(spot);
    }

    Spot First(PlaceRow row, Func<Spot, bool> which) => Walk(row).FirstOrDefault(which, Spot.None);

    bool CanFetch(Spot slot, int food) => Has(slot) && LooksReady(slot) && HasWay(File.TargetOf(food), food);

    bool HasWay(PlaceRow? to, int food) => to is not null && !Landing(to, food).IsNone;

    // What is put together there must be whole, and what cooks together must all be wanted.
    bool Suits(Spot from, List<int> dish)
    {
        var lying = SeenIn(from);
        return (from.Row.gives != 0 || lying.Count == 1 || lying.TrueForAll(dish.Contains))
            && !File.Foods.Exists(other => other.to == from.Row.name && other.has.Count > 0 && other.has.TrueForAll(lying.Contains) && dish.Contains(other.Number) && !lying.Contains(other.Number))
            && (!KitchenFile.IsWorktop(from.Row) || dish.TrueForAll(food => lying.Contains(food) || File.TargetOf(food) != from.Row));
    }

    bool CanSend(Spot from, RoadStep step) =>
        LooksReady(from) && SeenIn(from).Contains(step.Food) && HasWay(File.TargetOf(step.Row, step.Food), step.Row.gives != 0 ? step.Row.gives : step.Food);
}
