namespace Tobrellan.Game.ConfigureTable;

public sealed class NewIngredientInfoTable : ConfigTable<NewIngredientInfo>
{
    public List<NewIngredientInfo> NewIngredientInfo { get => Rows; set => Rows = value; }
}
