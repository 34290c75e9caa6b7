namespace Tobrellan.Game;

// What anybody at the counter can see: for the bot, the tests and the tutorials.
public abstract partial class Kitchen
{
    IEnumerable<Spot> Shown(Func<PlaceRow, bool> which)
    {
        foreach (var row in File.Rows)
            if (which(row))
                for (var index = 0; index < placesOf[row].Length; index++)
                    if (placesOf[row][index].Shown)
                        yield return new(row, index);
    }

    /// <summary>Plates and cups with what lies in them, ready to go out.</summary>
    public IEnumerable<(SceneObject Place, List<int> Foods)> Served()
    {
        foreach (var spot in Shown(row => row.Kind is PlaceKind.plate or PlaceKind.cup))
            if (Food(spot) is { Working: false } place && !place.IsEmpty())
                yield return (At(spot), Lying(spot));
    }

    /// <summary>Something burnt; null when nothing is.</summary>
    public SceneObject? Burnt()
    {
        foreach (var spot in Shown(row => row.Kind == PlaceKind.pan))
            if (Food(spot)!.ProductIsBurned())
                return Tappable(spot);
        return null;
    }

    /// <summary>Pans whose food is done, or waits to be turned.</summary>
    public IEnumerable<SceneObject> Done()
    {
        foreach (var spot in Shown(row => row.Kind == PlaceKind.pan))
            if (Food(spot) is { Working: false } pan && !pan.IsEmpty() && !pan.ProductIsBurned())
                yield return Tappable(spot);
    }

    // Some pans are emptied together, by a tap on their machine.
    SceneObject Tappable(Spot spot) => spot.Row.tap != "" || !File.IsOld ? At(spot) : At(new(File.Rows.Find(row => row.Kind == PlaceKind.prop && row.device == spot.Row.device && row.tap != "") ?? spot.Row, 0));

    /// <summary>Whether a pan's food would find a plate.</summary>
    public bool HasRoomFor(SceneObject pan)
    {
        foreach (var spot in Shown(row => row.Kind == PlaceKind.pan))
        {
            if (Tappable(spot) != pan || Food(spot)!.IsEmpty())
                continue;
            if (Food(spot)!.ProductNeedChangeSide)
                return true;
            return File.PlatesOf(spot.Row.Line) is { } plates && WouldTake(plates, Lying(spot)[0]) is not null;
        }
        return false;
    }

    /// <summary>The ingredient's box, if the player has it.</summary>
    public SceneObject? SlotFor(int food) => File.SlotOf(food) is { } step && Has(new(step.Row, step.Index)) ? At(new(step.Row, step.Index)) : null;

    /// <summary>Where a tap on this food's box would lay it.</summary>
    public SceneObject? WouldTake(int food) => File.TargetOf(food) is { } row ? WouldTake(row, food) : null;

    SceneObject? WouldTake(PlaceRow row, int food)
    {
        for (var index = 0; index < placesOf[row].Length; index++)
        {
            var spot = new Spot(row, index);
            if (!At(spot).Shown && row.count != "group")
                break;
            if (At(spot).Shown && CanTake(spot, food))
                return At(spot);
        }
        return null;
    }

    /// <summary>Portions of a food on the fire that are not burnt.</summary>
    public int OnFire(int food) => Shown(row => row.Kind == PlaceKind.pan).Count(spot => Lying(spot).Contains(food) && !Food(spot)!.ProductIsBurned());

    /// <summary>Empty plates of the line that a food belongs to.</summary>
    public int FreePlates(int food) =>
        File.FoodOf(food) is { } row && File.PlatesOf(row.line) is { } plates ? Shown(other => other == plates).Count(spot => Food(spot)!.IsEmpty()) : 0;

    /// <summary>The foods that dishes begin with.</summary>
    public IEnumerable<int> FirstFoods() => File.Foods.SelectMany(row => row.n.Where(food => File.Fits(row, food, [])));

    /// <summary>Whether a machine tells that it is at work.</summary>
    public static bool ShowsClock(SceneObject machine) => machine.Child("CountDown") is { Shown: true };

    /// <summary>What to tap to get a first food going; null while nothing can be done for it.</summary>
    public SceneObject? StarterFor(int food)
    {
        if (File.Rows.Exists(row => row.fills == food))
            return null;
        var machine = File.Rows.Find(row => row.gives == food && row.Kind == PlaceKind.prop);
        if (SlotFor(food) is { } slot)
        {
            // From its box onto a plate of its own, and from there into the machine
            if (machine is not null && At(new(machine, 0)).Child("Held") is { } held)
                return !held.Shown ? slot : WouldTake(Row(machine.to), food) is null ? null : At(new(machine, 0));
            return File.FoodOf(food)!.@do != "" || WouldTake(food) is not null ? slot : null;
        }
        return machine is not null && Has(new(machine, 0)) ? At(new(machine, 0)) : null;
    }
}
