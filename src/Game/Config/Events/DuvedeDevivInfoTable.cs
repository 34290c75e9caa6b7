/*
 * Holds the reward points of the burger event, with the base table's rows under a named property.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class DuvedeDevivInfoTable : ConfigTable<DuvedeDevivInfo>
{
    public List<DuvedeDevivInfo> DuvedeDevivInfo { get => Rows; set => Rows = value; }
}
