/*
 * Turns a tap into what the kitchen does with it. OnTouchHandle passes it through Dispatch and Do
 * to Tapped, which sends or throws on a double tap, calls an operation that the file names, or
 * else picks the standard action for the kind of place. Those actions lay food first and clear the
 * source only when something took it. Afterwards OnTouchHandle compares the count of sounds to see
 * whether the player still needs an answer; isSilent suppresses that answer, and started links a
 * double tap to the single tap before it.
 */
using System.Reflection;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// One tap: which place it names, and what the file says for it.
public abstract partial class Kitchen
{
    bool isSilent;   // the tap in hand gets no answer
    Spot started = Spot.None;   // the empty pan that the last tap started

    /// <summary>The place that a tap names; none when the scene has no such place.</summary>
    protected virtual Spot Find(in DmTouchData tap) => File.SpotOf(tap);

    /// <summary>Hands a tap to the operation that this kind of kitchen has for it.</summary>
    protected virtual void Dispatch(DmTouchData tap) => Do(tap);

    public override void OnTouchHandle(DmTouchData TouchData)
    {
        if (!CanTouch())
            return;
        // Read before the dispatch: if the count is the same afterwards, the operation made no
        // sound and the touch sound is played instead.
        var sounds = VoiceManager.SoundsAskedFor;
        isSilent = false;
        Dispatch(TouchData);

        // The player must never wonder whether a tap has arrived.
        var spot = Find(TouchData);
        if (isSilent || TouchData.TType == ETouchCType.ETCDouble || !Has(spot))
            return;
        if (VoiceManager.SoundsAskedFor == sounds)
            VoiceManager.PlayTouch(true);
        else if (!HasOwnWay(spot) || Tweens.IsOn(At(spot)))
            return;
        // A dish that is already moving is answer enough; the place squashes only if there is none
        // or it lies still.
        if (Food(spot)?.GetIngredientGroup() is not { } dish || !Tweens.IsOn(dish))
            PlayElasticAnimation(At(spot));
    }

    bool HasOwnWay(Spot spot) => spot.Row.@do != "" || spot.Row.turn != "" || (spot.Row.Kind == PlaceKind.slot && File.FoodOf(spot.Row.FoodOf(spot.Index)) is { @do: not "" });

    /// <summary>Does what the file says for a tap. What it does not know does nothing.</summary>
    protected bool Do(in DmTouchData tap) => Tapped(Find(tap), tap);

    /// <summary>The same for operations that are told a number, from 1.</summary>
    protected bool Do(string row, int place, bool twice = false) =>
        SpotAt(row, place) is { IsNone: false } spot && Tapped(spot, As(twice ? ETouchCType.ETCDouble : ETouchCType.ETCSingle, File.TapOf(spot)));

    protected static DmTouchData As(ETouchCType kind, DmTouchData tap) => tap with { TType = kind };

    bool Tapped(Spot spot, DmTouchData tap)
    {
        if (!Has(spot))
            return false;
        // The first tap of a pair may just have started this pan, so the second sends from it
        // instead of throwing the new food away.
        if (tap.TType == ETouchCType.ETCDouble)
            return spot == started ? Send(spot) : Throw(spot);   // what a booster made at once is not meant for the bin
        started = Spot.None;
        Note(At(spot));
        var food = spot.Row.Kind == PlaceKind.slot ? File.FoodOf(spot.Row.FoodOf(spot.Index)) : null;
        // A food's own operation goes before that of its row. The operation is told the food's
        // number for a slot, otherwise the place counted from 1: index 1 is passed as 2.
        if ((food is { @do: not "" } ? food.@do : spot.Row.@do) is not "" and var own)
            return Call(own, tap, food?.Number ?? spot.Index + 1);
        return spot.Row.Kind switch
        {
            PlaceKind.slot => food is not null && TapSlot(spot, food),
            PlaceKind.pan or PlaceKind.stock => Send(spot),
            PlaceKind.plate or PlaceKind.cup => Serve(spot),
            _ => TapDevice(spot),
        };
    }

    bool Call(string name, DmTouchData tap, int number)
    {
        if (KitchenFile.Operation(GetType(), name) is not { } method)
            return false;
        // A lone int parameter gets the number; any other signature that has parameters is handed
        // the tap.
        object?[] with = method.GetParameters() switch
        {
            [] => [],
            [var only] when only.ParameterType == typeof(int) => [number],
            _ => [tap],
        };
        // An exception from the operation comes through as itself, not wrapped by reflection. The
        // call counts as done whatever the operation returns.
        method.Invoke(this, BindingFlags.DoNotWrapExceptions, null, with, null);
        return true;
    }

    // An ingredient

    bool TapSlot(Spot slot, FoodRow food)
    {
        if (At(slot).Get<BaseProductManager>() is { } machine)
            return TapMachine(slot, food, machine);
        PlayElasticAnimation(At(slot));
        return Give(slot, food);
    }

    bool TapMachine(Spot slot, FoodRow food, BaseProductManager machine)
    {
        var hasRoom = File.TargetOf(food.Number) is { } to && HasRoom(to, food.Number);
        var gives = machine.IsDone() && File.Form.DoneMachineGives && hasRoom;
        var starts = File.Form.MachineStarts == KitchenForm.Start.Always || (File.Form.MachineStarts == KitchenForm.Start.IfRoom && hasRoom);
        if (!gives && !(starts && machine.IsIdle()))
        {
            // A machine at work, or done but unable to give, is no failed tap and stays without an
            // answer; an idle one that may not start gets the usual one.
            isSilent = !machine.IsIdle();
            return false;
        }
        PutSound();
        if (gives)
            machine.GiveSlotToTarget();
        // Reached after giving as well as from idle, so a machine that hands over is loaded again
        // by the same tap. Give looks for its target anew when the callback runs, since the room
        // found above may be gone by then.
        machine.AddSlotToTarget(() =>
        {
            Note(At(slot));
            Give(slot, food);
        });
        return true;
    }

    /// <summary>Lays an ingredient where its slot sends it.</summary>
    bool Give(Spot slot, FoodRow food)
    {
        PutSound();
        // Fill.One lays a single food, a food that goes into "empty" places is limited by
        // MostAtOnce, and others have no limit.
        var most = food.fill == Fill.One ? 1 : File.IntoOf(food) == "empty" ? MostAtOnce(food.Number) : int.MaxValue;
        if (File.TargetOf(food.Number) is { } to && Lay([food.Number], to, most, counts: true, flashes: true) > 0)
            return true;
        Refused(slot, food.Number);
        return false;
    }

    bool TapDevice(Spot device)
    {
        if (!File.Form.DevicesLay || device.Row.gives == 0 || File.TargetOf(device.Row) is not { } to)
            return false;
        PutSound();
        PlayElasticAnimation(At(device));
        if (Lay(device.Row.gives, to, device.Row.fill) > 0)
            return true;
        Refused(device, device.Row.gives);
        return false;
    }

    void PutSound()
    {
        if (!File.Form.IsQuiet)
            VoiceManager.PlayPutBreadSound(true);
    }

    // A pan

    /// <summary>Turns what waits for it, starts the empty place, or hands on what is done.</summary>
    protected bool Send(Spot from)
    {
        if (from.Row.Kind == PlaceKind.stock)
            return SendPortion(from);
        if (Food(from) is not { } pan)
            return false;
        // Comes before the other cases because half-done food may not leave: it is turned if the
        // row turns by tap, otherwise nothing happens.
        if (pan.ProductNeedChangeSide)
            return from.Row.turn == "tap" && Turn(from);
        if (pan.IsEmpty())
        {
            started = from.Row.starts != 0 && Lay(from.Row.starts, from) ? from : Spot.None;
            return !started.IsNone;
        }
        if (pan.Working || pan.ProductIsBurned())
            return false;

        // Both are read while the food is still there; Emptied needs the dish after the pan has
        // been cleared.
        var (dish, foods) = (pan.GetIngredientGroupID(), Leaving(from));
        if ((from.Row.shared ? File.TargetOf(from.Row) : File.TargetOf(from.Row, foods[0])) is not { } to)
            return false;
        if (Lay(foods, to, MostOf(from.Row.fill), counts: !File.Form.IsQuiet, flashes: true) == 0)
        {
            Refused(from, foods[0]);
            return false;
        }
        PutSound();
        pan.DestroyCurrentProduct(false);
        Emptied(from, dish, Left.Moved);
        return true;
    }

    /// <summary>
    /// What the row gives replaces what lies there, so a pan can hand on another food than it was
    /// filled with. Without that the foods go in the file's order, or as they lie if it has none
    /// for them.
    /// </summary>
    List<int> Leaving(Spot from) => from.Row.gives != 0 ? [from.Row.gives] : File.InOrder(Lying(from)) ?? Lying(from);

    bool Turn(Spot pan)
    {
        Food(pan)!.ChangeProductSide();
        Sizzle(pan.Row);
        return true;
    }

    static void Sizzle(PlaceRow pans)
    {
        if (pans.sizzle != 0 && !PropManager.IsUseCutDownCookTime)
            VoiceManager.CommonPlaySound(pans.sizzle, true, false);
    }

    // The bin

    /// <summary>A machine throws away what is in its pans.</summary>
    protected bool Throw(Spot from)
    {
        if (from.Row.Kind != PlaceKind.prop)
            return Throw(from, from.Row.@throw);
        // Count visits all pans, where Any would stop at the first one emptied. The rule is the
        // machine's, not the pans'.
        return File.PansOf(from.Row) is { } pans && Walk(pans).Count(pan => Throw(pan, from.Row.@throw)) > 0;
    }

    bool Throw(Spot from, string rule)
    {
        if (Food(from) is not { } place || place.IsEmpty() || !Allows(rule, place) || !MayThrow(from))
            return false;
        var dish = place.GetIngredientGroupID();
        // Tossed before the product is destroyed, because the toss needs the dish's picture.
        Toss(place.GetIngredientGroup()!);
        place.DestroyCurrentProduct(true);
        Emptied(from, dish, Left.Thrown);
        Refill(from);
        // Refill passes over rows that pour by themselves, so their container is asked here to add
        // its next product.
        if (from.Row.pour == "self")
            place.CheckAutoAddProduct(false);
        return true;
    }

    /// <summary>
    /// A number is the least count of foods that may be thrown: "2" keeps a plate with one food. A
    /// rule that is neither a known word nor a number allows nothing.
    /// </summary>
    static bool Allows(string rule, DmProductContainer place) => rule switch
    {
        "any" => true,
        "idle" => !place.Working,
        "burnt" => place.ProductIsBurned(),
        _ => int.TryParse(rule, out var least) && place.GetIngredientFoodList()!.Count >= least,
    };
}
