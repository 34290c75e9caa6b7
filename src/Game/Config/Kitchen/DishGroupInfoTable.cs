namespace Tobrellan.Game.ConfigureTable;

public sealed class DishGroupInfoTable : ConfigTable<DishGroupInfo>
{
    public List<DishGroupInfo> DishGroupInfo { get => Rows; set => Rows = value; }
}
