/*
 * Runs three separate lines that share the toppings code at the end. Beef goes round in a loop:
 * the grinder's run marks meat on the board, rolling makes it flat and fills the board's stock,
 * and emptying the board starts the grinder again. Pizzas are collected on PizzaPlates and moved
 * to an oven as a whole, while custard is churned into a stock that is handed out in portions.
 * Sauces and berries play a clip over a dish and are laid when it ends, and Takes and MayThrow
 * guard the dish until then. Ready must connect clips, runs and callbacks before Started begins
 * the first grinding.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// Little Italy: ground beef is rolled flat by hand and fried for the pasta, pizzas are laid out on boards and served from the oven,
/// and custard is churned in batches, frozen, and topped.
/// </summary>
public class City16Restaurant2GameLogicManager : GameLogicManagerBaseNew
{
    const int beef = 2, dough = 6, mozzarella = 7, ham = 8, strawberries = 10, blueberries = 11;

    public MeatDemolisher MyMeatDemolisher = null!;
    public MeatFlaser MyMeatFlaser = null!;
    public PizzaPlatItem[] PizzaPlates = [];
    public DishClip[] MeatSauceAnimList = [];   // over each plate of pasta
    public DishClip[] StrawberryAnimList = [];   // over each cup
    public DishClip[] BlueberryAnimList = [];

    /// <summary>
    /// Runs parallel to the Ovens row, so a spot's index there is also the index here.
    /// </summary>
    PizzaOven[] ovens = [];
    TimedRun churning = null!;

    PlaceRow Pasta => Row("1.plates");
    PlaceRow Boards => Row(nameof(PizzaPlates));
    PlaceRow Ovens => Row("2.plates");
    PlaceRow Cups => Row("3.plates");
    Spot MeatBoard => new(Row(nameof(MyMeatFlaser)), 0);
    Spot MilkPot => new(Row("MilkPot"), 0);

    bool _isInMilkPotAnim => churning.Now != TimedRun.State.Idle;

    /// <summary>Only one cup at a time gets its topping.</summary>
    bool blancmangeAnimIsPlaying => Array.Exists(StrawberryAnimList, clip => clip.IsBusy) || Array.Exists(BlueberryAnimList, clip => clip.IsBusy);

    // Set-up

    protected override void Ready()
    {
        MeatSauceAnimList = ClipsOver(Pasta, "Sauce");
        StrawberryAnimList = ClipsOver(Cups, "Strawberries");
        BlueberryAnimList = ClipsOver(Cups, "Blueberries");
        PrepareMeat();
        PrepareOvens();
        churning = MachineRun(MilkPot, () => Fill(MilkPot));
    }

    DishClip[] ClipsOver(PlaceRow dishes, string name) => [.. Places(dishes).Select(dish => dish.Child(name)!.Get<DishClip>()!)];

    void PrepareMeat()
    {
        var grinder = new Spot(Row(nameof(MyMeatDemolisher)), 0);
        MyMeatFlaser.SetUp(ClockOf(At(MeatBoard), MeatBoard.Row.look, MeatBoard.Row.device));
        // Rolling reports back through these two callbacks. Flat is what turns rolled meat into
        // stock that can be sent.
        MyMeatFlaser.Stroked = () => Sound("rolling");
        MyMeatFlaser.Flat = () => Fill(MeatBoard);
        // The end of grinding sets the tag that says there is meat on the board; Emptied takes it
        // away again.
        MyMeatDemolisher.SetUp(MachineRun(grinder, () => MyMeatFlaser.SetFlasherTag(true)), MyMeatFlaser);
        // One rolled piece is one portion, so a single Send empties the board and lets the next
        // grinding begin.
        if (Has(MeatBoard))
            StockAt(MeatBoard).Capacity = 1;
    }

    void PrepareOvens()
    {
        ovens = [.. Places(Ovens).Select(oven => oven.Get<PizzaOven>()!)];
        foreach (var oven in Walk(Ovens))
        {
            // Nothing happens by itself when baking ends: ClickPizzaOven asks the oven whether it
            // is done when it is tapped.
            var run = NewRun(Ovens.device, () => { });
            run.BurnTime = BurnSeconds(Ovens.device);
            ovens[oven.Index].SetUp(run, Food(oven)!, ClockOf(At(oven), Ovens.look, Ovens.device), dish => Char(dish, mainFood: 0));
        }
    }

    TimedRun MachineRun(Spot machine, System.Action finished)
    {
        var run = NewRun(machine.Row.device, finished);
        run.Dial = ClockOf(At(machine), machine.Row.look, machine.Row.device);
        run.Flashed = () => Flashes.Play(At(machine).Child("FlashPot"));
        return run;
    }

    void Fill(Spot stock)
    {
        StockAt(stock).Fill();
        PlayElasticAnimation(At(stock));
        VoiceManager.PlayPutBreadSound(true);
    }

    /// <summary>
    /// Starts the first grinding without a tap; later ones are started by Emptied.
    /// </summary>
    protected override void Started() => ClickMeatDemolisher();

    // Pasta

    public void ClickMeatDemolisher()
    {
        if (Has(MeatBoard))
            MyMeatDemolisher.StartCrush();
    }

    /// <summary>Meat that is not flat yet is rolled while the pointer is held; one flat piece fills all free pans.</summary>
    public void ClickMyMeatFlaser(DmTouchData touchData)
    {
        if (MyMeatFlaser.CheckCanServe())
            Send(MeatBoard);
        else
            MyMeatFlaser.StartRolling();
    }

    public void ClickMeatPot(DmTouchData touchData) => Send(Find(touchData));

    public void ClickPastaPot(DmTouchData touchData) => Send(Find(touchData));

    public void MeatSauceOnClick(DmTouchData touchData) => Pour(touchData, Pasta, MeatSauceAnimList);

    // Pizza

    public void PizzaSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Boards, touchData.annexParam) is { IsNone: false } board)
            PizzaPlates[board.Index].Add(touchData.annexParam);
    }

    public void ClickPizzaPlate(DmTouchData touchData)
    {
        var board = PizzaPlates[Find(touchData).Index];
        // Both conditions are checked before the board is cleared, so a pizza without a free oven
        // stays where it is. Dough stands for the whole pizza in this search, because it is the
        // first food laid in the oven.
        if (!board.IsWhole || Landing(Ovens, dough) is not { IsNone: false } oven)
            return;
        VoiceManager.PlayPutBreadSound(true);
        board.Clear();
        foreach (var food in (int[])[dough, mozzarella, ham])
            Lay(food, oven);
        // Cooking starts after all three foods are in.
        ovens[oven.Index].Cook();
    }

    public void ClickPizzaOven(DmTouchData touchData)
    {
        // The var pattern matches whatever Find gives and only names it; IsDone alone decides
        // whether the pizza is served.
        if (Find(touchData) is var oven && ovens[oven.Index].IsDone)
            Serve(oven);
    }

    // Dessert

    /// <summary>Churns a batch, or hands on a portion of it.</summary>
    public void MilkPotOnClick(DmTouchData touchData)
    {
        // The pot has three states: while churning it ignores taps, with custard left it sends a
        // portion, and when empty it starts a new batch.
        if (_isInMilkPotAnim)
            return;
        if (!StockAt(MilkPot).IsEmpty)
        {
            Send(MilkPot);
            return;
        }
        Answer(touchData);
        Run(churning.Go());
    }

    public void ClickMlikFreezer(DmTouchData touchData) => Send(Find(touchData));

    public void BlancmangeSlotOnClick(DmTouchData touchData) =>
        Pour(touchData, Cups, touchData.annexParam == strawberries ? StrawberryAnimList : BlueberryAnimList);

    // What is poured

    void Pour(DmTouchData tap, PlaceRow dishes, DishClip[] clips)
    {
        Answer(tap);
        var topping = tap.annexParam;
        if (Landing(dishes, topping) is not { IsNone: false } dish)
            return;
        Sound("pouring");
        // The dish is chosen now but the topping is laid only when the clip ends. Meanwhile Takes
        // refuses other food for that dish.
        clips[dish.Index].Play("work", () => Lay(topping, dish));
    }

    /// <summary>
    /// Rows without toppings give an empty list, so the checks built on this do not restrict them
    /// and Emptied has no clip to stop.
    /// </summary>
    IEnumerable<DishClip> PouredOn(Spot dish) =>
        dish.Row == Pasta ? [MeatSauceAnimList[dish.Index]]
        : dish.Row == Cups ? [StrawberryAnimList[dish.Index], BlueberryAnimList[dish.Index]]
        : [];

    /// <summary>
    /// Two rules apply: nothing lands on a dish while something is poured over it, and berries also
    /// wait until no cup is being topped. While strawberries fall on cup 0, blueberries are refused
    /// for cup 1, but other food is not refused there for that reason.
    /// </summary>
    protected override bool Takes(Spot to, int food) =>
        !PouredOn(to).Any(clip => clip.IsBusy) && (food is not (strawberries or blueberries) || !blancmangeAnimIsPlaying);

    /// <summary>
    /// Keeps a dish from being thrown away while its topping is still being poured.
    /// </summary>
    protected override bool MayThrow(Spot from) => !PouredOn(from).Any(clip => clip.IsBusy);

    protected override void Emptied(Spot from, int dish, Left how)
    {
        foreach (var clip in PouredOn(from))
            clip.Stop();
        if (from.Row == Ovens)
            ovens[from.Index].ResetPotState();
        if (from != MeatBoard)
            return;
        // Both marks are cleared before the grinder starts, so the board counts as bare until the
        // new meat arrives.
        MyMeatFlaser.SetFlasherTag(false);
        MyMeatFlaser.SetCanServe(false);
        ClickMeatDemolisher();
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row == Boards ? [dough, .. PizzaPlates[spot.Index].SlotList] : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) => spot.Row == Boards ? PizzaPlates[spot.Index].IsWhole : base.LooksReady(spot);

    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Boards ? PizzaPlates[spot.Index].Takes(food, first: food == mozzarella) : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Rolling is suggested only if there is unrolled meat and a wanted dish contains beef. The
        // churning chore below does not look at what is wanted, so custard is made ahead.
        if (MyMeatFlaser.GetFlasherTag() && !MyMeatFlaser.CheckCanServe() && wanted.Exists(dish => dish.Contains(beef)))
            yield return new(At(MeatBoard), Rub: MeatFlaser.TimeToRoll);
        if (Has(MilkPot) && StockAt(MilkPot).IsEmpty && !_isInMilkPotAnim)
            yield return new(At(MilkPot));
    }
}
