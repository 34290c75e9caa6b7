using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The bossa nova café of Ipanema: pork is sliced for all grills at once, and every cup has a coffee spout of its own.</summary>
public class IpanemaGameLogicManager : CupCoffeeKitchen
{
    const int bread = 1, meat = 2, cheese = 3;
    const int grills = 1;   // device

    public IpanemaCoffeeManager[] coffeeManager = [];
    public BarbecueSandwichMachineManager? barbecuesMachine;

    PlaceRow BreadGrills => Row("1.pans");
    PlaceRow MeatGrills => Row("MeatGrills");
    PlaceRow Sandwiches => Row("1.plates");

    // Coals decide how fast they are, and each has one of both.
    protected override int Count(PlaceRow row, int level) => base.Count(row, row == BreadGrills || row == MeatGrills ? Level(grills) : level);

    protected override void Ready()
    {
        DeviceList = Places(Row("3.pans"));
        barbecuesMachine = SlotFor(meat)?.Get<BarbecueSandwichMachineManager>();
        coffeeManager = SetUpCoffee<IpanemaCoffeeManager>();
    }

    // The first sandwich of some lessons is begun already.
    public override void SpecialProcessing()
    {
        base.SpecialProcessing();
        if (!BeginnerGuideManager.IsTutorialOpening || !CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            return;
        MakeRestaurantProduct(Places(Sandwiches)[0], bread, true, false, false, true);
        PutMeat();
        if (CommonDefine.Common.NeedFinishAtOnce.Contains(BeginnerGuideManager.Instance.CurrentID))
            Food(new Spot(MeatGrills, 0))!.SetProductComplete();
    }

    // Sandwiches

    public void BarbecueSandwichSlotOnClick(DmTouchData touchData)
    {
        PlayElasticAnimation(SlotFor(touchData.annexParam));
        if (touchData.annexParam == meat)
            SliceMeat();
        else if (touchData.annexParam == cheese ? MeltCheese() : Lay(bread, BreadGrills) > 0)
            VoiceManager.PlayBBQ(true);
    }

    void SliceMeat()
    {
        if (barbecuesMachine is not { IsCuttingMeat: false } block || !HasRoom(MeatGrills, meat))
            return;
        block.PlayQierouAnim(PutMeat);
        Sound("slicing");
    }

    void PutMeat()
    {
        if (SlotFor(meat) is { } block)
            Note(block);
        if (Lay(meat, MeatGrills, Fill.All) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        VoiceManager.PlayBBQ(true);
    }

    bool MeltCheese()
    {
        if (Landing(MeatGrills, cheese) is not { IsNone: false } grill)
            return false;
        MakeRestaurantProduct(At(grill), cheese, true, false, false, true);
        return true;
    }

    bool MeltsCheese(Spot grill) => IsCooked(grill) && Lying(grill) is [meat];

    bool IsCooked(Spot grill) => Food(grill) is { Working: false } place && !place.IsEmpty() && !place.ProductIsBurned();

    public void BarbecueSandwichDeviceContainerOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Meat is good as long as it does not burn; with cheese on it nobody else may want it.
    protected override bool MayThrow(Spot from) => from.Row != MeatGrills || Food(from)!.ProductIsBurned() || Lying(from).Contains(cheese);

    // Pumpkin with dried beef

    public void JerkyPumpkinSlotOnClick(DmTouchData touchData)
    {
        PlayElasticAnimation(SlotFor(touchData.annexParam));
        if (StartAddSlotToContainer(touchData))
            VoiceManager.PlayNoodleInPot(true);
    }

    public void JerkyPumkinMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Corn

    public void CornringMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Coffee

    public void CoffeeMachineAutoWork() => DrinkMachineAutoWork();
    public void PassCoffee2Customer(DmTouchData touchData) => PassDrink2Customer(touchData);

    // What the bot sees

    public override bool LooksFree(Spot spot, int food) => spot.Row == MeatGrills && food == cheese ? MeltsCheese(spot) : base.LooksFree(spot, food);
}
