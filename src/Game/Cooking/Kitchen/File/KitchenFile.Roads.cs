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

    public List<RoadStep>? RoadOf(List<int> dish) =>
        LastLegOf(dish) is { } last ? [.. last.Feeds.SelectMany(feed => Steps(feed, feed.Gives[0])), new(Deed.Serve, last.Row, last.Food, 0)] : null;

    IEnumerable<RoadStep> Steps(Leg leg, int forFood)
    {
        List<RoadStep> steps = [];
        foreach (var (turn, feed) in leg.Feeds.Index())
        {
            steps.AddRange(Steps(feed, forFood));
            if (turn == 0)
                steps.AddRange(HelpersOf(leg.Holder!).Select(helper => new RoadStep(Deed.Help, helper, leg.Food, forFood)));
        }
        if (leg is { Feeds.Count: 1, Holder.turn: "tap" })
            steps.Add(new(Deed.Turn, leg.Row, leg.Food, forFood));
        if (leg.Does is { } deed)
            steps.Add(new(deed, leg.Row, leg.Food, forFood));
        return steps;
    }

    public List<PlaceRow> HelpersOf(PlaceRow pans) => Rows.FindAll(row => row.helps == pans.name);

    /// <summary>The row whose tap empties these pans: their machine, where they take none themselves.</summary>
    public PlaceRow GiverOf(PlaceRow pans) => TakesTaps(pans) ? pans : Rows.Find(row => TakesTaps(row) && OwnPansOf(row) == pans) ?? pans;

    /// <summary>Foods are put together here, and move on as one.</summary>
    public static bool IsWorktop(PlaceRow row) =>
        row.@do != "" && row.to != "" && (row.Kind is PlaceKind.plate or PlaceKind.cup || (row.Kind == PlaceKind.prop && row.gives == 0));

    /// <summary>The serving of a dish, with all that leads to it. Null when there is no way.</summary>
    public Leg? LastLegOf(List<int> dish) => InOrder(dish) is [_, ..] order
        ? Rows.Where(row => row.Kind is PlaceKind.plate or PlaceKind.cup).OrderBy(IsWorktop).Select(plates => LastLegOn(plates, order)).FirstOrDefault(leg => leg is not null)
        : null;

    Leg? LastLegOn(PlaceRow plates, List<int> dish)
    {
        var feeds = Gather(dish, plates, new(dish, []));
        return dish.TrueForAll(food => feeds.Exists(feed => feed.Gives.Contains(food))) ? new(Deed.Serve, plates, dish[0], dish) { Holder = plates, Feeds = feeds } : null;
    }

    /// <param name="Behind">Rows that the food passes later; no road runs in a circle.</param>
    sealed record Errand(List<int> Dish, PlaceRow[] Behind);

    /// <summary>The legs of those foods that have a way there. Some come along with another.</summary>
    List<Leg> Gather(List<int> foods, PlaceRow to, Errand errand)
    {
        List<Leg> legs = [];
        foreach (var food in foods)
            if (!legs.Exists(leg => leg.Gives.Contains(food)) && Bring(food, to, errand) is { } leg)
                legs.Add(leg);
        return legs;
    }

    Leg? Bring(int food, PlaceRow to, Errand errand)
    {
        if (to.fills == food || (to.refill != "" && to.holds.Contains(food)))
            return new(null, to, food, Along(food));
        if (to.holds.Count > 0 && !to.holds.Contains(food) && !IsWorktop(to) && (to.Kind != PlaceKind.plate || IntoOf(FoodOf(food)!) == "empty"))
            return null;
        if (to.starts == food)
            return new(Deed.Start, to, food, [food]);
        if (TargetOf(food) == to && Fetch(food) is { } fetch)
            return fetch;

        errand = errand with { Behind = [.. errand.Behind, to] };
        foreach (var giver in Rows)
            if (Gives(giver, food) && TargetOf(giver, food) == to && !errand.Behind.Contains(giver) && Make(food, giver, errand) is { } leg)
                return leg;
        return null;
    }

    Leg? Fetch(int food) => SlotOf(food) is { } slot ? new(Deed.Fetch, slot.Row, food, Along(food)) { Holder = slot.Row } : null;

    List<int> Along(int food) => [food, .. Foods.Where(other => other.with.Contains(food)).Select(other => other.Number)];

    bool Gives(PlaceRow row, int food) => TakesTaps(row) && row.Kind switch
    {
        PlaceKind.pan or PlaceKind.stock => row.gives == 0 || row.gives == food,
        PlaceKind.prop => row.gives == food || IsWorktop(row),
        PlaceKind.slot => false,
        _ => IsWorktop(row) && (row.gives == 0 || row.gives == food),
    };

    /// <summary>One batch of it goes into trays of several foods.</summary>
    bool FillsAllKinds(PlaceRow row) => row is { starts: not 0, fill: Fill.All } && TargetOf(row) is { Kind: PlaceKind.stock, holds.Count: > 1 };

    /// <summary>A food without a box that its plate holds, and adds to what is laid there.</summary>
    bool IsOnPlate(int food, PlaceRow giver) => giver.gives == 0 && SlotOf(food) is null && TargetOf(giver) is { Kind: PlaceKind.plate } plates && plates.holds.Contains(food);

    /// <summary>Fills a giver, sees it through its work and empties it.</summary>
    Leg? Make(int food, PlaceRow giver, Errand errand)
    {
        var pans = OwnPansOf(giver) ?? giver;
        if (IsWorktop(pans))
            return PutTogether(food, pans, errand);
        var isOnPlate = IsOnPlate(food, giver);
        var givesAsIs = giver.gives == 0 && !isOnPlate && !FillsAllKinds(giver);
        var raw = givesAsIs ? food : RawOf(food, pans);
        if (Bring(raw, pans, errand) is not { } first)
            return pans.Kind == PlaceKind.prop ? new(Deed.Start, giver, food, [food]) { Holder = giver } : null;   // it needs nothing but the tap

        var leg = new Leg(Deed.Send, giver, raw, givesAsIs ? [.. first.Gives] : isOnPlate ? [.. first.Gives, food] : Along(food)) { Holder = pans, Feeds = [first] };
        if (Foods.Find(other => (other.turns || other.has.Contains(raw)) && other.to == pans.name && (giver.gives != 0 || errand.Dish.Contains(other.Number))) is { } second)
            Join(leg, second.Number, errand);
        var waitsForEver = leg.Feeds.Count == 1 && pans.turn != "tap" && FireOf(raw) == pans && CooksInHalves(raw);
        return waitsForEver ? null : leg;
    }

    // A food without a box is added by the turn itself.
    void Join(Leg leg, int food, Errand errand)
    {
        if (Fetch(food) is { } fetch)
            leg.Feeds.Add(fetch);
        if (errand.Dish.Contains(food) && !leg.Gives.Contains(food))
            leg.Gives.Add(food);
    }

    Leg? PutTogether(int food, PlaceRow worktop, Errand errand)
    {
        var foods = worktop.gives == 0 ? errand.Dish : [.. Foods.Where(other => other.to == worktop.name).Select(other => other.Number).DefaultIfEmpty(food)];
        var feeds = Gather(foods, worktop, errand);
        List<int> gives = worktop.gives == 0 ? [.. feeds.SelectMany(feed => feed.Gives)] : [food];
        return feeds.Count > 0 && gives.Contains(food) ? new(Deed.Send, worktop, feeds[0].Gives[0], gives) { Holder = worktop, Feeds = feeds } : null;
    }

    /// <summary>What goes into a row that gives something of its own.</summary>
    internal int RawOf(int food, PlaceRow row) =>
        row.starts != 0 ? row.starts : TargetOf(food) == row ? food : Foods.Find(other => other.to == row.name && !other.turns)?.Number ?? food;
}
