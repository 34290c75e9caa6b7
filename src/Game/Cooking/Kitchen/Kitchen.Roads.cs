using static Tobrellan.Game.RoadStep;

namespace Tobrellan.Game;

// Following a road in the kitchen as it is now: for the bot, the tests and the tutorials.
public abstract partial class Kitchen
{
    /// <summary>What is left of the road to a dish, seeing what lies on the plates already. Null when there is none.</summary>
    public List<RoadStep>? RoadLeft(List<int> dish)
    {
        if (File.RoadOf(dish) is not { } road)
            return null;
        var begun = Walk(road[^1].Row).Select(Lying).Where(lying => lying.TrueForAll(dish.Contains) && CanGoOn(lying, dish)).MaxBy(lying => lying.Count) ?? [];
        return road.FindAll(step => !begun.Contains(step.For));
    }

    bool CanGoOn(List<int> lying, List<int> dish) => File.InOrder(dish.FindAll(food => !lying.Contains(food)), lying) is not null;

    /// <summary>What to tap for a step of the road to a dish; null while it has to wait.</summary>
    public SceneObject? TapFor(RoadStep step, List<int> dish)
    {
        var pans = File.OwnPansOf(step.Row) ?? step.Row;
        var spot = step.Does switch
        {
            Deed.Fetch => File.SlotOf(step.Food) is { } slot && CanFetch(slot, step.Food) ? slot : Spot.None,
            Deed.Start => First(pans, spot => Food(spot)?.IsEmpty() != false),
            Deed.Help => First(pans, _ => true),
            Deed.Turn => First(pans, spot => Food(spot)?.ProductNeedChangeSide != false),
            Deed.Send => First(pans, spot => CanSend(spot, step.Food)),
            _ => First(pans, spot => IsReady(spot) && KitchenFile.Same(Lying(spot), dish)),
        };
        return spot.IsNone ? null : At(pans == step.Row ? spot : new(step.Row, 0));
    }

    Spot First(PlaceRow row, Func<Spot, bool> which) => Walk(row).FirstOrDefault(which, Spot.None);

    bool CanFetch(Spot slot, int food) => Has(slot) && At(slot).Get<BaseProductManager>()?.IsWorking() != true && HasWay(File.TargetOf(food), food);

    // What a prop takes, only its kitchen knows.
    bool HasWay(PlaceRow? to, int food) => to is not null && (to.Kind == PlaceKind.prop || HasRoom(to, food));

    bool CanSend(Spot from, int food)
    {
        var isDone = from.Row.Kind switch
        {
            PlaceKind.prop => true,
            PlaceKind.stock => from.Row.FoodOf(from.Index) == food && !StockAt(from).IsEmpty,
            _ => IsReady(from) && !Food(from)!.ProductNeedChangeSide && Lying(from).Contains(food),
        };
        return isDone && HasWay(File.TargetOf(from.Row), from.Row.gives != 0 ? from.Row.gives : food);
    }
}
