/*
 * Runs the steak house: taps become row names and places for the shared kitchen code, while salads
 * have a timed run of their own. Ready ties that run to its clock and to FillBowls; a tap starts
 * it if it is idle, the chopper and blender sound accompany it, and FillBowls then drops a salad
 * into each free bowl. When the cook time is cut, the show is left out and the bowls are filled
 * directly.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The steak house: two grills, and a machine that makes salads for all bowls at once.</summary>
public class BeefSteakGameLogicManager : OldKitchen
{
    /// <summary>
    /// The first is the device number for the run and its clock, the second the food that is laid;
    /// they are not interchangeable.
    /// </summary>
    const int saladMachine = 6, salad = 7;
    const float saladFalls = 0.45f;   // seconds

    public SceneObject[] DrinkSlots = [];
    public SceneObject[] SaladSlots = [];
    public SceneObject[] BeefSteakPans = [];
    public SceneObject[] LambChopPans = [];
    public SceneObject[] BeefSteakCookedPans = [];
    public SceneObject[] LambChopCookedPans = [];
    public SceneObject[] BeefSteakIngredients = [];
    public SceneObject? DrinkMechine;
    public SceneObject? SaladMechine;
    public SceneObject[] BeefMask = [];
    public SceneObject[] LambChopMask = [];
    public SceneObject[] BeefGrilledPans = [];
    public SceneObject[] LambChopGrilledPans = [];

    TimedRun salads = null!;
    Dial? SaladMacineCountDown;
    SaladDragonAniCtrl? chopper;

    public void MakeBeefSteakFromIngredient(int ID) => Do("BeefSteakIngredients", ID);
    public void MakeBeefSteakFromBeefCookedPan(int ID) => Do("BeefSteakCookedPans", ID);
    public void MakeLambChopFromLambCookedPan(int ID) => Do("LambChopCookedPans", ID);
    public void PassBeefSteak2Customer(ETouchObjectType TouchObjType, int Index) => Do(RowOf(TouchObjType), Index);
    public void DeleteProduct(ETouchObjectType TouchObjType, int ID) => Do(RowOf(TouchObjType), ID, twice: true);

    /// <summary>
    /// Touch types not named here land on the steak pans.
    /// </summary>
    static string RowOf(ETouchObjectType type) => type switch
    {
        ETouchObjectType.ETObjDrinkMachine => "DrinkSlots",
        ETouchObjectType.ET_BeefSteak_LambChopPan => "LambChopPans",
        ETouchObjectType.ET_BeefSteak_BeefCooked => "BeefSteakCookedPans",
        ETouchObjectType.ET_BeefSteak_LambchopCooked => "LambChopCookedPans",
        ETouchObjectType.ET_BeefSteak_SaladSlot => "SaladSlots",
        _ => "BeefSteakPans",
    };

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // How the cup was emptied does not matter: it is filled again after a served drink and a
        // discarded one alike.
        if (from.Row.Kind == PlaceKind.cup)
            Pour(from);
    }

    // Salads

    protected override void Ready()
    {
        // The chopper is only a show, so the salads work without one.
        chopper = SaladMechine?.Get<SaladDragonAniCtrl>();
        chopper?.SaladSlotArr = SaladSlots;
        salads = NewRun(saladMachine, FillBowls);
        salads.IfNoTime = NoTime.Block;
        // The run drives the same clock that the tap handler checks for being visible.
        salads.Dial = SaladMacineCountDown = ClockOf(SaladMechine, Row(nameof(SaladMechine)).look, saladMachine);
    }

    /// <summary>Starts the machine. Bowls that are full by the end get nothing.</summary>
    public void MakeSaladFromSaladMachine(int ID)
    {
        PlayTapAnimation(SaladMechine);
        // An idle run is not enough: a clock still on screen also blocks the start, unless the
        // cook time is cut. A missing clock counts as hidden.
        if (salads.Now == TimedRun.State.Idle && (SaladMacineCountDown?.IsShown != true || PropManager.IsUseCutDownCookTime))
            Run(SaladMachineCountDown());
    }

    public IEnumerator<Wait> SaladMachineCountDown()
    {
        // Without a yield in this method, chopper and sound start at the call itself; the caller
        // then runs what Go returns.
        if (!PropManager.IsUseCutDownCookTime && salads.StepTime > 0)
        {
            chopper?.PlaySalaCutAni(salads.StepTime);
            VoiceManager.PlayBlender(true);
        }
        return salads.Go();
    }

    void FillBowls()
    {
        // Ends the sound begun with the countdown, and does so on both ways through this method.
        VoiceManager.PlayBlender(false);
        if (PropManager.IsUseCutDownCookTime)
        {
            Note(SaladMechine!);
            Lay(salad, Row(nameof(SaladSlots)), Fill.All, counts: false);
            return;
        }
        foreach (var bowl in SaladSlots)
        {
            // Hidden bowls are tested first and skipped, so only shown ones need a product
            // container.
            if (!bowl.Shown || !bowl.Get<DmProductContainer>()!.IsEmpty())
                continue;
            chopper?.PlaySalaDownAni(bowl);
            Run(DelayVegetableSaladMakeProduct(bowl));
        }
    }

    public IEnumerator<Wait> DelayVegetableSaladMakeProduct(SceneObject go)
    {
        // Slightly shorter than the 0.5 seconds the falling picture stays, so the salad is there
        // before the picture goes.
        yield return Wait.Seconds(saladFalls);
        MakeRestaurantProduct(go, salad, false, false, false, true);
    }

    // The lesson

    public override void SpecialProcessing()
    {
        // Both must hold: the tutorial is open and this level is on its list. Then the first steak
        // pan starts with a dish.
        if (BeginnerGuideManager.IsTutorialOpening && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            ProductManager.CreateProduct(6010202, BeefSteakPans[0], false);
    }
}
