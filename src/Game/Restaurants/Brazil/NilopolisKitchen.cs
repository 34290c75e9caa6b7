/*
 * Answers the clicks on stew, rice, bean balls and tapioca, and tells the bot what it may do next.
 * Ready runs before them and gives the managers their stocks and runs. Dough becomes pieces on the
 * worktop, up to two pieces go into an idle pot, and done balls go to the plates, where the second
 * ball completes the dish. Pots and plates keep ball counts beside the food containers of the base
 * class, so whoever empties one must reset the other, as ServeBalls and Emptied do.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The carnival hall and its heirs: bean stew with rice from a pot of its own, and bean balls that are shaped, fried and served in pairs.</summary>
public abstract class NilopolisKitchen : SlotKitchen
{
    /// <summary>
    /// Food turns one of these numbers into the id that touches and dishes carry; given a Spot
    /// instead, it returns the container there.
    /// </summary>
    const int meat = 1, beans = 2, rice = 3, ball = 6, dough = 7, filling = 9;
    const int pair = 2;   // balls to a dish
    const int beansFirst = 2521;   // a hint

    public NilopolisRiceMachineManager riceMachineManager = null!;
    public NilopolisBeanWorktopManager beanWorktopManager = null!;
    public NilopolisBeanPotManager[] beanPotManager = [];
    public NilopolisBeanPlateManager[] beanPlateManager = [];

    PlaceRow StewPots => Row("1.pans");
    PlaceRow Bowls => Row("1.plates");
    PlaceRow Rice => Row(nameof(riceMachineManager));
    PlaceRow Worktop => Row(nameof(beanWorktopManager));
    PlaceRow BeanPots => Row("2.pans");
    PlaceRow BeanPlates => Row("2.plates");

    /// <summary>
    /// Ready fills both arrays in the order of the row's places, so the index of a spot finds its
    /// manager.
    /// </summary>
    NilopolisBeanPotManager PotAt(Spot spot) => beanPotManager[spot.Index];
    NilopolisBeanPlateManager PlateAt(Spot spot) => beanPlateManager[spot.Index];

    protected override void Ready()
    {
        beanPotManager = [.. Places(BeanPots).Select(pot => pot.Get<NilopolisBeanPotManager>()!)];
        beanPlateManager = [.. Places(BeanPlates).Select(plate => plate.Get<NilopolisBeanPlateManager>()!)];
        // Without its place a manager gets no stock, so the rice slot and WorktopTakes ask Has
        // before they turn to it.
        if (Has(new(Rice, 0)))
            riceMachineManager.rice = new(StockAt(new(Rice, 0)));
        if (Has(new(Worktop, 0)))
            beanWorktopManager.pieces = new(StockAt(new(Worktop, 0)));
        foreach (var pot in Walk(BeanPots))
        {
            // The callback is empty because SetUp gives the run the pot's own Finished and Burned
            // handlers.
            var frying = NewRun(BeanPots.device, () => { });
            frying.BurnTime = BurnSeconds(BeanPots.device);
            PotAt(pot).SetUp(frying, Food(pot)!, ClockOf(At(pot), BeanPots.look, BeanPots.device)!);
        }
    }

    // Stew

    public void StewSlotOnClick(DmTouchData touchData)
    {
        PlayElasticAnimation(SlotFor(touchData.annexParam));
        if (touchData.annexParam != Food(rice))
        {
            // Meat that was refused while some pot would accept beans means that the beans are
            // missing, so the hint points at that pot.
            if (StartAddSlotToContainer(touchData))
                VoiceManager.PlayNoodleInPot(true);
            else if (touchData.annexParam == Food(meat) && Landing(StewPots, Food(beans)) is { IsNone: false } empty)
                Hint(beansFirst, At(empty), TriggerType.RemindToPutIngredient);
        }
        else if (Has(new(Rice, 0)) && riceMachineManager.AddSlotToTarget(null))
            VoiceManager.PlayPutBreadSound(true);
    }

    public void StewPotMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    public void StewRiceMachineOnClick(DmTouchData touchData)
    {
        // Lay stands last because it changes the bowls. A portion leaves the pot only after a bowl
        // has taken it.
        if (!riceMachineManager.IsDone() || Lay(Food(rice), Bowls, flashes: false) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        riceMachineManager.ReduceProduct(1);
    }

    // Bean balls

    public void BeanSlotOnClick(DmTouchData touchData)
    {
        PlayElasticAnimation(SlotFor(touchData.annexParam));
        if (touchData.annexParam != Food(dough) || !WorktopTakes)
            return;
        VoiceManager.PlayPutBreadSound(true);
        beanWorktopManager.AddSlotToTarget();
    }

    bool WorktopTakes => Has(new(Worktop, 0)) && !beanWorktopManager.IsWorking() && !beanWorktopManager.IsFull();

    /// <summary>The worktop hands one or two pieces to a pot, a pot its balls to the plates.</summary>
    public void BeanMachineOnClick(DmTouchData touchData)
    {
        var from = Find(touchData);
        if (from.Row == Worktop)
            FryBalls();
        else if (PotAt(from).IsDone())
            ServeBalls(from);
    }

    void FryBalls()
    {
        if (beanWorktopManager.IsEmpty())
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(beanWorktopManager.Object);
        // Takes lets only an idle pot through. The food must lie in the container before
        // StartWork, which hides it and shows the balls instead.
        if (Landing(BeanPots, Food(ball)) is not { IsNone: false } pot || !Lay(Food(ball), pot))
            return;
        // With 3 pieces ready 2 are fried and 1 stays on the worktop; with a single piece the pot
        // fries just that one.
        var count = Math.Min(pair, beanWorktopManager.GetCurrentCount());
        PotAt(pot).StartWork(count);
        beanWorktopManager.ReduceProduct(count);
        PlayElasticAnimation(PotAt(pot).spAniContent);
        VoiceManager.PlayFriedChickenNuggets(true);
    }

    // A single ball completes a plate that waits for one before it begins another.
    void ServeBalls(Spot from)
    {
        var pot = PotAt(from);
        // A plate with one ball is among these too, as its container stays empty until the pair is
        // complete.
        var free = Walk(BeanPlates).Where(plate => Food(plate)!.IsEmpty()).ToList();
        if (free.Count == 0)
            return;
        // Without this a last ball could go to an empty plate that comes earlier in the row,
        // leaving two halves.
        if (pot.GetCurrentCount() == 1 && free.Find(IsHalf) is { IsNone: false } half)
            free = [half];
        // The pot is asked again before each plate. With 2 balls, a half plate and then an empty
        // one, the first gets 1 and is complete, the second gets min(1, 2) = 1 and waits.
        foreach (var plate in free.TakeWhile(_ => !pot.IsEmpty()))
        {
            var balls = Math.Min(pot.GetCurrentCount(), pair - PlateAt(plate).GetCurrentCount());
            pot.ReduceProduct(balls);
            AddBalls(plate, balls);
        }
        VoiceManager.PlayPutBreadSound(true);
        // Balls that found no room stay in the pot, which remains done, so a later click can serve
        // them.
        if (!pot.IsEmpty())
            return;
        Food(from)!.DestroyCurrentProduct(false);
        pot.ReductMachineState();
    }

    bool IsHalf(Spot plate) => PlateAt(plate).GetCurrentCount() == 1;

    void AddBalls(Spot plate, int balls)
    {
        PlateAt(plate).SetCount(PlateAt(plate).GetCurrentCount() + balls);
        // At one ball nothing is laid yet. At two, all three foods are laid together, so the
        // container goes from empty straight to a whole dish.
        if (IsHalf(plate))
        {
            PlayElasticAnimation(PlateAt(plate).oneBall);
            return;
        }
        foreach (var food in (int[])[ball, dough, filling])
            Lay(Food(food), plate);
    }

    public void BeanPlateOnClick(DmTouchData touchData)
    {
        var plate = Find(touchData);
        if (IsHalf(plate))
        {
            PlayElasticAnimation(PlateAt(plate).oneBall);
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.BrazilBean);
        }
        Serve(plate);
    }

    // A lone ball is thrown away like a dish.
    public override void DeletedProduct(DmTouchData touchData)
    {
        // The container of a half plate is empty, so a ball is made in it first to give the base
        // method something to throw away. The count itself goes back to 0 in Emptied.
        if (Find(touchData) is var plate && plate.Row == BeanPlates && Has(plate) && IsHalf(plate))
            MakeRestaurantProduct(At(plate), Food(ball), false, false, false, false);
        base.DeletedProduct(touchData);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == BeanPlates)
            PlateAt(from).SetCount(0);
        else if (from.Row == BeanPots)
            PotAt(from).ReductMachineState();
    }

    // Tapioca

    public void TapiocaSlotOnClick(DmTouchData touchData)
    {
        PlayElasticAnimation(SlotFor(touchData.annexParam));
        if (StartAddSlotToContainer(touchData))
            VoiceManager.PlayBBQ(true);
    }

    public void TapiocaMachineOnClick(DmTouchData touchData) => Send(Find(touchData));
    public void TapiocaPlateOnClick(DmTouchData touchData) => Serve(Find(touchData));

    /// <summary>
    /// A pot with a ball left over is done, not idle, so no fresh pieces can join it.
    /// </summary>
    protected override bool Takes(Spot to, int food) =>
        to.Row == Rice ? riceMachineManager.IsIdle() : to.Row == Worktop ? !beanWorktopManager.IsWorking() : to.Row != BeanPots || PotAt(to).IsIdle();

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        (spot.Row == Rice && riceMachineManager.IsWorking()) || (spot.Row == Worktop && beanWorktopManager.IsWorking()) ? [spot.Row.FoodOf(0)] : base.SeenIn(spot);

    // Half a dish helps only where the other half waits.
    public override bool LooksReady(Spot spot) =>
        spot.Row == Worktop ? beanWorktopManager.GetCurrentCount() + (Walk(BeanPlates).Any(IsHalf) ? 1 : 0) >= pair
        : spot.Row == BeanPots ? PotAt(spot).IsDone()
        : base.LooksReady(spot);

    public override bool LooksSpoilt(Spot spot) => spot.Row == BeanPots ? PotAt(spot).IsBurned() : base.LooksSpoilt(spot);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        // Two ordered bean dishes call for 4 balls.
        var balls = pair * wanted.Count(dish => dish.Contains(Food(ball)));
        if (balls == 0 || !Has(new(Worktop, 0)) || SlotFor(Food(dough)) is not { } box)
            yield break;
        if (beanWorktopManager.IsFull() && !Landing(BeanPots, Food(ball)).IsNone)
            yield return new(beanWorktopManager.Object);
        // Balls are counted wherever they are, except in burnt pots. With 4 needed, 1 on the
        // worktop and 2 in a pot make 3, so dough is clicked once more. A piece still being shaped
        // is missing from the sum, but WorktopTakes is false until it is ready.
        var made = beanWorktopManager.GetCurrentCount() + Walk(BeanPots).Where(pot => !PotAt(pot).IsBurned()).Sum(pot => PotAt(pot).GetCurrentCount()) + Walk(BeanPlates).Sum(plate => PlateAt(plate).GetCurrentCount());
        if (WorktopTakes && made < balls)
            yield return new(box);
    }
}
