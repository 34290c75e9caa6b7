namespace Tobrellan.Game.ConfigureTable;

public sealed class IngredientInfoTable : ConfigTable<IngredientInfo>
{
    public List<IngredientInfo> IngredientInfo { get => Rows; set => Rows = value; }
}
