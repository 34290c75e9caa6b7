using System.Reflection;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

public abstract partial class Kitchen
{
    readonly HashSet<Spot> reserved = [];
    readonly Dictionary<string, MethodInfo?> operations = [];

    /// <summary>The place that a tap names; none when the scene has no such place.</summary>
    protected abstract Spot Find(in DmTouchData tap);

    public override void OnTouchHandle(DmTouchData TouchData)
    {
        if (CanTouch())
            Do(TouchData);
    }

    /// <summary>Does what the file says for a tap. What it does not know does nothing.</summary>
    protected bool Do(in DmTouchData tap) => Find(tap) is { IsNone: false } spot && Tapped(spot, tap);

    /// <summary>The same for operations that are told a number, from 1.</summary>
    protected bool Do(string row, int place, bool twice = false)
    {
        var spot = new Spot(Row(row), place - 1);
        return Has(spot) && Tapped(spot, TapOn(spot, twice));
    }

    DmTouchData TapOn(Spot spot, bool twice)
    {
        var tap = At(spot).Get<TouchResponser>()?.Tap(ETouchCType.ETCSingle) ?? new() { Param = spot.Index + 1, annexParam = spot.Index + 1 };
        tap.TType = twice ? ETouchCType.ETCDouble : ETouchCType.ETCSingle;
        return tap;
    }

    bool Tapped(Spot spot, DmTouchData tap)
    {
        if (!Has(spot))
            return false;
        if (tap.TType == ETouchCType.ETCDouble)
            return ThrowOwn(spot) || Throw(spot);
        Note(At(spot));
        var food = spot.Row.Kind == PlaceKind.slot ? spot.Row.FoodOf(spot.Index) : 0;
        var own = spot.Row.@do != "" ? spot.Row.@do : food != 0 ? File.FoodOf(food)?.@do ?? "" : "";
        if (own != "")
            return Call(own, tap, food != 0 ? food : spot.Index + 1);
        return spot.Row.Kind switch
        {
            PlaceKind.slot => TapSlot(spot, food),
            PlaceKind.pan => Send(spot),
            PlaceKind.plate or PlaceKind.cup or PlaceKind.stock => Serve(spot),
            _ => false,
        };
    }

    // An operation takes the tap, its number, or nothing.
    bool Call(string name, DmTouchData tap, int number)
    {
        if (!operations.TryGetValue(name, out var method))
            operations[name] = method = GetType().GetMethod(name);
        if (method is null)
            return false;
        object?[] with = method.GetParameters() switch
        {
            [] => [],
            [var only] when only.ParameterType == typeof(int) => [number],
            _ => [tap],
        };
        method.Invoke(this, BindingFlags.DoNotWrapExceptions, null, with, null);
        return true;
    }

    // An ingredient

    bool TapSlot(Spot from, int food)
    {
        PlayElasticAnimation(At(from));
        if (File.TargetOf(food) is not { } to)
            return false;
        if (!File.IsOld)
            VoiceManager.PlayPutBreadSound(true);
        var laid = Lay(food, to, File.FoodOf(food)!.fill);
        if (laid > 0 && to is { Kind: PlaceKind.pan, sizzle: not 0 } && !PropManager.IsUseCutDownCookTime)
            VoiceManager.CommonPlaySound(to.sizzle, true, false);
        if (laid == 0)
            Refused(from, food);
        return laid > 0;
    }

    /// <summary>Lays food on the first place that takes it, or on all. Answers how many did.</summary>
    protected int Lay(int food, PlaceRow to, Fill fill = Fill.One) => Lay(food, to, fill, counts: true);

    int Lay(int food, PlaceRow to, Fill fill, bool counts)
    {
        var laid = 0;
        for (var index = 0; index < placesOf[to].Length; index++)
        {
            var spot = new Spot(to, index);
            if (!At(spot).Shown)
            {
                // Groups show only the places of one level; the others are no end.
                if (to.count == "group")
                    continue;
                break;
            }
            if (!CanTake(spot, food) || !Put(spot, food, counts))
                continue;
            laid++;
            Laid(spot, food);
            if (fill == Fill.One)
                break;
        }
        return laid;
    }

    bool CanTake(Spot spot, int food)
    {
        if (Food(spot) is not { } place || place.Working || place.ProductIsBurned() || reserved.Contains(spot))
            return false;
        var lying = Lying(spot);
        if (lying.Contains(food))
            return false;
        if (spot.Row.holds.Count > 0 && spot.Row.FoodOf(spot.Index) != food)
            return false;
        var row = File.FoodOf(food);
        var arrives = row is null || row.to == spot.Row.name || row.to == "" || spot.Row.Kind == PlaceKind.cup;
        if (arrives ? row is not null && !File.Fits(row, food, lying) : lying.Count > 0)
            return false;
        if (!File.IsOld && lying.Count > 0 && !ProductManager.CouldAddSlot(row?.line ?? spot.Row.Line, TableIdOf(food), place.GetIngredientFoodList()!))
            return false;
        return Takes(spot, food);
    }

    int TableIdOf(int food) => CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(LevelRegion, food);

    bool Put(Spot spot, int food, bool counts)
    {
        var isPan = spot.Row.Kind is PlaceKind.pan or PlaceKind.cup;
        if (!MakeRestaurantProduct(At(spot), food, counts && spot.Row.counts, PropManager.IsUseCutDownCookTime && spot.Row.Kind == PlaceKind.pan, isPan, true))
            return false;
        if (Food(spot)!.IngredientGroup.Live() is { } plate)   // a guest may have it already
            Jump(plate);
        return true;
    }

    // A pan

    /// <summary>Turns what waits for it, starts the empty place, or hands on what is done.</summary>
    protected bool Send(Spot from)
    {
        if (Food(from) is not { } pan)
            return false;
        if (pan.ProductNeedChangeSide)
        {
            if (from.Row.turn == "tap")
                pan.ChangeProductSide();
            return from.Row.turn == "tap";
        }
        if (pan.IsEmpty())
            return from.Row.starts != 0 && Lay(from.Row.starts, from.Row, from.Row.fill) > 0;
        if (pan.Working || pan.ProductIsBurned())
            return false;

        var foods = Lying(from);
        var to = from.Row.to != "" ? Row(from.Row.to) : File.PlatesOf(from.Row.Line);
        if (to is null || foods.Count == 0)
            return false;
        var dish = pan.GetIngredientGroupID();
        if (Lay(foods[0], to, from.Row.fill, counts: !File.IsOld) == 0)
        {
            Refused(from, foods[0]);
            return false;
        }
        if (!File.IsOld)
            VoiceManager.PlayPutBreadSound(true);
        pan.DestroyCurrentProduct(false);
        Emptied(from, dish, Left.Moved);
        return true;
    }

    // A plate or a cup

    protected bool Serve(Spot from)
    {
        if (from.Row.serve == "first" || (from.Row.serve == "" && from.Row.Kind == PlaceKind.cup))
            from = FirstDone(from.Row);
        if (from.IsNone || Food(from) is not { } place || place.IsEmpty() || place.Working)
            return false;
        var dish = place.GetIngredientGroupID();
        SceneObject? taken = null;
        AfterPassedCustomer(place, ref taken, false, null, -1, true);
        if (taken is null)
        {
            Refused(from, 0);
            return false;
        }
        AfterServing(from, dish);
        return true;
    }

    void AfterServing(Spot from, int dish)
    {
        Emptied(from, dish, Left.Served);
        if (from.Row is { Kind: PlaceKind.cup, fills: not 0 } && from.Row.pour != "self")
            Lay(from.Row.fills, from.Row);
    }

    Spot FirstDone(PlaceRow row)
    {
        for (var index = 0; index < placesOf[row].Length && placesOf[row][index].Shown; index++)
            if (Food(new Spot(row, index)) is { Working: false } cup && cup.GetProdectIsCompleted())
                return new(row, index);
        return Spot.None;
    }

    public override void AutoServer()
    {
        for (var turn = 1; turn <= 9; turn++)
            foreach (var row in File.Rows)
                if (row.auto == turn)
                    OfferAll(row);
    }

    void OfferAll(PlaceRow row)
    {
        for (var index = 0; index < placesOf[row].Length && placesOf[row][index].Shown; index++)
        {
            var spot = new Spot(row, index);
            if (Food(spot) is not { Working: false } place || place.IsEmpty() || !CheckCanServeToCustomer(place))
                continue;
            var dish = place.GetIngredientGroupID();
            SceneObject? taken = null;
            AfterPassedCustomer(place, ref taken, true, null, -1, true);
            if (taken is not null)
                AfterServing(spot, dish);
        }
    }

    // The bin

    /// <summary>For machines whose double tap throws away more than one place. True: done.</summary>
    protected virtual bool ThrowOwn(Spot from) => false;

    protected bool Throw(Spot from)
    {
        if (Food(from) is not { } place || place.IsEmpty() || !IsThrowable(from, place) || !MayThrow(from))
            return false;
        var dish = place.GetIngredientGroupID();
        place.DestroyCurrentProduct(true);
        Emptied(from, dish, Left.Thrown);
        if (from.Row.Kind == PlaceKind.cup && from.Row.fills != 0 && from.Row.pour != "self")
            Lay(from.Row.fills, from.Row);
        return true;
    }

    bool IsThrowable(Spot from, DmProductContainer place)
    {
        var rule = from.Row.@throw != "" ? from.Row.@throw : from.Row.Kind switch
        {
            PlaceKind.cup => "never",
            PlaceKind.pan when File.form is "early" or "late" => "burnt",
            PlaceKind.pan => "idle",
            _ => "any",
        };
        return rule switch
        {
            "never" => false,
            "burnt" => place.ProductIsBurned(),
            _ when place.Working => false,
            _ => !int.TryParse(rule, out var least) || Lying(from).Count >= least,
        };
    }

    // Pieces for kitchens with mechanics of their own

    /// <summary>An empty place, taken until food lies there.</summary>
    protected Spot Reserve(PlaceRow to)
    {
        for (var index = 0; index < placesOf[to].Length && placesOf[to][index].Shown; index++)
        {
            var spot = new Spot(to, index);
            if (Food(spot) is { } place && place.IsEmpty() && reserved.Add(spot))
                return spot;
        }
        return Spot.None;
    }

    protected void Release(Spot spot) => reserved.Remove(spot);

    /// <summary>Does something at the end of a clip, unless the dish that it was started for has left.</summary>
    protected void AfterClip(ClipPlayer player, string clip, Spot at, System.Action then)
    {
        var dish = Food(at)?.GetIngredientGroup();
        player.Play(clip, 1, () =>
        {
            if (dish == Food(at)?.GetIngredientGroup())
                then();
        });
    }

    /// <summary>Builds a dish on a place and offers it at once; takes it back if nobody wants it.</summary>
    protected bool Offer(Spot at, params int[] foods)
    {
        foreach (var food in foods)
            MakeRestaurantProduct(At(at), food, false, false, false, false);
        if (Food(at) is not { } place)
            return false;
        SceneObject? taken = null;
        AfterPassedCustomer(place, ref taken, false, null, -1, false);
        if (taken is null)
            place.DestroyCurrentProduct(false);
        return taken is not null;
    }

    /// <summary>Asks a tutorial about something of the kitchen, and may hold everybody's patience while it speaks.</summary>
    protected void Hint(int code, SceneObject? target, bool holdPatience = false)
    {
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, code, target, null, null);
        if (holdPatience)
            CusManager.HoldPatienceInTutorial();
    }

    /// <summary>The put sound, and the tapped thing squashes.</summary>
    protected void Answer(in DmTouchData tap)
    {
        VoiceManager.PlayPutBreadSound(true);
        if (Find(tap) is { IsNone: false } spot && Has(spot))
            PlayElasticAnimation(At(spot));
    }

    /// <summary>A run of a device for the player's level of it. It pauses with the level.</summary>
    protected TimedRun NewRun(int device, System.Action finished) => new()
    {
        StepTime = CDManager.Data<MachineInfoTable>().GetDeviceProductTime(CDManager.Data<MachineInfoTable>().GetPlayerCurrentDeviceTableIDFormGameID(LevelRegion, device), Level(device)),
        IdleWhenDone = true,
        IfNoTime = NoTime.Finish,
        Finished = finished,
        Name = $"machine {LevelRegion}.{device}",
    };
}
