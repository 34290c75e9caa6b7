using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The bakery, where every player begins.</summary>
public class CupCakeGameLogicManager : OldKitchen
{
    public SceneObject[] DrinkSlots = [];
    public SceneObject[] CakeProductPlates = [];
    public SceneObject[] CakeCookedPlates = [];
    public SceneObject[] CakeIngredients = [];
    public SceneObject[] CakeOvens = [];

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

    public override void LoadCompeleted()
    {
        base.LoadCompeleted();
        if (IsLesson)
            BeginnerGuideManager.IsSpecial = true;
    }

    public override void SpecialProcessing()
    {
        if (!IsLesson)
            return;
        ProductManager.CreateProduct(6010103, CakeProductPlates[0], true);
        ProductManager.CreateProduct(6010102, CakeProductPlates[1], true);
        DrinkSlots[0].Get<DmProductContainer>()?.AutoAddProduct(true);
        Run(DelayDrinkWork());
    }

    static IEnumerator<Wait> DelayDrinkWork()
    {
        yield return Wait.Until(() => !BeginnerGuideManager.IsTutorialOpening);
        BeginnerGuideManager.IsSpecial = false;
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (how == Left.Served && from.Row.Kind == PlaceKind.cup)
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_OrangeJuice, 1);
    }
}
