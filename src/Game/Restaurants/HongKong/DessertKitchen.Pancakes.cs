/*
 * Handles pancakes from pan to served plate, together with the cream machine. A finished pancake
 * moves to a plate as a fresh product, cream and fruit are added to it there, and a tap on a
 * complete plate cooks it into the real product and folds it. ReadyCream has to run before the
 * cream machine is used, because creaming is null until then. While a plate folds, its disabled
 * TouchResponser is the flag that the other methods read.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// A pancake lies open on its plate, gets cream and one fruit, and is folded by a tap.
public abstract partial class DessertKitchen
{
    const int pans = 6;
    const int pancake = 9, cream = 10, firstFilling = 12, secondFilling = 13;
    const float whipping = 3, halfFold = 0.15f;   // seconds

    public SceneObject[] BanJiCakePans = [];
    public SceneObject[] BanJiCakePlates = [];
    public SceneObject BanJiCreamMachine = null!;

    TimedRun creaming = null!;

    public bool CreamMachineIsWork => creaming.Now != TimedRun.State.Idle;

    PlaceRow Plates => Row(nameof(BanJiCakePlates));

    void ReadyCream()
    {
        // The end of the run has nothing to do, because the cream is laid at its start; the run
        // only keeps the machine busy for three seconds.
        creaming = NewRun(pans, () => { });
        creaming.StepTime = whipping;
        creaming.Dial = ClockOf(BanJiCreamMachine.Child("Timer"), File.LookOf(Row(nameof(BanJiCreamMachine)), 0), pans);
        MoveOnlyWith(BanJiCreamMachine, creaming);
    }

    public void MakeFreshBanJiCakeFromPanIntoPlate(int ID)
    {
        var pan = Food(SpotAt(nameof(BanJiCakePans), ID))!;
        // The plate is found before the pan is cleared, so with no plate free the pancake stays in
        // its pan.
        if (!pan.CouldTakeSlot() || Landing(Plates, Food(pancake)) is not { IsNone: false } plate)
            return;
        pan.DestroyCurrentProduct(false);
        LayFresh(Food(pancake), plate);
    }

    public void PutFruitIntoFreshBanJiCake(int ID)
    {
        PlayTapAnimation(SlotFor(ID));
        if (Landing(Plates, ID) is { IsNone: false } plate)
            LayFresh(ID, plate);
    }

    public void MakeCreamFromCreamdMachine()
    {
        // The order matters: the machine starts only if some plate took cream, and a busy machine
        // lays none.
        if (!CreamMachineIsWork && PutCreamIntoBanJiFreshPlate())
            Run(creaming.Go());
    }

    public bool PutCreamIntoBanJiFreshPlate()
    {
        // The list must be fixed before laying. A lazy query would run again for the result, when
        // the creamed plates no longer look free, and would count 0.
        var bare = Walk(Plates).Where(plate => LooksFree(plate, Food(cream))).ToList();
        foreach (var plate in bare)
            LayFresh(Food(cream), plate);
        return bare.Count > 0;
    }

    public void BanJiPlateOnClick(int ID)
    {
        var spot = SpotAt(nameof(BanJiCakePlates), ID);
        var plate = Food(spot)!;
        // A plate that is no longer fresh is served. A fresh one is folded if its recipe is whole
        // and it can be cooked, and otherwise only bounces.
        if (!plate.IsFreshProduct)
            Serve(spot);
        else if (IsWholeRecipe(plate) && CookFreshProductToRealProduct(plate, plate))
            Fold(plate);
        else
            PlayElasticAnimation(plate.GetIngredientGroup());
    }

    // It takes no taps meanwhile, or a quick second one would throw it away.
    void Fold(DmProductContainer plate)
    {
        plate.ResetFreshProductInfo(false);
        Arrange(plate);
        Sound("fold");
        plate.Get<TouchResponser>()!.Enabled = false;
        // Shrinks for 0.15 seconds and grows back for 0.15, which is the 0.3 that TakeTapsAgain
        // waits; change the two together.
        plate.GetIngredientGroup()!.ScaleTo(0, halfFold).OnDone(() => plate.GetIngredientGroup()?.ScaleTo(1, halfFold).Ease(Ease.OutBack));
        Run(TakeTapsAgain(plate));
    }

    static IEnumerator<Wait> TakeTapsAgain(DmProductContainer plate)
    {
        yield return Wait.Seconds(2 * halfFold);
        plate.Get<TouchResponser>()!.Enabled = true;
    }

    bool IsFolding(Spot spot) => At(spot).Get<TouchResponser>()?.Enabled == false;

    protected override bool Takes(Spot to, int food) => !IsFolding(to);

    // What can be seen

    bool IsFilling(int food) => food == Food(firstFilling) || food == Food(secondFilling);

    public override bool LooksFree(Spot spot, int food)
    {
        if (spot.Row != Plates || !(food == Food(cream) || IsFilling(food)))
            return base.LooksFree(spot, food);
        var plate = Food(spot)!;
        // A plate takes each ingredient once and only one of the two fillings: with the first
        // filling on it, cream still fits but the second filling does not.
        return plate.IsFreshProduct && !plate.HaveFreshIngredient(food) && !(IsFilling(food) && plate.FreshIngredientList.Exists(IsFilling));
    }

    public override bool LooksReady(Spot spot) =>
        At(spot) == BanJiCreamMachine ? !CreamMachineIsWork : base.LooksReady(spot) && !IsFolding(spot);

    /// <summary>
    /// Offers a tap on each plate with a whole recipe, which BanJiPlateOnClick turns into the fold.
    /// </summary>
    public override IEnumerable<Chore> Chores(List<List<int>> wanted) =>
        Walk(Plates).Where(plate => IsWholeRecipe(Food(plate)!)).Select(plate => new Chore(At(plate)));
}
