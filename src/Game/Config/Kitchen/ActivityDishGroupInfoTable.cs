/*
 * Holds event restaurants' dish groups in the row type that DishGroupInfoTable merges.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityDishGroupInfoTable : ConfigTable<DishGroupInfo>
{
    public List<DishGroupInfo> ActivityDishGroupInfo { get => Rows; set => Rows = value; }
}
