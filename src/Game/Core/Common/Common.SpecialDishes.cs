namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    /// <summary>Some foods make room for each other, on plates and in orders: their kitchen knows which.</summary>
    public static void CheckSpecialProduct(Dictionary<int, DmProduct> IngredientGroupDic, List<int> IngredientGroupList, IngredientGroup? ingredientGroup)
    {
        if (IngredientGroupDic.Count > 1 && GameLogicManager.InScene is Kitchen kitchen)
            kitchen.MakeRoom(new(IngredientGroupDic, IngredientGroupList));
    }
}
