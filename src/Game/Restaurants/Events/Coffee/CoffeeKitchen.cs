using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The coffee houses of the event maps: drinks are put together in three kinds of cups out of machines that brew the next portion by themselves;
/// a batch of biscuits lies on its plates before the next one is baked; the mousse machine works on a tap.
/// </summary>
public abstract class CoffeeKitchen : SlotKitchen
{
    const int coffee = 1, hotMilk = 2, matcha = 3, milk = 4, cream = 5, ice = 7, coffeeCup = 9, tallGlass = 10, biscuits = 11;   // the first coffee house counts so
    const int creamForgotten = 2731;   // hint
    const int icedCoffeeWithCream = 2;   // dish

    public UniCoffeeMachineManager[] coffeeManager = [];
    public UniCoffeeMachineManager[] naixiManager = [];
    public UniIceMachineManager? iceManager;
    public UniBoxMachineManager cookiesMachine = null!;

    PlaceRow Cups => Row("1.plates");
    PlaceRow Biscuits => Row("2.plates");
    Spot Oven => new(Row("2.pans"), 0);
    Spot IceMaker => new(Row(nameof(iceManager)), 0);

    IEnumerable<Spot> CupsOf(int kind) => Walk(Cups).Where(cup => Cups.FoodOf(cup.Index) == Food(kind));

    // Set-up

    protected override void Ready()
    {
        cookiesMachine = At(Oven).Get<UniBoxMachineManager>()!;
        foreach (var machines in new[] { Row(nameof(coffeeManager)), Row(nameof(naixiManager)) })
            foreach (var machine in Walk(machines))
                At(machine).Get<UniCoffeeMachineManager>()!.SetUp(StockAt(machine));
        if (!Has(IceMaker))
            return;
        var freezing = NewRun(IceMaker.Row.device, () => PlayElasticAnimation(At(IceMaker)));
        freezing.Dial = ClockOf(At(IceMaker), IceMaker.Row.look, IceMaker.Row.device);
        iceManager!.SetUp(StockAt(IceMaker), freezing);
    }

    // The first glass of one lesson is begun already.
    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (!BeginnerGuideManager.IsTutorialOpening || !CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            return;
        foreach (var glass in CupsOf(tallGlass).Take(1).ToList())
            foreach (var food in (int[])[tallGlass, ice, coffee])
                MakeRestaurantProduct(At(glass), Food(food), false, false, false, true);
    }

    // Drinks

    /// <summary>A drink machine, or the ice: whichever of its machines was tapped, the first that is full gives.</summary>
    public void CoffeeSlotOnClick(DmTouchData touchData)
    {
        foreach (var machine in Walk(Find(touchData).Row).ToList())
        {
            if (StockAt(machine).IsEmpty)
                continue;
            Send(machine);
            return;
        }
    }

    /// <summary>The second glass that has one of the two gets the other before any glass that is only begun.</summary>
    public void AddMilkOrCream(DmTouchData touchData)
    {
        Answer(touchData);
        var (food, other) = (touchData.annexParam, touchData.annexParam == Food(milk) ? Food(cream) : Food(milk));
        var second = CupsOf(tallGlass).ElementAtOrDefault(1);
        if (second.IsNone || !Lying(second).Contains(other) || !Lay(food, second))
            Lay(food, Cups);
    }

    protected override bool Takes(Spot to, int food)
    {
        if (to == Oven)
            return cookiesMachine.IsEmpty();
        if (to.Row != Cups)
            return true;
        var lying = Lying(to);
        return food == Food(coffee) ? lying.Contains(Food(coffeeCup)) || lying.Contains(Food(ice))
            : food != Food(hotMilk) || lying.Contains(Food(matcha)) || lying.Contains(Food(coffee));
    }

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Cups)
            At(to).Get<UniContainerAnimCtrl>()?.PlayAddSlotAnim(File.LookOf(food));
        else if (to.Row == Biscuits)
            cookiesMachine.AddCookies();
    }

    // A guest waits for iced coffee with cream, and this is one without.
    protected override void Refused(Spot from, int food)
    {
        if (food != 0 || from.Row != Cups || !KitchenFile.Same(Lying(from), [Food(tallGlass), Food(ice), Food(coffee)]))
            return;
        var wanted = CDManager.Data<DishInfoTable>().DishInfo.Find(dish => dish.region == LevelRegion && dish.num == icedCoffeeWithCream);
        if (PlayerRuntimeData.PlayerSelectedLevel >= CDManager.Data<IngredientInfoTable>().GetUsableLevel(FoodId(Food(cream)))
            && CusManager.CurOnSeatCustomer.Exists(guest => guest.DemandList.Exists(demand => !demand.IsOK && demand.DemandProductID == wanted?.id)))
            Hint(creamForgotten, At(from), TriggerType.RemindToPutIngredient);
    }

    // Biscuits and mousse

    public void CookiesSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        Lay(Food(biscuits), Oven);
    }

    /// <summary>A batch waits in the oven until the one before is eaten. The empty oven serves from the plates.</summary>
    public void CookiesMachineOnClick(DmTouchData touchData)
    {
        if (cookiesMachine.IsEmpty())
            Send(Oven);
        else if (Food(Oven)!.IsEmpty() && Walk(Biscuits).FirstOrDefault(plate => !Food(plate)!.IsEmpty(), Spot.None) is { IsNone: false } plate)
            Serve(plate);
    }

    public void MousseMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Biscuits)
            cookiesMachine.GetCookies();
        else if (from == IceMaker)
            iceManager!.StartWork();
    }

    // What the bot sees

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && (spot != Oven || cookiesMachine.IsEmpty());

    // A cup that nobody asked for would catch the coffee of the next glass, and only a filled one can be thrown away.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (wanted.Count == 0 && CupsOf(coffeeCup).Any(cup => Lying(cup).Count == 1) && Walk(Row(nameof(coffeeManager))).FirstOrDefault(LooksReady, Spot.None) is { IsNone: false } pot)
            yield return new(At(pot));
    }
}
