using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The harbour grill: fish are grilled and taken out as one batch, cheesecakes come for all plates at once.</summary>
public class SeaFoodGameLogicManager : OldKitchen
{
    const int fish = 4, cheesecake = 7;
    const int cheesecakeOven = 5;

    public SceneObject[] RoastShrimpMachineSlots = [];
    public SceneObject[] ShrimpMachineSkin = [];
    public SceneObject[] RoastShrimpPan = [];
    public SceneObject? RoastFishMachine;
    public SceneObject[] RoastFishMachineSlots = [];
    public SceneObject[] RoastFishPan = [];
    public SceneObject[] DessertSlotObjs = [];
    public SceneObject[] DrinkSlotObjs = [];
    public SceneObject[] DrinkMachine = [];
    public SceneObject[] SeaFoodIngFishSlotObjs = [];

    TimedRun? cakes;

    public void MakeSeaFoodFromIngredientID(int ID) => Do("SeaFoodIngFishSlotObjs", ID);
    public void MakeSeaFoodFromShrimpMachine(int ID) => Do("RoastShrimpMachineSlots", ID);

    // The box fills the grill only when all of it is empty.
    protected override bool Takes(Spot to, int food) =>
        food != fish || to.Row.name != "RoastFishMachineSlots" || Array.TrueForAll(RoastFishMachineSlots, slot => !slot.Shown || IsFree(slot) || justFilled.Contains(slot));

    readonly HashSet<SceneObject> justFilled = [];   // by the same tap

    static bool IsFree(SceneObject slot) => slot.Get<DmProductContainer>() is { } place && place.IsEmpty();

    public override void OnTouchHandle(DmTouchData TouchData)
    {
        justFilled.Clear();
        base.OnTouchHandle(TouchData);
    }

    protected override void Laid(Spot to, int food)
    {
        if (to.Row.name == "RoastFishMachineSlots")
            justFilled.Add(At(to));
    }

    /// <summary>Takes the batch out. What finds no plate is lost.</summary>
    public void MakeSeaFoodFromGrilledFishMachine(int ID)
    {
        var moved = 0;
        foreach (var slot in RoastFishMachineSlots)
        {
            if (!slot.Shown || slot.Get<DmProductContainer>() is not { } place || place.IsEmpty())
                continue;
            if (place.Working || place.ProductIsBurned())
                break;
            if (Lay(fish, Row("RoastFishPan")) == 0)
                continue;
            place.DestroyCurrentProduct(false);
            moved++;
        }
        if (moved > 0)
            EmptyGrill(thrown: false);
    }

    void EmptyGrill(bool thrown)
    {
        foreach (var slot in RoastFishMachineSlots)
            if (slot.Shown && slot.Get<DmProductContainer>() is { Working: false } place && !place.IsEmpty())
                place.DestroyCurrentProduct(thrown);
    }

    protected override bool ThrowOwn(Spot from)
    {
        if (from.Row.name != "RoastFishMachine")
            return false;
        EmptyGrill(thrown: true);
        return true;
    }

    public void MakeDessertFromDessertMachine(int ID)
    {
        PlayElasticAnimation(SeaFoodIngFishSlotObjs[cheesecake - 1]);
        cakes ??= NewRun(cheesecakeOven, () =>
        {
            VoiceManager.PlayFoodComplete(true);
            Lay(cheesecake, Row("DessertSlotObjs"), Fill.All);
        });
        cakes.Dial ??= ClockOver(SeaFoodIngFishSlotObjs[cheesecake - 1], "supply-cheesecake");
        Run(cakes.Go());
    }

    public void PassSeaFoodToCustomer(ETouchObjectType TouchObjType, int Index) => Do(RowOf(TouchObjType), Index);
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Do(RowOf(TObjType), ID, twice: true);

    static string RowOf(ETouchObjectType type) => type switch
    {
        ETouchObjectType.ETObjDrinkMachine => "DrinkSlotObjs",
        ETouchObjectType.ET_SeaFood_CheeseCakeSlot => "DessertSlotObjs",
        ETouchObjectType.ET_SeaFood_FishPlate => "RoastFishPan",
        ETouchObjectType.ET_SeaFood_GrilledFishMachine => "RoastFishMachine",
        ETouchObjectType.ET_SeaFood_GrilledShrimpMachine => "RoastShrimpMachineSlots",
        _ => "RoastShrimpPan",
    };
}
