namespace Tobrellan.Game;

// What anybody at the counter can see: for the bot, the tests and the tutorials. It changes nothing.
// A kitchen with mechanics of its own overrides what the frame cannot know of them.
public abstract partial class Kitchen
{
    /// <summary>The foods that lie on a place or are being made there, as they were put in.</summary>
    public virtual List<int> SeenIn(Spot spot) => spot.Row.Kind switch
    {
        PlaceKind.stock => StockAt(spot).IsEmpty ? [] : [OwnFoodOf(spot)],
        PlaceKind.slot or PlaceKind.prop => IsAtWork(spot) || ShowsHeld(spot) ? [OwnFoodOf(spot)] : [],
        _ => Lying(spot),
    };

    /// <summary>Whether a tap would hand on what is there, given room for it. Of a helper: whether it wants its tap.</summary>
    public virtual bool LooksReady(Spot spot) => spot.Row.Kind switch
    {
        PlaceKind.stock => !StockAt(spot).IsEmpty,
        PlaceKind.slot or PlaceKind.prop => MachineAt(spot) is { } machine && !machine.IsIdle() ? machine.IsDone() : !ShowsClock(spot),
        _ => IsReady(spot) && !Food(spot)!.ProductNeedChangeSide,
    };

    /// <summary>Whether a place would take a food now.</summary>
    public virtual bool LooksFree(Spot spot, int food) => spot.Row.Kind == PlaceKind.prop ? SeenIn(spot).Count == 0 : CanTake(spot, food);

    /// <summary>Whether its food waits for the tap that turns it.</summary>
    public virtual bool LooksHalfDone(Spot spot) => spot.Row.turn == "tap" && Food(spot)?.ProductNeedChangeSide == true;

    /// <summary>Whether only a double tap is left for what is there.</summary>
    public virtual bool LooksSpoilt(Spot spot) => Food(spot)?.ProductIsBurned() == true;

    /// <summary>What is tapped for a place. Some pans are emptied together, by a tap on their machine.</summary>
    public virtual SceneObject HandleOf(Spot spot) => File.GiverOf(spot.Row) is var giver && giver != spot.Row ? At(new(giver, 0)) : At(spot);

    /// <summary>Taps that lie on no road, the most needed first.</summary>
    /// <param name="wanted">The foods of each dish that is ordered.</param>
    public virtual IEnumerable<Chore> Chores(List<List<int>> wanted) => [];

    /// <summary>Dishes that reach their guests by themselves.</summary>
    public virtual IEnumerable<int> OnTheWay => [];

    /// <summary>Where the parts of a set come together, and are served by a tap.</summary>
    public virtual SceneObject? Stand => null;

    /// <summary>The dishes on the stand.</summary>
    public virtual IReadOnlyList<int> Stacked => [];

    /// <summary>The places of a row that the player has.</summary>
    public IEnumerable<Spot> Spots(PlaceRow row) => Walk(row);

    /// <summary>Whether food is being made there and needs nobody's hand.</summary>
    public bool IsMaking(Spot spot) => MachineAt(spot) is { } machine ? machine.IsWorking() :
        (spot.Row.Kind is PlaceKind.slot or PlaceKind.stock || SeenIn(spot).Count > 0)
        && !LooksReady(spot) && !LooksHalfDone(spot) && !LooksSpoilt(spot) && Food(spot)?.ProductNeedChangeSide != true && (Food(spot) is { Working: true } || !Chores([]).Any(chore => chore.Thing == At(spot)));

    /// <summary>The place that a thing of the scene is, or is a part of; none outside the table.</summary>
    public Spot SpotOf(SceneObject? thing)
    {
        for (; thing is not null; thing = thing.Parent)   // cups may stand in their machine
            foreach (var (row, places) in placesOf)
                if (Array.IndexOf(places, thing) is >= 0 and var index)
                    return new(row, index);
        return Spot.None;
    }

    /// <summary>The first place of a row that would take a food; none when all are taken.</summary>
    public Spot Landing(PlaceRow row, int food) => First(row, spot => LooksFree(spot, food));

    /// <summary>How many portions lie on a place that holds food, and how many could.</summary>
    public virtual (int Now, int Most) PortionsIn(Spot spot) => spot.Row.Kind == PlaceKind.stock ? (StockAt(spot).Count, StockAt(spot).Capacity) : (1, 1);

    /// <summary>The ingredient's box, if the player has it.</summary>
    public SceneObject? SlotFor(int food) => File.SlotOf(food) is { } slot && Has(slot) ? At(slot) : null;

    /// <summary>Whether it works by a clock of its own, and looks for room only when that has run out.</summary>
    public bool WorksAhead(Spot spot) => spot.Row.Kind is PlaceKind.slot or PlaceKind.prop && MachineAt(spot) is null && At(spot).Child("CountDown") is not null;

    BaseProductManager? MachineAt(Spot spot) => At(spot).Get<BaseProductManager>();

    bool IsAtWork(Spot spot) => MachineAt(spot)?.IsIdle() == false || ShowsClock(spot);

    bool ShowsClock(Spot spot) => At(spot).Child("CountDown") is { Shown: true };

    bool ShowsHeld(Spot spot) => At(spot).Child("Held") is { Shown: true };

    int OwnFoodOf(Spot spot) => spot.Row.FoodOf(spot.Index) is not 0 and var food ? food : File.RawOf(spot.Row.gives, spot.Row);
}
