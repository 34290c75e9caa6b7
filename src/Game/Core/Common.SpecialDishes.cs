/*
 * Leaves dictionary, list and group as they are, as the method's body is empty.
 */
namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    [Pending]
    public static void CheckSpecialProduct(Dictionary<int, DmProduct> IngredientGroupDic, List<int> IngredientGroupList, IngredientGroup? ingredientGroup) { }
}
