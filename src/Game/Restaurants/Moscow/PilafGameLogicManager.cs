/*
 * Turns taps into moves between the wok, the trays, the cauldron, the bread racks and the plates.
 * Carrots or beef go from the wok to their tray, a portion goes from the tray into stewMachine,
 * rice starts the stewing, and the finished pilaf goes onto a plate. Ready has to run before the
 * first tap, because it finds the trays and gives the machines their stock and timed runs. Taps
 * that lead nowhere may end in a hint, chosen by what the seated guests still want.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The pilaf house: carrots and beef are fried ahead and wait on trays, the cauldron makes pilaf of a portion and rice,
/// and bread is cut a tray at a time.
/// </summary>
public partial class PilafGameLogicManager : SlotKitchen
{
    const int rice = 1, carrots = 2, beef = 3, pancake = 5, caviar = 7, sourCream = 8, whiteBread = 10;
    const int knife = 10;   // a device
    /// <summary>
    /// Carrots are food 2: a tap with 2 lays them in the wok, while a tap with 102 takes a fried
    /// portion from their tray.
    /// </summary>
    const int traysFrom = 100;   // a tap on a tray tells its food so much higher
    const int carrotsFirst = 2786, beefFirst = 2787, creamFirst = 2788, wantsCaviar = 2789;   // hints

    public HalfDishContainer carrotContainer = null!;
    public HalfDishContainer beefContainer = null!;
    public PilafStewMachineManager stewMachine = null!;
    public RyebaMachineManager blackRyebaMachine = null!;
    public RyebaMachineManager whiteRyebaMachine = null!;
    public ProductInTurnMachineManager? kvassMachine;

    PlaceRow Wok => Row("1.pans");
    PlaceRow Trays => Row("halfDishes");
    PlaceRow Cauldron => Row(nameof(stewMachine));
    PlaceRow Pancakes => Row("2.plates");

    /// <summary>What the wok has in it; -1 for nothing.</summary>
    public int WokCurSlotId => Lying(new(Wok, 0)) is [var food, ..] ? food : -1;

    protected override void Ready()
    {
        kvassMachine = drinkManager;
        (carrotContainer, beefContainer) = (TrayAt(0), TrayAt(1));
        stewMachine.SetUp(NewRun(Cauldron.device, static () => { }), ClockOf(stewMachine.Object, Cauldron.look, Cauldron.device));
        foreach (var machine in (RyebaMachineManager[])[blackRyebaMachine, whiteRyebaMachine])
        {
            var rack = Rack(machine);
            // A rack that the player lacks is not set up. Its machine then has neither stock nor
            // run, so it counts as empty and CutRyeba does nothing.
            if (Has(rack))
                machine.SetUp(StockAt(rack), NewRun(knife, static () => { }), ClockOf(machine.Object, rack.Row.look, rack.Row.device));
        }
    }

    HalfDishContainer TrayAt(int index)
    {
        var tray = Places(Trays)[index].Get<HalfDishContainer>()!;
        // The tray is returned even when it gets no stock, so both container fields are filled
        // either way.
        if (Has(new(Trays, index)))
            tray.SetUp(StockAt(new(Trays, index)));
        return tray;
    }

    Spot Rack(RyebaMachineManager machine) => new(Row(machine == blackRyebaMachine ? nameof(blackRyebaMachine) : nameof(whiteRyebaMachine)), 0);

    // Pilaf

    public void PialfSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        switch (touchData.annexParam)
        {
            case rice:
                // The cauldron takes rice only while a portion waits for it. At other times, also
                // during stewing, the tap asks for a hint instead.
                if (stewMachine.CouldAddSlot(rice))
                    stewMachine.AddSlot(rice);
                else
                    PilafTutorial();
                break;
            case carrots or beef:
                // The sound needs at least one portion that really landed in the wok, and is left
                // out while the cook-time booster works.
                if (Lay(touchData.annexParam, Wok) > 0 && !PropManager.IsUseCutDownCookTime)
                    VoiceManager.PlayStirSound(true);
                break;
            default:
                TakeFromTray(touchData.annexParam - traysFrom);
                break;
        }
    }

    void TakeFromTray(int food)
    {
        var tray = food == carrots ? carrotContainer : beefContainer;
        // Both ends are checked before GetDish, so no portion leaves the tray when the cauldron
        // already holds something.
        if (tray.IsEmpty || !stewMachine.CouldAddSlot(food))
            return;
        tray.GetDish();
        stewMachine.AddSlot(food);
    }

    /// <summary>One load of the wok fills its tray, whatever is left there.</summary>
    public void PilafWokMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    public void PilafStewMachineOnClick()
    {
        // TakeProduct only lists the foods and leaves the cauldron as it is. When no plate takes
        // them, Lay gives 0 and the pilaf stays for a later tap.
        if (!stewMachine.CouldTakeSlot() || Lay([.. stewMachine.TakeProduct()], Row("1.plates")) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        stewMachine.DestoryCurrentProduct();
    }

    // Pancakes

    public void BlinisMachineWork(DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        if (food == pancake && to.Row.Kind == PlaceKind.pan)
            VoiceManager.PlayBBQ(true);
    }

    // Bread

    /// <summary>An empty tray wants the knife; else a slice goes onto a board.</summary>
    public void RyebaMachineOnClick(DmTouchData touchData)
    {
        var machine = touchData.annexParam == whiteBread ? whiteRyebaMachine : blackRyebaMachine;
        // The tray still counts as empty during the cut, as the slices come only when the run
        // finishes. Without this check a second tap would start the knife again.
        if (machine.IsWorking)
            return;
        if (machine.IsEmpty)
            machine.CutRyeba();
        else
            Send(Find(touchData));
    }

    // Hints

    /// <summary>Rice has nothing to go on: which portion does the guest want who has waited longest?</summary>
    public void PilafTutorial()
    {
        var (withCarrots, withBeef) = (MoodOfWhoWants(rice, carrots), MoodOfWhoWants(rice, beef));
        if (withCarrots is null && withBeef is null)
            return;
        // A comparison with null is false, so carrots win when nobody wants beef, and also on a
        // tie. With moods of 0.5 for carrots and 0.3 for beef, beef is chosen.
        var isBeef = withCarrots is null || withBeef < withCarrots;
        if ((isBeef ? beefContainer : carrotContainer) is { IsEmpty: false } tray)
            Hint(isBeef ? beefFirst : carrotsFirst, tray.Object, TriggerType.RemindToPutIngredient);
    }

    /// <summary>
    /// Gives the lowest satisfaction among seated guests who have an open demand for this dish, or
    /// null when there is none.
    /// </summary>
    float? MoodOfWhoWants(params List<int> dish)
    {
        float? lowest = null;
        // While lowest is null the comparison is false and its negation true, so the first
        // matching guest sets the value.
        foreach (var guest in CusManager.CurOnSeatCustomer)
            if (guest.DemandList.Exists(demand => !demand.IsOK && KitchenFile.Same(KitchenFile.FoodsOf(demand.DemandProductID), dish)) && !(guest.Satisfaction > lowest))
                lowest = guest.Satisfaction;
        return lowest;
    }

    protected override void Refused(Spot from, int food)
    {
        // Refused caviar points at the first pancake plate with a single food on it, which lacks
        // its sour cream. Otherwise, a refused plate of pancake and sour cream points at the
        // caviar, provided that a guest wants all three.
        if (food == caviar && Walk(Pancakes).FirstOrDefault(plate => Lying(plate).Count == 1, Spot.None) is { IsNone: false } bare)
            Hint(creamFirst, At(bare), TriggerType.RemindToPutIngredient);
        else if (from.Row == Pancakes && KitchenFile.Same(Lying(from), [pancake, sourCream]) && MoodOfWhoWants(pancake, caviar, sourCream) is not null)
            Hint(wantsCaviar, SlotFor(caviar));
    }
}
