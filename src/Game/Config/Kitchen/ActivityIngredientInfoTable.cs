/*
 * Holds event restaurants' ingredients, in the row type IngredientInfoTable takes in.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityIngredientInfoTable : ConfigTable<IngredientInfo>
{
    public List<IngredientInfo> ActivityIngredientInfo { get => Rows; set => Rows = value; }
}
