using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The corner diner: syrup is poured over pancakes and fruit spooned onto bowls, and every cup has a coffee machine of its own.</summary>
public class City16Restaurant1GameLogicManager : CupCoffeeKitchen
{
    public CoffeeManager[] coffeeManager = [];
    public DishClip[] SugarAniList = [];   // over each stack of pancakes
    public DishClip[] MixFruitAnimList = [];   // over each bowl

    PlaceRow Pancakes => Row("2.plates");
    PlaceRow Bowls => Row("3.plates");

    protected override void Ready()
    {
        SugarAniList = ClipsOver(Pancakes);
        MixFruitAnimList = ClipsOver(Bowls);
        coffeeManager = SetUpCoffee<CoffeeManager>();
        foreach (var (index, maker) in Places(Row("CoffeeMakers")).Index())
            MotionOf(maker)?.Tells = () => coffeeManager[index].Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    DishClip[] ClipsOver(PlaceRow plates) => [.. Places(plates).Select(plate => plate.Child("Pouring")!.Get<DishClip>()!)];

    public void ClickFryingPan(DmTouchData touchData) => Send(Find(touchData));

    public void ClickElectricBakingPan(DmTouchData touchData) => Send(Find(touchData));

    // Toppings

    public void ClickMuffinFruit(DmTouchData touchData)
    {
        Answer(touchData);
        Lay(touchData.annexParam, Pancakes);
    }

    public void ClickMapleSugar(DmTouchData touchData) => PourOver(Pancakes, touchData);

    public void ClickMIXFruit(DmTouchData touchData) => PourOver(Bowls, touchData);

    void PourOver(PlaceRow plates, DmTouchData touchData)
    {
        Answer(touchData);
        var topping = touchData.annexParam;
        if (Landing(plates, topping) is { IsNone: false } plate)
            ClipOver(plate)!.Play("work", () => Lay(topping, plate));
    }

    DishClip? ClipOver(Spot spot) => spot.Row == Pancakes ? SugarAniList[spot.Index] : spot.Row == Bowls ? MixFruitAnimList[spot.Index] : null;

    protected override bool Takes(Spot to, int food) => ClipOver(to) is not { IsBusy: true };

    // What is poured over a dish that leaves is lost with it.
    protected override void Emptied(Spot from, int dish, Left how) => ClipOver(from)?.Stop();
}
