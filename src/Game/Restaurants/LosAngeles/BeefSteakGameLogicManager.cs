using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The steak house: two grills, and a machine that makes salads for all bowls at once.</summary>
public class BeefSteakGameLogicManager : OldKitchen
{
    const int saladMachine = 6;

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

    TimedRun? salads;

    public void MakeBeefSteakFromIngredient(int ID) => Do("BeefSteakIngredients", ID);
    public void MakeBeefSteakFromBeefCookedPan(int ID) => Do("BeefSteakCookedPans", ID);
    public void MakeLambChopFromLambCookedPan(int ID) => Do("LambChopCookedPans", ID);

    /// <summary>Starts the machine. Bowls that are full by the end get nothing.</summary>
    public void MakeSaladFromSaladMachine(int ID)
    {
        if (SaladMechine is { } machine)
            PlayElasticAnimation(machine);
        salads ??= NewRun(saladMachine, () => Lay(Row("SaladMechine").gives, Row("SaladSlots"), Fill.All));
        salads.Dial ??= ClockOver(SaladMechine, "salad-machine");
        Run(salads.Go());
    }

    public void PassBeefSteak2Customer(ETouchObjectType TouchObjType, int Index) => Do(RowOf(TouchObjType), Index);
    public void DeleteProduct(ETouchObjectType TouchObjType, int ID) => Do(RowOf(TouchObjType), ID, twice: true);

    static string RowOf(ETouchObjectType type) => type switch
    {
        ETouchObjectType.ETObjDrinkMachine => "DrinkSlots",
        ETouchObjectType.ET_BeefSteak_LambChopPan => "LambChopPans",
        ETouchObjectType.ET_BeefSteak_BeefCooked => "BeefSteakCookedPans",
        ETouchObjectType.ET_BeefSteak_LambchopCooked => "LambChopCookedPans",
        ETouchObjectType.ET_BeefSteak_SaladSlot => "SaladSlots",
        _ => "BeefSteakPans",
    };

    public override void SpecialProcessing()
    {
        if (BeginnerGuideManager.IsTutorialOpening && CommonDefine.Common.TutorialProductLevel.Contains(GameModeBase.CurLevelTableID))
            ProductManager.CreateProduct(6010202, BeefSteakPans[0], false);
    }
}
