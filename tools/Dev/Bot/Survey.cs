using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Food on one place, and how many wishes count on it.</summary>
sealed class Portion(Spot at, List<int> foods, int count)
{
    public Spot At => at;
    public List<int> Foods => foods;
    public int Count => count;
    public int Claims;
}

readonly record struct Move(SceneObject Thing, bool Twice = false, int Topping = 0, float Rub = 0);

/// <summary>
/// One look at the kitchen. Wish after wish follows its road backwards and claims the food that is furthest along; the taps
/// that are possible then are noted, the first of each kind.
/// </summary>
sealed class Survey
{
    public enum Job
    {
        Top,     // adds to something that is begun
        Start,   // begins something, or brings it one place on
        Load,    // moves what was put together; it may take its unfinished neighbours along
        Help,
    }

    readonly Kitchen kitchen;
    readonly Predicate<SceneObject> isResting;
    readonly Move?[] moves = new Move?[Enum.GetValues<Job>().Length];
    readonly List<Portion> inTheWay = [];
    readonly List<Spot> spoilt = [];

    public Survey(Kitchen kitchen, Predicate<SceneObject> isResting)
    {
        (this.kitchen, this.isResting) = (kitchen, isResting);
        foreach (var row in kitchen.File.Rows)
            foreach (var spot in kitchen.Spots(row))
                Look(spot);
    }

    public List<Portion> Portions { get; } = [];

    /// <summary>The same number as long as no food has moved.</summary>
    public int State => Portions.Aggregate(spoilt.Count, (state, portion) => HashCode.Combine(state, portion.At, portion.Count, portion.Foods.Sum()));

    public Move? this[Job job] => moves[(int)job];

    KitchenFile File => kitchen.File;

    void Look(Spot spot)
    {
        if (kitchen.LooksSpoilt(spot))
            spoilt.Add(spot);
        else if (kitchen.SeenIn(spot) is { Count: > 0 } foods)
            Portions.Add(new(spot, foods, kitchen.PortionsIn(spot).Now));
    }

    Portion? PortionAt(Spot spot) => Portions.Find(portion => portion.At == spot);

    public int FreePlaces(PlaceRow row) => kitchen.Spots(row).Count(spot => PortionAt(spot) is null);

    /// <summary>Portions on all the places of a leg, claimed or not.</summary>
    public int UnderWay(Leg leg) => HeldFor(leg).Sum(portion => portion.Count) + leg.Feeds.Take(1).Sum(UnderWay);

    IEnumerable<Portion> HeldFor(Leg leg) => Portions.Where(portion => portion.At.Row == leg.Holder && leg.CanUse(portion.Foods));

    // Following roads

    /// <summary>Sees to all that a place still lacks.</summary>
    /// <param name="begun">What lies there; null when nothing does yet.</param>
    /// <param name="serves">How many wishes one portion of it is enough for.</param>
    public void Fill(Leg leg, Portion? begun, int serves = 1)
    {
        foreach (var feed in leg.Missing(begun?.Foods ?? []))
            Bring(feed, leg, begun, serves);
    }

    public void Bring(Leg feed, Leg into, Portion? begun, int serves = 1)
    {
        if (feed.Does is null)
            return;
        serves *= Spread(feed, into.Holder!);
        var own = Claim(feed, serves);
        if (own is not null && feed.Missing(own.Foods).Count == 0)
            HandOn(feed, own, into, begun);
        else if (feed.Feeds.Count == 0)
            Begin(feed, into, begun);
        else if (own is not null || HasRoomAfter(feed, into.Holder!))
            Fill(feed, own, serves);
        if (own is not null && !kitchen.LooksReady(own.At))
            Help(own.At.Row);
    }

    // Some taps fill all plates, or a whole tray.
    int Spread(Leg feed, PlaceRow to)
    {
        var fill = feed.Does == RoadStep.Deed.Fetch ? File.FoodOf(feed.Food)!.fill : feed.Holder?.fill;
        return fill != Game.Fill.All ? 1 : Math.Max(1, PlacesFor(to, feed.Gives[0]).Sum(spot => kitchen.PortionsIn(spot).Most));
    }

    IEnumerable<Spot> PlacesFor(PlaceRow row, int food) => kitchen.Spots(row).Where(spot => row.holds.Count == 0 || row.FoodOf(spot.Index) == food);

    Portion? Claim(Leg leg, int serves)
    {
        var best = HeldFor(leg).Where(portion => portion.Claims < portion.Count * serves).MaxBy(portion => (portion.Foods.Count, kitchen.LooksReady(portion.At)));
        best?.Claims += 1;
        return best;
    }

    // Nothing goes on the fire that would have to stay there. Plates are minded by who asks for the dish.
    bool HasRoomAfter(Leg feed, PlaceRow to)
    {
        if (feed.Holder!.Kind != PlaceKind.pan || to.Kind is PlaceKind.plate or PlaceKind.cup || KitchenFile.IsWorktop(to))
            return true;
        var room = PlacesFor(to, feed.Gives[0]).Sum(spot => kitchen.PortionsIn(spot).Most - (PortionAt(spot)?.Count ?? 0));
        return HeldFor(feed).Count() < room;
    }

    void Begin(Leg feed, Leg into, Portion? begun)
    {
        var spot = feed.Does == RoadStep.Deed.Fetch
            ? kitchen.SlotFor(feed.Food) is null ? Spot.None : File.SlotOf(feed.Food)!.Value
            : kitchen.Spots(feed.Row).FirstOrDefault(spot => kitchen.SeenIn(spot).Count == 0, Spot.None);
        if (spot.IsNone)
            inTheWay.AddRange(Portions.Where(portion => portion.At.Row == feed.Row));
        else if (PortionAt(spot) is null && (feed.Holder is null || kitchen.LooksReady(spot)) && (kitchen.WorksAhead(spot) || Lands(feed, into, begun)))
            Note(begun is null ? Job.Start : Job.Top, spot, topping: begun is not null && feed.Does == RoadStep.Deed.Fetch ? feed.Food : 0);
    }

    void HandOn(Leg feed, Portion own, Leg into, Portion? begun)
    {
        if (kitchen.LooksReady(own.At) && Lands(feed, into, begun))
            Note(begun is not null ? Job.Top : KitchenFile.IsWorktop(own.At.Row) ? Job.Load : Job.Start, own.At);
    }

    // Food lands on the first place that takes it. That must be one like the place it is meant for.
    bool Lands(Leg feed, Leg into, Portion? begun)
    {
        var landing = kitchen.Landing(into.Holder!, feed.Gives[0]);
        if (landing.IsNone)
        {
            if (begun is null && feed == into.Feeds[0])
                inTheWay.AddRange(PlacesFor(into.Holder!, feed.Gives[0]).Select(PortionAt).OfType<Portion>());
            return false;
        }
        if (landing.Row.Kind == PlaceKind.stock || PortionAt(landing) is not { } there)
            return true;
        if (begun is null)
            return false;
        if (into.CanUse(there.Foods) && (there.Foods.Count <= 1 || KitchenFile.Same(there.Foods, begun.Foods)))
            return into.Does != RoadStep.Deed.Serve || kitchen.CanGoOn([.. there.Foods, .. feed.Gives], into.Gives);
        inTheWay.Add(there);
        return false;
    }

    void Help(PlaceRow pans)
    {
        foreach (var helper in File.HelpersOf(pans).SelectMany(kitchen.Spots).Where(kitchen.LooksReady))
            Note(Job.Help, helper);
    }

    void Note(Job job, Spot spot, int topping = 0) => moves[(int)job] ??= Tap(spot, topping: topping);

    public Move? Tap(Spot spot, bool twice = false, int topping = 0) => kitchen.HandleOf(spot) is var thing && !isResting(thing) ? new(thing, twice, topping) : null;

    // What needs no wish

    public Move? ToClean() => spoilt.Select(spot => Tap(spot, twice: true)).FirstOrDefault(move => move is not null);

    /// <summary>Turns what waits for it, and takes from the fire what finds a free place; rather any place than let it burn.</summary>
    public Move? ToMove(bool anywhere)
    {
        foreach (var portion in Portions)
        {
            var leaves = portion.At.Row.Kind == PlaceKind.pan && CanLeave(portion, ontoFood: anywhere && portion.Claims == 0);
            if ((leaves || kitchen.LooksHalfDone(portion.At)) && Tap(portion.At) is { } move)
                return move;
        }
        return null;
    }

    bool CanLeave(Portion portion, bool ontoFood)
    {
        var giver = File.GiverOf(portion.At.Row);
        if (!kitchen.LooksReady(portion.At) || File.TargetOf(giver, portion.Foods[0]) is not { } to)
            return false;
        var food = giver.gives != 0 ? giver.gives : (File.InOrder(portion.Foods) ?? portion.Foods)[0];
        return kitchen.Landing(to, food) is { IsNone: false } landing && (ontoFood || to.Kind == PlaceKind.stock || PortionAt(landing) is null);
    }

    /// <summary>A wish needs one of these places.</summary>
    public void AskFor(PlaceRow row) => inTheWay.AddRange(Portions.Where(portion => portion.At.Row == row));

    /// <summary>What nobody wants moves on when its place is needed, or goes into the bin.</summary>
    public Move? ToMakeRoom(bool mayThrow)
    {
        foreach (var portion in inTheWay.Where(portion => portion.Claims == 0 && kitchen.LooksReady(portion.At)))
        {
            var row = portion.At.Row;
            if ((row.Kind == PlaceKind.prop || KitchenFile.IsWorktop(row)) && CanLeave(portion, ontoFood: false) && Tap(portion.At) is { } onward)
                return onward;
            if (mayThrow && KitchenFile.TakesDoubleTaps(File.GiverOf(row)) && Tap(portion.At, twice: true) is { } away)
                return away;
        }
        return null;
    }

    /// <summary>The tap that a leg needs next for one more portion than the wishes have claimed.</summary>
    public Move? ToBringAhead(Leg feed, Leg into)
    {
        Array.Clear(moves);
        Bring(feed, into, begun: null);
        return this[Job.Start] ?? this[Job.Top];
    }
}
