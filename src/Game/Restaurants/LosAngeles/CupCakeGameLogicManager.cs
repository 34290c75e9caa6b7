/*
 * Runs the bakery: taps become row names and places for the shared kitchen code, and batter laid
 * in an oven sets the whisk going for a while. In a tutorial level LoadCompeleted holds back the
 * drinks, SpecialProcessing sets out ready dishes, and DelayDrinkWork pours for the empty cups
 * once the tutorial closes. The hold is a static flag that outlives this kitchen, so it has to be
 * released on each way out.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The bakery, where every player begins.</summary>
public class CupCakeGameLogicManager : OldKitchen
{
    const int batter = 1;
    const float stirring = 3.75f;   // seconds

    public SceneObject[] DrinkSlots = [];
    public SceneObject[] CakeProductPlates = [];
    public SceneObject[] CakeCookedPlates = [];
    public SceneObject[] CakeIngredients = [];
    public SceneObject[] CakeOvens = [];
    public ProductSpineAnimHandle? CakeIngredientAniCtr;   // the whisk

    /// <summary>
    /// Remembers that this kitchen set the static flag, so OnDestroy clears only its own hold.
    /// </summary>
    bool holdsDrinks;

    // Some levels begin with ready dishes for the tutorial to point at.
    static bool IsLesson => BeginnerGuideManager.IsTutorialOpening && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID);

    public void MakeCupCakeFromIngredientID(int ID) => Do("CakeIngredients", ID);
    public void MakeCakeFromCookedPlate(int ID) => Do("CakeCookedPlates", ID);
    public void PassCupCake2Customer(ETouchObjectType TouchObjType, int Idx) => Do(RowOf(TouchObjType), Idx);
    public void DeleteProduct(ETouchObjectType TouchObjType, int ID) => Do(RowOf(TouchObjType), ID, twice: true);

    static string RowOf(ETouchObjectType type) => type switch
    {
        ETouchObjectType.ETObjDrinkMachine => "DrinkSlots",
        ETouchObjectType.ET_Cake_CookedCakePlate => "CakeCookedPlates",
        _ => "CakeProductPlates",
    };

    /// <summary>
    /// Food numbers start at 1 and the array at 0. Hidden children are searched too, so the whisk
    /// is found even while it is not shown.
    /// </summary>
    protected override void Ready() => CakeIngredientAniCtr = CakeIngredients[batter - 1].GetBelow<ProductSpineAnimHandle>(hidden: true);

    protected override void Laid(Spot to, int food)
    {
        if (to.Row.Kind != PlaceKind.pan || PropManager.IsUseCutDownCookTime)
            return;
        // The earlier stirring would end the new one early: with batter laid at 0 and 2 seconds,
        // the whisk would rest at 3.75 instead of 5.75.
        Stop(nameof(PlayBatterAni));
        Run(PlayBatterAni(), nameof(PlayBatterAni));
    }

    public IEnumerator<Wait> PlayBatterAni()
    {
        var level = PlayerRuntimeData.PlayerIngredientLevel(LevelRegion, batter);
        CakeIngredientAniCtr?.PlayDrangonAnimation("work" + level, 0);
        yield return Wait.Seconds(stirring);
        CakeIngredientAniCtr?.PlayDrangonAnimation("idle" + level, 0);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // Only a served drink is replaced here; a cup emptied in another way is not.
        if (how == Left.Served && from.Row.Kind == PlaceKind.cup)
            Pour(from);
    }

    // The lesson

    public override void LoadCompeleted()
    {
        base.LoadCompeleted();
        if (!IsLesson)
            return;
        // Keeps the drink machine from starting by itself while the lesson is on.
        DrinkSlots[0].GetAbove<DrinkInTurnAniCtrl>()?.NeedAutoStart = false;
        BeginnerGuideManager.IsSpecial = holdsDrinks = true;
    }

    public override void SpecialProcessing()
    {
        if (!IsLesson)
            return;
        ProductManager.CreateProduct(6010103, CakeProductPlates[0], true);
        ProductManager.CreateProduct(6010102, CakeProductPlates[1], true);
        // The first cup is filled for the lesson, though drinks are held back.
        DrinkSlots[0].Get<DmProductContainer>()!.CheckAutoAddProduct(true);
        Run(DelayDrinkWork());
    }

    public IEnumerator<Wait> DelayDrinkWork()
    {
        // Checked again and again, so the wait lasts as long as the player takes.
        yield return Wait.Until(() => !BeginnerGuideManager.IsTutorialOpening);
        // Must be cleared before the loop, as nothing is poured while it is set.
        BeginnerGuideManager.IsSpecial = holdsDrinks = false;
        var cups = Row(nameof(DrinkSlots));
        for (var index = 0; index < DrinkSlots.Length; index++)
        {
            var cup = new Spot(cups, index);
            // Has comes first because Food is used without a null check after it. Cups that still
            // hold a drink, such as an untouched first one, are passed over.
            if (!Has(cup) || !Food(cup)!.IsEmpty())
                continue;
            Food(cup)!.CheckAutoAddProduct(false);
            Pour(cup);
        }
    }

    // Left set, no drink would be poured in any later level.
    public override void OnDestroy()
    {
        // Matters when the player leaves in mid-lesson and DelayDrinkWork never gets to its end.
        if (holdsDrinks)
            BeginnerGuideManager.IsSpecial = false;
        base.OnDestroy();
    }
}
