namespace Tobrellan.Game;

/// <summary>Tells the lesson as long as the food on its place is done.</summary>
public class BeginnerGuideCookedListener : Component
{
    public override void OnLateFrame()
    {
        if (Get<DmProductContainer>() is not { } place || !place.GetProdectIsCompleted())
            return;
        var food = place.GetIngredientGroupID() is not 0 and var dish ? dish : place.GetIngredientFoodList()?.FirstOrDefault() ?? 0;
        BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.FoodCooked, food);
    }
}
