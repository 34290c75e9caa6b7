/*
 * Runs the harbour grill, whose fish and cheesecakes come in batches while shrimps and drinks go
 * place by place. A tap on the fish box fills an empty grill and starts its clock; a tap on the
 * grill sends the fish to plates and clears what is left. The grill clock must be taken back once
 * the grill is empty, whether by single fish or by the batch. Cheesecakes use a second run that
 * fills the dessert plates at its end, and the serving booster walks the rows collected in Ready.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The harbour grill: fish are grilled and taken out as one batch, cheesecakes come for all plates at once.</summary>
public class SeaFoodGameLogicManager : OldKitchen
{
    const int fish = 4, cheesecake = 7;
    const int fishGrill = 3, cheesecakeOven = 5;

    public SceneObject[] RoastShrimpMachineSlots = [];
    public SceneObject[] ShrimpMachineSkin = [];
    public SceneObject[] RoastShrimpPan = [];
    public SceneObject? RoastFishMachine;
    public SceneObject[] RoastFishMachineSlots = [];
    public SceneObject[] RoastFishPan = [];
    public SceneObject[] DessertSlotObjs = [];
    public SceneObject[] DrinkSlotObjs = [];
    public SceneObject[] DrinkMachine = [];
    public SceneObject[] SeaFoodIngFishSlotObjs = [];

    TimedRun cakes = null!;
    TimedRun grilling = null!;   // only the clock: the fish cook and burn in their places
    Dial? DessertMachineCountDown;
    PlaceRow[] offered = [];   // by the serving booster, in this order

    /// <summary>
    /// The oven is reached through the cheesecake's ingredient slot: number 7 is element 6.
    /// </summary>
    SceneObject Oven => SeaFoodIngFishSlotObjs[cheesecake - 1];

    public void MakeSeaFoodFromIngredientID(int ID) => Do(new DmTouchData { TOType = ETouchObjectType.ETObjIngredientPlate, TType = ETouchCType.ETCSingle, Param = ID });
    public void MakeSeaFoodFromShrimpMachine(int ID) => Do("RoastShrimpMachineSlots", ID);
    public void PassSeaFoodToCustomer(ETouchObjectType TouchObjType, int Index) => Do(RowOf(TouchObjType), Index);
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Do(RowOf(TObjType), ID, twice: true);

    static string RowOf(ETouchObjectType type) => type switch
    {
        ETouchObjectType.ETObjDrinkMachine => "DrinkSlotObjs",
        ETouchObjectType.ET_SeaFood_CheeseCakeSlot => "DessertSlotObjs",
        ETouchObjectType.ET_SeaFood_FishPlate => "RoastFishPan",
        ETouchObjectType.ET_SeaFood_GrilledFishMachine => "RoastFishMachine",
        ETouchObjectType.ET_SeaFood_GrilledShrimpMachine => "RoastShrimpMachineSlots",
        _ => "RoastShrimpPan",
    };

    protected override void Ready()
    {
        // Rows with auto at 0 or below are never offered; the others go from low to high, and
        // equal numbers keep the file's order.
        offered = [.. File.Rows.Where(row => row.auto > 0).OrderBy(row => row.auto)];
        cakes = NewRun(cheesecakeOven, FillDessertPlates);
        cakes.IfNoTime = NoTime.Block;
        cakes.Dial = DessertMachineCountDown = ClockOf(Oven, "supply-cheesecake", cheesecakeOven);

        // Nothing is laid when this run ends, since the fish are already in their slots.
        grilling = NewRun(fishGrill, () => { });
        (grilling.IdleWhenDone, grilling.IfNoTime) = (false, NoTime.Stop);
        grilling.BurnTime = BurnSeconds(fishGrill);
        var clock = ClockOf(RoastFishMachine, Row(nameof(RoastFishMachine)).look, fishGrill);
        // The clock's shaking also shakes the fish, so both warn together.
        clock?.Shaken = WarnOfBurning;
        grilling.Dial = clock;
    }

    protected override void Started() => RunDrinkMachine();

    /// <summary>
    /// An emptied cup is poured again and the machine's show restarted. An emptied grill slot
    /// resets the clock only if it was the last, as the other fish still need it.
    /// </summary>
    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row.Kind == PlaceKind.cup)
        {
            Pour(from);
            RunDrinkMachine();
        }
        else if (from.Row.name == nameof(RoastFishMachineSlots) && IsGrillEmpty)
        {
            grilling.Take();
        }
    }

    void RunDrinkMachine()
    {
        // The pattern also covers a missing or empty array and a hidden machine, where nothing is
        // shown.
        if (DrinkMachine is [{ Shown: true } machine, ..] && !PropManager.IsUseCutDownCookTime)
            machine.Get<CockTailAniCtrl>()?.PlayRunningAnim();
    }

    /// <summary>Here the booster takes the plates of a row in turn: it stops at a dish that nobody wants.</summary>
    public override void AutoServer()
    {
        foreach (var row in offered)
            OfferInTurn(row);
    }

    void OfferInTurn(PlaceRow row)
    {
        for (var spot = new Spot(row, 0); Has(spot); spot = spot with { Index = spot.Index + 1 })
        {
            // Empty plates are passed over, but a refused dish ends the row: with a wanted dish, a
            // gap, an unwanted dish and a wanted one, the fourth is not offered.
            if (!Food(spot)!.IsEmpty() && !HandOver(spot, byProp: true))
                return;
        }
    }

    // Fish

    bool IsGrillEmpty => Array.TrueForAll(RoastFishMachineSlots, slot => slot.Get<DmProductContainer>()!.IsEmpty());

    /// <summary>A tap on the box. It fills the grill only when all of it is empty.</summary>
    public void MakeRoastFishFromFishBox(int Count)
    {
        PlayTapAnimation(SeaFoodIngFishSlotObjs[fish - 1]);
        var places = Row(nameof(RoastFishMachineSlots));
        // The order counts: fish are laid only after the grill is found empty, and if none could
        // be laid there is neither sound nor clock.
        if (!IsGrillEmpty || Lay(fish, places, Fill.All) == 0)
            return;
        if (!PropManager.IsUseCutDownCookTime)
            VoiceManager.PlayFriedChickenNuggets(true);
        Run(FishMachineCountDown());
    }

    public IEnumerator<Wait> FishMachineCountDown()
    {
        // This run does not return to idle when done, so what is left of the last batch's clock is
        // cleared before a new start.
        grilling.Take();
        return grilling.Go();
    }

    void WarnOfBurning()
    {
        // Slots whose fish has already gone have no product and are skipped.
        foreach (var slot in RoastFishMachineSlots)
            slot.GetBelow<DmProduct>()?.ShakeProductSprite(true);
    }

    /// <summary>Takes the batch out. What finds no plate is lost.</summary>
    public void MakeSeaFoodFromGrilledFishMachine(int ID)
    {
        var places = Row(nameof(RoastFishMachineSlots));
        var moved = false;
        for (var index = 0; index < RoastFishMachineSlots.Length; index++)
        {
            var spot = new Spot(places, index);
            if (!Has(spot) || Food(spot)!.IsEmpty())
                continue;
            Note(At(spot));
            // Unlike ||, this operator sends each fish even after one has moved; with || the rest
            // would stay behind.
            moved |= Send(spot);
        }
        // If no fish found a plate, nothing is cleared and a later tap can try again. With three
        // fish and two free plates, two move and the third is destroyed.
        if (moved)
            EmptyGrill();
    }

    void EmptyGrill()
    {
        foreach (var slot in RoastFishMachineSlots)
        {
            // A place that is still working is spared, so its fish stays and keeps the clock
            // going.
            if (slot.Get<DmProductContainer>() is { Working: false } place)
                place.DestroyCurrentProduct(false);
        }
        if (IsGrillEmpty)
            grilling.Take();
    }

    // Cheesecakes

    /// <summary>Starts the oven, or puts berries on a cake.</summary>
    public void MakeDessertFromDessertMachine(int ID)
    {
        // Other numbers are passed on as a touch on a cheesecake, with the number as its place or
        // topping parameter left to the shared code.
        if (ID != cheesecake)
        {
            Do(new DmTouchData { TOType = ETouchObjectType.ET_SeaFood_CheeseCake, TType = ETouchCType.ETCSingle, Param = ID });
            return;
        }
        PlayTapAnimation(Oven);
        // A visible clock blocks a new start even when the run is idle, unless the cook time is
        // cut.
        if (cakes.Now == TimedRun.State.Idle && (DessertMachineCountDown?.IsShown != true || PropManager.IsUseCutDownCookTime))
            Run(DessertCountDown());
    }

    public IEnumerator<Wait> DessertCountDown()
    {
        // The oven's show and sound start at the call, before the returned countdown is run.
        if (!PropManager.IsUseCutDownCookTime && cakes.StepTime > 0)
        {
            Oven.Get<DeviceRunningAnimHandle>()?.PlayRunningAnim(cakes.StepTime);
            VoiceManager.PlaySteamOven(true);
        }
        return cakes.Go();
    }

    void FillDessertPlates()
    {
        VoiceManager.PlayFoodComplete(true);
        Note(Oven);
        // Called by the run, so plates cleared while the oven was on are filled too.
        Lay(cheesecake, Row(nameof(DessertSlotObjs)), Fill.All, counts: false);
    }
}
