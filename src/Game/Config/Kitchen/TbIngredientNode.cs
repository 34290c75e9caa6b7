/*
 * Links a food and an ingredient to the nodes after it; both constructors leave NextIngredient
 * null.
 */
namespace Tobrellan.Game.ConfigureTable;

public class TbIngredientNode
{
    public int FoodID;
    public int IngredientID;
    public List<TbIngredientNode>? NextIngredient;

    public TbIngredientNode()
    {
    }

    public TbIngredientNode(int IngID, int FID)
    {
        IngredientID = IngID;
        FoodID = FID;
    }
}
