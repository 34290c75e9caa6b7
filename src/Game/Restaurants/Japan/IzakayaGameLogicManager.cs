/*
 * Runs a tavern where skewers are made on boards and then share one grill, whose state lives in
 * skewersMachineCtr and holds for all places together. A tap on any board loads the grill; taps on
 * the grill then turn and sauce the skewers, move them to plates, or scrape them off when burnt.
 * Each of these steps is allowed in one machine state, which SkewersMachineClick checks. The
 * machine calls back into Glaze when the saucing is over and into Char when the food burns. Ready
 * has to link the two before the first tap.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The tavern: skewers are made up on boards, and the whole grill is loaded, turned, sauced and emptied at once.</summary>
public class IzakayaGameLogicManager : EarlyKitchen
{
    const int chicken = 1, tofu = 9, sauce = 12;
    const int boards = 1, tofuCutter = 4;   // devices
    const int grillBusy = 1601;   // a hint

    public List<SceneObject> skewersContainerObjList = [];
    public List<SceneObject> grillContainerObjList = [];
    public List<DmProductContainer> skewersContainer = [];
    public List<DmProductContainer> grillContainer = [];
    public SimpleMachineCtr skewersMachineCtr = null!;
    public SceneObject? sauceObj;

    PlaceRow Boards => Row(nameof(skewersContainerObjList));
    PlaceRow Grill => Row("1.pans");
    PlaceRow Plates => Row("1.plates");

    /// <summary>
    /// Without a reprocess manager nothing is being sauced, so the answer is false.
    /// </summary>
    bool IsSaucing => skewersMachineCtr.reprocessManager is { } brush && brush.IsWorking();

    // Set-up

    // Each board has its place on the grill.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Grill ? Level(boards) : level);

    protected override void Ready()
    {
        // Fills grillContainer, which is copied into the machine just below; in the other order
        // the machine would get an empty array.
        InitSkewersContainer();
        var machine = skewersMachineCtr;
        (machine.productContainerArray, sauceObj) = ([.. grillContainer], machine.reprocessBtn);
        machine.SetReprocessCallback(Glaze);
        machine.Burnt += Char;
        MotionOf(machine.Object)!.Tells = StageOfGrill;
    }

    public void InitSkewersContainer()
    {
        grillContainerObjList = [.. Places(Grill)];
        skewersContainer = skewersContainerObjList.ConvertAll(board => board.Get<DmProductContainer>()!);
        grillContainer = grillContainerObjList.ConvertAll(place => place.Get<DmProductContainer>()!);
        grillContainer.ForEach(place => place.ctrProduct = false);
    }

    /// <summary>
    /// The order of the questions matters: a grill that can be loaded is idle, one at work is
    /// working, and whatever remains counts as done. That includes skewers waiting to be turned and
    /// burnt ones.
    /// </summary>
    MachineMotion.Stage StageOfGrill() =>
        skewersMachineCtr.CouldAddSlot() ? MachineMotion.Stage.Idle : skewersMachineCtr.IsWorking() ? MachineMotion.Stage.Working : MachineMotion.Stage.Done;

    // Taps. Boards and grill take both kinds.

    public override void DeviceContainerTouch(DmTouchData touchData)
    {
        // Any place on the grill stands for the whole of it, so the tapped index is dropped.
        if (Find(touchData).Row == Grill)
            SkewersMachineClick(touchData);
        else
            base.DeviceContainerTouch(touchData);
    }

    public override void ContainerTouch(DmTouchData touchData)
    {
        if (Find(touchData).Row == Boards)
            AddSkewersSlotToDevicContainer();
        else
            base.ContainerTouch(touchData);
    }

    // The cutter works only for a free plate.
    public override void SlotTouch(DmTouchData touchData)
    {
        if (touchData.annexParam != tofu || checkNeedMake(touchData))
            base.SlotTouch(touchData);
    }

    /// <summary>
    /// Tofu is cut in portions, at most as many at once as the cutter has levels.
    /// </summary>
    protected override int MostAtOnce(int food) => food == tofu ? Level(tofuCutter) : base.MostAtOnce(food);

    // The boards

    public bool AddSkewersSlotToContainer(DmTouchData touchData) => Lay(touchData.annexParam, Boards, touchData.annexParam == chicken ? Fill.All : Fill.One) > 0;

    /// <summary>
    /// Raw chicken shows its fresh picture while it waits on the board.
    /// </summary>
    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Boards && food == chicken)
            Food(to)!.IngredientGroup!.NewIngredint?.Get<DmProduct>()?.BeWaitingCookShowFreshImg(chicken);
    }

    /// <summary>All boards go onto the grill.</summary>
    public void AddSkewersSlotToDevicContainer()
    {
        // The list is fixed before anything moves, since carrying a skewer changes the very
        // condition that is asked here. If the grill is busy, the boards keep their food and a
        // hint points at the grill.
        var filled = Walk(Boards).Where(board => Food(board)!.CouldTakeSlot()).ToList();
        if (filled.Count == 0)
            return;
        if (!skewersMachineCtr.CouldAddSlot())
        {
            Hint(grillBusy, grillContainerObjList[0]);
            return;
        }
        // A skewer keeps its index: board 1 goes to grill place 1. That works because Count gives
        // the grill its places by the level of the boards.
        foreach (var board in filled)
            Carry(board, new(Grill, board.Index));
        VoiceManager.PlayPutBreadSound(true);
        // Started after the last skewer is carried, because Takes lets food onto the grill just
        // while the machine can still be loaded.
        skewersMachineCtr.SetMachineState(SimpleMachineCtr.EMachineState.EMS_Working);
        skewersMachineCtr.StartWork(isChangeSide: false);
    }

    // The grill

    protected override bool Takes(Spot to, int food) => to.Row != Grill || skewersMachineCtr.CouldAddSlot();

    /// <summary>
    /// Waiting skewers are turned, done ones go to the plates, and burnt ones need a double tap. In
    /// any other state, or with a single tap on burnt food, nothing happens.
    /// </summary>
    public void SkewersMachineClick(DmTouchData touchData)
    {
        if (skewersMachineCtr.IsWaitReprocess())
            TurnAndSauce();
        else if (skewersMachineCtr.IsCookDone())
            AddSkewersDevicToContainer();
        else if (skewersMachineCtr.IsBurned() && touchData.TType == ETouchCType.ETCDouble)
            ScrapeGrill();
    }

    void TurnAndSauce()
    {
        // The skewers still wait while the brush is at work, so a second tap could turn them back.
        if (IsSaucing)
            return;
        ChangeSkewersSide();
        Sound("brush");
        skewersMachineCtr.Reprocessing();
    }

    public void ChangeSkewersSide()
    {
        foreach (var place in grillContainer.Where(place => place.ProductNeedChangeSide))
        {
            place.ChangeProductSide();
            PlayElasticAnimation(place.GetIngredientGroup());
        }
    }

    public void ChangeSauceObjState(bool state) => skewersMachineCtr.ChangeReprocessState(state);

    /// <summary>
    /// Called by the machine through the callback set in Ready. Empty places are skipped, so no
    /// sauce is made on bare grill.
    /// </summary>
    void Glaze()
    {
        foreach (var place in grillContainer.Where(place => !place.IsEmpty()))
            MakeRestaurant(place.Object, sauce);
    }

    void Char() => grillContainer.ForEach(place => Char(place, chicken));

    /// <summary>The grill is emptied as a whole: what finds no plate is lost, unless nothing finds one.</summary>
    public void AddSkewersDevicToContainer()
    {
        // With three skewers and two free plates, the first two are carried and the third is
        // destroyed. With no free plate the method returns early, and both the food and the
        // machine's state stay as they are.
        var free = new Queue<Spot>(Walk(Plates).Where(plate => Food(plate)!.IsEmpty()));
        if (free.Count == 0)
            return;
        foreach (var place in Walk(Grill).Where(place => !Food(place)!.IsEmpty()))
        {
            if (free.TryDequeue(out var plate))
                Carry(place, plate);
            else
                Food(place)!.DestroyCurrentProduct(false);
        }
        VoiceManager.PlayPutBreadSound(true);
        // Without this the empty grill would still count as done and refuse the next load.
        skewersMachineCtr.RestMachineState();
    }

    void ScrapeGrill()
    {
        foreach (var place in Walk(Grill))
            Throw(place);
        skewersMachineCtr.RestMachineState();
    }

    // Wine

    public void CheckOwnWine() => Serve(new(Row("4.cups"), 0));

    // What the bot sees

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot.Row != Grill || skewersMachineCtr.IsCookDone());

    /// <summary>
    /// Half done means cooked on one side, which the machine knows for the grill as a whole.
    /// </summary>
    public override bool LooksHalfDone(Spot spot) => base.LooksHalfDone(spot) && skewersMachineCtr.IsWaitReprocess();

    // Whatever lies on the grill holds up all other skewers.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // One chore is enough, since a double tap on any place scrapes the whole grill. A place
        // with food is picked for it.
        if (skewersMachineCtr.IsBurned() && GameModeBase.IsCanAbandon)
            yield return new(grillContainerObjList.Find(place => !place.Get<DmProductContainer>()!.IsEmpty())!, Twice: true);
    }
}
