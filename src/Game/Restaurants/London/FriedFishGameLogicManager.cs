/*
 * Turns taps in the chip shop into calls on the shared kitchen code, naming a row by its field or
 * passing on the touch type. The pudding steamer is the one batch: Ready registers it under its
 * food number, and the later calls to TapBatch and Batch find it by that same number.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The chip shop: two rows of fryers, and a steamer that makes puddings for all saucers at once.</summary>
public class FriedFishGameLogicManager : LondonKitchen
{
    const int pudding = 7;

    public SceneObject[] ChickenFryingPans = [];
    public SceneObject[] FishFryingPans = [];
    public SceneObject[] ChickenPans = [];
    public SceneObject[] FishPans = [];
    public SceneObject[] CiderSlots = [];
    public SceneObject[] PuddingSlots = [];
    public SceneObject[] FishIngredientSlots = [];
    public SceneObject CiderMachine = null!;
    public SceneObject PuddingMachine = null!;

    public void MakeFriedFishFromIngredientID(int ID) => TapIngredient(ID);
    public void MakeFishFromFryingPan(int ID) => Do(nameof(FishFryingPans), ID);
    public void MakeChickenFromFryingPan(int ID) => Do(nameof(ChickenFryingPans), ID);
    public void PassFriedFish2Customer(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID);
    public void DeletedProduct(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID, ETouchCType.ETCDouble);

    /// <summary>
    /// Must come before the first tap on the steamer, which looks the batch up.
    /// </summary>
    protected override void Ready() => AddBatch(pudding);

    public void MakePuddingFromPuddingMachine()
    {
        // A refused tap starts no countdown, so a running batch is not doubled.
        if (TapBatch(pudding))
            Run(MachineCountDown());
    }

    public IEnumerator<Wait> MachineCountDown() => Batch(pudding);
}
