/*
 * Runs the dessert kitchen's pots, cutters and juice machine on top of BatchKitchen. Ready creates
 * the timed runs for pudding, for the two fruits and for cream, and the tap methods start them
 * later, so it must come first. A pudding run is given FillBowls and a cut is given a callback
 * that fills its tray. The Laid, Refused and Emptied hooks keep the effects of the coconut pot and
 * the juice machine in step with what happens to the food.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Coconut milk from one pot, sago pudding with cut fruit, watermelon juice, and pancakes that are folded on their plates.</summary>
public abstract partial class DessertKitchen : BatchKitchen
{
    const int puddingPot = 3, cutters = 4;
    const int pudding = 4, yellowFruit = 5, redFruit = 6;

    public SceneObject[] DessetShopIngredientSlots = [];
    public SceneObject[] CocoMilkPlates = [];
    public SceneObject[] BuddingBowls = [];
    public SceneObject[] WaterMelonBottles = [];
    public SceneObject BuddingMakePot = null!;
    public SceneObject BuddingMakeFruit_yellow = null!;
    public SceneObject BuddingMakeFruit_red = null!;
    public TapiocaBuddingFruitCtrl[] FruitTrays = [];
    public DessertCocoPotEffectCtrl CocoMilkPot = null!;
    public WaterMelonMachineDbAniCtrl WaterMelonMachie = null!;

    MakeProuctCountDown puddings = null!;
    MakeProuctCountDown yellowCut = null!, redCut = null!;

    public SceneObject? BuddingPotCountDown => puddings.CountDownTrans;

    public void MakeDessertFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void MakeCocoMilkFromPot() => Do(nameof(CocoMilkPot), 1);
    public void PassDessertProduct2Customer(ETouchObjectType TObjType, int ID) => Serve(Find(new() { TOType = TObjType, Param = ID }));
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);

    protected override void Ready()
    {
        puddings = NewBatch(SpotAt(nameof(BuddingMakePot), 1), puddingPot, FillBowls);
        // Tray 0 belongs to yellow and tray 1 to red, here and in the two cut methods; swapping
        // them in one place would check one tray and fill the other.
        yellowCut = NewCut(nameof(BuddingMakeFruit_yellow), FruitTrays[0]);
        redCut = NewCut(nameof(BuddingMakeFruit_red), FruitTrays[1]);
        ReadyCream();
    }

    /// <summary>
    /// Places without this controller are passed over, so the hook can run for every laying.
    /// </summary>
    protected override void Laid(Spot to, int food) => At(to).Get<DessertCocoPotEffectCtrl>()?.CtrlWorkAni(true);

    /// <summary>
    /// Looks at where the food came from, not where it was to go, and switches the work animation
    /// off there.
    /// </summary>
    protected override void Refused(Spot from, int food) => At(from).Get<DessertCocoPotEffectCtrl>()?.CtrlWorkAni(false);

    protected override void Emptied(Spot from, int dish, Left how)
    {
        At(from).Get<DessertCocoPotEffectCtrl>()?.ClearAllPs();
        Food(from)?.ResetFreshProductInfo(false);
        // A cup that is emptied sets the juice machine moving for that same index.
        if (from.Row.Kind == PlaceKind.cup)
            WaterMelonMachie.PlayWorkAni(from.Index);
    }

    // Pudding

    public void MakeBuddingFromPot()
    {
        // TapBatch is asked first, and room is checked only if it agrees. With no room for pudding
        // the pot is not started.
        if (TapBatch(puddings) && HasRoom(Row(nameof(BuddingBowls)), Food(pudding)))
            Run(puddings.Go());
    }

    void FillBowls() => FillEmpty(BuddingMakePot, Food(pudding), Row(nameof(BuddingBowls)));

    // Fruit

    MakeProuctCountDown NewCut(string row, TapiocaBuddingFruitCtrl tray)
    {
        // The tray is filled by the callback handed to the run, not by the tap, so tapping a
        // cutter does not add fruit by itself.
        var cut = NewBatch(SpotAt(row, 1), cutters, () =>
        {
            tray.AddAllFruit();
            PlayElasticAnimation(tray.Object);
        });
        MoveOnlyWith(cut.Machine!, cut);
        return cut;
    }

    /// <summary>
    /// Any other id is ignored.
    /// </summary>
    public void MakeBuddingFruit(int id)
    {
        if (id == Food(yellowFruit))
            MakeBuddingFruitYellow();
        else if (id == Food(redFruit))
            MakeBuddingFruitRed();
    }

    public void MakeBuddingFruitYellow() => Cut(yellowCut, BuddingMakeFruit_yellow, FruitTrays[0]);

    public void MakeBuddingFruitRed() => Cut(redCut, BuddingMakeFruit_red, FruitTrays[1]);

    void Cut(TimedRun cut, SceneObject cutter, TapiocaBuddingFruitCtrl tray)
    {
        // One cut at a time for each fruit: a tap during a run gets no animation either.
        if (cut.Now != TimedRun.State.Idle)
            return;
        PlayTapAnimation(cutter);
        // The cutter has already answered the tap by now; a tray that needs no fruit just leaves
        // it at rest.
        if (tray.CheckIfNeedCutFruit())
            Run(cut.Go());
    }
}
