/*
 * Runs three stations, each with its own way of holding unfinished food. On a mat the spread rice
 * and the rolling clip are only scenery, and both foods are laid when the clip ends. Skewers move
 * from a grill into one stock on the rack and are offered from there. A hot pot cooks once soup is
 * laid in it, takes noodles only when done, and is reset when its dish leaves. LooksFree and
 * SeenIn turn these separate states into one answer for a place.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The street tent: rice is rolled on its plate, skewers are served from their rack, and guests mix their own hot pots.</summary>
public class KoreanRes4GameLogicManager : ListKitchen
{
    const int rice = 1, vegetables = 2, skewers = 6, glaze = 7, soup = 8, noodles = 9, ham = 10, enoki = 11;
    const int skewerRack = 5;   // device
    const int skewersFirst = 4197, hamFirst = 4203, mushroomsFirst = 4204;   // hints
    const int skewerDish = 6145301;

    public SceneObject[] RiceList = [];   // spread on each mat
    public DishClip[] RollingAniList = [];
    public HotPotCtr[] HotPotsCtr = [];
    public MultiplePlateManager SkewerMultipeCtr = null!;

    TimedRun boiling = null!;
    /// <summary>
    /// The same stock that SkewerMultipeCtr is built on: ClickGrill adds to it here, and
    /// ClickSkewerPlate takes from it through that controller.
    /// </summary>
    Stock onRack = null!;

    PlaceRow Mats => Row("1.plates");
    PlaceRow Grills => Row("2.pans");
    PlaceRow Pots => Row("3.plates");
    Spot RiceTray => new(Row("RiceTray"), 0);
    Spot Rack => new(Row("2.plates"), 0);

    // Set-up

    protected override void Ready()
    {
        RiceList = [.. Places(Mats).Select(mat => mat.Child("Roll/Rice")!)];
        RollingAniList = [.. Places(Mats).Select(mat => mat.Child("Roll/Rolling")!.Get<DishClip>()!)];
        PrepareRice();
        PrepareRack();
        SetupHotPot();
    }

    void PrepareRice()
    {
        var pot = new Spot(Row("RicePot"), 0);
        boiling = NewRun(pot.Row.device, AddRice);
        boiling.Dial = ClockOf(At(pot), pot.Row.look, pot.Row.device);
        boiling.Flashed = () => Flashes.Play(At(pot).Child("FlashPot"));
    }

    void PrepareRack()
    {
        var portions = At(Rack).Child("Stock")!;
        // At least one portion fits: a result of 0 becomes 1, while 3 stays 3. Clear then leaves
        // the rack empty at the start.
        onRack = new Stock([.. Enumerable.Range(0, portions.Count).Select(index => portions[index])]) { Capacity = Math.Max(1, Portions(skewerRack, Level(skewerRack))) };
        onRack.Clear();
        SkewerMultipeCtr = new(onRack, portions);
    }

    public void SetupHotPot()
    {
        HotPotsCtr = [.. Places(Pots).Select(pot => pot.Get<HotPotCtr>()!)];
        foreach (var pot in Walk(Pots))
        {
            var run = NewRun(Pots.device, () => { });
            run.BurnTime = BurnSeconds(Pots.device);
            HotPotsCtr[pot.Index].SetUp(run, Food(pot)!, ClockOf(At(pot), Pots.look, Pots.device), dish => Char(dish, mainFood: 0));
        }
    }

    // Gimbap

    public void ClickRiceSlot(DmTouchData touchData)
    {
        Answer(touchData);
        // LooksFree says no while the pot is boiling or rice is left on the tray, so a tap cannot
        // start a second run over the first.
        if (LooksFree(RiceTray, rice))
            Run(boiling.Go());
    }

    public void AddRice()
    {
        StockAt(RiceTray).Fill();
        PlayElasticAnimation(At(RiceTray));
        VoiceManager.PlayPutBreadSound(true);
    }

    /// <summary>Spreads one portion on the first free mat.</summary>
    public void ClickRicePot(DmTouchData touchData)
    {
        if (StockAt(RiceTray).IsEmpty || Landing(Mats, rice) is not { IsNone: false } mat)
            return;
        Answer(touchData);
        StockAt(RiceTray).Take();
        // Shown rice marks the mat as spread while its container is still empty; it becomes food
        // only through ClickVegetables.
        RiceList[mat.Index].Shown = true;
        PlayElasticAnimation(RiceList[mat.Index]);
    }

    public void ClickVegetables(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Mats, vegetables) is not { IsNone: false } mat)
            return;
        // From here until the clip ends only IsBusy tells that the mat is taken: the rice is
        // hidden and nothing is laid yet.
        RiceList[mat.Index].Shown = false;
        Sound("rolling");
        RollingAniList[mat.Index].Play("work", () =>
        {
            Lay(rice, mat);
            Lay(vegetables, mat);
        });
    }

    // Skewers

    public void ClickGrill(DmTouchData touchData)
    {
        var grill = Find(touchData);
        // The rack is checked before the skewer is destroyed, since a full rack would lose it. One
        // that must still be turned stays on the grill.
        if (!Food(grill)!.CouldTakeSlot() || Food(grill)!.ProductNeedChangeSide || SkewerMultipeCtr.IsFull())
            return;
        Food(grill)!.DestroyCurrentProduct(false);
        onRack.Add();
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(SkewerMultipeCtr.GetProductTrans());
    }

    public void ClickSkewerPlate()
    {
        if (SkewerMultipeCtr.IsEmpty())
            return;
        VoiceManager.PlayPutBreadSound(true);
        // A portion is used up only if Offer succeeds; otherwise the rack keeps it.
        if (Offer(Rack, skewers, glaze))
            SkewerMultipeCtr.ReduceProduct();
        PlayElasticAnimation(SkewerMultipeCtr.GetProductTrans());
    }

    public override void AutoServer()
    {
        base.AutoServer();
        if (!SkewerMultipeCtr.IsEmpty() && CheckCanServeToCustomer(skewerDish))
            ClickSkewerPlate();
    }

    protected override void Refused(Spot from, int food)
    {
        if (food == glaze && Walk(Grills).Any(grill => Food(grill)!.IsEmpty()))
            Hint(skewersFirst, SlotFor(skewers), why: TriggerType.RemindToPutIngredient);
    }

    // Hot pots

    public void ClickHotPotSlot(DmTouchData touchData) => Add(touchData);

    public void addSoup(DmTouchData touchData)
    {
        // Add is tried first, so soup that landed gives no hint. Refused soup gives one only if an
        // empty pot still waits for ingredients.
        if (Add(touchData) || !Walk(Pots).Any(pot => Food(pot)!.IsEmpty()))
            return;
        // A missing slot gives false just as a hidden one does, and then hamFirst is chosen.
        var hasMushrooms = SlotFor(enoki) is { Shown: true };
        Hint(hasMushrooms ? mushroomsFirst : hamFirst, SlotFor(ham), why: TriggerType.RemindToPutIngredient);
    }

    public void addNoodle(DmTouchData touchData) => Add(touchData);

    bool Add(DmTouchData touchData)
    {
        Answer(touchData);
        return Landing(Pots, touchData.annexParam) is { IsNone: false } pot && Lay(touchData.annexParam, pot);
    }

    protected override void Laid(Spot to, int food)
    {
        // Soup is what starts the cooking; other foods laid in a pot change nothing here.
        if (to.Row != Pots || food != soup)
            return;
        Sound("packet");
        HotPotsCtr[to.Index].PourSoup();
    }

    /// <summary>
    /// Noodles may go only into a pot that is done; this rule does not hold back the other foods.
    /// </summary>
    protected override bool Takes(Spot to, int food) => to.Row != Pots || food != noodles || HotPotsCtr[to.Index].IsDone;

    public void ClickHotPot(DmTouchData touchData)
    {
        if (Find(touchData) is var pot && HotPotsCtr[pot.Index].IsDone)
            Serve(pot);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Pots)
            HotPotsCtr[from.Index].ResetPotState();
    }

    // What the bot sees

    public override (int Now, int Most) PortionsIn(Spot spot) => spot == Rack ? (1, onRack.Capacity) : base.PortionsIn(spot);

    public override List<int> SeenIn(Spot spot) =>
        spot == Rack ? (SkewerMultipeCtr.IsEmpty() ? [] : [skewers, glaze])
        : spot.Row != Mats ? base.SeenIn(spot)
        : RiceList[spot.Index].Shown ? [rice]
        : RollingAniList[spot.Index].IsBusy ? [rice, vegetables]
        : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) =>
        spot == Rack ? !SkewerMultipeCtr.IsEmpty()
        : base.LooksReady(spot) || (spot.Row == Mats && RiceList[spot.Index].Shown);

    public override bool LooksFree(Spot spot, int food)
    {
        if (spot == Rack)
            return !SkewerMultipeCtr.IsFull();
        if (spot == RiceTray)
            return boiling.Now == TimedRun.State.Idle && StockAt(spot).IsEmpty;
        if (spot.Row != Mats || food is not (rice or vegetables))
            return base.LooksFree(spot, food);
        // Rice (1) needs a mat without spread rice, vegetables (2) one with it. Without the IsBusy
        // test a mat in the middle of rolling would look free for rice, as its rice is hidden and
        // its container empty.
        return Food(spot)!.IsEmpty() && !RollingAniList[spot.Index].IsBusy && RiceList[spot.Index].Shown == (food == vegetables);
    }
}
