/*
 * Holds the greenhouse stages and adds no lookup to those of the base table.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class VezGreenhouseInfoTable : ConfigTable<VezGreenhouseInfo>
{
    public List<VezGreenhouseInfo> VezGreenhouseInfo { get => Rows; set => Rows = value; }
}
