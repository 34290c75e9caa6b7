/*
 * Runs a kitchen in which single dishes go through the tap helpers of LondonKitchen, while toast
 * and fruit salad are batches built in Ready. A tap on a machine asks TapBatch first, and only a
 * yes runs the batch, whose callback fills the empty plates or bowls. Fruit has a show beside its
 * batch: the slicer cuts for the step time, then drops fruit into each empty bowl shortly before
 * the salad itself is made.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The breakfast café: egg first, then the sausage; toaster and fruit slicer work for all their plates at once.</summary>
public class BreakfastGameLogicManager : LondonKitchen
{
    const int egg = 1, sausage = 2, toast = 6, fruitSalad = 9;
    const float fruitFalls = 0.45f;   // seconds

    public SceneObject[] EggFryingPans = [];
    public SceneObject[] SausageFryingPans = [];
    public SceneObject[] EggPans = [];
    public SceneObject[] ToastPans = [];
    public SceneObject[] CoffeeSlots = [];
    public SceneObject[] FruitSaladSlots = [];
    public SceneObject[] EggIngredientSlots = [];
    public SceneObject CoffeeMachine = null!;
    public SceneObject FruitSaladMachine = null!;

    MakeProuctCountDown toasts = null!, salads = null!;
    SaladDragonAniCtrl slicer = null!;

    /// <summary>
    /// Looked up anew at each use; if File has no slot for toast, reading Value throws, first of
    /// all in Ready.
    /// </summary>
    Spot Toaster => File.SlotOf(toast)!.Value;

    public void MakeBreakFastFromIngredientID(int ID) => TapIngredient(ID);
    public void MakeEggFromEggFryingPan(int ID) => Do(nameof(EggFryingPans), ID);
    public void MakeSausageFromSausageFryingPan(int ID) => Do(nameof(SausageFryingPans), ID);
    public void PassBreakFast2Customer(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID);
    public void DeletedProduct(ETouchObjectType TObjType, int ID) => Tap(TObjType, ID, ETouchCType.ETCDouble);

    protected override void Ready()
    {
        toasts = NewBatch(Toaster, () => FillEmpty(At(Toaster), toast, Row(nameof(ToastPans))));
        salads = NewBatch(SpotAt(nameof(FruitSaladMachine), 1), FillBowls);
        // The fruit methods use the slicer without a null check, so the machine must carry this
        // component.
        slicer = FruitSaladMachine.Get<SaladDragonAniCtrl>()!;
        slicer.SaladSlotArr = FruitSaladSlots;
    }

    protected override void Laid(Spot to, int food)
    {
        if (food == egg && to.Row.Kind == PlaceKind.pan)
            At(to).Get<EggCookDragonAniCtrl>()?.PlayCookEggAni();
    }

    protected override void Refused(Spot from, int food)
    {
        // A sausage stuck in its pan while some egg plate is bare lacks its egg, so the hint
        // points there. If each plate already holds something, an egg would not help and no hint
        // is given.
        if (food == sausage && from.Row.Kind == PlaceKind.pan && Walk(Row(nameof(EggPans))).Any(plate => Lying(plate).Count == 0))
            Hint(601, SlotFor(egg));
    }

    // Toast

    public void MakeToastBlackFromToastIngredient()
    {
        if (TapBatch(toasts))
            Run(MakeToastBlackCountDown());
    }

    public IEnumerator<Wait> MakeToastBlackCountDown() => toasts.Go();

    // Fruit salad

    public void MakeFruitSaladFromSaladMachine()
    {
        if (TapBatch(salads))
            Run(FruitSaladMachineCountDown());
    }

    public IEnumerator<Wait> FruitSaladMachineCountDown()
    {
        // With the cook time cut, or no step time, there is no cutting to show, but the batch
        // still goes.
        if (!PropManager.IsUseCutDownCookTime && salads.StepTime > 0)
            slicer.PlaySalaCutAni(salads.StepTime);
        return salads.Go();
    }

    void FillBowls()
    {
        // No falling show here: the bowls are filled in one go.
        if (PropManager.IsUseCutDownCookTime)
        {
            FillEmpty(FruitSaladMachine, fruitSalad, Row(nameof(FruitSaladSlots)));
            return;
        }
        foreach (var bowl in Walk(Row(nameof(FruitSaladSlots))).Where(bowl => Food(bowl)!.IsEmpty()).Select(At))
        {
            slicer.PlaySalaDownAni(bowl);
            Run(DelayFruitSaladMakeProduct(bowl));
        }
    }

    public IEnumerator<Wait> DelayFruitSaladMakeProduct(SceneObject fruitGo)
    {
        // The falling picture stays for 0.5 seconds, so a salad made at 0.45 appears behind it and
        // the bowl is not seen bare in between.
        yield return Wait.Seconds(fruitFalls);
        MakeRestaurantProduct(fruitGo, fruitSalad, false, false, false, true);
    }
}
