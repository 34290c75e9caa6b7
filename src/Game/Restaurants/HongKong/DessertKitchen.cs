using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Coconut milk from one pot, sago pudding with cut fruit, watermelon juice, and pancakes that are folded on their plates.</summary>
public abstract partial class DessertKitchen : OldKitchen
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

    TimedRun puddings = null!;
    TimedRun yellowCut = null!, redCut = null!;
    Dial? BuddingPotCountDown;

    public void MakeDessertFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void MakeCocoMilkFromPot() => Do(nameof(CocoMilkPot), 1);
    public void PassDessertProduct2Customer(ETouchObjectType TObjType, int ID) => Serve(Find(new() { TOType = TObjType, Param = ID }));
    public void DeleteProduct(ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);

    protected override void Ready()
    {
        puddings = NewRun(puddingPot, FillBowls);
        puddings.IfNoTime = NoTime.Block;
        puddings.Dial = BuddingPotCountDown = ClockOf(BuddingMakePot, File.LookOf(Row(nameof(BuddingMakePot)), 0), puddingPot);
        yellowCut = NewCut(BuddingMakeFruit_yellow, nameof(BuddingMakeFruit_yellow), FruitTrays[0]);
        redCut = NewCut(BuddingMakeFruit_red, nameof(BuddingMakeFruit_red), FruitTrays[1]);
        ReadyCream();
    }

    protected override void Laid(Spot to, int food) => At(to).Get<DessertCocoPotEffectCtrl>()?.CtrlWorkAni(true);

    protected override void Refused(Spot from, int food) => At(from).Get<DessertCocoPotEffectCtrl>()?.CtrlWorkAni(false);

    protected override void Emptied(Spot from, int dish, Left how)
    {
        At(from).Get<DessertCocoPotEffectCtrl>()?.ClearAllPs();
        Food(from)?.ResetFreshProductInfo(false);
        if (from.Row.Kind == PlaceKind.cup)
            WaterMelonMachie.PlayWorkAni(from.Index);
    }

    // Pudding

    public void MakeBuddingFromPot()
    {
        PlayTapAnimation(BuddingMakePot);
        var isIdle = puddings.Now == TimedRun.State.Idle && (BuddingPotCountDown?.IsShown != true || PropManager.IsUseCutDownCookTime);
        if (isIdle && HasRoom(Row(nameof(BuddingBowls)), Food(pudding)))
            Run(puddings.Go());
    }

    void FillBowls()
    {
        Note(BuddingMakePot);
        Lay(Food(pudding), Row(nameof(BuddingBowls)), Fill.All, counts: false);
    }

    // Fruit

    TimedRun NewCut(SceneObject cutter, string row, TapiocaBuddingFruitCtrl tray)
    {
        var cut = NewRun(cutters, () =>
        {
            tray.AddAllFruit();
            PlayElasticAnimation(tray.Object);
        });
        cut.IfNoTime = NoTime.Block;
        cut.Dial = ClockOf(cutter, Row(row).look, cutters);
        MoveOnlyWith(cutter, cut);
        return cut;
    }

    static void MoveOnlyWith(SceneObject machine, TimedRun run) =>
        MotionOf(machine)?.Tells = () => run.Now == TimedRun.State.Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;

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
        if (cut.Now != TimedRun.State.Idle)
            return;
        PlayTapAnimation(cutter);
        if (tray.CheckIfNeedCutFruit())
            Run(cut.Go());
    }
}
