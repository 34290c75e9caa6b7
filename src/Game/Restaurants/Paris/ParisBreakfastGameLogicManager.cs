/*
 * Leads three foods through their steps. PancakesCtr holds the egg until a pancake uses it up, and
 * CroissantCtr waits for a tap after rolling and again after brushing. Macarons go from a
 * flavour's pot to the single tray, then to the oven, then into that flavour's box, from which
 * they are sold by the portion. Ready builds the lists of machines and pots, indexed by flavour
 * like the boxes, so it must run before the first macaron tap. The overrides at the end show the
 * bot the same states that the taps check.
 */
using Tobrellan.Game.DmTouch;
using static Tobrellan.Game.CroissantCtr.ECroissantState;

namespace Tobrellan.Game;

/// <summary>
/// The breakfast café: an egg goes into the batter before the pancake, croissants are rolled, brushed and baked for all plates,
/// and macarons are piped, baked and sold from their boxes.
/// </summary>
public class ParisBreakfastGameLogicManager : EarlyKitchen
{
    /// <summary>
    /// Macaron flavours are numbered upwards from firstMacaron, in the order of the boxes: food 9
    /// is index 0, food 10 is index 1.
    /// </summary>
    const int batter = 1, egg = 2, croissant = 6, eggWash = 7, firstMacaron = 9;

    public PancakesCtr pancakesCtr = null!;
    public CroissantCtr croissantCtr = null!;
    public SimpleProductManager macaronPad = null!;
    public MultipleNumContainerCtrl[] macaronContainerArray = [];

    /// <summary>For each flavour the machine that whips its filling, and the portions that are left; null for one that is still to come.</summary>
    public SimpleProductManager?[] macaronSlotList = [];
    /// <summary>
    /// Has the same index and the same gaps as macaronSlotList. Code that uses ! on an entry relies
    /// on that flavour being there.
    /// </summary>
    public MultipleNumContainerCtrl?[] macaronPotList = [];

    /// <summary>The flavour that was last in the macaron oven.</summary>
    public int curMacaronMachineSlotId;

    /// <summary>
    /// The product id of each box's macaron, by box index, worked out once because AutoServer needs
    /// it in every frame.
    /// </summary>
    int[] macaronDishes = [];

    PlaceRow Pans => Row("1.pans");
    PlaceRow Pad => Row(nameof(macaronPad));
    PlaceRow Boxes => Row(nameof(macaronContainerArray));

    protected override void Ready()
    {
        croissantCtr.ShowOn(ClockOf(croissantCtr.Object, Row(nameof(croissantCtr)).look, croissantCtr.deviceID));
        var slots = Boxes.holds.ConvertAll(SlotFor);
        macaronSlotList = [.. slots.Select(slot => slot?.Get<SimpleProductManager>())];
        macaronPotList = [.. slots.Select(slot => slot?.Get<MultipleNumContainerCtrl>())];
        for (var flavour = 0; flavour < slots.Count; flavour++)
        {
            // The callback needs a copy of its own. All turns of a for loop share one variable, so
            // every machine would otherwise whip the number that flavour has after the loop.
            var number = flavour;
            macaronSlotList[flavour]?.SetAutoWorkCallBack(() => Whip(number));
        }
    }

    protected override void Started() => macaronDishes = [.. Boxes.holds.Select(flavour => ProductManager.GetProductIDByIngredients([FoodId(flavour)]))];

    // Pancakes

    public void EggOnClick()
    {
        // One egg at a time: a tap does nothing while an egg is on its way or already in the
        // batter.
        if (!pancakesCtr.ISNormalState)
            return;
        pancakesCtr.ChangeState(true);
        VoiceManager.PlayPutBreadSound(true);
    }

    public void PancakesFlourOnClick()
    {
        // The egg's flight is checked first, because Lay already puts food down. If Lay returns 0
        // the bowl is left alone and keeps its egg.
        if (pancakesCtr.ISRepWoring || Lay(pancakesCtr.ISNormalState ? [batter] : [batter, egg], Pans) == 0)
            return;
        // Takes the egg out of the bowl again; plain batter stays as it is.
        pancakesCtr.ChangeState(false);
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(pancakesCtr.Object);
    }

    public void AddPancakesSlotToContainer(DmTouchData touchData) => Send(Find(touchData));

    // Croissants

    public void CroissantOnClick()
    {
        // The first tap starts the brushing, the next one moves the finished croissants on. Taps
        // while the table is rolling or brushing do nothing.
        if (croissantCtr.state == ECS_WaitingRep)
            croissantCtr.StartWorking();
        else if (croissantCtr.state == ECS_RepDone)
            AddCroissantToDevice();
    }

    void AddCroissantToDevice()
    {
        // Both ingredients are laid in one call. If nothing could be laid, the table stays in
        // ECS_RepDone and a later tap tries again.
        if (Lay([croissant, eggWash], Row("2.pans")) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        // Also starts the next rolling at once, so it must come only after the croissants have
        // been laid.
        croissantCtr.RestState();
    }

    public void AddCroissantToContainer(DmTouchData touchData) => Send(Find(touchData));

    // Macarons

    void Whip(int flavour) => macaronSlotList[flavour]!.AddSlotToTarget(() =>
    {
        // Runs as the callback given to the flavour's machine, so the pot is refilled by the
        // machine's work and not by the call to Whip.
        macaronPotList[flavour]!.AddAllSlot();
        PlayElasticAnimation(macaronPotList[flavour]!.Object);
    });

    /// <summary>Pipes a tray of this flavour, if the tray is free.</summary>
    public void MacaronPotOnClick(int slotId)
    {
        var flavour = slotId - firstMacaron;
        // AddSlotDiceToProduct stands last because it takes a portion from the pot. With a full
        // tray, a busy pad or filling still being whipped, the test ends earlier and no portion is
        // lost.
        if (!Food(new Spot(Pad, 0))!.IsEmpty() || !macaronPad.IsIdle() || !macaronSlotList[flavour]!.IsIdle() || !macaronPotList[flavour]!.AddSlotDiceToProduct())
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(SlotFor(slotId));
        // The pad must know its flavour before it starts, since SeenIn reports ingredientID while
        // it works.
        macaronPad.updateProductSoltId(slotId);
        macaronPad.AddSlotToTarget(() => Lay(slotId, Pad));
        // The last portion was just taken, so whipping begins by itself. Until that machine is
        // idle again, taps on this pot are refused above.
        if (macaronPotList[flavour]!.IsEmpty())
            Whip(flavour);
    }

    // What lies on the tray is not baked yet.
    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Pad)
            Food(to)!.IngredientGroup!.NewIngredint?.Get<DmProduct>()?.BeWaitingCookShowFreshImg(food);
    }

    public void MacaronToDeviceContainer(DmTouchData touchData) => Send(Find(touchData));

    public void AddMacaronToContainer(DmTouchData touchData)
    {
        var oven = Find(touchData);
        // Comparing with true also turns away a spot without a container, where the result is
        // null.
        if (Food(oven)?.CouldTakeSlot() != true)
            return;
        // Read before DestroyCurrentProduct clears the oven, as the flavour decides which box is
        // filled: food 10 goes to box 1.
        curMacaronMachineSlotId = Lying(oven)[0];
        var box = macaronContainerArray[curMacaronMachineSlotId - firstMacaron];
        box.AddAllSlot();
        Food(oven)!.DestroyCurrentProduct(false);
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(box.Object);
    }

    public void PassMacaron2Customer(DmTouchData touchData) => Sell(Find(touchData));

    void Sell(Spot box)
    {
        var macarons = macaronContainerArray[box.Index];
        // An empty box does not even bounce. A filled one bounces before the offer, so also when
        // nobody takes a macaron.
        if (macarons.IsEmpty())
            return;
        PlayElasticAnimation(macarons.Object);
        // The portion is removed only after an accepted offer; a refused one leaves the box as it
        // was.
        if (!Offer(box, Boxes.FoodOf(box.Index)))
            return;
        VoiceManager.PlayPutBreadSound(true);
        macarons.AddSlotDiceToProduct();
    }

    // Asked in every frame while the prop is on.
    public override void AutoServer()
    {
        // CheckCanServeToCustomer is asked before Sell, since Sell bounces the box even when the
        // offer fails, which would happen in every frame. Each box sells at most one portion per
        // call.
        base.AutoServer();
        for (var box = 0; box < macaronContainerArray.Length; box++)
            if (!macaronContainerArray[box].IsEmpty() && Has(new(Boxes, box)) && CheckCanServeToCustomer(macaronDishes[box]))
                Sell(new(Boxes, box));
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row.name switch
    {
        nameof(pancakesCtr) => pancakesCtr.ISNormalState ? [batter] : [batter, egg],
        nameof(croissantCtr) => croissantCtr.state == ECS_RepDone ? [croissant, eggWash] : [croissant],
        nameof(macaronPad) when macaronPad.IsWorking() => [macaronPad.ingredientID],
        nameof(macaronContainerArray) => macaronContainerArray[spot.Index].IsEmpty() ? [] : [Boxes.FoodOf(spot.Index)],
        _ => base.SeenIn(spot),
    };

    public override bool LooksReady(Spot spot) => spot.Row.name switch
    {
        nameof(pancakesCtr) => !pancakesCtr.ISRepWoring,
        nameof(croissantCtr) => croissantCtr.state == ECS_RepDone,
        nameof(macaronContainerArray) => !macaronContainerArray[spot.Index].IsEmpty(),
        _ => base.LooksReady(spot),
    };

    /// <summary>
    /// The bowl is free for an egg only, and only while it has none. A box takes its own flavour
    /// alone, and only when CheckNeedMake asks for more.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => spot.Row.name switch
    {
        nameof(pancakesCtr) => food == egg && pancakesCtr.ISNormalState,
        nameof(macaronPad) => base.LooksFree(spot, food) && macaronPad.IsIdle(),
        nameof(macaronContainerArray) => Boxes.FoodOf(spot.Index) == food && macaronContainerArray[spot.Index].CheckNeedMake(),
        _ => base.LooksFree(spot, food),
    };

    /// <summary>
    /// Rolled croissants that wait for the brush are the half-done state here.
    /// </summary>
    public override bool LooksHalfDone(Spot spot) => spot.Row.name == nameof(croissantCtr) ? croissantCtr.state == ECS_WaitingRep : base.LooksHalfDone(spot);

    // An egg that nobody wants any more would be in everybody's way.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Tapping the bowl lays the egg pancake and so frees the batter. It is offered only when a
        // pan has room, as the tap would otherwise change nothing. An empty wanted list also
        // counts as nobody wanting egg.
        if (pancakesCtr.curState == PancakesCtr.EPancakesState.EPS_AddEgg && !wanted.Exists(dish => dish.Contains(egg)) && HasRoom(Pans, batter))
            yield return new(pancakesCtr.Object);
    }
}
