/*
 * Runs a stall where the base class handles most cooking, and this class adds the soup pot, the
 * ice cream, the tea cups and the dishes laid ready for a lesson. Soup goes its own way:
 * MakeTaiJiSoupFromPot starts the pouring run, Began shows the stream, and FillBowls lays soup
 * into the bowls when the run is over. Laid and Emptied react to food that comes and goes, with
 * napkins, ice cream animations and the tea machine. Ready must come before the first pour, as it
 * creates the run.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Noodles, egg waffles with ice cream, milk tea, and a pot that pours soup into all bowls at once.</summary>
public abstract class NightSnackKitchen : OldKitchen
{
    const int soupPot = 6;
    const int yellowIce = 7, redIce = 8, soup = 10;
    const int readyDishesStep = 2230;

    public SceneObject[] NightSanckIngredientSlots = [];
    public SceneObject[] NoodlePots = [];
    public SceneObject[] NoodleBowls = [];
    public SceneObject[] EggZaiMachines = [];
    public SceneObject[] EggZaiShelf = [];
    public SceneObject[] MilkyTeaBottles = [];
    public SceneObject[] TaiJiBowls = [];
    public SceneObject? EggZaiPot;
    public EggZaiIceCreamDBCtrl? YellowIceCreamDbHandle;
    public EggZaiIceCreamDBCtrl? RedIceCreamDbHandle;
    public MilkyTeaInTurnCtrl MilkyTeaMachine = null!;
    public TaiJiSoupAniCtrl TaiJiSoupPot = null!;

    TimedRun pouring = null!;
    Dial? TaiJiPotCountDown;

    public void MakeNightSnackFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void MakeNoodleFromNoodlePot(int ID) => Do(nameof(NoodlePots), ID);
    public void MakeEggZaiIntoMachine(int ID) => Do(nameof(EggZaiMachines), ID);
    public void PassNightSnack2Customer(ETouchObjectType TObjType, int ID) => Do(TObjType, ID);
    public void DeletedProduct(ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);

    protected override void Ready()
    {
        MilkyTeaMachine.BottleSlots = MilkyTeaBottles;
        TaiJiSoupPot.BowlAniGoCtrl = [.. TaiJiBowls.Select(bowl => bowl.Get<FoodMakeMachineDBAniCtrl>()!)];
        pouring = NewRun(soupPot, FillBowls);
        pouring.IfNoTime = NoTime.Block;
        // With the prop in use this passes false, so no stream or water sound starts for a pour
        // that takes no time.
        pouring.Began = () => ShowPouring(!PropManager.IsUseCutDownCookTime);
        pouring.Dial = TaiJiPotCountDown = ClockOf(TaiJiSoupPot.Object, Row(nameof(TaiJiSoupPot)).look, soupPot);
    }

    /// <summary>
    /// Yellow ice cream moves aside just when red is there too; alone it keeps its usual place.
    /// </summary>
    public override void MakeRoom(LaidDish dish)
    {
        if (dish[redIce] is not null)
            dish.Put(yellowIce, -0.2f, 0.5f);
    }

    protected override void Started() => VoiceManager.PlayMakeNoodle_Soup(true);

    /// <summary>
    /// Both sounds are switched on by this class, and a kitchen destroyed in the middle of a pour
    /// would not reach the call that ends the water.
    /// </summary>
    public override void OnDestroy()
    {
        VoiceManager.PlayMakeNoodle_Soup(false);
        VoiceManager.PlayPourWater(false);
        base.OnDestroy();
    }

    protected override void Laid(Spot to, int food)
    {
        At(to).Get<ProductAddObjCtrl>()?.DisplayAddObjSpr(true);
        if (food == Food(yellowIce))
            YellowIceCreamDbHandle?.PlayEggZaiIceCreamWorkAni();
        else if (food == Food(redIce))
            RedIceCreamDbHandle?.PlayEggZaiIceCreamWorkAni();
    }

    /// <summary>
    /// The napkin goes with the food. An emptied cup is also handed to the tea machine; for any
    /// other kind of place the work ends at the return.
    /// </summary>
    protected override void Emptied(Spot from, int dish, Left how)
    {
        At(from).Get<ProductAddObjCtrl>()?.DisplayAddObjSpr(false);
        if (from.Row.Kind != PlaceKind.cup)
            return;
        MilkyTeaMachine.DrinkMachineDoSth(At(from));
        VoiceManager.PlayTouchCup(true);
    }

    // The soup

    public void MakeTaiJiSoupFromPot()
    {
        // A pour needs an idle run, a countdown that is no longer shown, and room in at least one
        // bowl. A missing dial doesn't block it, because null is not true.
        if (pouring.Now == TimedRun.State.Idle && TaiJiPotCountDown?.IsShown != true && HasRoom(Row(nameof(TaiJiBowls)), Food(soup)))
            Run(pouring.Go());
    }

    void ShowPouring(bool on)
    {
        TaiJiSoupPot.ShowPourTaiJiSoupDbAni(on);
        VoiceManager.PlayPourWater(on);
    }

    /// <summary>
    /// The stream is stopped before the soup is laid, so the bowls' pouring animation doesn't run
    /// on over the finished dish.
    /// </summary>
    void FillBowls()
    {
        ShowPouring(false);
        Lay(Food(soup), Row(nameof(TaiJiBowls)), Fill.All, counts: PropManager.IsUseCutDownCookTime);
    }

    // The lesson

    public override void SpecialProcessing()
    {
        // Dishes are laid ready at one step of the lesson, and just in levels listed for
        // tutorials. Each goes to the first place of its row, so those rows must not be empty.
        var isLesson = BeginnerGuideManager.IsTutorialOpening && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID);
        if (!isLesson || BeginnerGuideManager.Instance.CurrentID != readyDishesStep)
            return;
        Prepare(6030807, NoodleBowls[0]);
        Prepare(6030814, EggZaiShelf[0]);
        Prepare(6030817, TaiJiBowls[0]);
    }

    /// <summary>
    /// The product has to exist before Arrange can place its parts.
    /// </summary>
    void Prepare(int dish, SceneObject place)
    {
        ProductManager.CreateProduct(dish, place, true);
        Arrange(place.Get<DmProductContainer>()!);
    }
}
