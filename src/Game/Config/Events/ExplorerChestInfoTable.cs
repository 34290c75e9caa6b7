/*
 * Holds the chest rows, readable and replaceable through a property that passes on to Rows.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ExplorerChestInfoTable : ConfigTable<ExplorerChestInfo>
{
    public List<ExplorerChestInfo> ExplorerChestInfo { get => Rows; set => Rows = value; }
}
