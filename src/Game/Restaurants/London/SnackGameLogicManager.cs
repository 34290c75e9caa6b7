using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The snack bar: burgers and hot dogs, bread first, and a machine that fills all cone holders at once.</summary>
public partial class SnackGameLogicManager : LondonKitchen
{
    const int iceCream = 9;

    public SceneObject[] MeatPanObjs = [];
    public SceneObject[] SausagePanObjs = [];
    public SceneObject[] BreadPlateObjs = [];
    public SceneObject[] HotdogPlateObjs = [];
    public SceneObject[] DrinkSlotObjs = [];
    public SceneObject[] IcecreamSlotObjs = [];
    public SceneObject[] IcecreamMachineBtnObjs = [];
    public SceneObject[] SnackIngBreadSlotObjs = [];
    public SceneObject? IcePan;

    public void SetupSnackDevice() => SetupDevice();
    public void SetupSnackIngredient() => SetupIngredient();
    public void MakeSnackFromIngredientID(int ID) => TapIngredient(ID);
    public void MakeSnackFromMeatPan(int ID) => Do(nameof(MeatPanObjs), ID);
    public void MakeSnackFromSausagePan(int ID) => Do(nameof(SausagePanObjs), ID);
    public void PassSnackToCustomer(ETouchObjectType TouchObjectType, int Idx) => Tap(TouchObjectType, Idx);
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID, ETouchCType.ETCDouble);

    // The cups stand inside their machine: a tap on one counts for it.
    protected override Spot Find(in DmTouchData tap) =>
        base.Find(tap.TOType == ETouchObjectType.ETObjDrinkSlot ? tap with { TOType = ETouchObjectType.ETObjDrinkMachine } : tap);

    protected override void Ready() => AddBatch(iceCream);

    // Meat needs bread to lie on, which nothing shows.
    protected override void Refused(Spot from, int food)
    {
        if (from.Row.Kind == PlaceKind.pan && File.TargetOf(from.Row) is { } plates && Walk(plates).Any(plate => Lying(plate).Count == 0))
            Hint(401, SlotFor(food - 1));
    }

    // Ice cream

    public void MakeIcecreamFromIcecreamMachine(int ID)
    {
        if (TapBatch(iceCream))
            Run(IceMachineCountDown());
    }

    public IEnumerator<Wait> IceMachineCountDown() => Batch(iceCream);
}
