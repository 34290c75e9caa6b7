namespace Tobrellan.Game.ConfigureTable;

public sealed class DishInfoTable : ConfigTable<DishInfo>
{
    public List<DishInfo> DishInfo { get => Rows; set => Rows = value; }
}
