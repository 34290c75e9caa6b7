/*
 * Follows three kinds of dishes through stages that their containers alone do not show. plateState
 * leads a roll from seaweed over rice to the rolling clip, and its foods are laid only when that
 * clip ends. A stone pot must stand on its fire before chicken or bean curd goes in, side dishes
 * wait until it is done, and the pot leaves with the dish. Pots cook only while the switch they
 * share has its fire up. A roller lays its cake on the plate of the same index when its run ends.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The palace kitchen: rolls are laid in layers, stone pots are put on fires that the player turns up and down, and rollers put their
/// rice cakes on plates of their own.
/// </summary>
public class KoreanStyleGameLogicManager : ListKitchen
{
    /// <summary>
    /// A tray goes through these in order and falls back to Empty when it is emptied. Seaweed, Rice
    /// and Working exist only as states: the container gets its food at Full.
    /// </summary>
    public enum PlateState { Empty, Seaweed, Rice, Working, Full }

    const int rice = 1, seaweed = 3, chicken = 6, beanCurd = 7, egg = 8, jujubes = 9, riceCake = 10, yam = 11;
    const int hearth = 4;   // device
    /// <summary>
    /// Pots 0 and 1 belong to switch 0, pots 2 and 3 to switch 1. SetupBoilingPot divides by this
    /// number and ClickSwitchButton multiplies by it, so both must agree.
    /// </summary>
    const int potsOfASwitch = 2;
    const int newSwitch = 4112, potFirst = 4113, wantsEgg = 4116, wantsJujubes = 4117, seaweedFirst = 4119;   // hints

    public PlateState[] plateState = new PlateState[3];
    public BoilingPotCtr[] boilingPotCtrs = [];
    public SwitchButtonCtr[] switchButtonCtrs = [];
    public int RollingProductCount => rollers.Count(roller => roller.Now != TimedRun.State.Idle) + Walk(CakePlates).Count(plate => !Food(plate)!.IsEmpty());

    readonly List<TimedRun> rollers = [];
    readonly int[] rolled = new int[3];   // what each roller makes

    PlaceRow Trays => Row("1.plates");
    PlaceRow Pots => Row("2.plates");
    PlaceRow CakePlates => Row("3.plates");

    // Set-up

    protected override void Ready()
    {
        SetupBoilingPot();
        // Rollers are appended in plate order, so rollers[i], rolled[i] and cake plate i belong
        // together; ClickRollingSlot relies on that.
        foreach (var plate in Places(CakePlates).Select((_, index) => new Spot(CakePlates, index)))
            PrepareRoller(plate);
    }

    public void SetupBoilingPot()
    {
        boilingPotCtrs = [.. Places(Pots).Select(pot => pot.Get<BoilingPotCtr>()!)];
        foreach (var pot in Walk(Pots))
        {
            var run = NewRun(hearth, () => { });
            run.BurnTime = BurnSeconds(hearth);
            boilingPotCtrs[pot.Index].SetUp(run, Food(pot)!, ClockOf(At(pot), Pots.look, hearth), dish => Char(dish, mainFood: 0));
            boilingPotCtrs[pot.Index].SetFire(switchButtonCtrs[pot.Index / potsOfASwitch], run);
        }
    }

    void PrepareRoller(Spot plate)
    {
        var machine = new Spot(Row("RollingMachines"), plate.Index);
        var run = NewRun(machine.Row.device, () => PutOut(plate));
        run.Dial = ClockOf(At(machine), machine.Row.look, machine.Row.device);
        run.Flashed = () => Flashes.Play(At(machine).Child("FlashPot"));
        rollers.Add(run);
    }

    // Each roller moves only with its own dough.
    protected override void Started()
    {
        foreach (var (index, machine) in Places(Row("RollingMachines")).Index())
            if (MotionOf(machine) is { } motion)
            {
                motion.Runs.Clear();
                motion.Runs.Add(rollers[index]);
            }
    }

    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (Level(hearth) > 1)
            Hint(newSwitch, switchButtonCtrs[^1].Object, why: TriggerType.FirstUpgradeDevice);
    }

    // Rice rolls

    public void ClickSeaweed(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Trays, seaweed) is { IsNone: false } tray)
            Show(tray, PlateState.Seaweed);
    }

    public void ClickRicePot(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Trays, rice) is not { IsNone: false } tray)
        {
            // Rice needs a tray with seaweed, so the hint appears only if a bare tray exists;
            // otherwise seaweed would have nowhere to go.
            if (Walk(Trays).Any(tray => plateState[tray.Index] == PlateState.Empty))
                Hint(seaweedFirst, SlotFor(seaweed), why: TriggerType.RemindToPutIngredient);
            return;
        }
        if (StockAt(Find(touchData)).IsEmpty)
            return;
        StockAt(Find(touchData)).Take();
        Show(tray, PlateState.Rice);
    }

    public void ClickRiceSlot(DmTouchData touchData)
    {
        Answer(touchData);
        var filling = touchData.annexParam;
        if (Landing(Trays, filling) is not { IsNone: false } tray)
            return;
        // Working closes the tray to another filling during the clip, since LooksFree wants Rice
        // for a filling.
        Show(tray, PlateState.Working);
        Sound("rolling");
        At(tray).Child("Roll/Rolling")!.Get<DishClip>()!.Play("work", () =>
        {
            plateState[tray.Index] = PlateState.Full;
            Lay(seaweed, tray);
            Lay(rice, tray);
            Lay(filling, tray);
        });
    }

    void Show(Spot tray, PlateState state)
    {
        plateState[tray.Index] = state;
        At(tray).Child("Roll/Seaweed")!.Shown = state is PlateState.Seaweed or PlateState.Rice;
        At(tray).Child("Roll/Rice")!.Shown = state == PlateState.Rice;
        PlayElasticAnimation(At(tray).Child("Roll")!);
    }

    // Stone pots

    /// <summary>An empty fire gets a pot; a pot that is done is served.</summary>
    public void ClickPot(DmTouchData touchData)
    {
        var pot = Find(touchData);
        // The tap only says that a pot is wanted: addBoilingPot takes the first bare place it
        // walks to, which need not be the one tapped.
        if (!boilingPotCtrs[pot.Index].HasPot)
            addBoilingPot();
        else if (boilingPotCtrs[pot.Index].IsDone)
            Serve(pot);
    }

    public void addBoilingPot()
    {
        var free = Walk(Pots).FirstOrDefault(pot => !boilingPotCtrs[pot.Index].HasPot, Spot.None);
        if (free.IsNone)
            return;
        VoiceManager.PlayPutBreadSound(true);
        boilingPotCtrs[free.Index].StartFire();
        PlayElasticAnimation(At(free).Child("Pot")!);
    }

    public void ClickBoilingSlot(DmTouchData touchData)
    {
        Answer(touchData);
        var food = touchData.annexParam;
        if (Landing(Pots, food) is { IsNone: false } pot)
            Lay(food, pot);
        else if (food is chicken or beanCurd)
            RemindOfPots();
        else
            TellPairs(food);
    }

    void RemindOfPots()
    {
        if (Walk(Pots).FirstOrDefault(pot => !boilingPotCtrs[pot.Index].HasPot, Spot.None) is { IsNone: false } free)
            Hint(potFirst, At(free), why: TriggerType.RemindToPutIngredient);
    }

    void TellPairs(int sideDish)
    {
        // Egg goes with bean curd and jujubes with chicken. Egg refused while a done pot holds
        // only chicken selects jujubes, chicken and wantsJujubes, so the hint points to the
        // jujubes.
        var (other, main, code) = sideDish == egg ? (jujubes, chicken, wantsJujubes) : (egg, beanCurd, wantsEgg);
        if (SlotFor(other) is { } slot && Walk(Pots).Any(pot => boilingPotCtrs[pot.Index].IsDone && Lying(pot) is [var only] && only == main))
            Hint(code, slot, why: TriggerType.WrongIngredients);
    }

    public void ClickSwitchButton(DmTouchData touchData)
    {
        var index = Find(touchData).Index;
        var button = switchButtonCtrs[index];
        if (button.fireState == SwitchButtonCtr.FireState.Turning)
            return;
        Sound("knob");
        if (button.fireTag)
            button.TurnDown();
        else
            button.TurnUp();
        // Switch 1 skips 2 pots and takes the next 2, so pots 2 and 3 change their flames; hidden
        // places are left out.
        foreach (var pot in boilingPotCtrs.Skip(index * potsOfASwitch).Take(potsOfASwitch).Where(pot => pot.Object.Shown))
            pot.ShowFire(button.fireTag ? "large" : "Small");
    }

    /// <summary>
    /// Chicken and bean curd need a stone pot and a fire that is not being turned; any other food
    /// needs a pot that is done.
    /// </summary>
    protected override bool Takes(Spot to, int food) =>
        to.Row != Pots || (food is chicken or beanCurd ? boilingPotCtrs[to.Index].CheckIsCanAddProduct() : boilingPotCtrs[to.Index].IsDone);

    protected override void Laid(Spot to, int food)
    {
        // Only the main food starts the cooking; a side dish goes into a done pot and must not
        // begin it anew.
        if (to.Row == Pots && food is chicken or beanCurd)
            boilingPotCtrs[to.Index].Cook();
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // The reset also hides the stone pot, so a new one has to be placed before the next
        // cooking.
        if (from.Row == Pots)
            boilingPotCtrs[from.Index].ResetPotState();
        else if (from.Row == Trays)
            plateState[from.Index] = PlateState.Empty;
    }

    // Rice cakes

    public void ClickRollingSlot(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(CakePlates, touchData.annexParam) is not { IsNone: false } plate)
            return;
        // Stored before the run starts, because PutOut reads it at the end to know which dough was
        // rolled.
        rolled[plate.Index] = touchData.annexParam;
        Sound("wheel");
        Run(rollers[plate.Index].Go());
    }

    void PutOut(Spot plate)
    {
        // With yam (11) the plate gets 11 and then 10; with any other dough just 10.
        if (rolled[plate.Index] == yam)
            Lay(yam, plate);
        Lay(riceCake, plate);
        VoiceManager.PlayFoodComplete(true);
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot.Row != Trays ? base.SeenIn(spot) : plateState[spot.Index] switch
        {
            PlateState.Seaweed => [seaweed],
            PlateState.Rice or PlateState.Working => [seaweed, rice],
            _ => base.SeenIn(spot),
        };

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) || (spot.Row == Trays && plateState[spot.Index] is (PlateState.Seaweed or PlateState.Rice));

    /// <summary>
    /// The food decides which state a tray must be in: seaweed (3) wants Empty, rice (1) wants
    /// Seaweed, a filling wants Rice. Working and Full match none of these, so such a tray is not
    /// free.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Trays ? plateState[spot.Index] == food switch { seaweed => PlateState.Empty, rice => PlateState.Seaweed, _ => PlateState.Rice }
        : spot.Row == CakePlates ? rollers[spot.Index].Now == TimedRun.State.Idle && Food(spot)!.IsEmpty()
        : base.LooksFree(spot, food);

    // Every fire has its pot, and is large.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // A fire that is turning is passed over, since ClickSwitchButton would ignore the tap.
        foreach (var button in switchButtonCtrs)
            if (button.Object.Shown && button.fireState == SwitchButtonCtr.FireState.Small)
                yield return new(button.Object);
        // Without a slot for either main food no pot could be filled, so none is asked for.
        if (SlotFor(chicken) is null && SlotFor(beanCurd) is null)
            yield break;
        foreach (var pot in Walk(Pots))
            if (!boilingPotCtrs[pot.Index].HasPot)
                yield return new(At(pot));
    }
}
