/*
 * Finds dish groups by id or restaurant, with event groups merged into the index but not into
 * Rows.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class DishGroupInfoTable : ConfigTable<DishGroupInfo>
{
    public List<DishGroupInfo> DishGroupInfo { get => Rows; set => Rows = value; }   // without those of the event restaurants
    public Dictionary<int, DishGroupInfo> DishGroupInfos { get; set; } = [];

    /// <summary>
    /// Starts an empty index, which drops merged event groups; AddActivityInfoTable has to follow
    /// each run.
    /// </summary>
    public override void MakeDirectory()
    {
        DishGroupInfos = [];
        Index(DishGroupInfos, Rows, group => group.id, Repeats.Fail);
    }

    /// <summary>
    /// Null adds nothing.
    /// </summary>
    public void AddActivityInfoTable(List<DishGroupInfo>? infoList) => Index(DishGroupInfos, infoList ?? [], group => group.id, Repeats.Fail);

    public int GetWeight(int GroupID) => Get(DishGroupInfos, GroupID, group => group.weight, -1);
    /// <summary>
    /// Copies the list, so callers may change theirs; an unknown group gives an empty one.
    /// </summary>
    public List<int> GetMachines(int GroupID) => [.. Get(DishGroupInfos, GroupID, group => group.machines, null) ?? []];
    public List<int> GetDishes(int GroupID) => [.. Get(DishGroupInfos, GroupID, group => group.dishes, null) ?? []];
    /// <summary>
    /// Scans the index, not Rows, so event restaurants are found too.
    /// </summary>
    public List<DishGroupInfo> DishGroupsForRegion(int region) => [.. DishGroupInfos.Values.Where(group => group.region == region)];
}
