/*
 * Holds event restaurants' dishes, typed like the normal menu for merging.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityDishInfoTable : ConfigTable<DishInfo>
{
    public List<DishInfo> ActivityDishInfo { get => Rows; set => Rows = value; }
}
