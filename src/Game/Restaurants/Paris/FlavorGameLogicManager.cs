/*
 * Joins the bistro's machines to the places they fill. Ready gives the makers callbacks that put
 * escargots in the pans, mushrooms in their pot and onion soup in its own, and Emptied starts the
 * latter two again. A scallop moves by taps from shell to grill to plate, timed on the grill by a
 * SimpleMachineCtr that shares its index with the grill's container. Juice depends on isPressing,
 * which opens the cups only while WaterPotOnClick runs.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The snail bistro: three makers work by themselves, scallop shells are filled first and grilled whole, and grapes are pressed when asked.</summary>
public class FlavorGameLogicManager : EarlyKitchen
{
    const int escargots = 1, scallops = 3, mushrooms = 4, onionSoup = 6;
    const int mushroomsReady = 3001804;   // a hint

    public SceneObject[] scallopContainerObjList = [];
    public SceneObject[] grillContainerObjList = [];
    public List<DmProductContainer> scallopContainer = [];
    /// <summary>
    /// Entry i here and entry i of scallopMachineCtr belong to the same grill, so a grill's
    /// Spot.Index picks both.
    /// </summary>
    public List<DmProductContainer> grillContainer = [];
    public List<SimpleMachineCtr> scallopMachineCtr = [];
    public MultipleNumContainerCtrl mushroomContainnerCtrl = null!;
    public SceneObject[] onionPotMachine = [];
    public SimpleProductManager? escargotMaker, mushroomMaker, onionMaker;

    /// <summary>What a shell must hold before it may go on a grill.</summary>
    public readonly int[] scallopBasicSlot = [scallops, mushrooms];

    bool isPressing;

    /// <summary>
    /// Rows are looked up by the field's own name, and Emptied compares the same names, so renaming
    /// such a field also changes the row that is asked for.
    /// </summary>
    PlaceRow Shells => Row(nameof(scallopContainerObjList));
    PlaceRow Grills => Row(nameof(grillContainerObjList));
    PlaceRow Cups => Row("4.cups");

    // Set-up

    protected override void Ready()
    {
        InitScallopContainer();
        (escargotMaker, mushroomMaker) = (MakerOf(escargots), MakerOf(mushrooms));
        escargotMaker?.SetAutoWorkCallBack(() => escargotMaker.AddSlotToTarget(() => Lay(escargots, Row("1.pans"))));
        mushroomMaker?.SetAutoWorkCallBack(SliceMushrooms);
        // onionMaker is not assigned here as the other two are. If it is null by now, no callback
        // is set and MakeOnion2OnionPot lays nothing.
        onionMaker?.SetAutoWorkCallBack(MakeOnion2OnionPot);
    }

    SimpleProductManager? MakerOf(int food) => SlotFor(food)?.Get<SimpleProductManager>();

    public void InitScallopContainer()
    {
        scallopContainer = [.. scallopContainerObjList.Select(shell => shell.Get<DmProductContainer>()!)];
        grillContainer = [.. grillContainerObjList.Select(grill => grill.Get<DmProductContainer>()!)];
        scallopMachineCtr = [.. grillContainerObjList.Select(grill => grill.Get<SimpleMachineCtr>()!)];
        foreach (var (machine, place) in scallopMachineCtr.Zip(grillContainer))
        {
            place.ctrProduct = false;   // the machine's clock counts
            machine.productContainerArray = [place];
            // place is a new variable in each turn of the loop, so each machine chars the food on
            // its own grill.
            machine.Burnt += () => Char(place, scallops);
        }
    }

    // Mushrooms

    public void MushroomOnClick()
    {
        if (mushroomMaker is null)
            Log.Error("MushroomOnClick SimpleProductManager is null");
        else if (mushroomContainnerCtrl.CheckNeedMake())
            SliceMushrooms();
    }

    /// <summary>
    /// Used by the maker's callback and by Emptied, which do not ask CheckNeedMake first as a tap
    /// does.
    /// </summary>
    void SliceMushrooms() => mushroomMaker?.AddSlotToTarget(FillMushroomPot);

    void FillMushroomPot()
    {
        VoiceManager.PlayPutBreadSound(true);
        mushroomContainnerCtrl.AddAllSlot();
        PlayElasticAnimation(mushroomContainnerCtrl.Object);
        Hint(mushroomsReady, mushroomContainnerCtrl.Object, why: TriggerType.FoodCooked);
    }

    public void MushroomPotOnClick(DmTouchData touchData) => Send(Find(touchData));

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row.name == nameof(mushroomContainnerCtrl))
            SliceMushrooms();
        else if (from.Row.name == nameof(onionPotMachine))
            MakeOnion2OnionPot();
    }

    // Onion soup

    public void OnionPotOnClick(DmTouchData touchData) => Send(Find(touchData));

    public void MakeOnion2OnionPot()
    {
        // Soup is made only for a pot with no stock left, so a call that comes too early does
        // nothing. Has is asked first, so StockAt sees only a pot that passed it.
        if (SpotAt(nameof(onionPotMachine), 1) is var pot && Has(pot) && StockAt(pot).IsEmpty)
            onionMaker?.AddSlotToTarget(() => Lay(onionSoup, pot.Row));
    }

    // Scallops. The shells take both kinds of taps, and so do the grills.

    public override void ContainerTouch(DmTouchData touchData)
    {
        // The touched shell only tells the row; the first complete one goes to the grill, which
        // may be another.
        if (Find(touchData).Row == Shells)
            AddScallopSlotToDevicContainer();
        else
            base.ContainerTouch(touchData);
    }

    public override void DeviceContainerTouch(DmTouchData touchData)
    {
        if (Find(touchData) is var grill && grill.Row == Grills)
            ScallopMachineClick(grill, touchData.TType);
        else
            base.DeviceContainerTouch(touchData);
    }

    protected override void Laid(Spot to, int food)
    {
        // The scallop is still to be grilled, so it gets its uncooked look; a mushroom laid in the
        // shell is left as it is.
        if (to.Row == Shells && food == scallops)
            Food(to)!.IngredientGroup!.NewIngredint?.Get<DmProduct>()?.BeWaitingCookShowFreshImg(scallops);
    }

    /// <summary>The first shell that is ready goes onto the first free grill.</summary>
    public void AddScallopSlotToDevicContainer()
    {
        // Both foods must lie in the shell, in whatever order: [4, 3] passes, [3] alone does not.
        // Spot.None stands for a failed search, and then neither shell nor grill is touched.
        var shell = Walk(Shells).FirstOrDefault(shell => Array.TrueForAll(scallopBasicSlot, Lying(shell).Contains), Spot.None);
        var grill = Walk(Grills).FirstOrDefault(grill => Food(grill)!.IsEmpty(), Spot.None);
        if (shell.IsNone || grill.IsNone)
            return;
        Note(At(shell));
        Carry(shell, grill);
        VoiceManager.PlayPutBreadSound(true);
        // The container does not count its own time, since ctrProduct is false, so the machine has
        // to be started for the food that was just carried here.
        scallopMachineCtr[grill.Index].SetMachineState(SimpleMachineCtr.EMachineState.EMS_Working);
        scallopMachineCtr[grill.Index].StartWork(isChangeSide: false);
    }

    void ScallopMachineClick(Spot grill, ETouchCType kind)
    {
        // Done food goes to a plate on either kind of tap, while burnt food needs a double one.
        // The machine is reset only if Throw succeeds, so it does not start afresh under food that
        // still lies there.
        var machine = scallopMachineCtr[grill.Index];
        if (machine.IsCookDone())
            AddScallopDevicToContainer(grill);
        else if (machine.IsBurned() && kind == ETouchCType.ETCDouble && Throw(grill))
            machine.RestMachineState();
    }

    void AddScallopDevicToContainer(Spot grill)
    {
        var plate = Walk(Row("3.plates")).FirstOrDefault(plate => Food(plate)!.IsEmpty(), Spot.None);
        // Without a free plate the food stays and the machine keeps its state, so a later tap can
        // try again.
        if (plate.IsNone)
            return;
        Note(At(grill));
        Carry(grill, plate);
        VoiceManager.PlayPutBreadSound(true);
        scallopMachineCtr[grill.Index].RestMachineState();
    }

    // Grape juice: nothing is pressed before the player asks for it.

    protected override bool FillsAtStart(PlaceRow cups) => isPressing;

    /// <summary>
    /// Closes the cups outside a press, and leaves the other rows open.
    /// </summary>
    protected override bool Takes(Spot to, int food) => to.Row != Cups || isPressing;

    public override void WaterPotOnClick()
    {
        // Takes and FillsAtStart read the flag while the base class does its work. It must drop
        // right afterwards, or the cups would go on filling unasked.
        isPressing = true;
        base.WaterPotOnClick();
        isPressing = false;
    }

    // What the bot sees

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // What is wanted plays no part: an idle press that is shown and one empty cup are enough.
        // With no drinkManager there is no chore.
        if (drinkManager is { isWorking: false } press && press.Object.ShownInTree && Walk(Cups).Any(cup => Food(cup)!.IsEmpty()))
            yield return new(press.Object);
    }
}
